namespace Game.Battle;

/// <summary>How a timeline goes through its list of foes.</summary>
public static class ChapterTimelineFoeType
{
    /// <summary>Once through the list; after that, the last foe comes again and again.</summary>
    public const string seq = "seq";

    public const string loop = "loop";
}
