/*
 * Shows one piece of equipment with its stars and its skills or skill text, and holds back the
 * close button until the opening effect has run.
 */
using CommonUI;

namespace Game.UI;

/// <summary>Presents a single valuable piece of equipment.</summary>
public sealed class RewardShowWindow(SimpleRewardConfig reward, Action? callback = null)
    : BattleWindow<RewardShowMainNode, RewardShowNode>
{
    private const int TurnsOfTheRays = 60;

    /// <summary>
    /// The reward passed in has to carry an equipment instance, since OnInit takes all it shows
    /// from it.
    /// </summary>
    private readonly EquipmentInstance equipmentInstance = reward.equipmentInstance!;

    public override void CloseBtnEvent()
    {
        // Runs before the base class closes the window, unlike in RewardStateWindow, where the
        // callback comes last.
        callback?.Invoke();
        base.CloseBtnEvent();
    }

    protected override void OnInit()
    {
        BackgroundAlpha = FramelessAlpha;
        base.OnInit();
        var config = equipmentInstance.config;
        // The page chosen here must match the branch below: weapons fill the skill list, other
        // pieces the single text.
        viewNode.type.SelectedPage = config.isWeapon ? "weapon" : "equipment";
        viewNode.quality.SelectedIndex = equipmentInstance.quality == EquipmentQuality.Q4 ? 0 : 1;
        (viewNode.iconNode.Url, viewNode.nameLabel.Text) = (config.url, equipmentInstance.name);
        viewNode.descLabel.Text = config.getInitPropertyDesc();
        if (config.isWeapon)
            viewNode.list.Fill(config.getISkillList(), static (ItemSkillCellNode row, IEquipmentSkillConfig skill) =>
            {
                row.reload(skill);
                row.nameLabel.Text = ""; // icons only: a touch tells the rest
            });
        else
            viewNode.equipmentSkill.Text = equipmentInstance.getISkillList() is [{ desc.Length: > 0 } first, ..]
                ? first.desc
                : LocalizedUtils.StringForKey("只是一件平平无奇的装备");
        // Quality counts from zero, so a quality of 2 shows 3 stars.
        viewNode.starList.ItemCount = equipmentInstance.quality + 1;
        viewNode.closeBtn.Clicked.Add(CloseBtnEvent);
        showWeaponAnimation();
    }

    /// <summary>The close button appears when the fireworks are over.</summary>
    private void showWeaponAnimation()
    {
        viewNode.closeBtn.Visible = false;
        // UIEffect.Play starts the effect at the icon's centre, and its result sets the time for
        // bringing the button back.
        UIAction.runShowActionByDuration(
            viewNode.closeBtn, UIEffect.Play("eft_ui_9", viewNode, viewNode.iconNode.Position + viewNode.iconNode.Size / 2));
        viewNode.showAni.Play();
        viewNode.ani2.Play(times: TurnsOfTheRays);
    }
}
