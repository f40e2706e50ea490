namespace Game.Battle;

/// <summary>How an amount is shared among the foes of a wave: all get the same, and some get one more.</summary>
public sealed class ChapterDropObject
{
    public int basic { get; set; }

    /// <summary>The foes that get one more, by the order in which they die.</summary>
    public HashSet<int> indexes { get; set; } = [];
}
