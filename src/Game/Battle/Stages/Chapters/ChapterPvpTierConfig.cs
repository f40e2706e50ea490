using System.Globalization;

namespace Game.Battle;

/// <summary>A tier of the arena. Code that reads a list of them has to sort and link them.</summary>
public sealed partial class ChapterPvpTierConfig : NSObject
{
    [Read] public double min { get; private set; }

    [Read] public double max { get; private set; } = double.MaxValue;

    [Read] public string? name { get; private set; }

    [Read] public double rate { get; private set; } = 0.001;

    [Read] public int icon { get; private set; }

    [Read] public int bg { get; private set; }

    public double displayMin => Math.Max(1, min);

    /// <summary>Index of the tier, from 0.</summary>
    public int level { get; set; }

    public ChapterPvpTierConfig? prev { get; set; }

    public ChapterPvpTierConfig? next { get; set; }

    public string iconUrl => string.Create(CultureInfo.InvariantCulture, $"ui://EducationUI/tier{icon}Icon");

    public string bgUrl => string.Create(CultureInfo.InvariantCulture, $"ui://EducationUI/tierBg{bg}");
}
