using System.Globalization;

namespace Game.Meta;

/// <summary>The text of an affix, with its value or with the range of its values.</summary>
partial class EquipmentSmithAbilityConfig
{
    /// <summary>The placeholders for an affix's value, each with the placeholders for its range.</summary>
    public static readonly (string Gap, string Range)[] DescRanges =
        [("[count]", "[minCount]-[maxCount]"), ("[count%]", "[minCount%]-[maxCount%]"), ("[countMul]", "[minCountMul]-[maxCountMul]")];

    /// <summary>The text with question marks in place of the value.</summary>
    public string localizedDesc => Describe(desc)
        .Text("[count%]", static () => StringConvert.colorString("?%"))
        .Text("[count]", static () => StringConvert.colorString("?"))
        .Text("[countMul]", static () => StringConvert.colorString("?"))
        .getResult();

    /// <summary>Null for an affix whose text shows no value.</summary>
    public string? getRangeString() => Array.Find(DescRanges, form => desc?.Contains(form.Gap) == true).Range is { } range
        ? LocalizedUtils.Format("(范围{0})", range)
        : null;

    /// <param name="minimum">The lower end of the range; 0 takes the affix's least value.</param>
    public string getRangeStringByLevel(int level, double actualSkillRate, double minimum = 0)
    {
        if (getRangeString() is not { } range)
            return "";

        var (least, most) = (minimum > 0 ? minimum : getMinCount(actualSkillRate), getMaxCount(level, actualSkillRate));
        return Bind(Bind(Describe(range), "minCount", () => least), "maxCount", () => most).getResult();
    }

    /// <summary>The text reads the value anew each time.</summary>
    internal DescObject DescribeWith(Func<double> value) => Bind(Describe(desc), "count", value);

    private static DescObject Bind(DescObject text, string gap, Func<double> value) => text
        .Percent($"[{gap}%]", value, DescGaps.FinePercent)
        .Big($"[{gap}]", value)
        .Text($"[{gap}Mul]", () => Highlighted(value(), "0.00"));

    private static string Highlighted(double value, string format) =>
        StringConvert.colorString(value.ToString(format, CultureInfo.InvariantCulture));

    private DescObject Describe(string? sentence) => new DescObject(sentence, refreshResult: true)
        .Text("[time]", () => Highlighted(time, "0"))
        .Percent("[probability]", () => probability);
}
