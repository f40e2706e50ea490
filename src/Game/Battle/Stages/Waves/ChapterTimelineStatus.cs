namespace Game.Battle;

public static class ChapterTimelineStatus
{
    public const int None = 0;

    /// <summary>Waits for its turn.</summary>
    public const int Prepare = 1;

    /// <summary>Its turn has come; perhaps it still hesitates.</summary>
    public const int PrepareOver = 2;

    /// <summary>Its foes come.</summary>
    public const int Stay = 3;

    /// <summary>Rests after a batch.</summary>
    public const int StayDelay = 4;

    /// <summary>Enough are there for now.</summary>
    public const int StayOver = 5;

    /// <summary>All have come.</summary>
    public const int Over = 6;

    /// <summary>All are gone.</summary>
    public const int Clear = 7;
}
