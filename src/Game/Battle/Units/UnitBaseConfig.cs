namespace Game.Battle;

/// <summary>A cost or an effect: its value at the start, and the steps by which it grows with each level.</summary>
public partial class UnitBaseConfig
{
    public UnitBaseConfig(Dictionary<string, object?>? parameters, UnitCalculate calType)
    {
        this.calType = calType;
        baseValues = Ranges(parameters, "base", 0);
        baseExtras = Ranges(parameters, "baseExtra", 1);
        rateValue = parameters.doubleValue("rate", 1);
        extraValue = parameters.objectValue("extra", null) is List<object?> { Count: > 0 }
            ? parameters.doubleListValue("extra")
            : [Single(parameters, "extra", 0)];

        (maxBaseIndex, maxBaseValue, minBaseValue) = Ends(baseValues);
        (maxBaseExtraIndex, maxBaseExtra, minBaseExtra) = Ends(baseExtras);
    }

    public List<UnitBaseRangeConfig> baseValues { get; }

    public List<UnitBaseRangeConfig> baseExtras { get; }

    /// <summary>A factor on costs that grow by <see cref="UnitCalculate.EffectMultiplyPow"/>.</summary>
    public double rateValue { get; }

    /// <summary>The steps. The last one is repeated for all further levels.</summary>
    public List<double> extraValue { get; set; }

    public UnitCalculate calType { get; set; }

    /// <summary>The index of the range with the highest end; of several, the first.</summary>
    public int maxBaseIndex { get; }

    public double maxBaseValue { get; }

    public double minBaseValue { get; }

    public int maxBaseExtraIndex { get; }

    public double maxBaseExtra { get; }

    public double minBaseExtra { get; }

    public double baseValue => getBaseValue(0, 1);

    public double baseExtra => getBaseExtra(0, 1);

    /// <param name="index">The number of the range. Beyond the last one, the last one is used.</param>
    public double getBaseValue(int index, float rate) => baseValues[Math.Min(index, baseValues.Count - 1)].value(rate);

    public double getBaseExtra(int index, float rate) => baseExtras[Math.Min(index, baseExtras.Count - 1)].value(rate);

    /// <summary>
    /// The effect of the steps: the sum or product of the first <paramref name="cnt"/>, or for some formulas only the step with
    /// that number.
    /// </summary>
    public double getExtraValue(int cnt, int currLevel, int maxLevel)
    {
        var last = extraValue.Count - 1;
        switch (calType)
        {
            case UnitCalculate.EffectAddMultiply:
                var sum = 0.0;
                for (var i = 0; i <= last && i < cnt; i++)
                    sum += extraValue[i];
                return cnt > last + 1 ? sum + extraValue[last] * (cnt - last - 1) : sum;

            case UnitCalculate.EffectMultiplyPow:
                var product = 1.0;
                for (var i = 0; i <= last && i < cnt; i++)
                    product *= extraValue[i];
                return cnt > last + 1 ? product * Math.Pow(extraValue[last], cnt - last - 1) : product;

            case UnitCalculate.EffectMultiplyPowExtra or UnitCalculate.EffectAddNExtra or UnitCalculate.EffectCal1
                or UnitCalculate.EffectCal2 or UnitCalculate.EffectCal3:
                return extraValue[Math.Clamp(cnt, 0, last)];

            case UnitCalculate.EffectAddMultiply1:
                return currLevel != maxLevel || last == 0
                    ? extraValue[0] * cnt
                    : extraValue[0] * (cnt - 1) + extraValue[last];

            default:
                return 0;
        }
    }

    private static List<UnitBaseRangeConfig> Ranges(Dictionary<string, object?>? parameters, string key, double defaultValue)
    {
        if (parameters.objectValue(key, null) is List<object?> { Count: > 0 })
            return parameters.objectListValue<UnitBaseRangeConfig>(key);

        var value = Single(parameters, key, defaultValue);
        var range = new UnitBaseRangeConfig();
        range.initializeByData(value, value);
        return [range];
    }

    private static double Single(Dictionary<string, object?>? parameters, string key, double defaultValue) =>
        parameters.objectValue(key, null) is List<object?> ? defaultValue : parameters.doubleValue(key, defaultValue);

    private static (int MaxIndex, double Max, double Min) Ends(List<UnitBaseRangeConfig> ranges)
    {
        var (maxIndex, max, min) = (0, double.MinValue, double.MaxValue);
        for (var i = 0; i < ranges.Count; i++)
        {
            if (ranges[i].max > max)
                (maxIndex, max) = (i, ranges[i].max);
            min = Math.Min(min, ranges[i].min);
        }

        return (maxIndex, max, min);
    }
}
