using CommonUI;
using Game.Core;
using Game.Meta.Rewards;

namespace Game.UI.Common;

/// <summary>Tells what a reward is.</summary>
// TODO: common screens - skills, chests and titles; equipment screens - marking a piece as a favourite, and protecting it
public sealed class ItemInfoWindow(SimpleRewardConfig cfg) : BattleWindow<ItemInfoMainNode>
{
    protected override void OnInit()
    {
        base.OnInit();
        var view = mainNode!.adapterNode.mainNode;
        view.bgLabel.Text = LocalizedUtils.StringForKey(cfg.rewardType == SimpleRewardType.Resource ? "物品详情" : "装备详情");
        view.itemNode.Touchable = false;
        view.itemNode.reload(cfg);
        view.detailNode.reload(educationNode!, cfg);
        view.nameLabel.Text = view.detailNode.objName;
    }
}
