namespace Game.State;

/// <summary>What the bonuses share: the sale of the luxury track, and the VIP points for it.</summary>
partial class EducationData
{
    private bool BuyLuxuryTrack(IBonusLadder bonus, ShopProductConfig? product)
    {
        if (!bonus.isOpen || bonus.HasBought(RewardTrack.Paid) || product == null)
            return false;

        buyIAP(product);
        return true;
    }

    private SimpleRewardListConfig GrantBonusVipPoints(IBonusLadder bonus, ShopProductConfig product)
    {
        SimpleRewardListConfig points = [new SimpleRewardConfig(SimpleRewardType.Resource, Resource.VIPPoint, product.VipPoint)];
        claimReward(points, bonus.rewardChannel);
        addCacheData(bonus.module);
        return points;
    }
}
