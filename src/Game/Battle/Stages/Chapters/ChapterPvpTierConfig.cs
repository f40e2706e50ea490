using System.Globalization;

namespace Game.Battle;

/// <summary>A tier of the arena. Code that reads a list of them has to sort and link them.</summary>
public sealed class ChapterPvpTierConfig : NSObject
{
    public double min { get; private set; }

    public double max { get; private set; } = double.MaxValue;

    public string? name { get; private set; }

    public double rate { get; private set; } = 0.001;

    public int icon { get; private set; }

    public int bg { get; private set; }

    public double displayMin => Math.Max(1, min);

    /// <summary>Index of the tier, from 0.</summary>
    public int level { get; set; }

    public ChapterPvpTierConfig? prev { get; set; }

    public ChapterPvpTierConfig? next { get; set; }

    public string iconUrl => string.Create(CultureInfo.InvariantCulture, $"ui://EducationUI/tier{icon}Icon");

    public string bgUrl => string.Create(CultureInfo.InvariantCulture, $"ui://EducationUI/tierBg{bg}");

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        min = parameters.doubleValue("min");
        max = parameters.doubleValue("max", double.MaxValue);
        name = parameters.stringValue("name", null);
        rate = parameters.doubleValue("rate", 0.001);
        icon = parameters.intValue("icon");
        bg = parameters.intValue("bg");
    }
}
