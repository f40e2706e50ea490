namespace Game.Meta;

public sealed class StageRewardDataRoot : SimpleDataRoot<StageRewardConfig, StageRewardData, StageRewardConfigRoot>
{
    public event Action? redPointChangeEvent;

    /// <summary>One of <see cref="StageRewardRedPointStatus"/>.</summary>
    public int redPointStatus { get; private set; }

    public int maxClaimedRewardStage { get; private set; }

    /// <summary>The reward for defeating a foe with a chest.</summary>
    public StageRewardData chestFoeReward { get; private set; } = null!;

    /// <returns>False if the red point was shown before.</returns>
    public bool setRedPoint() => Move(StageRewardRedPointStatus.locked, StageRewardRedPointStatus.unlocked);

    public bool view() => Move(StageRewardRedPointStatus.unlocked, StageRewardRedPointStatus.viewed);

    public void updateMaxClaimedRewardStage(int stage) => maxClaimedRewardStage = stage;

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["redPoint"] = redPointStatus;
        cacheData["max"] = maxClaimedRewardStage;
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        redPointStatus = parameters.intValue("redPoint");
        maxClaimedRewardStage = parameters.intValue("max");
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        redPointStatus = maxClaimedRewardStage = 0;
    }

    protected override void updateValue()
    {
        base.updateValue();
        chestFoeReward = new StageRewardData();
        chestFoeReward.reloadByConfig(config.chestFoeReward);
    }

    private bool Move(int from, int to)
    {
        if (redPointStatus != from)
            return false;

        redPointStatus = to;
        redPointChangeEvent?.Invoke();
        return true;
    }
}
