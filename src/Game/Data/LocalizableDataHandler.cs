namespace Game.Data;

/// <summary>The texts of the language that is shown, by their source sentence.</summary>
// TODO: localised text tables - the tables are not loaded yet, so every sentence shows as it is written.
public sealed class LocalizableDataHandler
{
    public static LocalizableDataHandler Instance { get; } = new();

    public Dictionary<DayOfWeek, string> weekDayStrDict { get; } = new()
    {
        [DayOfWeek.Sunday] = "周日",
        [DayOfWeek.Monday] = "周一",
        [DayOfWeek.Tuesday] = "周二",
        [DayOfWeek.Wednesday] = "周三",
        [DayOfWeek.Thursday] = "周四",
        [DayOfWeek.Friday] = "周五",
        [DayOfWeek.Saturday] = "周六",
    };

    public string TimeUnitWeek { get; internal set; } = "周";
    public string TimeUnitWeeks { get; internal set; } = "周";
    public string TimeUnitDay { get; internal set; } = "天";
    public string TimeUnitDays { get; internal set; } = "天";
    public string TimeUnitW { get; internal set; } = "周";
    public string TimeUnitD { get; internal set; } = "天";
    public string TimeUnitH { get; internal set; } = "小时";
    public string TimeUnitM { get; internal set; } = "分钟";
    public string TimeUnitS { get; internal set; } = "秒";

    internal Dictionary<string, object?>? _localizableData { get; set; }

    public string LocalizedStringForKey(string? key, bool toUpper = true) =>
        string.IsNullOrEmpty(key) ? "" : _localizableData?.GetValueOrDefault(key)?.ToString() ?? key;
}
