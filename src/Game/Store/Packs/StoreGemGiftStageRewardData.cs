namespace Game.Store;

/// <summary>A reward for buying the gem gift on a number of days in a month.</summary>
public sealed class StoreGemGiftStageRewardConfig : NSConfigObject
{
    public int count { get; private set; }

    public SimpleRewardListConfig reward { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        count = parameters.intValue("count");
        reward = parameters.objectValueByDict<SimpleRewardListConfig>("reward");
    }
}

public static class StoreGemGiftStageRewardStatus
{
    public const int Lock = 0;
    public const int Unlock = 1;
    public const int Claim = 3;
}

/// <summary>Whether the player has earned and claimed such a reward this month.</summary>
public sealed class StoreGemGiftStageRewardData : UnitSimpleData<StoreGemGiftStageRewardConfig>
{
    public event Action? unlockAction;

    public event Action<StoreGemGiftStageRewardData>? claimAction;

    /// <summary>One of <see cref="StoreGemGiftStageRewardStatus"/>.</summary>
    public int status { get; private set; }

    public bool unlock(int count)
    {
        if (status != StoreGemGiftStageRewardStatus.Lock || count < config.count)
            return false;

        status = StoreGemGiftStageRewardStatus.Unlock;
        unlockAction?.Invoke();
        return true;
    }

    public bool claim()
    {
        if (status != StoreGemGiftStageRewardStatus.Unlock)
            return false;

        status = StoreGemGiftStageRewardStatus.Claim;
        claimAction?.Invoke(this);
        return true;
    }

    public void reset() => status = StoreGemGiftStageRewardStatus.Lock;

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("st", status);
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        status = parameters.intValue("st");
    }
}
