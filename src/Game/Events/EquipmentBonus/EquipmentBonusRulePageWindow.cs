/*
 * Sets the popup's rule text when the window is initialized, looking it up by the Chinese sentence
 * as its key.
 */
using EquipmentBonusUI;

namespace Game.Events;

/// <summary>Explains the equipment bonus.</summary>
public sealed class EquipmentBonusRulePageWindow : PopupWindow<EquipmentBonusRulePageMainNode, EquipmentBonusRulePageNode>
{
    protected override void OnInit()
    {
        base.OnInit();
        viewNode.rule.Text = LocalizedUtils.StringForKey(
            "1.活动周期内参加升级武器或装备，升级的次数可累积进度。\n2.达到指定进度可领取对应奖励，免费可领取普通奖励，付费后可领取普通+豪华奖励。\n3.每期持续7天，到期后会重置进度，开启新的一期。");
    }
}
