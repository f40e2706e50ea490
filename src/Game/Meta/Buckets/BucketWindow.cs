using BucketUI;

namespace Game.Meta;

/// <summary>The player picks a number of rewards from a bucket. He may pick the same one several times.</summary>
/// <param name="callback">Gets one entry for each pick.</param>
public sealed class BucketWindow(BucketData bucketData, int count, Action<SimpleRewardListConfig> callback, Action? cancelCallBack)
    : BattleWindow<BucketMainNode, BucketNode>
{
    /// <summary>The picks so far, oldest first.</summary>
    private readonly SimpleRewardListConfig rewardList = [];

    private bool answered;

    public override bool CanAppQuit => false;

    public override void CloseBtnEvent() => Answer(cancelCallBack);

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.bgLabel.Text = bucketData.name;
        viewNode.mottoLabel.Text = bucketData.desc;
        viewNode.descLabel.Text = LocalizedUtils.StringForKey("确认后可获得奖励:");
        viewNode.confirmBtn.Clicked.Add(Confirm);
        Redraw();
        viewNode.Height -= viewNode.rewardList.SpareHeight();
    }

    private static Predicate<SimpleRewardConfig> Like(SimpleRewardConfig reward) =>
        other => other.rewardType == reward.rewardType && other.rewardId == reward.rewardId;

    /// <summary>Adds a pick. If all are made, takes back a pick of this reward or else replaces the oldest.</summary>
    private void Pick(SimpleRewardConfig candidate)
    {
        var complete = rewardList.count >= count;
        var picked = rewardList.rewardList.FindIndex(Like(candidate));
        if (complete && rewardList.count > 0)
            rewardList.removeAtIndex(Math.Max(picked, 0));
        if (!complete || picked < 0)
            rewardList.add(candidate);
        Redraw();
    }

    private void TakeBack(SimpleRewardConfig pick)
    {
        rewardList.removeAll(Like(pick));
        Redraw();
    }

    private void Confirm()
    {
        if (rewardList.count < count)
        {
            Toast.Show("需要选择{0}个奖励", count);
            return;
        }

        Answer(() => callback(rewardList));
    }

    /// <summary>Closes the window and runs the callback, only once: the buttons still work while the window closes.</summary>
    private void Answer(Action? answer)
    {
        if (answered)
            return;

        answered = true;
        base.CloseBtnEvent();
        answer?.Invoke();
    }

    private void Redraw()
    {
        var showRewardList = rewardList.deepCopy();
        showRewardList.merge(mergeEquip: true);

        viewNode.confirmBtn.Greyed = rewardList.count == 0;
        viewNode.isEmpty.SelectedIndex = rewardList.count == 0 ? 1 : 0;
        viewNode.autoDescLabel.Text = count < 2
            ? LocalizedUtils.Format("点击选择以下任意{0}件奖励({1}/{0})", count, rewardList.count)
            : LocalizedUtils.Format("点击选择以下任意{0}件奖励({1}/{0})(可重复选择)", count, rewardList.count);
        viewNode.rewardList.Fill(bucketData.config.rewardList.rewardList, (BucketRewardCellNode cell, SimpleRewardConfig candidate) =>
        {
            cell.reload(candidate, Pick);
            cell.ShowPicks(rewardList.rewardList.FindAll(Like(candidate)).Count);
        });
        viewNode.selectedList.Fill(showRewardList.rewardList, (BucketRewardCellNode cell, SimpleRewardConfig pick) =>
        {
            cell.reload(pick, TakeBack);
            cell.ShowPicks(0);
        });
    }
}
