namespace Game.Events;

/// <summary>Days for previews and tests, by the week of the events' calendar.</summary>
public static class EventCalendar
{
    public const int Weeks = 6;

    private static readonly DateTime FirstWeek = new(2027, 2, 8, 9, 0, 0);

    /// <summary>Nine in the morning, local time, on the Monday of that week in 2027.</summary>
    /// <param name="week">From 1.</param>
    public static DateTime Monday(int week) => FirstWeek.AddDays(7 * (week - 1));
}

/// <summary>A preview of the late player on the Monday of a week of the calendar.</summary>
public abstract class EventPreview(int week) : PlayerPreview(SamplePlayer.Late, EventCalendar.Monday(week).ToString("s"));
