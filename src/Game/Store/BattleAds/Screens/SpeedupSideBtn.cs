/*
 * Shows the state of the speed-up on its side button and opens its window. The time and the free
 * count, once followed in reload, and a click all lead to reloadView, which works out label, time
 * and badge anew from the shared data.
 */
namespace EducationUI;

/// <summary>The side button of the speed-up, with its remaining time. The badge shows that it is new, or free.</summary>
public partial class SpeedupSideBtn : SideButton
{
    protected override UnlockSystemData? unlockData => educationData.unlockSystemDataRoot.speedupData;

    private BattleAdsDataRoot Bonuses => educationData.battleAdsDataRoot;

    public override void reload(EducationNode educationNode)
    {
        base.reload(educationNode);
        if (Bonuses?.speedupAdsData is not { } showData)
            return;

        Scope.FollowTime(showData, reloadView);
        Scope.Listen(showData, it => it.updateFreeCountEvent += _ => reloadView());
    }

    protected override void onClickAction()
    {
        PopupManager.Instance.ShowWindow(new SpeedupWindow());
        educationData.viewSpeedUp();
        reloadView();
    }

    private void reloadView()
    {
        var showData = Bonuses.speedupAdsData!;
        var isSwitchedOn = educationData.getPropData(PropType.ForeverSpeedUp) is { active: true, useCount: > 0 };
        // A permanent speed-up has no time to show, so its page depends on the prop: with active
        // true and useCount 1 it is "forever", with the prop switched off it is "off", although
        // showData is still active.
        showTimeLabel.SelectedPage = !showData.isActive ? "off" : !showData.IsForever ? "time" : isSwitchedOn ? "forever" : "off";
        if (!showData.IsForever)
            timeLabel.Text = showData.TimeText;
        redPointStatus.SelectedPage = Bonuses.isSpeedUpNew || Bonuses.canUseFreeSpeedupCount ? "redPoint" : "none";
    }
}
