namespace Game.Meta;

/// <summary>
/// The player's progress with one inner art. Change it through <see cref="EducationData"/>, which saves and raises events.
/// </summary>
public sealed partial class MindData : UnitSimpleData<MindConfig>
{
    public event Action<MindData>? unlockAction;

    public event Action<MindData>? gainAction;

    public event Action<MindData>? upgradeAction;

    public event Action<MindData>? resetAction;

    public MindStatus status { get; private set; }

    public MindUpgradeData upgradeData { get; } = new();

    [Saved] public bool isNew { get; private set; }

    /// <summary>Whether its cell still has to play the unlock animation.</summary>
    [Saved] public bool playNewAni { get; private set; }

    public MindPoolData pool { get; internal set; } = null!;

    [Saved("rc")] public int resetCount { get; private set; }

    public bool IsLearned => status >= MindStatus.Gain;

    public int level => upgradeData.level;

    public int gainCost => pool.config.gainCost;

    public bool canUpgradeTraining => config.canUpgradeTraining;

    /// <summary>The inner force for learning, the next level or the next reset, without the player's discounts.</summary>
    public double cost => status switch
    {
        MindStatus.Reset => MathF.Min(MathF.Floor(48 * MathF.Pow(1.3f, resetCount)), 135) * 100,
        MindStatus.Unlock => gainCost,
        _ => upgradeData.cost,
    };

    public float probability => (float)getValue("probability");

    public int count => (int)getValue("count");

    public float rate => (float)getValue("rate");

    public float time => (float)getValue("time");

    public int target => (int)getValue("target");

    /// <summary>The upper end of its random range at this level; 0 takes the configured one.</summary>
    public float max => (float)getValue("max");

    public double attackRate => getValue("attackRate");

    public double healthRate => getValue("healthRate");

    public double nextAttackRate => getNextValue("attackRate");

    private MindStatus StatusOfLevel =>
        !upgradeData.isMaxLevel ? MindStatus.Gain : config.canReset ? MindStatus.Reset : MindStatus.MaxLevel;

    public double getValue(string key) => upgradeData.Effect.getEffect(key);

    public double getNextValue(string key) => upgradeData.Effect.getNextEffect(key);

    public double getOffsetValue(string key) => getNextValue(key) - getValue(key);

    public bool unlock()
    {
        if (status != MindStatus.Lock)
            return false;

        (status, isNew, playNewAni) = (MindStatus.Unlock, true, true);
        unlockAction?.Invoke(this);
        return true;
    }

    public bool gain()
    {
        if (status != MindStatus.Unlock)
            return false;

        status = MindStatus.Gain;
        gainAction?.Invoke(this);
        return true;
    }

    /// <param name="level">The number of levels to add.</param>
    public bool upgradeLevel(int level)
    {
        if (status == MindStatus.MaxLevel)
            return false;

        upgradeData.upgradeLevel(level);
        FollowLevelTarget();
        if (upgradeData.isMaxLevel)
            status = StatusOfLevel;
        upgradeAction?.Invoke(this);
        return true;
    }

    /// <summary>Restarts its task. Level and status stay.</summary>
    public bool reset()
    {
        if (status != MindStatus.Reset)
            return false;

        LoadCounter(null);
        resetCount++;
        resetAction?.Invoke(this);
        return true;
    }

    /// <returns>Whether it was new until now.</returns>
    public bool view()
    {
        var was = isNew;
        isNew = false;
        return was;
    }

    /// <returns>Whether the animation was still to be played.</returns>
    public bool playNewAnime()
    {
        var was = playNewAni;
        playNewAni = false;
        return was;
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("status", (int)status);
        cacheData["upgrade"] = upgradeData.toCacheData();
        SaveCounter();
        return base.toCacheData();
    }

    protected override void Load(Dictionary<string, object?>? saved)
    {
        status = (MindStatus)saved.intValue("status");
        upgradeData.reloadData(saved.dictionaryValue("upgrade"), config.upgrade);
        LoadCounter(saved);

        // Since the last save, the configuration may have raised the top level or allowed resets.
        if (status == MindStatus.MaxLevel)
            status = StatusOfLevel;
    }
}

/// <summary>The player's progress with an inner art.</summary>
public enum MindStatus
{
    Lock = 0,
    Unlock = 1, // it can be learned
    Gain = 2,
    MaxLevel = 3,
    Reset = 4, // at the highest level, and its task can be started anew
}
