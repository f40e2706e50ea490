namespace Game.Battle;

public static class ChapterTimelineStatus
{
    public const int None = 0;

    /// <summary>The timeline waits for its turn.</summary>
    public const int Prepare = 1;

    /// <summary>The timeline's turn has come, but a delay may have to pass first.</summary>
    public const int PrepareOver = 2;

    /// <summary>The foes come.</summary>
    public const int Stay = 3;

    /// <summary>The pause after a batch.</summary>
    public const int StayDelay = 4;

    /// <summary>Enough foes are there for now.</summary>
    public const int StayOver = 5;

    /// <summary>All foes have come.</summary>
    public const int Over = 6;

    /// <summary>All foes are gone.</summary>
    public const int Clear = 7;
}
