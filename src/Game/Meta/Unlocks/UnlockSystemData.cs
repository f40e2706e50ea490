namespace Game.Meta;

/// <summary>Whether a part of the game is open to the player. Once it is, it stays so.</summary>
public sealed class UnlockSystemData : UnitSimpleData<UnlockSystemConfig>
{
    /// <summary>It has just opened.</summary>
    public event Action<UnlockSystemData>? unlockSystemAction;

    /// <summary>One of <see cref="UnlockSystemStatus"/>.</summary>
    public int status { get; private set; }

    /// <summary>For the feature that opens here.</summary>
    public object? hookObj { get; set; }

    public bool isUnlock => config.enable && status != UnlockSystemStatus.Lock;

    /// <summary>Opens it whatever the player has reached. False when nothing changed.</summary>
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

    /// <summary>What the player still has to do.</summary>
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
