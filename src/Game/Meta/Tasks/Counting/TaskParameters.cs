namespace Game.Meta;

/// <summary>A report of something that the player did, for tasks to count.</summary>
public sealed class TaskParameters
{
    public TaskParameters(double cnt = 1)
    {
        this.cnt = cnt;
        if (!NTPManager.Instance.isEffective)
            return;

        var now = DateTimeOffset.UnixEpoch.AddSeconds(NTPManager.Instance.doubleTime);
        dayTime = (int)TimeZoneInfo.ConvertTime(now, Time.Clock.LocalTimeZone).TimeOfDay.TotalSeconds;
    }

    /// <summary>One of <see cref="TaskType"/>.</summary>
    public int type { get; set; }

    public double cnt { get; set; }

    /// <summary>The meaning of this and the following values depends on the type.</summary>
    public double cnt2 { get; set; }

    public int stage { get; set; }

    public int weaponType { get; set; }

    public int trial { get; set; }

    public int quality { get; set; }

    public int book { get; set; }

    public int resourceType { get; set; }

    public int chestId { get; set; }

    /// <summary>Local time in seconds since midnight; -1 while the server's time is unknown.</summary>
    public int dayTime { get; set; } = -1;

    public bool force { get; set; }

    public string? module { get; set; }

    /// <summary>Sets the type of the report. Without parameters it counts once.</summary>
    public static TaskParameters GetPs(TaskParameters? ps, int type)
    {
        ps ??= new TaskParameters();
        ps.type = type;
        return ps;
    }
}
