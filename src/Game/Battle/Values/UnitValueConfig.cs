namespace Game.Battle;

/// <summary>The levels of a value that the player can upgrade, with their costs and effects.</summary>
public partial class UnitValueConfig : NSObject
{
    private const string Effect = "effect";
    private static readonly string[] EffectKeys = [Effect];

    /// <summary>The value's name in its <see cref="UnitConfig"/>.</summary>
    public string key { get; set; } = "";

    public Dictionary<string, UnitBaseConfig> effects { get; private set; } = [];

    /// <summary>The main effect.</summary>
    public UnitBaseConfig? effect { get; private set; }

    public UnitCostConfig cost { get; private set; } = null!;

    /// <summary>The level that a new player has.</summary>
    public int level { get; private set; }

    public int maxLevel { get; private set; }

    /// <summary>The description. If there are several, the last one is for the last level.</summary>
    public List<string>? descs { get; private set; }

    public string? desc { get; private set; }

    public virtual int defaultLevel => 1;

    public virtual int defaultMaxLevel => int.MaxValue;

    public virtual string[] effectKeys => EffectKeys;

    public override void initialize(Dictionary<string, object?>? parameters) =>
        initialize(parameters, UnitCalculate.EffectMultiplyPow);

    /// <param name="costType">The formula of the cost.</param>
    /// <param name="effectType">The formula of all effects.</param>
    public virtual void initialize(
        Dictionary<string, object?>? parameters,
        UnitCalculate costType = UnitCalculate.EffectMultiplyPow,
        UnitCalculate effectType = UnitCalculate.EffectAddMultiply)
    {
        effects = [];
        foreach (var key in effectKeys)
        {
            if (parameters.containsKey(key))
                effects[key] = new UnitBaseConfig(parameters.dictionaryValue(key), effectType);
        }

        effect = effects.GetValueOrDefault(Effect);
        cost = new UnitCostConfig(parameters.dictionaryValue("cost"), costType);
        maxLevel = parameters.intValue("maxLevel", defaultMaxLevel);
        level = parameters.intValue("level", defaultLevel);

        descs = parameters.objectValue("desc", null) is List<object?> ? parameters.stringListValue("desc") : null;
        desc = descs == null ? parameters.stringValue("desc", null) : descs.FirstOrDefault();
    }

    /// <summary>The cost of the next level for a player who has this one.</summary>
    public double getCost(int level)
    {
        var steps = cost.getExtraValue(level - this.level, 0, 0);
        return cost.calType switch
        {
            UnitCalculate.EffectAddMultiply => cost.baseValue + steps,
            UnitCalculate.EffectMultiplyPow => cost.baseValue * cost.baseExtra * steps * cost.rateValue,
            _ => 0,
        };
    }

    /// <summary>The total cost of all levels up to this one.</summary>
    public double getTotalCostByLevel(int level)
    {
        var total = 0.0;
        for (var i = this.level; i < level; i++)
            total += getCost(i);
        return total;
    }

    public double getEffect(int level) => effect == null ? 0 : getEffect(level, effect, null);

    /// <returns>The effect; 0 if there is none with that key.</returns>
    public double getEffect(int level, string key) =>
        effects.TryGetValue(key, out var config) ? getEffect(level, config, null) : 0;

    /// <param name="rangeData">The result of the player's draw; null for the upper end of the first range.</param>
    public double getEffect(int level, UnitBaseConfig eftCon, UnitBaseRangeData? rangeData) => rangeData == null
        ? getEffectByValue(level, eftCon, eftCon.baseValue, eftCon.baseExtra)
        : getEffectByValue(
            level,
            eftCon,
            eftCon.getBaseValue(rangeData.baseIndex, rangeData.baseRate),
            eftCon.getBaseExtra(rangeData.baseExtraIndex, rangeData.baseExtraRate));

    /// <summary>The largest possible effect of all draws.</summary>
    public double getMaxEffect(int level, UnitBaseConfig eftCon) =>
        getEffectByValue(level, eftCon, eftCon.maxBaseValue, eftCon.maxBaseExtra);

    public double getMinEffect(int level, UnitBaseConfig eftCon) =>
        getEffectByValue(level, eftCon, eftCon.minBaseValue, eftCon.minBaseExtra);

    public double getEffectByValue(int currLevel, UnitBaseConfig eftCon, double baseValue, double baseExtra)
    {
        var value = baseValue;
        switch (eftCon.calType)
        {
            case UnitCalculate.EffectAddMultiply:
                return baseValue + Step(currLevel - level);

            case UnitCalculate.EffectMultiplyPow:
                return baseValue * Step(currLevel - level);

            case UnitCalculate.EffectMultiplyPowExtra:
                value = Step(0) * baseValue + baseExtra;
                for (var k = level; k < currLevel; k++)
                    value = value * Step(k) + baseExtra;
                return value;

            case UnitCalculate.EffectAddNExtra:
                return baseValue + Step(0) * currLevel;

            case UnitCalculate.EffectCal1:
                for (var k = level; k < currLevel; k++)
                    value *= 1 + Step(k);
                return value;

            case UnitCalculate.EffectCal2:
                for (var k = level; k < currLevel && currLevel >= 2; k++)
                    value += Math.Pow(Step(k - 1), k - 1) * baseExtra;
                return value;

            case UnitCalculate.EffectAddMultiply1:
                return baseValue + eftCon.getExtraValue(currLevel - level, currLevel, maxLevel);

            case UnitCalculate.EffectCal3:
                var powers = 0.0;
                for (var k = level; k < currLevel && currLevel >= 2; k++)
                    powers += Math.Pow(Step(k), k);
                return powers * baseValue;

            default:
                return 0;
        }

        double Step(int number) => eftCon.getExtraValue(number, 0, 0);
    }
}
