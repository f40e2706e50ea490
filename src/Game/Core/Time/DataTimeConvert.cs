using System.Globalization;

namespace Game.Core;

/// <summary>
/// Converts between dates and Unix seconds, in which the game stores all times. Dates are in the player's time zone, daylight saving time
/// included, so a day may have 23 or 25 hours. Game and server both compute their midnights here.
/// </summary>
public static class DataTimeConvert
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

    public static string dateTimeDefaultFormat(DateTime dateTime) => dateTime.ToString(Usual, CultureInfo.InvariantCulture);

    /// <summary>Seconds between two dates, without regard to their time zones.</summary>
    public static double greenwichTimestamp(DateTime dateTime, DateTime unixDateTime) =>
        Math.Round((dateTime - unixDateTime).TotalSeconds, 3);

    public static double greenwichTimestamp(DateTime dateTime) => greenwichTimestamp(dateTime, DTC.UnixDateTime);

    public static int greenwichTimestampInt(DateTime dateTime, DateTime unixDateTime) =>
        (int)greenwichTimestamp(dateTime, unixDateTime);

    public static int greenwichTimestampInt(DateTime dateTime) => greenwichTimestampInt(dateTime, DTC.UnixDateTime);

    public static string greenwichTimestampString(DateTime dateTime, DateTime unixDateTime) =>
        ObjectConvert.toString(greenwichTimestamp(dateTime, unixDateTime), "");

    public static string greenwichTimestampString(DateTime dateTime) => greenwichTimestampString(dateTime, DTC.UnixDateTime);

    /// <summary>Reads a date in the player's time zone; the year 1 for a text in another format.</summary>
    public static DateTime toDateTime(string? dateString, string format = "yyyy-MM-dd") =>
        DateTime.TryParseExact(dateString, format, CultureInfo.InvariantCulture, DateTimeStyles.None, out var date)
            ? DateTime.SpecifyKind(date, DateTimeKind.Local)
            : DateTime.MinValue;

    /// <summary>Reads a date in UTC and converts it to the player's time zone; the year 1 for a text in another format.</summary>
    public static DateTime toUTCDateTime(string? dateString, string format = "yyyy-MM-dd") =>
        DateTime.TryParseExact(dateString, format, CultureInfo.InvariantCulture, DateTimeStyles.None, out var date)
            ? DateTime.SpecifyKind(date + Zone.GetUtcOffset(DateTime.SpecifyKind(date, DateTimeKind.Utc)), DateTimeKind.Local)
            : DateTime.MinValue;

    public static int getIso8601WeekOfYear(DateTime time) => ISOWeek.GetWeekOfYear(time);

    /// <summary>Midnight after the date's Sunday, in Unix seconds as if the date were in UTC.</summary>
    public static int getWeekEndTime(DateTime time)
    {
        var daysToSunday = (7 - (int)time.DayOfWeek) % 7;
        return greenwichTimestampInt(time.Date.AddDays(daysToSunday)) + IC.OneDay;
    }
}
