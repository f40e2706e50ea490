namespace Game.Battle;

/// <summary>How far a foe is with its splits. Each of its parts gets a copy, and all of them count their hits together.</summary>
public sealed class FoeSplitObject
{
    public FoeSplitObject(FoeConfig foeConfig)
    {
        this.foeConfig = foeConfig;
        count = foeConfig.split?.max ?? 0;
        indexObjs = [.. Enumerable.Range(0, Math.Max(count, 0)).Select(static index => new FoeSplitIndexObject(index))];
    }

    public FoeConfig foeConfig { get; }

    /// <summary>How many splits are allowed. Joining the parts counts as one, too.</summary>
    public int count { get; }

    /// <summary>Splits so far.</summary>
    public int current { get; set; }

    /// <summary>How many splits this foe has come out of.</summary>
    public int splitCount { get; set; }

    /// <summary>The place to which the part goes.</summary>
    public Vector2 targetVec { get; set; }

    /// <summary>The way that the part slides from where it came out.</summary>
    public Vector2 offset { get; set; }

    public FoeSplitHurtObject hurtObj { get; } = new();

    /// <summary>One for each split.</summary>
    public List<FoeSplitIndexObject> indexObjs { get; }

    public bool over => current >= count;

    // Values of the split that was counted last.
    public double healthRate => Config.health.Count > 0 ? Last(Config.health, 1) : 1.0 / Math.Max(foeCount, 1);

    public int foeCount => Last(Config.count, 0);

    public int foeId => Last(Config.foe, foeConfig.id);

    public string splitType => Last(Config.splitType, FoeSplitType.Fan);

    public float splitRadius => Last(Config.splitRadius, 0);

    public bool splitCenterIsHero => Last(Config.splitCenterIsHero, false);

    // Values of the next split.
    public int triggerCount => Config.trigger.count.AtOrLast(current);

    /// <summary>0 when the parts come together instead.</summary>
    public int nextFoeId => Config.foe.AtOrLast(current, foeConfig.id);

    public bool triggerHurt => hurtObj.hurtCount >= triggerCount;

    private FoeSplitConfig Config => foeConfig.split!;

    public FoeSplitObject clone() => (FoeSplitObject)MemberwiseClone();

    private T Last<T>(List<T> values, T none) => values.AtOrLast(Math.Max(current - 1, 0), none);
}

/// <summary>The hits on all parts of a foe.</summary>
public sealed class FoeSplitHurtObject
{
    public event Action? addHurtCountEvent;

    public int hurtCount { get; private set; }

    public void addHurtCount()
    {
        hurtCount++;
        addHurtCountEvent.Tell();
    }
}

/// <summary>What all parts of one split share.</summary>
public sealed class FoeSplitIndexObject(int splitIndex)
{
    public int splitIndex { get; } = splitIndex;

    public int seed { get; } = IntConvert.toCCRandomIndex(100_000);

    /// <summary>The number of the next part.</summary>
    public int foeIndex { get; set; }

    /// <summary>Index of the shot that the first part has chosen.</summary>
    public int bulletIndex { get; set; } = IC.NotFound;
}
