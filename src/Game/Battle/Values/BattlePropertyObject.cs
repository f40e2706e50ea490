namespace Game.Battle;

/// <summary>
/// One battle property of one unit. Equipment, skills and buffs set their shares under keys of their own; what the player has earned
/// over time is kept apart from the rest, so that a mode can leave it out.
/// </summary>
public sealed class BattlePropertyObject
{
    /// <summary>Everything counts.</summary>
    public static readonly int[] Source1 = [BattlePropertySource.Normal, BattlePropertySource.Education];

    /// <summary>Without what the player has earned over time.</summary>
    public static readonly int[] Source2 = [BattlePropertySource.Normal];

    /// <param name="key">One of the names in <see cref="BattleProperty"/>.</param>
    public BattlePropertyObject(string key) : this(BattleProperty.GetConfig(key)) { }

    public BattlePropertyObject(BattlePropertyConfig config)
    {
        this.config = config;
        // The base counts once in a sum of both sources.
        var educationBase = calculate == UnitCalculate.Add ? 0 : config.baseValue;
        objs =
        [
            new MultiplyObjectByDouble(config.baseValue, calculate),
            new MultiplyObjectByDouble(educationBase, calculate),
        ];
    }

    public BattlePropertyConfig config { get; }

    public int calculate => config.calculate;

    /// <summary>By <see cref="BattlePropertySource"/>.</summary>
    public MultiplyObjectByDouble[] objs { get; }

    /// <summary>Rates for those who ask for them. They are no part of the <see cref="result"/>.</summary>
    public MultiplyObjectByDouble extraRateObj { get; } = new(0, UnitCalculate.Add);

    /// <summary>What counts now.</summary>
    public int[] source { get; private set; } = Source1;

    public double result
    {
        get
        {
            var (sum, product, rest, max) = (0.0, 1.0, 1.0, 0.0);
            foreach (var one in source)
            {
                var share = objs[one].result;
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

    /// <summary>What one source comes to. 0 for properties of which a part alone says nothing.</summary>
    public double get(int source) => calculate switch
    {
        UnitCalculate.Add => objs[source].result,
        UnitCalculate.Max => Math.Max(0, objs[source].result),
        _ => 0,
    };

    public void setBaseValue(double baseValue, int source = BattlePropertySource.Normal) =>
        objs.ElementAtOrDefault(source)?.setBaseValue(baseValue);

    /// <summary>Sets a share. Where shares multiply, it is a bonus: 0.2 makes it 1.2 times as much.</summary>
    /// <param name="byAdd">Adds to the key's share, as it is.</param>
    public void set(string key, double value, bool byAdd = false, int source = BattlePropertySource.Normal) =>
        objs.ElementAtOrDefault(source)?.set(key, calculate == UnitCalculate.Mul && !byAdd ? value + 1 : value, byAdd);

    public void remove(string key, int source = BattlePropertySource.Normal) =>
        objs.ElementAtOrDefault(source)?.remove(key);

    public void setExtraRate(string key, double value, bool byAdd = false) => extraRateObj.set(key, value, byAdd);

    public void changeToNormal() => source = Source1;

    public void changeToNoEducation() => source = Source2;
}
