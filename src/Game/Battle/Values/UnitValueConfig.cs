namespace Game.Battle;

/// <summary>How far a value can be raised, and what that costs and brings.</summary>
public class UnitValueConfig : NSObject
{
    private const string Effect = "effect";
    private static readonly string[] EffectKeys = [Effect];

    /// <summary>Its name among the values of a <see cref="UnitConfig"/>.</summary>
    public string key { get; set; } = "";

    public Dictionary<string, UnitBaseConfig> effects { get; private set; } = [];

    /// <summary>The main effect.</summary>
    public UnitBaseConfig? effect { get; private set; }

    public UnitCostConfig cost { get; private set; } = null!;

    /// <summary>Where a new player starts.</summary>
    public int level { get; private set; }

    public int maxLevel { get; private set; }

    /// <summary>The description, and where there is a list of them, the last one for the last level.</summary>
    public List<string>? descs { get; private set; }

    public string? desc { get; private set; }

    public virtual int defaultLevel => 1;

    public virtual int defaultMaxLevel => int.MaxValue;

    public virtual string[] effectKeys => EffectKeys;

    public override void initialize(Dictionary<string, object?>? parameters) =>
        initialize(parameters, UnitCalculate.EffectMultiplyPow);

    /// <param name="costType">The formula of the cost, one of <see cref="UnitCalculate"/>.</param>
    /// <param name="effectType">The formula of all effects.</param>
    public virtual void initialize(
        Dictionary<string, object?>? parameters,
        int costType = UnitCalculate.EffectMultiplyPow,
        int effectType = UnitCalculate.EffectAddMultiply)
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

    /// <summary>What the next level costs a player who has this one.</summary>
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

    /// <summary>What all levels up to this one cost together.</summary>
    public double getTotalCostByLevel(int level)
    {
        var total = 0.0;
        for (var i = this.level; i < level; i++)
            total += getCost(i);
        return total;
    }

    public double getEffect(int level) => effect == null ? 0 : getEffect(level, effect, null);

    /// <returns>0 for an effect that there is not.</returns>
    public double getEffect(int level, string key) =>
        effects.TryGetValue(key, out var config) ? getEffect(level, config, null) : 0;

    /// <param name="rangeData">What the player drew; without it the first range counts, at its upper end.</param>
    public double getEffect(int level, UnitBaseConfig eftCon, UnitBaseRangeData? rangeData) => rangeData == null
        ? getEffectByValue(level, eftCon, eftCon.baseValue, eftCon.baseExtra)
        : getEffectByValue(
            level,
            eftCon,
            eftCon.getBaseValue(rangeData.baseIndex, rangeData.baseRate),
            eftCon.getBaseExtra(rangeData.baseExtraIndex, rangeData.baseExtraRate));

    /// <summary>The most that anybody can draw.</summary>
    public double getMaxEffect(int level, UnitBaseConfig eftCon) =>
        getEffectByValue(level, eftCon, eftCon.maxBaseValue, eftCon.maxBaseExtra);

    public double getMinEffect(int level, UnitBaseConfig eftCon) =>
        getEffectByValue(level, eftCon, eftCon.minBaseValue, eftCon.minBaseExtra);

    public double getTotalEffectByLevel(int level, UnitBaseConfig eftCon, UnitBaseRangeData? rangeData)
    {
        var total = 0.0;
        for (var i = this.level; i < level; i++)
            total += getEffect(i, eftCon, rangeData);
        return total;
    }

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
