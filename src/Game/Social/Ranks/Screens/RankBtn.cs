namespace EducationUI;

/// <summary>Leads to the arena's board, and tells how long its period still runs.</summary>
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
        timeLabel.Text = DateTimeFormatter.Default1Unit.GetFormatString(Math.Max(0, deadline - clock.time));
    }
}
