namespace Game.Modes;

/// <summary>The player's progress for one piece of equipment. The next mystery for it continues there.</summary>
public sealed partial class MysteryChapterData : UnitSimpleData<MysteryChapterConfig>
{
    private const int NotPassed = 1, Passed = 2;

    [Saved] public int chapter { get; private set; } = 1;

    [Saved] public int status { get; private set; } = NotPassed;

    public bool passed => status == Passed;

    public void Pass(int level) => (chapter, status) = (level, Passed);
}
