namespace Game.Events;

/// <summary>The running month of the sign-in, and whether its pass is bought.</summary>
public sealed partial class SignInCycleData : UnitSimpleData<PassListConfig>
{
    private static readonly DateTime FirstMonth = new(2023, 1, 1);

    public event Action? resetEvent;

    /// <summary>Raised every second, with the seconds until the next month.</summary>
    public event Action<int>? updateEvent;

    /// <summary>The first day of the present month.</summary>
    public static DateTime Present
    {
        get
        {
            var now = NTPManager.Instance.DeviceNowTime;
            return new DateTime(now.Year, now.Month, 1);
        }
    }

    /// <summary>The number of the month; 1 is January 2023.</summary>
    public int cycle { get; private set; } = 1;

    public UpdateTimeObject timeObj { get; } = new() { name = nameof(SignInCycleData), type = UpdateTimeType.Month };

    [Saved] public bool paid { get; private set; }

    [Saved("io")] public int iapOrderId { get; private set; } = -1;

    /// <summary>The first day of the month, or of the present one if this month began while the machine's clock was far ahead.</summary>
    public DateTime FirstDay
    {
        get
        {
            var first = FirstMonth.AddMonths(cycle - 1);
            return (first - NTPManager.Instance.DeviceNowTime).TotalSeconds > NTPManager.LongestSetBack ? Present : first;
        }
    }

    public int month => FirstDay.Month;

    /// <summary>The number of the month that ends at the timer's target.</summary>
    public int CycleOfTimer =>
        DataTimeConvert.toLocalDateTime(timeObj.targetTime) is var end ? (end.Year - FirstMonth.Year) * 12 + end.Month - 1 : 0;

    public int getSignInId()
    {
        cycle = CycleOfTimer;
        return config.list.Count == 0 ? 1 : config.list[Math.Max(cycle - 1, 0) % config.list.Count];
    }

    public void Buy(int orderId) => (paid, iapOrderId) = (true, orderId);

    public void reset()
    {
        (paid, iapOrderId) = (false, -1);
        resetEvent?.Invoke();
    }

    public bool updateByNtpTime(int ntpTime)
    {
        var hasFired = timeObj.updateByNtpTime(ntpTime);
        updateEvent?.Invoke(timeObj.remainTime);
        return hasFired;
    }

    public override Dictionary<string, object?> toCacheData()
    {
        (cacheData["cycle"], cacheData["targetTime"]) = (cycle, timeObj.targetTime);
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        (cycle, timeObj.targetTime) = (parameters.intValue("cycle"), parameters.intValue("targetTime"));
    }
}
