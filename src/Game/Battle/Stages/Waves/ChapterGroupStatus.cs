namespace Game.Battle;

public static class ChapterGroupStatus
{
    public const int None = 0;

    /// <summary>Waits for its turn.</summary>
    public const int Prepare = 1;

    /// <summary>Its foes come.</summary>
    public const int Stay = 2;

    /// <summary>All have come.</summary>
    public const int Over = 3;

    /// <summary>All are gone.</summary>
    public const int Clear = 4;
}
