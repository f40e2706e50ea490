namespace Game.Meta;

/// <summary>Number formats for the placeholders in descriptions of equipment. All of them highlight the number.</summary>
internal static class DescGaps
{
    /// <summary>A percentage with one decimal.</summary>
    public const string FinePercent = "{0:0.0}%";

    public static DescObject Whole(this DescObject text, string gap, Func<int> value) =>
        text.Text(gap, () => IntConvert.colorString(value()));

    /// <summary>With up to four decimals: sums of fractions have more, which mean nothing.</summary>
    public static DescObject Number(this DescObject text, string gap, Func<double> value) =>
        text.Text(gap, () => FloatConvert.colorString((float)value(), format: "{0:0.####}"));

    public static DescObject Percent(this DescObject text, string gap, Func<double> value, string format = "{0:0}%") =>
        text.Text(gap, () => StringConvert.colorString(LongConvert.rateString(value(), format)));

    /// <summary>Abbreviates numbers from a thousand on.</summary>
    public static DescObject Big(this DescObject text, string gap, Func<double> value) =>
        text.Text(gap, () => StringConvert.colorString(ObjectConvert.toMPString(value())));

    public static DescObject Text(this DescObject text, string gap, Func<string?> value)
    {
        text.add(gap, value);
        return text;
    }
}
