namespace Game.State;

/// <summary>The ladders of rewards in the common events.</summary>
partial class EducationData
{
    private const double GemsPerLadderPoint = 1.5;

    /// <returns>The rewards given; null unless the rung is reached and not yet claimed.</returns>
    public SimpleRewardListConfig? claimHDMajorRewardByFree(HDMajorRewardData major) =>
        major.claim() ? GiveOfEvent(major.parent.parent, major.Reward) : null;

    /// <summary>Records that the player has seen the unlocking of every rung that he has reached.</summary>
    public void updateHDMajorRewardUILock(HDData hd)
    {
        foreach (var major in hd.currData?.majorRewardList.FindAll(rung => rung.config.hdPoint <= hd.totalHdPoint) ?? [])
            unlockMajorRewardUI(major);
    }

    public void unlockMajorRewardUI(HDMajorRewardData major) => SaveIf(major.unlockUI(), saveHD);

    /// <summary>The points between the rung and the one below it.</summary>
    public int getHDMajorRewardUpgradeCost(HDMajorRewardData major) =>
        major.config.hdPoint - (major.parent.majorRewards.GetValueOrDefault(major.id - 1)?.config.hdPoint ?? 0);

    public int getHDMajorRewardUpgradeGemCost(HDMajorRewardData major) => (int)(getHDMajorRewardUpgradeCost(major) * GemsPerLadderPoint);
}
