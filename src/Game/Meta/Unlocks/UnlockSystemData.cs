namespace Game.Meta;

/// <summary>Whether a feature is unlocked for the player. Once unlocked, it stays so.</summary>
public sealed partial class UnlockSystemData : SimpleStatusData<UnlockSystemConfig, UnlockSystemStatus>
{
    /// <summary>Raised when the feature has just been unlocked.</summary>
    public event Action<UnlockSystemData>? unlockSystemAction;

    public bool isUnlock => config.enable && status != UnlockSystemStatus.Lock;

    /// <summary>Unlocks the feature regardless of the player's progress.</summary>
    /// <returns>False if it was unlocked already or is closed for everybody.</returns>
    public bool unlock() => config.enable && Move(UnlockSystemStatus.Lock, UnlockSystemStatus.Unlock, unlockSystemAction);

    public bool unlockByStage(int maxStage) => config.type == UnlockSystemType.Stage && maxStage >= config.stage && unlock();

    public bool unlockByReset(int resetCount) => config.type == UnlockSystemType.Reset && resetCount >= config.count && unlock();

    internal void testLock() => status = UnlockSystemStatus.Lock;

    /// <summary>Tells the player what he still has to do.</summary>
    public string getLockDesc(EducationData educationData, bool containsName = true) =>
        config.Describe("再领悟{0}次后解锁{1}", config.count - educationData.resetCount, containsName);

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        status = config.unlocked ? UnlockSystemStatus.Unlock : UnlockSystemStatus.Lock;
    }
}

public enum UnlockSystemStatus
{
    Lock = 0,
    Unlock = 1,
}
