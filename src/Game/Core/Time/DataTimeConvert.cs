using System.Globalization;

namespace Game.Core;

/// <summary>
/// Converts between dates and Unix seconds, in which the game stores all times. Dates are in the player's time zone, daylight saving time
/// included, so a day may have 23 or 25 hours. Game and server both compute their midnights here.
/// </summary>
public static partial class DataTimeConvert
{
    private const string Usual = "yyyy-MM-dd HH:mm:ss";

    private static TimeZoneInfo Zone => Time.Clock.LocalTimeZone;

    public static DateTime toLocalDateTime(int time) => toLocalDateTime((double)time);

    public static DateTime toLocalDateTime(long time) => toLocalDateTime((double)time);

    public static DateTime toLocalDateTime(double time) =>
        DTC.LocalDateTime.AddSeconds(time).Add(Zone.GetUtcOffset(DTC.UnixDateTime.AddSeconds(time)));

    /// <summary>The Unix time at which the clocks of a zone show this date. By default it is the player's zone.</summary>
    public static int ToTimestamp(DateTime localTime, TimeZoneInfo? zone = null)
    {
        zone ??= Zone;
        var time = DateTime.SpecifyKind(localTime, DateTimeKind.Unspecified);
        while (zone.IsInvalidTime(time))
            time = time.AddMinutes(30); // the hour that is skipped when summer time begins
        return (int)new DateTimeOffset(time, zone.GetUtcOffset(time)).ToUnixTimeSeconds();
    }

    /// <summary>The date in the usual format of labels.</summary>
    public static string timestampDefaultForamt(int timestamp, string format = Usual) =>
        toLocalDateTime(timestamp).ToString(format, CultureInfo.InvariantCulture);
}
