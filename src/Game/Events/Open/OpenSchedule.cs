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
        var (isOpen, seconds) = (RunOn(today) != null, (int)now.ToUnixTimeSeconds());

        // The game opens a closed window by itself while the present lies within its times, so these must end earlier.
        var ends = isOpen || seconds < last.Begins ? last.Ends : Math.Min(last.Ends, seconds - 1);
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
    /// asked: what opens day by day must not wait for a player who stays away.
    /// </summary>
    public OpenPeriod Turn(DateTimeOffset now, TimeZoneInfo zone, OpenPeriod last)
    {
        if (RunOn(Today(now, zone)) is not { } today)
            return last;

        var (seconds, run) = (now.ToUnixTimeSeconds(), last with { Begins = Midnight(today.First, zone), Ends = Midnight(today.End, zone) });

        // After a journey to another time zone, the same run has other midnights. A day's would be those of the next.
        if (Type != OpenConfigType.day && last.Begins < last.Ends && Math.Abs(run.Begins - last.Begins) < IC.OneDay)
            return run;
        if (last.Begins <= seconds && seconds < last.Ends)
            return last;

        // When the clock was set back, the earlier run keeps the number, and so does the later one when the clock is right again: with a new
        // number everything in it could be taken again, and what the player has bought and collected would be lost. After a clock that was
        // far ahead, an event that runs only now and then has nothing left to collect, so its next run is a new one.
        var isSetBack = seconds < last.Begins && (last.Begins - seconds < NTPManager.LongestSetBack || RunOn(today.End) != null);
        var latest = isSetBack ? Math.Max(last.Begins, last.Latest) : last.Latest;
        if (isSetBack || (run.Begins <= latest && latest - run.Begins < NTPManager.LongestSetBack))
            return run with { Latest = latest };

        var daysPassed = (int)Math.Round((run.Begins - Math.Max(last.Begins, latest)) / (double)IC.OneDay);
        return run with { Number = last.Number + (Type == OpenConfigType.day && last.Number > 0 ? Math.Max(1, daysPassed) : 1), Latest = 0 };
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
/// <param name="Latest">When the clock was set back: the beginning of the run in which that happened. It has the same number.</param>
public readonly record struct OpenPeriod(int Number, int Begins, int Ends, int Latest = 0);
