namespace Game.Battle;

/// <summary>
/// One battle property of one unit. Equipment, skills and buffs set their contributions under keys of their own. What the player
/// has earned over time is stored separately, so that a mode can ignore it.
/// </summary>
public sealed class BattlePropertyObject
{
    /// <summary>Both sources count.</summary>
    public static readonly BattlePropertySource[] Source1 = [BattlePropertySource.Normal, BattlePropertySource.Education];

    /// <summary>What the player has earned over time does not count.</summary>
    public static readonly BattlePropertySource[] Source2 = [BattlePropertySource.Normal];

    /// <param name="key">One of the names in <see cref="BattleProperty"/>.</param>
    public BattlePropertyObject(string key) : this(BattleProperty.GetConfig(key)) { }

    public BattlePropertyObject(BattlePropertyConfig config)
    {
        this.config = config;
        // In a sum of both sources, the base value must count only once.
        var educationBase = calculate == UnitCalculate.Add ? 0 : config.baseValue;
        objs =
        [
            new MultiplyObjectByDouble(config.baseValue, calculate),
            new MultiplyObjectByDouble(educationBase, calculate),
        ];
    }

    public BattlePropertyConfig config { get; }

    public UnitCalculate calculate => config.calculate;

    /// <summary>The contributions by <see cref="BattlePropertySource"/>.</summary>
    public MultiplyObjectByDouble[] objs { get; }

    /// <summary>Extra rates, for callers that need them. They are no part of the <see cref="result"/>.</summary>
    public MultiplyObjectByDouble extraRateObj { get; } = new(0, UnitCalculate.Add);

    /// <summary>The sources that count at the moment.</summary>
    public BattlePropertySource[] source { get; private set; } = Source1;

    public double result
    {
        get
        {
            var (sum, product, rest, max) = (0.0, 1.0, 1.0, 0.0);
            foreach (var one in source)
            {
                var share = objs[(int)one].result;
                sum += share;
                product *= share;
                rest *= 1 - share;
                max = Math.Max(max, share);
            }

            return calculate switch
            {
                UnitCalculate.Add => sum,
                UnitCalculate.Mul => product,
                UnitCalculate.MinusMul => 1 - rest,
                UnitCalculate.Max => max,
                _ => 0,
            };
        }
    }

    /// <summary>The result for one source; 0 for properties of which a part has no meaning by itself.</summary>
    public double get(BattlePropertySource source) => calculate switch
    {
        UnitCalculate.Add => objs[(int)source].result,
        UnitCalculate.Max => Math.Max(0, objs[(int)source].result),
        _ => 0,
    };

    public void setBaseValue(double baseValue, BattlePropertySource source = BattlePropertySource.Normal) =>
        objs.ElementAtOrDefault((int)source)?.setBaseValue(baseValue);

    /// <summary>Sets a contribution. If the contributions are multiplied, 0.2 means 20 % more.</summary>
    /// <param name="byAdd">Adds the value to the key's contribution, without that conversion.</param>
    public void set(string key, double value, bool byAdd = false, BattlePropertySource source = BattlePropertySource.Normal) =>
        objs.ElementAtOrDefault((int)source)?.set(key, calculate == UnitCalculate.Mul && !byAdd ? value + 1 : value, byAdd);

    public void remove(string key, BattlePropertySource source = BattlePropertySource.Normal) =>
        objs.ElementAtOrDefault((int)source)?.remove(key);

    public void setExtraRate(string key, double value, bool byAdd = false) => extraRateObj.set(key, value, byAdd);

    public void changeToNormal() => source = Source1;

    public void changeToNoEducation() => source = Source2;
}
