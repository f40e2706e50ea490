/*
 * Checks conversions between timestamps, date texts and the player's local time. Tests that depend
 * on a zone call SetZone first, since the helpers take the zone from the game's clock and not from
 * the machine. Text that cannot be read as a date gives DateTime.MinValue instead of an exception.
 */
namespace Game.Tests.Core;

public sealed class DataTimeConvertTests : GameTest
{
    [Theory]
    [InlineData(8, "1970-01-01 08:00:00")]
    [InlineData(5.5, "1970-01-01 05:30:00")]
    [InlineData(-3.5, "1969-12-31 20:30:00")]
    public void Labels_show_the_players_own_time(double offset, string local)
    {
        SetZone(offset);
        Assert.Equal(local, DataTimeConvert.dateTimeDefaultFormat(DataTimeConvert.toLocalDateTime(0)));
        Assert.Equal(local, DataTimeConvert.timestampDefaultForamt(0));
        Assert.Equal(local[..10], DataTimeConvert.timestampDefaultForamt(0, "yyyy-MM-dd"));
    }

    [Fact]
    public void Dates_are_read_in_their_own_form_only()
    {
        SetZone(8);
        Assert.Equal(new DateTime(2024, 3, 1), DataTimeConvert.toDateTime("2024-03-01"));
        // The date is taken as midnight UTC and moved into the player's zone, hence 08:00.
        Assert.Equal(new DateTime(2024, 3, 1, 8, 0, 0), DataTimeConvert.toUTCDateTime("2024-03-01"));
        Assert.Equal(DateTime.MinValue, DataTimeConvert.toDateTime("1.3.2024"));
        Assert.Equal(DateTime.MinValue, DataTimeConvert.toUTCDateTime(null));
    }

    [Fact]
    public void A_week_ends_before_its_next_Monday_and_seconds_keep_three_digits()
    {
        // A tick is 100 nanoseconds, so this is 1.2345678 seconds, rounded to 1.235 as text and 1
        // as a whole number.
        var moment = DTC.UnixDateTime.AddTicks(12345678);
        Assert.Equal("1.235", DataTimeConvert.greenwichTimestampString(moment));
        Assert.Equal(1, DataTimeConvert.greenwichTimestampInt(moment));

        // 3 January 2021 is a Sunday and still belongs to ISO week 53 of 2020. Its week ends at
        // the next midnight, while Monday's runs for seven full days.
        var (sunday, monday) = (new DateTime(2021, 1, 3, 15, 0, 0), new DateTime(2021, 1, 4));
        Assert.Equal((53, 1), (DataTimeConvert.getIso8601WeekOfYear(sunday), DataTimeConvert.getIso8601WeekOfYear(monday)));
        Assert.Equal(DataTimeConvert.greenwichTimestampInt(monday), DataTimeConvert.getWeekEndTime(sunday));
        Assert.Equal(DataTimeConvert.greenwichTimestampInt(monday.AddDays(7)), DataTimeConvert.getWeekEndTime(monday));
    }

    /// <summary>
    /// Starts the clock at the Unix epoch in a zone without daylight saving, so the offset holds
    /// for any date. Fractions such as 5.5 become 5 hours 30 minutes.
    /// </summary>
    private static void SetZone(double offset)
    {
        GameLoop.Reset();
        var zone = TimeZoneInfo.CreateCustomTimeZone("test", TimeSpan.FromHours(offset), "test", "test");
        Time.LetFramesDriveTheClock(DateTimeOffset.UnixEpoch, zone);
    }
}
