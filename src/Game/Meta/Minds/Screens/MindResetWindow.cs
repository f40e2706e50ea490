/*
 * Holds the question before a reset and the window that shows its result. The question reads price
 * and balance anew at each use, so its button and the final check follow changes while it is open.
 * Confirming charges the player, resets the art and closes the window, in that order.
 */
using TalentUI;

namespace Game.Meta;

/// <summary>Asks whether to pay for restarting an inner art's task.</summary>
/// <param name="callBack">Runs when the window closes.</param>
public sealed class MindResetWindow(MindData mindData, Action? callBack = null) : BattleWindow<MindResetMainNode, MindResetNode>
{
    public override int showResource => Resource.InternalForce;

    private double Price => educationData.getMindCost(mindData);

    private bool CanPay => educationData.totalShowInternalForce >= Price;

    /// <summary>
    /// Every close through here runs the callback, whether the player confirmed or not;
    /// MindCellNode uses it to make its button touchable again.
    /// </summary>
    public override void CloseBtnEvent()
    {
        callBack?.Invoke();
        base.CloseBtnEvent();
    }

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.iconNode.reloadMind(mindData);
        viewNode.descLabel.Text = LocalizedUtils.Format(
            "{0}已达到满级,是否要花费<img src='ui://CommonUI/InternalForceIcon' height=60 width=60 />{1}重置该心法?",
            mindData.name, ObjectConvert.toMPString(Price, 999));
        viewNode.descLabel1.Text = LocalizedUtils.Format("(重置后会保留心法的等级及属性加成，{0})", mindData.resetDesc1);
        // Only greyed, not disabled: a click must still reach Confirm, which reports the shortage.
        Scope.BindResource(Resource.InternalForce, () => viewNode.confirmBtn.Greyed = !CanPay);
        viewNode.confirmBtn.Clicked.Add(Confirm);
    }

    private void Confirm()
    {
        if (!CanPay)
        {
            educationNode.ResourceNotEnough(Resource.InternalForce);
            return;
        }

        // Keeps a second click from charging twice while the window closes.
        viewNode.confirmBtn.Touchable = false;
        // Paid before the reset, since Price is computed from the art's current state.
        educationData.costInternalForce(Price);
        educationData.resetMind(mindData);
        CloseBtnEvent();
    }
}

/// <summary>Shows what the reset of an inner art has brought.</summary>
public sealed class MindResetResultWindow(MindData mindData) : BattleWindow<MindResetResultMainNode, MindResetResultNode>
{
    protected override void OnInit()
    {
        BackgroundAlpha = FramelessAlpha;
        base.OnInit();
        viewNode.iconNode.reloadMind(mindData);
        viewNode.nameLabel.Text = mindData.name;
        viewNode.descLabel.Text = mindData.resetDesc ?? "";
        viewNode.btn.Clicked.Add(CloseBtnEvent);
    }
}
