using Messages;

namespace Game.Events;

/// <summary>Days in a row on which something is open.</summary>
/// <param name="End">The first day on which it is over.</param>
public readonly record struct OpenRun(DateOnly First, DateOnly End);

/// <summary>On which days of the calendar a window is open. Calculated for any date, so that no file holds dates.</summary>
/// <param name="Type">One of <see cref="OpenConfigType"/>.</param>
public sealed record OpenSchedule(string Type, IReadOnlyList<int> Day)
{
    public static readonly DateOnly FirstMonday = new(2024, 1, 1);

    public static readonly OpenSchedule Fortnights = new("", []);

    /// <summary>The run that includes this day; null between two runs.</summary>
    public OpenRun? RunOn(DateOnly today) => (Type, Day) switch
    {
        (OpenConfigType.off, _) => null,
        (OpenConfigType.day, _) => Cycle(today, 0, 1, 1),
        (OpenConfigType.week, _) or (OpenConfigType.weekday, { Count: 7 }) => Cycle(today, 0, 7, 7),
        (OpenConfigType.cycle, [var first, var length, var every and > 0]) => Cycle(today, first, length, every),
        (OpenConfigType.cycle, _) => null,
        (OpenConfigType.weekday, _) => Weekdays(today),
        _ => Cycle(today, 0, 14, 14),
    };

    /// <summary>The first day of the next run that has not begun; null if none begins within a year.</summary>
    public DateOnly? NextAfter(DateOnly today) =>
        Enumerable.Range(1, 366).Select(today.AddDays).Cast<DateOnly?>().FirstOrDefault(day => RunOn(day!.Value)?.First == day);

    /// <summary>The server's answer about this window.</summary>
    /// <param name="last">The run that is going on, or else the last one that anybody asked about.</param>
    public OpenGetModel Describe(DateTimeOffset now, TimeZoneInfo zone, OpenPeriod last)
    {
        var today = Today(now, zone);
        var isOpen = RunOn(today) != null;

        // The game opens a closed window by itself while the present lies within its times, so these must end earlier.
        var ends = isOpen ? last.Ends : Math.Min(last.Ends, (int)now.ToUnixTimeSeconds() - 1);
        return new OpenGetModel
        {
            IsOpen = isOpen,
            Period = last.Number,
            BeginTime = Math.Min(last.Begins, ends),
            EndTime = ends,
            FinalEndTime = ends,
            NextBeginTime = NextAfter(today) is { } next ? Midnight(next, zone) : -1,
        };
    }

    /// <summary>
    /// The run to use now. A new run gets the next number; numbers never fall. A daily window also counts the days on which nobody
    /// asked: what opens day by day must not wait for a player who stays away. When the clock was set back by a few days, the
    /// earlier run keeps the last number: with a new one, everything in it could be taken again.
    /// </summary>
    public OpenPeriod Turn(DateTimeOffset now, TimeZoneInfo zone, OpenPeriod last)
    {
        var seconds = now.ToUnixTimeSeconds();
        if ((last.Begins <= seconds && seconds < last.Ends) || RunOn(Today(now, zone)) is not { } run)
            return last;

        var begins = Midnight(run.First, zone);
        var isSetBack = seconds < last.Begins && last.Begins - seconds < NTPManager.LongestSetBack;
        var passed = Type == OpenConfigType.day && last.Number > 0 ? Math.Max(1, (int)Math.Round((begins - last.Begins) / (double)IC.OneDay)) : 1;
        return new OpenPeriod(isSetBack ? last.Number : last.Number + passed, begins, Midnight(run.End, zone));
    }

    private static OpenRun? Cycle(DateOnly today, int first, int length, int every)
    {
        var into = ((today.DayNumber - FirstMonday.DayNumber - first) % every + every) % every;
        return into < length ? new OpenRun(today.AddDays(-into), today.AddDays(length - into)) : null;
    }

    private OpenRun? Weekdays(DateOnly today)
    {
        int OpenDays(int step) => Enumerable.Range(0, 7).TakeWhile(n => Day.Contains((int)today.AddDays(n * step).DayOfWeek)).Count();

        return OpenDays(1) > 0 ? new OpenRun(today.AddDays(1 - OpenDays(-1)), today.AddDays(OpenDays(1))) : null;
    }

    private static DateOnly Today(DateTimeOffset now, TimeZoneInfo zone) =>
        DateOnly.FromDateTime(TimeZoneInfo.ConvertTime(now, zone).Date);

    private static int Midnight(DateOnly day, TimeZoneInfo zone) =>
        DataTimeConvert.ToTimestamp(day.ToDateTime(TimeOnly.MinValue), zone);
}

/// <summary>A run with its number, counted from 1, and its times in seconds of server time.</summary>
public readonly record struct OpenPeriod(int Number, int Begins, int Ends);
