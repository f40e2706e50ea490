namespace Game.Battle;

/// <summary>How a timeline goes through its list of foes.</summary>
public static class ChapterTimelineFoeType
{
    /// <summary>Once; the last one then comes again and again.</summary>
    public const string seq = "seq";

    public const string loop = "loop";
}
