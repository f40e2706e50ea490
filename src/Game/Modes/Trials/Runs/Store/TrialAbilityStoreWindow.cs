/*
 * Lists the goods that the stage supplies through beginStore and reports back with endStore when
 * the player leaves. If the current stage is no AbilityRuleStageObject, the list is empty and only
 * the callback runs before the close.
 */
using TrialUI;

namespace Game.Modes;

/// <summary>The store between two waves, which sells abilities and healing for the gold of this run.</summary>
public sealed class TrialAbilityStoreWindow(Action<IBattleWindow>? callback) : BattleWindow<TrialTechStoreMainNode, TrialTechStoreNode>
{
    public override int showResource => Resource.BattleGold;

    public override bool CanAppQuit => false;

    private AbilityRuleStageObject? Stage => educationNode.battleObject.stageObj as AbilityRuleStageObject;

    public override void CloseBtnEvent()
    {
        if (!Touchable)
            return;

        // Cleared first, so that another tap stops at the check above and endStore and the
        // callback do not run twice.
        Touchable = false;
        Stage?.endStore();
        callback?.Invoke(this);
        base.CloseBtnEvent();
    }

    protected override void OnInit()
    {
        base.OnInit();
        EndWithRun();
        viewNode.btn.Clicked.Add(CloseBtnEvent);
        viewNode.titleLabel.Text = LocalizedUtils.StringForKey("选择商品购买！");
        viewNode.list.Fill(
            Stage?.beginStore() ?? [], (TrialTechStoreCellNode cell, StoreAbilityObject goods) => cell.reload(educationNode, goods));
    }
}
