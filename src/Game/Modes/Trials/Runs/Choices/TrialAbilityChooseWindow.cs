/*
 * Offers the given abilities on the cards of the learning window. Deal fills the cards, the base
 * class handles the tap, and Learn adds the chosen ability to a stage with ability rules and
 * returns its name for the closing message.
 */
using TrialUI;

namespace Game.Modes;

/// <summary>The player chooses an ability for this run.</summary>
public sealed class TrialAbilityChooseWindow(List<AbilityData> abilityList, Action<IBattleWindow>? callBack) : TrialLearnWindow(callBack)
{
    protected override void OnInit()
    {
        base.OnInit();
        viewNode.titleLabel.Text = LocalizedUtils.StringForKey("选择一个能力学习！");
        Deal(cellNodeList, viewNode.bookCount, abilityList, (cell, ability) => cell.reload(educationNode, ability));
    }

    protected override void onClickInfoBtn() => PopupManager.Instance.ShowWindow(new TrialAbilityInfoWindow());

    protected override string Learn(TrialTechChooseCellNode cell)
    {
        (Stage as AbilityRuleStageObject)?.addAbility(cell.abilityData!);
        return cell.abilityData!.name;
    }
}
