using System.Diagnostics.CodeAnalysis;

namespace Game.Meta;

/// <summary>Why there is more of a reward.</summary>
public sealed class SimpleRewardSource
{
    private const string Highlight = "[color=#FF6600]{0}[/color]";

    public SimpleRewardSourceType type { get; set; }

    public int sortingOrder => (int)type;

    // Whoever gives it, by type.
    public VipSkillConfig? skillConfig { get; set; }
    public MindData? mindData { get; set; }
    public PatronData? patronData { get; set; }

    /// <summary>Of the inner art or the card.</summary>
    public string? Name => mindData?.name ?? patronData?.name;

    /// <summary>The resource of which there is more.</summary>
    public int rid { get; set; }

    /// <summary>So much of the amount; 0 when it is a <see cref="count"/>.</summary>
    public float rate { get; set; }

    /// <summary>"float" for percent, else the rate counts whole times.</summary>
    public string? rateType { get; set; }

    public int count { get; set; }

    /// <summary>Drawn anew each time.</summary>
    public bool range { get; set; }

    /// <summary>Takes the place of the text that is made here.</summary>
    public string? extraDesc { get; set; }

    [AllowNull]
    public string desc
    {
        get => (field ??= string.IsNullOrEmpty(extraDesc) ? DescribeMind() : extraDesc) ?? "";
        set;
    }

    /// <summary>The player need not read both.</summary>
    public bool equal(SimpleRewardSource other) => type == other.type && type switch
    {
        SimpleRewardSourceType.Patron => patronData == other.patronData,
        SimpleRewardSourceType.Vip => true,
        SimpleRewardSourceType.Mind => mindData == other.mindData,
        _ => false,
    };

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
