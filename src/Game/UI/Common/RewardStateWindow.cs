/*
 * Groups the rewards by a text made of quality and kind, adds up their counts, and lists one row
 * for each group.
 */
using CommonUI;

namespace Game.UI;

/// <summary>Sums up what lay in many chests: so many weapons and pieces of gear of each quality.</summary>
public sealed class RewardStateWindow(SimpleRewardListConfig reward, Action? callBack) : BattleWindow<RewardStateMainNode>
{
    public RewardStateNode view => mainNode!.adapterNode.mainNode;

    public override void CloseBtnEvent()
    {
        // The window closes first, so the callback can open another without this one in the way.
        base.CloseBtnEvent();
        callBack?.Invoke();
    }

    protected override void OnInit()
    {
        base.OnInit();
        // Two entries of the same group with counts 2 and 3 become one row of 5. The list is built
        // once, because the rows are read from it by index.
        var groups = reward.AggregateBy(GroupOf, 0.0, static (sum, one) => sum + one.count).ToList();
        view.titleLabel.Text = LocalizedUtils.Format("共抽取了{0}次：获得了：", reward.count);
        view.list.RenderItem = (index, item) =>
        {
            var row = (RewardStateCellNode)item;
            (row.descLabel1.Text, row.descLabel2.Text) = (groups[index].Key, LocalizedUtils.Format("{0:0}件", groups[index].Value));
        };
        view.list.ItemCount = groups.Count;
        view.btn.Clicked.Add(CloseBtnEvent);
    }

    /// <summary>
    /// Whatever is not equipment, or has no equipmentData, falls into the last group.
    /// </summary>
    private static string GroupOf(SimpleRewardConfig one) => one is { rewardType: SimpleRewardType.Equipment, equipmentData.config: var config }
        ? config.quality.name + LocalizedUtils.StringForKey(config.isWeapon ? "武器" : "防具")
        : LocalizedUtils.StringForKey("其他");
}
