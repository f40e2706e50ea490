namespace Game.Battle;

/// <summary>The player's level of a value, with its cost and effects.</summary>
public partial class UnitValueData : NSObject
{
    /// <summary>Raised with the number of levels gained.</summary>
    public event Action<int>? upgradeEvent;

    public UnitValueConfig config { get; private set; } = null!;

    public int level { get; set; }

    /// <summary>The cost of the next level.</summary>
    public double cost { get; private set; }

    /// <summary>The main effect.</summary>
    public double effect { get; private set; }

    /// <summary>The main effect at the next level; at the last level, the current effect.</summary>
    public double nextEffect { get; private set; }

    /// <summary>Only those that the configuration has. A piece of equipment could have dozens, and the player gets hundreds of pieces.</summary>
    public Dictionary<string, double> effects { get; private set; } = null!;

    public Dictionary<string, double> nextEffects { get; private set; } = null!;

    /// <summary>The results of the player's draws, for effects that differ between items of the same kind.</summary>
    public Dictionary<string, UnitBaseRangeData>? effectRangeDatas { get; private set; }

    /// <summary>The saved data. It is always the same dictionary.</summary>
    public Dictionary<string, object?> cacheData { get; private set; } = null!;

    public virtual bool needEffectRange => false;

    /// <summary>The effects that are drawn when the player gets the item.</summary>
    public virtual string[] effectRangeKeys => [];

    public virtual int maxLevel => config.maxLevel;

    public bool isMaxLevel => level >= maxLevel;

    /// <summary>The player's own level that the next level requires; -1 if there is no such condition.</summary>
    public int costUserLevel => config.cost.userLevel.GetValueOrDefault(level + 1, IC.NotFound);

    public override void init()
    {
        base.init();
        initialize();
    }

    public virtual void initialize()
    {
        cacheData = [];
        effects = [];
        nextEffects = [];
        effectRangeDatas = needEffectRange ? [] : null;
        level = 1;
    }

    public virtual void reloadDataByData(Dictionary<string, object?>? parameters, UnitValueConfig config)
    {
        this.config = config;
        level = parameters.intValue("level", "lv", config.level);
        if (maxLevel > 0)
            level = Math.Min(level, maxLevel);

        if (needEffectRange)
            LoadRanges(parameters.dictionaryValue("effectRange"));
        updateValue();
    }

    public virtual void reloadDataByConfig(UnitValueConfig config)
    {
        this.config = config;
        level = config.level;
        if (needEffectRange)
            DrawRanges();
        updateValue();
    }

    public virtual void updateValue()
    {
        effects.Clear();
        nextEffects.Clear();
        if (effectRangeDatas != null)
        {
            cacheData["effectRange"] = effectRangeDatas.ToDictionary(
                static range => range.Key, static range => (object?)range.Value.toCacheData());
        }

        updateProperty();
    }

    /// <summary>Calculates cost and effects for the current level.</summary>
    public virtual void updateProperty()
    {
        cost = config.getCost(level);
        foreach (var (key, eftCon) in config.effects)
        {
            var range = effectRangeDatas?.GetValueOrDefault(key);
            effects[key] = config.getEffect(level, eftCon, range);
            nextEffects[key] = isMaxLevel ? effects[key] : config.getEffect(level + 1, eftCon, range);
        }

        if (config.effect != null)
        {
            effect = effects[UnitValueType.Effect];
            nextEffect = nextEffects[UnitValueType.Effect];
        }
    }

    /// <param name="replace">Whether to set the level instead of adding to it.</param>
    public virtual void upgradeLevel(int lv = 1, bool replace = false)
    {
        var old = level;
        level = (int)Math.Min(maxLevel, replace ? lv : (long)level + lv);
        updateProperty();
        upgradeEvent?.Invoke(level - old);
    }

    /// <summary>Sets the level for a preview, without a limit and without events.</summary>
    public void testUpgradeLevel(int lv)
    {
        level = Math.Max(0, level + lv);
        updateProperty();
    }

    /// <returns>The effect; 0 if there is none with that key.</returns>
    public double getEffect(string key) => effects.GetValueOrDefault(key);

    public double getNextEffect(string key) => nextEffects.GetValueOrDefault(key);

    public double getMaxEffect(string key) => config.effects.TryGetValue(key, out var eftCon)
        ? config.getEffect(maxLevel, eftCon, effectRangeDatas?.GetValueOrDefault(key))
        : 0;

    public virtual Dictionary<string, object?> toCacheData()
    {
        foreach (var range in effectRangeDatas?.Values ?? Enumerable.Empty<UnitBaseRangeData>())
            range.toCacheData();
        cacheData.setInt("lv", level, config.level);
        return cacheData;
    }

    private void LoadRanges(Dictionary<string, object?>? saved)
    {
        effectRangeDatas = [];
        if (saved == null)
        {
            // Items from before there were ranges get the lowest value of the second one.
            foreach (var key in DrawnEffects())
                AddRange(key).initialize(1, 0, 1, 0);
            return;
        }

        foreach (var key in saved.Keys)
        {
            if (config.effects.ContainsKey(key))
                AddRange(key).initializeByData(saved.dictionaryValue(key));
        }
    }

    private void DrawRanges()
    {
        effectRangeDatas = [];
        foreach (var key in DrawnEffects())
        {
            var eftCon = config.effects[key];
            AddRange(key).initialize(
                IntConvert.toCCRandomIndex(eftCon.baseValues.Count),
                RandomSync.CCRANDOM_0_1,
                IntConvert.toCCRandomIndex(eftCon.baseExtras.Count),
                RandomSync.CCRANDOM_0_1);
        }
    }

    private IEnumerable<string> DrawnEffects() => effectRangeKeys.Where(config.effects.ContainsKey);

    private UnitBaseRangeData AddRange(string key) => effectRangeDatas![key] = new UnitBaseRangeData();
}
