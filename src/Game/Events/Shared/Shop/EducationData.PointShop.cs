namespace Game.State;

/// <summary>The point shops of the events.</summary>
partial class EducationData
{
    public void viewHdRewardStatus(IPointShop hd)
    {
        if (hd.viewReward())
            addCacheData(hd.module);
    }

    /// <summary>Sells goods for points. The caller has checked the limit and the price.</summary>
    /// <returns>The rewards given.</returns>
    public SimpleRewardListConfig claimHDRewardByFree(HDRewardData reward, IPointShop hd, int claimCount = 1)
    {
        reward.claimFree(claimCount);
        hd.removeCount(claimCount * reward.config.cost);
        return GiveOfEvent(hd, reward.config.free * claimCount);
    }
}
