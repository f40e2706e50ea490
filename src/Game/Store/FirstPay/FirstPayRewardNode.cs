namespace StoreUI;

/// <summary>The gift for the first purchase: its first entry large and shining, the others beside it.</summary>
public partial class FirstPayRewardNode
{
    public void reload(SimpleRewardListConfig cfg)
    {
        rewardNode.reload(cfg);
        restList.Fill(cfg.Skip(1), static (StorePackItemCellNode cell, SimpleRewardConfig one) => cell.reload(one));
    }

    protected override void OnCreated() =>
        SkeletonAnimation_Init.getSkeletonAnimationGGraph("eft_ui_11", animeGraph, 1)?.setAnimation("ui2", true);
}
