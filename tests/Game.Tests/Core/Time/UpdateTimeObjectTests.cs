/*
 * Sets a clock by hand and checks when an UpdateTimeObject comes due and which events it raises on
 * the way. SetClock resets the game loop and places the clock at a wall time in a made-up zone,
 * and MoveTo jumps from there to an absolute second. A test then passes a time to updateByNtpTime,
 * whose result says whether the timer fired, and reads targetTime for the next aim. Where events
 * matter, Listened writes them to one shared list in the order they come.
 */
namespace Game.Tests.Core;

public sealed class UpdateTimeObjectTests : GameTest
{
    /// <summary>
    /// In seconds, the unit of targetTime and remainTime.
    /// </summary>
    private const int Hour = 3600;
    /// <summary>
    /// xUnit builds a new instance for each test case, so the list starts empty every time.
    /// </summary>
    private readonly List<string> heard = [];

    /// <summary>
    /// Day, week, month and hour targets lie two seconds after the boundary, while an interval adds
    /// exactly its default 3600 seconds. A boundary that is just being reached counts as past:
    /// Monday 00:00:00 aims at the Monday after, and 12:00:00 with the hours 6, 12 and 18 aims at
    /// 18:00:02. After the last hour of the list the timer waits for midnight, not for 6 o'clock.
    /// </summary>
    [Theory]
    [InlineData(UpdateTimeType.Day, 8, "2024-03-01 23:59:30", "2024-03-02 00:00:02")]
    [InlineData(UpdateTimeType.Day, -5, "2024-02-28 20:00:00", "2024-02-29 00:00:02")]
    [InlineData(UpdateTimeType.Day, 8, "2024-03-01 23:59:30.5", "2024-03-02 00:00:01")]
    [InlineData(UpdateTimeType.Week, 8, "2024-03-06 03:00:00", "2024-03-11 00:00:02")] // a Wednesday
    [InlineData(UpdateTimeType.Week, -5, "2024-03-10 23:00:00", "2024-03-11 00:00:02")] // a Sunday
    [InlineData(UpdateTimeType.Week, -5, "2024-03-11 00:00:00", "2024-03-18 00:00:02")]
    [InlineData(UpdateTimeType.Month, 8, "2024-01-31 12:00:00", "2024-02-01 00:00:02")]
    [InlineData(UpdateTimeType.Month, -5, "2024-12-01 00:00:00", "2025-01-01 00:00:02")]
    [InlineData(UpdateTimeType.Hour, 8, "2024-03-01 12:00:00", "2024-03-01 18:00:02")]
    [InlineData(UpdateTimeType.Hour, -5, "2024-03-01 19:00:00", "2024-03-02 00:00:02")]
    [InlineData(UpdateTimeType.Interval, 8, "2024-03-01 12:00:00", "2024-03-01 13:00:00")]
    public void The_first_target_follows_the_players_calendar(UpdateTimeType type, int zone, string now, string target)
    {
        // The same wall time is another instant in each zone, so a target that was worked out in
        // UTC would miss the expected local text.
        SetClock(zone, now);
        var timer = new UpdateTimeObject { type = type, refreshHours = [6, 12, 18] };
        timer.start();
        Assert.Equal(target, DataTimeConvert.dateTimeDefaultFormat(DataTimeConvert.toLocalDateTime(timer.targetTime)));
        Assert.Equal(timer.targetTime - NTPManager.Instance.time, timer.remainTime);
    }

    /// <summary>
    /// One second early the call only reports the second that is left. At the target it raises the
    /// start event before the true event, keeps the old target in lastTargetTime and aims 24 hours
    /// further.
    /// </summary>
    [Fact]
    public void At_the_target_it_tells_and_aims_at_the_next_day()
    {
        SetClock(8, "2024-03-01 12:00:00");
        var timer = Listened(new UpdateTimeObject());
        // With false the start raises none of the recorded events; otherwise the list below would
        // have a further entry at its front.
        timer.start(false);
        var first = timer.targetTime;

        Assert.False(timer.updateByNtpTime(first - 1));
        MoveTo(first);
        Assert.True(timer.updateByNtpTime(first));

        Assert.Equal(["update 1", "start", "true"], heard);
        Assert.Equal((first, first + 24 * Hour), (timer.lastTargetTime, timer.targetTime));
    }

    /// <summary>
    /// The target moves in steps of two days from the first one until it lies ahead: after five
    /// days, first + 2 and first + 4 are past, so it becomes first + 6. The missed steps give a
    /// single true, and the second call at the same instant gives false.
    /// </summary>
    [Fact]
    public void A_long_absence_fires_once()
    {
        SetClock(-5, "2024-03-01 12:00:00");
        var timer = new UpdateTimeObject { refreshDay = 2 };
        timer.start();
        var first = timer.targetTime;
        MoveTo(first + 5 * 24 * Hour);

        Assert.True(timer.updateByNtpTime(NTPManager.Instance.time));
        Assert.False(timer.updateByNtpTime(NTPManager.Instance.time));
        Assert.Equal(first + 6 * 24 * Hour, timer.targetTime); // every second day, counted from the first
    }

    /// <summary>Summer time north and south of the equator: 1970 began in winter there and in summer here.</summary>
    [Theory]
    [InlineData(1, 3, 10)]
    [InlineData(-3, 10, 3)]
    public void A_change_of_summer_time_keeps_midnight_and_neither_skips_nor_doubles_a_day(int offset, int summerFrom, int summerTo)
    {
        // The rule holds for all years. Week 5 in a floating rule means the last one of the month,
        // so the clocks change at 02:00 on the last Sunday.
        var summer = TimeZoneInfo.AdjustmentRule.CreateAdjustmentRule(
            DateTime.MinValue.Date, DateTime.MaxValue.Date, TimeSpan.FromHours(1), Change(summerFrom), Change(summerTo));
        var zone = TimeZoneInfo.CreateCustomTimeZone("test", TimeSpan.FromHours(offset), "test", "test", "summer", [summer]);
        GameLoop.Reset();
        Time.LetFramesDriveTheClock(new DateTimeOffset(2024, 1, 1, 12, 0, 0, TimeSpan.Zero), zone);

        var timer = new UpdateTimeObject();
        timer.start();
        var fired = 0;
        // 2024 is a leap year, so the loop covers 366 days in steps of one hour and passes 366
        // local midnights, the last of them that of 1 January 2025.
        for (var hour = 0; hour < 366 * 24; hour++)
        {
            Time.MoveClock(TimeSpan.FromHours(1));
            if (!timer.updateByNtpTime(NTPManager.Instance.time))
                continue;

            fired++;
            // The target is turned back into local time, because the day of a change has 23 or 25
            // hours and adding 24 hours would miss the next midnight.
            var next = TimeZoneInfo.ConvertTime(DateTimeOffset.FromUnixTimeSeconds(timer.targetTime), zone);
            Assert.Equal(Now.Date.AddDays(1).AddSeconds(2), next.DateTime);
        }

        Assert.Equal(366, fired);

        static TimeZoneInfo.TransitionTime Change(int month) =>
            TimeZoneInfo.TransitionTime.CreateFloatingDateRule(new DateTime(1, 1, 1, 2, 0, 0), month, 5, DayOfWeek.Sunday);
    }

    /// <summary>
    /// An offline interval counts on from its old target, not from the moment of return: 5000
    /// seconds later, last + 3600 is past and last + 7200 is next, so the 1400 seconds already
    /// waited are kept. With a start time, refreshDay may be a fraction: 0.5 gives 12 hours, plus
    /// the two seconds.
    /// </summary>
    [Fact]
    public void Intervals_go_on_while_the_player_is_away()
    {
        SetClock(8, "2024-03-01 12:00:00");
        var last = NTPManager.Instance.time;
        var energy = new UpdateTimeObject { type = UpdateTimeType.OfflineInterval, targetTime = last };
        MoveTo(last + 5000);
        energy.updateByNtpTime(last + 5000);
        Assert.Equal(last + 7200, energy.targetTime);

        var shop = new UpdateTimeObject { type = UpdateTimeType.StartTimeAndInterval, startTime = last, refreshDay = 0.5f };
        shop.start();
        Assert.Equal(last + 12 * Hour + 2, shop.targetTime);
    }

    /// <summary>
    /// With needRestart off, or with the type None, a target that has been reached neither fires
    /// nor raises an event. With autoStop the timer does fire, but its target stays at 5 instead of
    /// moving on.
    /// </summary>
    [Fact]
    public void Parked_timers_do_nothing()
    {
        SetClock(8, "2024-03-01 12:00:00");
        var silent = Listened(new UpdateTimeObject { needRestart = false });
        var none = Listened(new UpdateTimeObject { type = UpdateTimeType.None });
        Assert.False(silent.updateByNtpTime(5) || none.updateByNtpTime(5));
        Assert.Empty(heard);

        var stopping = Listened(new UpdateTimeObject { autoStop = true, targetTime = 5 });
        Assert.True(stopping.updateByNtpTime(5));
        Assert.Equal(5, stopping.targetTime);
        Assert.Equal(["start", "true"], heard);
    }

    /// <summary>
    /// Each round puts the target 30 days ahead and lets fixTargetTime judge it. The first two
    /// rounds count an error; the third leaves the target alone, so the full 30 days remain and the
    /// count stays at 2.
    /// </summary>
    [Fact]
    public void An_impossible_wait_is_corrected_twice()
    {
        SetClock(8, "2024-03-01 12:00:00");
        var timer = new UpdateTimeObject { type = UpdateTimeType.Interval, interval = 40 * 24 * Hour };
        for (var i = 0; i < 3; i++)
        {
            timer.targetTime = NTPManager.Instance.time + 30 * 24 * Hour;
            timer.updateByNtpTime(NTPManager.Instance.time);
            timer.fixTargetTime();
        }

        Assert.Equal((2, 30 * 24 * Hour), (timer.logErrorCount, timer.remainTime));
    }

    private static void SetClock(int offset, string now)
    {
        // The reset comes first, so that the new clock is set on a fresh game loop.
        GameLoop.Reset();
        var zone = TimeZoneInfo.CreateCustomTimeZone("test", TimeSpan.FromHours(offset), "test", "test");
        Time.LetFramesDriveTheClock(new DateTimeOffset(DateTime.Parse(now), zone.BaseUtcOffset), zone);
    }

    /// <summary>
    /// Takes an absolute second and moves by the distance from now. Using doubleTime includes the
    /// fraction of the present second, so the clock lands on the whole second.
    /// </summary>
    private static void MoveTo(int time) => Time.MoveClock(TimeSpan.FromSeconds(time - NTPManager.Instance.doubleTime));

    /// <summary>
    /// Returns the same timer, so that it can be wrapped around an initializer. Several timers of
    /// one test write to the same list.
    /// </summary>
    private UpdateTimeObject Listened(UpdateTimeObject timer)
    {
        timer.startEvent += () => heard.Add("start");
        timer.updateEvent += left => heard.Add($"update {left}");
        timer.updateTrueEvent += () => heard.Add("true");
        return timer;
    }
}
