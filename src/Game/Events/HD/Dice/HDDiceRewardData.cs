namespace Game.Events;

public enum HDDiceRewardType
{
    None = 0, Start = 1, Reward = 2, Event = 3,
}

/// <summary>A tile of a dice board.</summary>
public sealed partial class HDDiceRewardData : UnitSimpleData<HDDiceMapConfig>
{
    private const float HighestRate = 2;

    public event Action? changeRateEvent;

    public int index { get; internal set; }

    [Saved("t")] public HDDiceRewardType type { get; internal set; }

    /// <summary>The id of the tile's reward in "diceReward".</summary>
    [Saved("r")] public int reward { get; internal set; }

    public float rate { get; private set; } = 1;

    public HDDiceRewardConfig? rewardConfig { get; private set; }

    /// <summary>
    /// The reward with the amounts for the player's best stage when the map was dealt; null if it does not depend on the stage.
    /// </summary>
    public SimpleRewardListConfig? rewardByStage { get; private set; }

    /// <summary>The reward that the tile gives now, with its boost.</summary>
    public SimpleRewardListConfig? rewardList { get; private set; }

    /// <summary>Whether this is a featured tile.</summary>
    public bool high { get; private set; }

    public bool canMulReward => type == HDDiceRewardType.Reward && rate == 1;

    public int Multiplier => (int)Math.Round(rate);

    public void updateContent(HDContentData content, HDDiceMapData map, int maxStage, bool forceUpdate = true)
    {
        rewardConfig = type == HDDiceRewardType.Reward ? content.config.diceReward.GetValueOrDefault(reward) : null;
        if (rewardConfig == null)
        {
            (rewardByStage, rewardList, high) = (null, null, false);
            return;
        }

        if (!hasStageReward(content))
            rewardByStage = null;
        else if (rewardByStage == null || forceUpdate)
            rewardByStage = [.. rewardConfig.reward.Select(Scaled).OfType<SimpleRewardConfig>()];
        Multiply();
        high = map.config.defaultPoolConfig?.list.Contains(reward) != true;

        SimpleRewardConfig? Scaled(SimpleRewardConfig one) => ScaleOf(content, one)?.getRewardByStage(maxStage, one.count);
    }

    public bool hasStageReward(HDContentData content) => rewardConfig?.reward.Any(one => ScaleOf(content, one) != null) == true;

    public void updateRate(float rate = 1)
    {
        if (rate <= float.Epsilon)
            return;

        this.rate = Math.Min(this.rate + rate, HighestRate);
        Multiply();
        changeRateEvent?.Invoke();
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setFloat("ra", rate);
        cacheData.setReward("rewards", rewardByStage ?? []);
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        rate = Math.Min(parameters.floatValue("ra", 1), HighestRate);
        rewardByStage = parameters.dictionaryValue("rewards") is { Count: > 0 } saved ? new SimpleRewardListConfig(saved) : null;
    }

    protected override void reloadDataByConfig() { } // a tile has no id, and does not take its map's

    private static HDDiceRewardByStageConfig? ScaleOf(HDContentData content, SimpleRewardConfig one) =>
        one.rewardType == SimpleRewardType.Resource ? content.config.getDiceRewardByStage(one.toCacheData().Key) : null;

    private void Multiply() => rewardList = (rewardByStage ?? rewardConfig?.reward) is { } plain ? plain * Multiplier : null;
}

/// <summary>The costumes of a pool that have not been drawn yet in this run.</summary>
public sealed class HDDiceVanityRewardData : UnitSimpleData<HDDiceRewardConfig>
{
    public SimpleRewardListConfig reward { get; private set; } = [];

    public SimpleRewardConfig? getReward() => reward.rewardList.getRandomOneByRemove();

    public void reset() => reward = config.reward.shadowCopy();

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setReward("reward", reward);
        return base.toCacheData();
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        reset();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        reward = parameters.objectValue<SimpleRewardListConfig>("reward");
    }
}
