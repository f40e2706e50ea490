using System.Text;

namespace Bake.Texts;

/// <summary>Tells Simplified from Traditional Chinese.</summary>
internal static class Writing
{
    /// <summary>These characters also occur in Traditional texts, but seldom and with another meaning.</summary>
    private const string MostlySimplified =
        "儿熏淀郁适雇霉采里赶辟荐触胜苧苹虫虮虱跖腊腌肮肴范茧蒏蚕蚝蔂蝎蜡膻凄准几凶厂厘划占台帘吁后吨听岩岭岳庄宁异党坏复夸咨咸尸忏干并圣"
        + "征确种痒筑炖网篱离羡瓮挂栖栗涂涌杠杰沄泞怀怜恒扑托扰极构游惊据昵晒愿斗气朴机柜洁洒洼万与丑丰优伙于云么仆价体余佣周";

    // A character that this encoding lacks is no Traditional one.
    private static readonly Encoding Traditional = CodePagesEncodingProvider.Instance.GetEncoding(
        950, new EncoderReplacementFallback(""), DecoderFallback.ReplacementFallback)!;

    public static bool IsSimplified(string text) =>
        text.Any(sign => IsChinese(sign) && (MostlySimplified.Contains(sign) || !IsTraditional(sign)));

    private static bool IsChinese(char sign) => sign is >= '\u4E00' and <= '\u9FFF';

    private static bool IsTraditional(char sign) => Traditional.GetByteCount([sign]) > 0;
}
