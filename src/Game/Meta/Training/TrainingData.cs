namespace Game.Meta;

/// <summary>The player's training of one value. Inner arts and VIP levels can raise its top level.</summary>
public sealed class TrainingData : UnitValueData
{
    /// <summary>Price factors: levels above <c>lv</c> cost <c>cnt</c> times as much.</summary>
    private static readonly (int lv, double cnt)[] CostRates = [(0, 1), (50, 1.2), (300, 1.4), (400, 1.6), (500, 1.8)];

    private int cap;

    public event Action<TrainingData>? updateMaxLevelEvent;

    public new TrainingConfig config => (TrainingConfig)base.config;

    public override int maxLevel => cap;

    /// <summary>The gold for the next level, without the player's discounts.</summary>
    public double getCost() => cost * CostRates.LastOrDefault(row => row.lv < level + 1, CostRates[0]).cnt;

    /// <param name="extra">Levels above the configured top level. The top level never falls.</param>
    public void updateMaxLevel(int extra)
    {
        cap = (int)Math.Clamp((long)config.maxLevel + extra, cap, int.MaxValue);
        if (level > cap)
            upgradeLevel(cap, replace: true);
        updateProperty(); // at the old top level, the next level had no effect
        updateMaxLevelEvent?.Invoke(this);
    }

    public override void reloadDataByConfig(UnitValueConfig config)
    {
        cap = config.maxLevel;
        base.reloadDataByConfig(config);
    }

    public override void reloadDataByData(Dictionary<string, object?>? parameters, UnitValueConfig config)
    {
        cap = parameters.intValue("maxLevel", config.maxLevel);
        base.reloadDataByData(parameters, config);
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("maxLevel", cap);
        return base.toCacheData();
    }
}
