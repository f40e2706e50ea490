namespace Game.Events;

/// <summary>The kinds of schedule. Any other word means runs of 14 days without a break.</summary>
public static class OpenConfigType
{
    public const string day = "day";

    /// <summary>From Monday to Monday.</summary>
    public const string week = "week";

    /// <summary><c>day</c> is [first, length, every], in days from <see cref="OpenSchedule.FirstMonday"/>.</summary>
    public const string cycle = "cycle";

    /// <summary><c>day</c> lists weekdays, 0 for Sunday. Days in a row make one run.</summary>
    public const string weekday = "weekday";

    public const string off = "off";
}

/// <summary>A time window in which something is open. Features refer to it by its id; the server calculates its runs.</summary>
public sealed partial class OpenConfig : NSConfigObject
{
    /// <summary>The feature that uses it; only informs the reader of the table.</summary>
    [Read] public string? module { get; private set; }

    [Read] public string? type { get; private set; }

    [Read] public List<int> day { get; private set; } = [];

    public OpenSchedule Schedule => new(type ?? "", day);
}
