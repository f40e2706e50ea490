using System.Globalization;

namespace Game.Core;

partial class DataTimeConvert
{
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
