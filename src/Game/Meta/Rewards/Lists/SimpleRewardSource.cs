using System.Diagnostics.CodeAnalysis;

namespace Game.Meta;

/// <summary>The reason why the player gets more of a reward.</summary>
public sealed partial class SimpleRewardSource
{
    private const string Highlight = "[color=#FF6600]{0}[/color]";

    public SimpleRewardSourceType type { get; set; }

    // What gives the extra; one of these three is set, depending on the type.
    public VipSkillConfig? skillConfig { get; set; }
    public MindData? mindData { get; set; }
    public PatronData? patronData { get; set; }

    /// <summary>The name of the inner art or the monthly card; null for other types.</summary>
    public string? Name => mindData?.name ?? patronData?.name;

    /// <summary>The resource that is raised.</summary>
    public int rid { get; set; }

    /// <summary>The extra as a share or multiple of the amount; 0 if it is a fixed <see cref="count"/>.</summary>
    public float rate { get; set; }

    /// <summary>"float" shows the rate in percent, anything else as a multiple.</summary>
    public string? rateType { get; set; }

    public int count { get; set; }

    /// <summary>Whether the extra is random, so that the text also shows its range.</summary>
    public bool range { get; set; }

    /// <summary>Replaces the generated description.</summary>
    public string? extraDesc { get; set; }

    [AllowNull]
    public string desc
    {
        get => (field ??= string.IsNullOrEmpty(extraDesc) ? DescribeMind() : extraDesc) ?? "";
        set;
    }

    private string? DescribeMind()
    {
        if (mindData == null)
            return null;

        var (name, from, to) = (Resource.getResourceName(rid), mindData.config.amin, mindData.config.amax);
        if (rate > 0 && rateType == "float")
            return LocalizedUtils.Format("获得{0}额外提升{1}", name, Marked(Percent(rate))) + Range("(范围{0}~{1})", Percent(from), Percent(to));
        if (rate > 0)
        {
            return LocalizedUtils.Format("获得{0}额外提升{1}倍", name, Marked(ObjectConvert.toString(rate, ""))) +
                   Range("(范围{0}~{1}倍)", ObjectConvert.toString(from, ""), ObjectConvert.toString(to, ""));
        }

        if (count > 0)
        {
            var most = mindData.max > 0 ? mindData.max : to;
            return LocalizedUtils.Format("额外获得{0}{1}", Marked(ObjectConvert.toMPString(count)), name) +
                   Range("(范围{0}~{1})", ObjectConvert.toMPString(from), ObjectConvert.toMPString(most));
        }

        return "";

        string Range(string format, string? least, string? most) => range ? LocalizedUtils.Format(format, least, most) : "";
    }

    private static string Marked(string? value) => string.Format(Highlight, value);

    private static string Percent(float rate) => string.Format("{0:0}%", rate * 100);
}
