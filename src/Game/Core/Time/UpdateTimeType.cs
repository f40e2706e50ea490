namespace Game.Core;

/// <summary>When an <see cref="UpdateTimeObject"/> fires. Days begin at the player's midnight.</summary>
public enum UpdateTimeType
{
    None = -1,

    /// <summary>Every <see cref="UpdateTimeObject.refreshDay"/> days.</summary>
    Day = 0,

    /// <summary>Every Monday.</summary>
    Week = 1,

    /// <summary>On the first of every month.</summary>
    Month = 2,

    /// <summary><see cref="UpdateTimeObject.interval"/> seconds after each start.</summary>
    Interval = 3,

    /// <summary>At whole intervals after the last target, including the time while the game was closed.</summary>
    OfflineInterval = 4,

    /// <summary>Every <see cref="UpdateTimeObject.refreshDay"/> days from <see cref="UpdateTimeObject.startTime"/> on.</summary>
    StartTimeAndInterval = 5,

    /// <summary>At each of the hours in <see cref="UpdateTimeObject.refreshHours"/>, and at midnight.</summary>
    Hour = 6,

    /// <summary>Never fires by itself.</summary>
    FourHour = 7,
}
