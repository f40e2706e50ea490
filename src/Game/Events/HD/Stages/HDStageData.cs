namespace Game.Events;

/// <summary>A reward for a total of points.</summary>
public sealed class HDStageConfig : NSConfigObject
{
    public int count { get; private set; }

    public SimpleRewardListConfig reward { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        (count, reward) = (parameters.intValue("count"), parameters.objectValue<SimpleRewardListConfig>("reward"));
    }
}

public static class HDStageStatus
{
    public const int Lock = 0, Unlock = 1, Claim = 3;
}

/// <summary>Whether the player has reached a total of points, and claimed its reward.</summary>
public sealed class HDStageData : UnitSimpleData<HDStageConfig>
{
    public event Action? unlockAction;

    public event Action<HDStageData>? claimAction;

    /// <summary>One of <see cref="HDStageStatus"/>.</summary>
    public int status { get; set; }

    public bool unlock(int cnt)
    {
        if (status != HDStageStatus.Lock || cnt < config.count)
            return false;

        status = HDStageStatus.Unlock;
        unlockAction?.Invoke();
        return true;
    }

    public bool claim()
    {
        if (status != HDStageStatus.Unlock)
            return false;

        status = HDStageStatus.Claim;
        claimAction?.Invoke(this);
        return true;
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("st", status);
        return base.toCacheData();
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        status = HDStageStatus.Lock;
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        status = parameters.intValue("st");
    }
}
