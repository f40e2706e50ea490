/*
 * Shows the account's history and lets the player claim the gems for its age. Show connects the
 * buttons and fills the page through reloadView, which runs again after a claim. The sandal node
 * writes the sentences, and the page replaces the one about gems while they are unclaimed.
 */
namespace YWHDUI;

/// <summary>The player's history on the sole of a sandal, and the gems for it.</summary>
public sealed partial class YWHDRewardNode : EventPage<YWHDData>
{
    protected override void Show()
    {
        // The age grows while the page is open, so only its sentence is renewed each second.
        Scope.EverySecond(() => history.ShowAge(Event));
        Scope.On(confirmBtn.Clicked, onClickAction);
        Scope.On(shareBtn.Clicked, () => PopupManager.Instance.ShowWindow(new YWHDShareWindow(Event)));
        reloadView();
    }

    private void reloadView()
    {
        // Must come before the text below, since it writes the sentence for gems already received
        // into the same label.
        history.Show(new PlayerHistory(educationData, YWHDShareObjNode.Color), Event);
        hasClaimed.SelectedIndex = Event.claimCourse ? 1 : 0;
        itemNode.reload(new SimpleRewardConfig(SimpleRewardType.Resource, Resource.Gem, Event.CourseGems));
        if (Event.claimCourse)
            return;

        var end = DataTimeConvert.toLocalDateTime(Event.openData?.endTime ?? 0);
        // Promises the gems by the account's age at the event's end, not by today's age.
        history.rewardLabel.Text = LocalizedUtils.Format(
            "到{0}月{1}日就走了{2}天，这{3}宝石是给脚的。", end.Month, end.Day, Event.rewardDay, YWHDShareObjNode.Marked(Event.CourseGems));
    }

    private void onClickAction()
    {
        // Null means that the gems were claimed before, so nothing is paid or animated twice.
        if (educationData.claimYWHDCourseReward(Event) is not { } given)
            return;

        educationData.Redeem(given);
        educationNode.runResourceCollectAnimation(itemNode);
        // The claim is now recorded, so this switches the page to its claimed state and restores
        // the sentence about received gems.
        reloadView();
    }
}

/// <summary>The sandal with a sentence on each strand. It is also the picture that the player can share.</summary>
public sealed partial class YWHDShareObjNode
{
    public const string Color = "#B4320F";

    public static string Marked(double gems) => StringConvert.colorString(ObjectConvert.toMPString(gems), Color);

    public void Show(PlayerHistory history, YWHDData data)
    {
        (dateLabel.Text, nameLabel.Text) = (history.Joined, history.Name);
        ShowAge(data);
        (stageLabel.Text, pvpLabel.Text, equipLabel.Text) = (history.BestStage, history.Arena, history.Equipment);
        // CourseGems is the stored amount after a claim and the calculated one before it.
        rewardLabel.Text = LocalizedUtils.Format("收到了{0}宝石游玩回馈奖励!", Marked(data.CourseGems));
    }

    public void ShowAge(YWHDData data) =>
        dayLabel.Text = LocalizedUtils.Format("在过去的{0}天里，", IntConvert.colorString(data.registerDay, Color));
}
