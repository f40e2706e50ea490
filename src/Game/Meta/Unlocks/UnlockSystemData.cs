namespace Game.Meta;

/// <summary>Whether a feature is unlocked for the player. Once unlocked, it stays so.</summary>
public sealed class UnlockSystemData : UnitSimpleData<UnlockSystemConfig>
{
    /// <summary>Raised when the feature has just been unlocked.</summary>
    public event Action<UnlockSystemData>? unlockSystemAction;

    /// <summary>One of <see cref="UnlockSystemStatus"/>.</summary>
    public int status { get; private set; }

    /// <summary>Free for use by the feature itself.</summary>
    public object? hookObj { get; set; }

    public bool isUnlock => config.enable && status != UnlockSystemStatus.Lock;

    /// <summary>Unlocks the feature regardless of the player's progress.</summary>
    /// <returns>False if it was unlocked already or is closed for everybody.</returns>
    public bool unlock()
    {
        if (status != UnlockSystemStatus.Lock || !config.enable)
            return false;

        status = UnlockSystemStatus.Unlock;
        unlockSystemAction?.Invoke(this);
        return true;
    }

    public bool unlockByStage(int maxStage) => config.type == UnlockSystemType.Stage && maxStage >= config.stage && unlock();

    public bool unlockByLevel(int level) => config.type == UnlockSystemType.Level && level >= config.level && unlock();

    public bool unlockByReset(int resetCount) => config.type == UnlockSystemType.Reset && resetCount >= config.count && unlock();

    internal void testLock() => status = UnlockSystemStatus.Lock;

    /// <summary>Tells the player what he still has to do.</summary>
    public string getLockDesc(EducationData educationData, bool containsName = true) =>
        config.Describe("再领悟{0}次后解锁{1}", config.count - educationData.resetCount, containsName);

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("status", status);
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        status = parameters.intValue("status");
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        status = config.unlocked ? UnlockSystemStatus.Unlock : UnlockSystemStatus.Lock;
    }
}
