namespace Game.Battle;

/// <summary>
/// What ends a timeline. All types but the normal one are for additional foes, which don't count for the stage.
/// </summary>
public static class ChapterTimelineOverType
{
    /// <summary>All foes of the timeline have come.</summary>
    public const string normal = "normal";

    /// <summary>The timeline also ends when the foes before it are gone. Its own foes then die.</summary>
    public const string preClear = "preClear";

    /// <summary>The timeline also ends when the group before is gone.</summary>
    public const string preGroupClear = "preGroupClear";

    /// <summary>The timeline also ends when the foes of all others in its row are gone. Its own foes then die.</summary>
    public const string allClear = "allClear";
}
