namespace Game.Modes;

/// <summary>The amounts of a reward in the current house, and its events and texts that are not drawn yet.</summary>
public sealed class TourRewardData : UnitSimpleData<TourRewardConfig>
{
    public List<int> descIndexes { get; private set; } = [];
    public List<int> rewardPool { get; private set; } = [];
    public SimpleRewardListConfig rewardList { get; } = [];

    /// <summary>The tier from which a visit draws its multiple; null for a reward without a base.</summary>
    public TourHouseRewardConfig? houseReward { get; private set; }

    public TourRewardData getRewardConByPool(TourDataRoot root) =>
        config.rewardPool.Count == 0 ? this : root.reward[Draw(rewardPool, config.rewardPool)];

    public void reloadReward(HouseData currentHouseData)
    {
        rewardList.clear();
        rewardList.add(config.baseReward is { } baseReward ? baseReward.finalReward : config.reward);
        houseReward = config.baseReward == null ? null : config.getHouseReward(currentHouseData);
    }

    public string? getDesc()
    {
        if (!string.IsNullOrEmpty(config.desc))
            return config.desc;

        return config.descList.Count == 0 ? null : config.descList[Draw(descIndexes, Enumerable.Range(0, config.descList.Count))];
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setList("descIdx", descIndexes);
        cacheData.setList("rwp", rewardPool);
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);

        // An update may have removed texts and events that the save still contains.
        descIndexes = parameters.intListValue("descIdx").FindAll(index => index < config.descList.Count);
        rewardPool = parameters.intListValue("rwp").FindAll(config.rewardPool.Contains);
    }

    /// <summary>Draws an element. None is repeated until all have been drawn.</summary>
    private static int Draw(List<int> bag, IEnumerable<int> refill)
    {
        if (bag.Count == 0)
            bag.AddRange(refill);
        return bag.getRandomOneByRemove();
    }
}
