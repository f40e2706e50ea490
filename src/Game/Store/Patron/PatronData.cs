namespace Game.Store;

/// <summary>A card that pays once each local day for some weeks. It is never renewed automatically.</summary>
public sealed partial class PatronData : UnitSimpleData<PatronConfig>
{
    /// <summary>Seconds after midnight at which its days begin.</summary>
    private const int PastMidnight = 2;

    public event Action<PatronData>? activateEvent;

    public event Action<PatronData>? inactivateEvent;

    /// <summary>Raised each second while it is active.</summary>
    public event Action<PatronData>? updateEvent;

    /// <summary>Raised when a day's reward is available.</summary>
    public event Action<PatronData>? refreshEvent;

    /// <summary>Raised so that its benefits can add their rewards to the list.</summary>
    public event Action<SimpleRewardListConfig>? getDailyRewardEvent;

    [Saved] public bool active { get; private set; }

    [Saved("ct")] public bool claimedToday { get; private set; } = true;

    /// <summary>In server seconds, as is <see cref="dayEndTime"/>.</summary>
    public int endTime { get; private set; }

    public int dayEndTime { get; private set; }

    public int remainTime => active ? Math.Max(0, endTime - NTPManager.Instance.time) : 0;

    public string name => LocalizedUtils.StringForKey(config.name);

    public string Icon => $"ui://CommonUI/patronIcon{id}";

    /// <summary>Seconds from that moment until the given number of days has ended.</summary>
    public static int getRemainTimeByDay(int time, int days = 1) =>
        DataTimeConvert.ToTimestamp(DataTimeConvert.toLocalDateTime(time).Date.AddDays(days)) - time + PastMidnight;

    /// <returns>Whether today's reward was still available.</returns>
    public bool claimDailyReward() => !claimedToday && (claimedToday = true);

    public SimpleRewardListConfig getDailyReward()
    {
        var reward = new SimpleRewardListConfig();
        getDailyRewardEvent?.Invoke(reward);
        return reward;
    }

    /// <param name="days">A negative number removes days from an active card.</param>
    public void activateOrAddTime(int days)
    {
        if (active)
            endTime = DataTimeConvert.ToTimestamp(DataTimeConvert.toLocalDateTime(endTime).AddDays(days));
        else
            activate(days);
    }

    /// <returns>Whether it has ended or begun a new day.</returns>
    public bool updateByNtpTime(int now)
    {
        if (!active)
            return false;

        var wasAhead = dayEndTime - now > NTPManager.LongestSetBack; // the machine's clock; its days would pay nothing
        var hasTurned = endTime < now || dayEndTime < now || wasAhead;
        if (endTime < now)
            inactivate();
        else if (hasTurned)
            refreshByDay(now);
        updateEvent?.Invoke(this);
        return hasTurned;
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("et", active ? endTime : 0);
        cacheData.setInt("det", active ? dayEndTime : 0);
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        (endTime, dayEndTime) = (parameters.intValue("et"), parameters.intValue("det"));
    }

    /// <summary>Activates it with today as the first day.</summary>
    private void activate(int days)
    {
        var now = NTPManager.Instance.time;
        endTime = now + getRemainTimeByDay(now, days);
        refreshByDay(now);
        active = true;
        activateEvent?.Invoke(this);
    }

    private void inactivate()
    {
        active = false;
        inactivateEvent?.Invoke(this);
    }

    private void refreshByDay(int time)
    {
        (dayEndTime, claimedToday) = (time + getRemainTimeByDay(time), false);
        refreshEvent?.Invoke(this);
    }
}
