namespace Game.State;

/// <summary>The point shops of the common events.</summary>
partial class EducationData
{
    public void viewHdRewardStatus(HDData hd)
    {
        if (hd.viewReward())
            saveHD();
    }

    /// <summary>The caller has looked at limit and price.</summary>
    /// <returns>What was given.</returns>
    public SimpleRewardListConfig claimHDRewardByFree(HDRewardData reward, HDData hd, int claimCount = 1)
    {
        reward.claimReward(claimCount);
        removeHDCount(claimCount * reward.config.cost, hd);
        return GiveOfEvent(hd, reward.config.reward * claimCount);
    }
}
