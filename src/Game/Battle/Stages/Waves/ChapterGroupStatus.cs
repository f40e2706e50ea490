namespace Game.Battle;

public static class ChapterGroupStatus
{
    public const int None = 0;

    /// <summary>The group waits for its turn.</summary>
    public const int Prepare = 1;

    /// <summary>The foes come.</summary>
    public const int Stay = 2;

    /// <summary>All foes have come.</summary>
    public const int Over = 3;

    /// <summary>All foes are gone.</summary>
    public const int Clear = 4;
}
