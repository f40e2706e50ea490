/*
 * Puts the titles on the ladder window and hands its page the bonus data, the product and the
 * purchase call. The product may be null, and the purchase is passed as a method for the page to
 * call.
 */
using EquipmentBonusUI;

namespace Game.Events;

/// <summary>The ladder of the equipment bonus.</summary>
public sealed class EquipmentBonusWindow : BattleWindow<EquipmentBonusMainNode, EquipmentBonusNode>
{
    protected override void OnInit()
    {
        base.OnInit();
        var hub = educationData;
        viewNode.titleLabel.Text = LocalizedUtils.StringForKey("升装宝藏");
        viewNode.buyDesc.Text = LocalizedUtils.StringForKey("升级武器装备领奖励\n豪华奖励返利");
        viewNode.page.reload(educationNode, hub.equipmentBonusDataRoot, hub.EquipmentBonusProduct, hub.buyEquipmentBonusLuxuryReward);
        viewNode.infoBtn.Clicked.Add(() => PopupManager.Instance.ShowWindow(new EquipmentBonusRulePageWindow()));
    }
}
