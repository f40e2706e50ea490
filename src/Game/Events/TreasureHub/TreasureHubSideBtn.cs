/*
 * Offers the hub's window from a side button that is open only while the hub is unlocked. The
 * unlock event makes it check its visibility again, so it can appear without a reload.
 */
namespace EducationUI;

/// <summary>Leads from the main screen to the treasure hub.</summary>
public partial class TreasureHubSideBtn : SideButton
{
    protected override string redPointKey => RedPointKey.TreasureHub;

    /// <summary>
    /// Also false while there is no data root.
    /// </summary>
    protected override bool isOpen => educationData.treasureHubDataRoot is { isUnlock: true };

    protected override bool IsHeldBack => false;

    public override void reload(EducationNode educationNode)
    {
        base.reload(educationNode);
        Scope.Listen(educationData, it => it.treasureHubUnlockEvent += reloadVisible);
    }

    protected override void onClickAction() => PopupManager.Instance.ShowWindow(new TreasureHubWindow());
}
