namespace Game.Net;

public enum NTPRetryStatus { None, Check, Retry, Cooldown, Window }

partial class NTPManager
{
    /// <summary>The current offset of the machine's time zone from UTC in seconds, daylight saving time included.</summary>
    public static int DeviceTimeOffset => (int)Device.UtcOffset.TotalSeconds;

    public bool isSynchronize => _step == NTPManagerStep.Synchronize;

    /// <summary>Unix seconds in steps of 128, as a float has no digits left for more. Take <see cref="doubleTime"/>.</summary>
    public float floatTime => (float)doubleTime;

    /// <summary>Seconds in spite of its name, the same as <see cref="doubleTime"/>.</summary>
    public double millisecondTime => doubleTime;

    /// <param name="passTime">Seconds for which the game was minimised.</param>
    public void checkSynchronizeTime(int passTime)
    {
        if (!isEffective || Math.Abs(passTime) >= LongPause)
            synchronizeTime();
    }

    /// <summary>The next midnight at which this day of the week begins.</summary>
    public int getNextWeekDayTimeStamp(DayOfWeek dayOfWeek, bool considerToday)
    {
        var today = DeviceNowTime.Date;
        var days = dayOfWeek - today.DayOfWeek;
        if (days < 0 || days == 0 && !considerToday)
            days += 7;
        return DataTimeConvert.ToTimestamp(today.AddDays(days));
    }
}
