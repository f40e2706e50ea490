/*
 * Splits the gift between one large cell and a list of the rest.
 */
namespace StoreUI;

/// <summary>The gift for the first purchase, with the weapon in large.</summary>
public partial class FirstPayRewardNode
{
    public void reload(SimpleRewardListConfig cfg)
    {
        // MaxBy ranks true above false and keeps the first of equals: the first reward that isn't
        // a Resource, or else the first of all.
        var best = cfg.MaxBy(static one => one.rewardType != SimpleRewardType.Resource)!;
        rewardNode.reload(best);
        restList.Fill(
            cfg.Where(one => one != best), static (StorePackItemCellNode cell, SimpleRewardConfig one) => cell.reload(one));
    }

    protected override void OnCreated() =>
        SkeletonAnimation_Init.getSkeletonAnimationGGraph("eft_ui_11", animeGraph, 1)?.setAnimation("ui2", true);
}
