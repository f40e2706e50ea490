namespace Game.Core;

public delegate void OnUpdateTimeStart();

public delegate void OnUpdateTimeUpdate(int remainTime);

public delegate void OnUpdateTimeUpdateTrue();

/// <summary>
/// A timer for what is renewed every day, week, month or few hours. It uses server time and is updated once a second. When its
/// target time is reached, it sets the next one and calls its owner, only once however long the player was away.
/// </summary>
public partial class UpdateTimeObject : IUpdateTimeObject
{
    /// <summary>
    /// Seconds by which a calendar target lies behind midnight or the full hour, so that the new day or hour has surely begun.
    /// </summary>
    private const int Margin = 2;

    public event OnUpdateTimeStart? startEvent;

    public event OnUpdateTimeUpdate? updateEvent;

    public event OnUpdateTimeUpdateTrue? updateTrueEvent;

    /// <summary>Only used in the log.</summary>
    public string name { get; set; } = "";

    public UpdateTimeType type { get; set; } = UpdateTimeType.Day;

    public int remainTime { get; private set; }

    /// <summary>The last target that was reached.</summary>
    public int lastTargetTime { get; private set; }

    /// <summary>The time at which it fires next. Owners save it and set it again when they load.</summary>
    public int targetTime { get; set; }

    public int startTime { get; set; }

    /// <summary>A period in days, which may be a fraction.</summary>
    public float refreshDay { get; set; } = 1;

    /// <summary>Hours of the day in ascending order.</summary>
    public List<int>? refreshHours { get; set; }

    /// <summary>A period in seconds.</summary>
    public int interval { get; set; } = 3600;

    /// <summary>If true, no next target is set. Such a timer fires in every update until its owner stops updating it.</summary>
    public bool autoStop { get; set; }

    /// <summary>If false, nothing happens at the target.</summary>
    public bool needRestart { get; set; } = true;

    /// <summary>Seconds that no timer of this kind waits for. An interval may be set after the target was loaded.</summary>
    private int LongestWait => type switch
    {
        UpdateTimeType.Day => PeriodInSeconds + IC.OneHour,
        UpdateTimeType.Hour => IC.OneDay + IC.OneHour,
        UpdateTimeType.Week => IC.OneWeek + IC.OneHour,
        UpdateTimeType.Month => 31 * IC.OneDay + IC.OneHour,
        UpdateTimeType.Interval or UpdateTimeType.OfflineInterval => Math.Max(interval, IC.OneWeek),
        _ => int.MaxValue,
    };

    /// <summary>A period of 0 would never pass the current time, so it counts as one day.</summary>
    private int PeriodInSeconds => (int)(refreshDay * IC.OneDay) is > 0 and var seconds ? seconds : IC.OneDay;

    public void start(bool invoke = true)
    {
        startByType();
        if (invoke)
            startEvent?.Invoke();
        LogTarget();
    }

    public void stop() => targetTime = 0;

    public bool updateByNtpTime(int ntpTime)
    {
        if (type == UpdateTimeType.None)
            return false;

        if (targetTime - ntpTime > LongestWait) // the machine's clock was far ahead when the target was set
            startByType();
        if (ntpTime < targetTime)
        {
            remainTime = targetTime - ntpTime;
            updateEvent?.Invoke(remainTime);
            return false;
        }

        if (!needRestart)
            return false;

        remainTime = 0;
        restart();
        updateTrueEvent?.Invoke();
        return true;
    }

    public void restart()
    {
        lastTargetTime = targetTime;
        if (!autoStop && type == UpdateTimeType.Day)
            restartByRefreshDay();
        else if (!autoStop)
            startByType();
        startEvent?.Invoke();
        LogTarget();
    }

    public void startByRefreshDay(double time) => AimAt(getRemainTimeByRefreshDay(time), time);

    public void startByWeekDay() => AimAt(getRemainTimeByWeekDay);

    public void startByMonth() => AimAt(getRemainTimeByMonth);

    public void startByInterval() => AimAt(getRemainTimeByInterval);

    public void startByOfflineInterval() => AimAt(getRemainTimeByOfflineInterval);

    public int getRemainTimeByRefreshDay(double time) => Until(LocalTime(time).Date.AddSeconds(refreshDay * IC.OneDay), time);

    public int getRemainTimeByWeekDay(double time)
    {
        var today = LocalTime(time).Date;
        var daysSinceMonday = ((int)today.DayOfWeek + 6) % 7;
        return Until(today.AddDays(7 - daysSinceMonday), time);
    }

    public int getRemainTimeByMonth(double time)
    {
        var today = LocalTime(time).Date;
        return Until(today.AddDays(1 - today.Day).AddMonths(1), time);
    }

    public int getRemainTimeByInterval(double time) => interval;

    public int getRemainTimeByOfflineInterval(double time)
    {
        if (targetTime <= 0)
            return Math.Max(0, interval);

        var since = time - targetTime;
        return Math.Max(0, interval - (int)(since - Math.Floor(since / interval) * interval));
    }

    public int getRemainTimeByStartTimeAndInterval(double time)
    {
        targetTime = NextOnGrid(startTime, time);
        return (int)(targetTime - time) + Margin;
    }

    public int getRemainTimeByHour(double time) => Until(LocalTime(time).Date.AddHours(getRefreshHour(time)), time);

    /// <summary>The next of the hours; 24 after the last one.</summary>
    public int getRefreshHour(double time)
    {
        var now = LocalTime(time).Hour;
        foreach (var hour in refreshHours ?? [])
        {
            if (hour > now)
                return hour;
        }

        return 24;
    }

    private static DateTime LocalTime(double time) => DataTimeConvert.toLocalDateTime(time);

    private static int Until(DateTime boundary, double time) => (int)(DataTimeConvert.ToTimestamp(boundary) - time) + Margin;

    private void startByStartTimeAndInterval() => AimAt(getRemainTimeByStartTimeAndInterval);

    private void startByHour() => AimAt(getRemainTimeByHour);

    private void startByType()
    {
        switch (type)
        {
            case UpdateTimeType.Day:
                startByRefreshDay(NTPManager.Instance.doubleTime);
                break;
            case UpdateTimeType.Week:
                startByWeekDay();
                break;
            case UpdateTimeType.Month:
                startByMonth();
                break;
            case UpdateTimeType.Interval:
                startByInterval();
                break;
            case UpdateTimeType.OfflineInterval:
                startByOfflineInterval();
                break;
            case UpdateTimeType.StartTimeAndInterval:
                startByStartTimeAndInterval();
                break;
            case UpdateTimeType.Hour:
                startByHour();
                break;
        }
    }

    /// <summary>Counts from the day of the old target, so that a period of several days keeps its rhythm.</summary>
    private void restartByRefreshDay()
    {
        startByRefreshDay(targetTime);
        var now = NTPManager.Instance.time;
        targetTime = NextOnGrid(targetTime, now);
        remainTime = targetTime - now;
    }

    /// <summary>The first time after <paramref name="now"/> at a whole number of periods after <paramref name="from"/>.</summary>
    private int NextOnGrid(int from, double now)
    {
        if (now < from)
            return from;

        // Computed on the calendar, so that midnight stays midnight when daylight saving time changes.
        var first = LocalTime(from);
        var periods = (int)((LocalTime(now) - first).TotalSeconds / PeriodInSeconds) + 1;
        return DataTimeConvert.ToTimestamp(first.AddSeconds((double)periods * PeriodInSeconds));
    }

    private void AimAt(Func<double, int> remaining)
    {
        var now = NTPManager.Instance.doubleTime;
        AimAt(remaining(now), now);
    }

    private void AimAt(int remaining, double now) => (remainTime, targetTime) = (remaining, remaining + (int)now);

    private void LogTarget() => Log.Info($"{name}.targetTime:{targetTime}, remainTime:{remainTime}");
}
