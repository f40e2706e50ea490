namespace YWHDUI;

/// <summary>His way on the sole of a sandal, and what he gets for it.</summary>
public sealed partial class YWHDRewardNode : EventPage<YWHDData>
{
    protected override void Show()
    {
        history.Show(new PlayerHistory(educationData, YWHDShareObjNode.Color), Event);
        Scope.On(confirmBtn.Clicked, onClickAction);
        Scope.On(shareBtn.Clicked, () => PopupManager.Instance.ShowWindow(new YWHDShareWindow(Event)));
        reloadView();
    }

    private void reloadView()
    {
        hasClaimed.SelectedIndex = Event.claimCourse ? 1 : 0;
        itemNode.reload(Event.claimCourse
            ? new SimpleRewardConfig(SimpleRewardType.Resource, Resource.Gem, Event.courseGemCount)
            : Event.courseReward[0]);
    }

    private void onClickAction()
    {
        if (educationData.claimYWHDCourseReward(Event) is not { } given)
            return;

        PopupManager.Instance.ShowWindow(new RewardWindow(given, null));
        reloadView();
    }
}

/// <summary>The sandal with a sentence on each strand. It is also the card that he shares.</summary>
public sealed partial class YWHDShareObjNode
{
    public const string Color = "#B4320F";

    public void Show(PlayerHistory history, YWHDData data)
    {
        (dateLabel.Text, nameLabel.Text) = (history.Joined, history.Name);
        dayLabel.Text = LocalizedUtils.Format("在过去的{0}天里，", IntConvert.colorString(data.registerDay, Color));
        (stageLabel.Text, pvpLabel.Text, equipLabel.Text) = (history.BestStage, history.Arena, history.Equipment);
    }
}
