/*
 * Opens the bonus window and shows on the button how long the normal bonuses last. reload follows
 * every listed bonus, since a start, end or time change of one can alter which ends first;
 * reloadTimeLabel then asks the data root again.
 */
namespace EducationUI;

/// <summary>The side button of the battle bonuses, with the remaining time of the one that ends first.</summary>
public partial class BattleAdsSideBtn : SideButton
{
    private const int OwnGuide = 23;

    protected override UnlockSystemData? unlockData => educationData.unlockSystemDataRoot.battleAdsUnlockData;

    protected override string? redPointKey => RedPointKey.BattleAds;

    /// <summary>
    /// While guide 23 is current, the button isn't held back, whatever the base class says.
    /// </summary>
    protected override bool IsHeldBack => base.IsHeldBack && GuideDataHandler.Instance.currentGuideData?.id != OwnGuide;

    public override void reload(EducationNode educationNode)
    {
        base.reload(educationNode);
        foreach (var bonus in educationData.battleAdsDataRoot?.adsList ?? [])
            Scope.FollowTime(bonus, reloadTimeLabel);
    }

    protected override void onClickAction()
    {
        PopupManager.Instance.ShowWindow(new BattleAdsWindow());
        educationData.viewBattleAds();
    }

    private void reloadTimeLabel()
    {
        var showData = educationData.battleAdsDataRoot.FirstToEnd;
        showTimeLabel.SelectedPage = showData == null ? "off" : showData.IsForever ? "forever" : "time";
        if (showData is { IsForever: false })
            timeLabel.Text = showData.TimeText;
    }
}
