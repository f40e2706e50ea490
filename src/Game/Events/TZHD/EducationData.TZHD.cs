namespace Game.State;

/// <summary>The pigeon's parcels.</summary>
partial class EducationData
{
    public TZHDData? tzhdData => TZHDDataHandler.Instance.dataRoot;

    /// <returns>The rewards given; null when the parcel was claimed before.</returns>
    public SimpleRewardListConfig? claimTZHDReward(TZHDData data, TZHDRewardData reward)
    {
        if (reward.isClaimed)
            return null;

        reward.claimReward();
        return GiveOfEvent(data, reward.config.reward);
    }
}
