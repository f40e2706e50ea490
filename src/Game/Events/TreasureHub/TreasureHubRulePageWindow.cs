/*
 * Fills the popup with the localized rules, for which the Chinese text itself is the key, and
 * connects the close button.
 */
using TreasureHubUI;

namespace Game.Events;

/// <summary>Explains which purchases count.</summary>
public sealed class TreasureHubRulePageWindow : PopupWindow<TreasureHubRulePageMainNode, TreasureHubRulePageNode>
{
    protected override void OnInit()
    {
        base.OnInit();
        viewNode.rule.Text = LocalizedUtils.StringForKey(
            "1.“购买豪华奖励”次数是指，购买列表中各宝藏对应的豪华奖励的次数。\n2.不同期重复购买也可以累计。\n3.达到指定进度可领取对应奖励。");
        viewNode.closeBtn.Clicked.Add(CloseBtnEvent);
    }
}
