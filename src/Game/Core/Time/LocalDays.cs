namespace Game.Core;

/// <summary>Days as the player's wall clock has them, summer time included. Game and server turn their days by the same rule.</summary>
public static class LocalDays
{
    /// <summary>The Unix second at which this day begins.</summary>
    public static int Midnight(this TimeZoneInfo zone, DateTime day)
    {
        day = DateTime.SpecifyKind(day, DateTimeKind.Unspecified);
        while (zone.IsInvalidTime(day))
            day = day.AddMinutes(30); // a night in which the clock leaps over midnight
        return (int)new DateTimeOffset(day, zone.GetUtcOffset(day)).ToUnixTimeSeconds();
    }
}
