namespace Game.Battle;

/// <summary>How an amount is shared among the foes of a wave: everybody gets the same, and some one more.</summary>
public sealed class ChapterDropObject
{
    public int basic { get; set; }

    /// <summary>Who gets one more, by the order in which they fall.</summary>
    public HashSet<int> indexes { get; set; } = [];
}
