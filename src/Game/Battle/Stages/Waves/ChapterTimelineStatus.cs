namespace Game.Battle;

public enum ChapterTimelineStatus
{
    None = 0,

    /// <summary>The timeline waits for its turn.</summary>
    Prepare = 1,

    /// <summary>The timeline's turn has come, but a delay may have to pass first.</summary>
    PrepareOver = 2,

    /// <summary>The foes come.</summary>
    Stay = 3,

    /// <summary>The pause after a batch.</summary>
    StayDelay = 4,

    /// <summary>Enough foes are there for now.</summary>
    StayOver = 5,

    /// <summary>All foes have come.</summary>
    Over = 6,

    /// <summary>All foes are gone.</summary>
    Clear = 7,
}
