namespace Game.Core;

/// <summary>When an <see cref="UpdateTimeObject"/> fires. Days begin at the player's midnight.</summary>
public static class UpdateTimeType
{
    public const int None = -1;

    /// <summary>Every <see cref="UpdateTimeObject.refreshDay"/> days.</summary>
    public const int Day = 0;

    /// <summary>Every Monday.</summary>
    public const int Week = 1;

    /// <summary>On the first of every month.</summary>
    public const int Month = 2;

    /// <summary><see cref="UpdateTimeObject.interval"/> seconds after each start.</summary>
    public const int Interval = 3;

    /// <summary>At whole intervals after the last target, including the time while the game was closed.</summary>
    public const int OfflineInterval = 4;

    /// <summary>Every <see cref="UpdateTimeObject.refreshDay"/> days from <see cref="UpdateTimeObject.startTime"/> on.</summary>
    public const int StartTimeAndInterval = 5;

    /// <summary>At each of the hours in <see cref="UpdateTimeObject.refreshHours"/>, and at midnight.</summary>
    public const int Hour = 6;

    /// <summary>Never fires by itself.</summary>
    public const int FourHour = 7;
}
