namespace EducationUI;

/// <summary>The button to the offline gains: a jar that fills with the time since the last claim.</summary>
public partial class OfflineSideBtn : SideButton
{
    /// <summary>Seconds from which the jar overflows; sooner if no more count.</summary>
    private const int Overflowing = 14 * IC.OneHour;

    protected override UnlockSystemData? unlockData => educationData.unlockSystemDataRoot.offlineUnlockData;

    public override void reload(EducationNode educationNode)
    {
        base.reload(educationNode);
        Scope.EverySecond(ShowTime);
    }

    protected override void onClickAction() => PopupManager.Instance.ShowWindow(new OfflineRewardWindow());

    private void ShowTime()
    {
        if (!NTPManager.Instance.isEffective)
        {
            timeLabel.Text = LocalizedUtils.StringForKey("网络异常");
            return;
        }

        var seconds = educationData.IdleTime;
        timeLabel.Text = DateTimeFormatter.ClockHour.GetFormatString(seconds);
        stage.SelectedIndex = seconds >= Math.Min(Overflowing, educationData.MaxIdleTime) ? 2 : seconds >= OfflineRewardWindow.WorthShowing ? 1 : 0;
    }
}
