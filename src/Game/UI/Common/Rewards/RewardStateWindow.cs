/*
 * Groups the rewards of a whole draw by quality and kind, shows one row for each group, and hands
 * control back through the callback once it has closed.
 */
using CommonUI;

namespace Game.UI;

/// <summary>Sums up the contents of many chests: the number of weapons and pieces of gear of each quality.</summary>
public sealed class RewardStateWindow(SimpleRewardListConfig reward, Action? callBack = null)
    : BattleWindow<RewardStateMainNode, RewardStateNode>
{
    private const float RowHeight = 72;
    private const float MostSpare = 560;

    public override void CloseBtnEvent()
    {
        base.CloseBtnEvent();
        // RewardWindow passes its own CloseBtnEvent here, so its closing resumes after this
        // summary.
        callBack?.Invoke();
    }

    protected override void OnInit()
    {
        base.OnInit();
        var groups = reward.AggregateBy(GroupOf, 0.0, static (sum, one) => sum + one.count);
        // This counts the entries, while the rows add up each entry's own count.
        viewNode.titleLabel.Text = LocalizedUtils.Format("共抽取了{0}次：获得了：", reward.count);
        viewNode.list.Fill(groups, (RewardStateCellNode row, KeyValuePair<string, double> group) =>
            (row.descLabel1.Text, row.descLabel2.Text) = (group.Key, LocalizedUtils.Format("{0:0}件", group.Value)));
        // Takes the unused list height off the window. With a list 720 high, three rows leave 504
        // to remove; one row leaves 648, cut to 560.
        viewNode.Height -= Math.Clamp(viewNode.list.Height - viewNode.list.ChildCount * RowHeight, 0, MostSpare);
        viewNode.btn.Clicked.Add(CloseBtnEvent);
    }

    private static string GroupOf(SimpleRewardConfig one) =>
        one is { rewardType: SimpleRewardType.Equipment, equipmentData.config: var config }
        ? config.quality.name + LocalizedUtils.StringForKey(config.isWeapon ? "武器" : "防具")
        : LocalizedUtils.StringForKey("其他");
}
