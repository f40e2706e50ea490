namespace Game.Core;

/// <summary>The day of the week in the player's language.</summary>
public static class LocalizedConvert
{
    public static string? toLocalWeekStr(DayOfWeek weekDay) =>
        LocalizableDataHandler.Instance.weekDayStrDict.GetValueOrDefault(weekDay);
}
