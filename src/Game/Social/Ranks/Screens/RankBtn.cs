namespace EducationUI;

/// <summary>The side button of the arena's board, with the remaining time of its period.</summary>
public partial class RankBtn : SideButton
{
    protected override UnlockSystemData? unlockData => educationData.unlockSystemDataRoot.trial10UnlockData;

    public override void reload(EducationNode educationNode)
    {
        base.reload(educationNode);
        Scope.EverySecond(ShowTimeLeft);
    }

    protected override void onClickAction() => PopupManager.Instance.ShowWindow<RankWindow>();

    private void ShowTimeLeft()
    {
        var clock = NTPManager.Instance;
        var deadline = RankDataHandler.Instance.dataRoot?.getData(RankType.PvpTrial)?.curr.deadline ?? 0;
        showTimeLabel.SelectedPage = clock.isEffective && deadline > 0 ? "time" : "off";
        timeLabel.Text = Short(DateTimeFormatter.Default1Unit.GetFormatString(Math.Max(0, deadline - clock.time)));
    }
}
