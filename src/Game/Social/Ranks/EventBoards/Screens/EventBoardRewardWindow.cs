using RankUI;

namespace Game.Social;

/// <summary>The rewards for each place on an event's board. The player's own row is marked.</summary>
/// <param name="no">His place; 0 for none.</param>
public sealed class EventBoardRewardWindow(EventBoardConfig board, int no) : PopupWindow<EventBoardRewardMainNode, EventBoardRewardNode>
{
    protected override void OnInit()
    {
        base.OnInit();
        var list = viewNode.list;
        list.ChooseItem = static index => index == 0 ? RankRewardTitleNode.URL : RankRewardInfoCellNode.URL;
        list.Fill([null, .. board.rules], (UIComponent cell, RankRuleConfig? rule) =>
        {
            if (rule != null)
            {
                ((RankRewardInfoCellNode)cell).reload(rule.ToModel(), null, rule.HoldsPlace(no));
                return;
            }

            var heading = (RankRewardTitleNode)cell;
            heading.titleLabel.Text = LocalizedUtils.StringForKey("排名奖励");
            heading.textLabel1.Text = LocalizedUtils.StringForKey("排名");
            heading.textLabel2.Text = LocalizedUtils.StringForKey("结算奖励");
        });
    }
}
