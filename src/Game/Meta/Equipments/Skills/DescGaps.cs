namespace Game.Meta;

/// <summary>The forms in which numbers fill the gaps of a description of equipment. All are highlighted.</summary>
internal static class DescGaps
{
    /// <summary>With one decimal.</summary>
    public const string FinePercent = "{0:0.0}%";

    public static DescObject Whole(this DescObject text, string gap, Func<int> value) =>
        text.Text(gap, () => IntConvert.colorString(value()));

    public static DescObject Number(this DescObject text, string gap, Func<double> value) =>
        text.Text(gap, () => FloatConvert.colorString((float)value()));

    public static DescObject Percent(this DescObject text, string gap, Func<double> value, string format = "{0:0}%") =>
        text.Text(gap, () => StringConvert.colorString(LongConvert.rateString(value(), format)));

    /// <summary>Shortened from a thousand on.</summary>
    public static DescObject Big(this DescObject text, string gap, Func<double> value) =>
        text.Text(gap, () => StringConvert.colorString(ObjectConvert.toMPString(value())));

    public static DescObject Text(this DescObject text, string gap, Func<string?> value)
    {
        text.add(gap, value);
        return text;
    }
}
