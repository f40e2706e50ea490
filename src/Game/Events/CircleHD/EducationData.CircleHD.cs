namespace Game.State;

/// <summary>Turning over coins, circle by circle.</summary>
partial class EducationData
{
    public CircleHDDataRoot? circleHDDataRoot => CircleHDDataHandler.Instance.dataRoot;

    public CircleHDData? circleHDData1 => circleHDDataRoot?.getData(1);

    public void saveCircleHD() => addCacheData(EduModule.CircleHD);

    public void addCircleHDCount(CircleHDData data, int count) => AddPoints(data, count);

    /// <inheritdoc cref="TakePoints"/>
    public void removeCircleHDCount(CircleHDData data, int count) => TakePoints(data, count);

    /// <summary>Turns over one coin, gives what lies under it and takes one point.</summary>
    /// <param name="key">The key of the place that came up.</param>
    /// <param name="circle">The circle of that place.</param>
    /// <returns>The rewards given; empty for an arrow that only leads further in.</returns>
    public SimpleRewardListConfig FlipCoin(CircleHDData data, out string key, out int circle)
    {
        SimpleRewardListConfig won = [];
        foreach (var reward in claimCircleHDRewardData(data, out key, out circle) ?? [])
        {
            reward.viewClaimReward(); // no change for the one that is claimed already
            var prize = instantiateReward(reward.config.reward);
            reward.Keep(prize);
            won.AddList(prize);
        }

        won.merge();
        var given = won.count == 0 ? won : GiveOfEvent(data, won, RewardChannel.CircleHD);
        removeCircleHDCount(data, 1);
        return given;
    }

    /// <inheritdoc cref="CircleHDData.Flip"/>
    public List<CircleHDRewardData>? claimCircleHDRewardData(CircleHDData data, out string key, out int circle)
    {
        saveCircleHD();
        return data.Flip(out key, out circle);
    }

    /// <returns>The rewards given; empty for a stage that is locked or claimed.</returns>
    public SimpleRewardListConfig claimCircleHDStageReward(HDStageData stage, CircleHDData data) =>
        stage.claim() ? GiveOfEvent(data, stage.config.reward.deepCopy()) : [];
}
