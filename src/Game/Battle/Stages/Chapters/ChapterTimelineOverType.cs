namespace Game.Battle;

/// <summary>What ends a timeline. All but the normal ones bring company for others, which does not count for the stage.</summary>
public static class ChapterTimelineOverType
{
    /// <summary>All its foes have come.</summary>
    public const string normal = "normal";

    /// <summary>Also when those before it are gone; its own go with them.</summary>
    public const string preClear = "preClear";

    /// <summary>Also when the group before is gone.</summary>
    public const string preGroupClear = "preGroupClear";

    /// <summary>Also when all others of its row are gone; its own go with them.</summary>
    public const string allClear = "allClear";
}
