namespace Game.Meta;

/// <summary>The count of an energy. It refills step by step in server time, also while the game is closed.</summary>
public sealed partial class EnergyBasicData : UnitSimpleData<EnergyBasicConfig>
{
    /// <summary>
    /// Server time of the last refill. No step begins before it: otherwise the same hours would count twice if the clock is set
    /// back.
    /// </summary>
    private int lastGainTime;

    public event Action? onChangeCountEvent;

    /// <summary>Raised with the displayed count before and after the change.</summary>
    public event Action<int, int>? onChangeCountDetailEvent;

    public event Action? onRefreshUpdateEvent;

    public event Action? onRefreshOverEvent;

    public int currentCount { get; private set; }

    /// <summary>A change that is only displayed until <see cref="saveTempCount"/>.</summary>
    public int tempCount { get; private set; }

    public int currentShowCount => currentCount + tempCount;

    /// <summary>Server time of the next refill; 0 while none is pending.</summary>
    [Saved] public int refreshTargetTime { get; private set; }

    public int refreshRemainTime { get; private set; }

    public int limitCount { get; private set; }

    /// <summary>Seconds added to the time of each refill; negative for bonuses.</summary>
    [Saved] public int extraRefreshTime { get; private set; }

    public int refreshTime => Math.Max(0, config.refreshTime + extraRefreshTime);

    /// <summary>Right after a point is spent its timer isn't set yet, so the full time counts.</summary>
    public int SecondsToFull =>
        (refreshTargetTime == 0 ? refreshTime : refreshRemainTime) + refreshTime * (limitCount - currentShowCount - 1);

    public double totalCount { get; private set; }

    /// <summary>How it refills, with the player's bonuses.</summary>
    public string RefillText => LocalizedUtils.Format(
        "每{0}恢复{1}点，最多{2}点", DateTimeFormatter.Default2Unit.GetFormatString(refreshTime), config.count, limitCount);

    public string process => $"{currentShowCount}/{limitCount}";

    public bool isCountEnough(int count = 1) => currentShowCount >= count;

    public void addCount(int count)
    {
        var before = currentShowCount;
        currentCount = Math.Max(0, currentCount + count);
        totalCount += count;
        TellCount(before);
    }

    /// <param name="onlyShow">Only shows the energy as spent until <see cref="saveTempCount"/>.</param>
    public bool expendCount(int count, bool onlyShow = false)
    {
        if (currentCount == 0 || currentCount < count)
            return false;

        var before = currentShowCount;
        if (onlyShow)
            tempCount -= count;
        else
            currentCount -= count;
        TellCount(before);
        return true;
    }

    public void saveTempCount() => (currentCount, tempCount) = (currentShowCount, 0);

    /// <param name="full">Fills the energy up to the new limit. Otherwise the count changes by as much as the limit.</param>
    public void updateLimit(int limit, bool full = true)
    {
        if (limit == limitCount)
            return;

        var change = full ? Math.Max(0, limit - currentCount) : limit - limitCount;
        limitCount = limit;
        addCount(change);
        onChangeCountEvent?.Invoke();
    }

    /// <returns>Whether the value has changed.</returns>
    public bool setExtraRefreshTime(int time)
    {
        if (time == extraRefreshTime)
            return false;

        if (refreshTargetTime > 0)
            refreshTargetTime += time - extraRefreshTime;
        extraRefreshTime = time;
        return true;
    }

    /// <returns>Whether there is a change to save.</returns>
    public bool updateByNtpTime(int ntpTime)
    {
        if (Math.Max(lastGainTime, refreshTargetTime - refreshTime) - ntpTime > NTPManager.LongestSetBack)
            (lastGainTime, refreshTargetTime) = (0, 0);

        var wasPending = refreshTargetTime != 0;
        if (currentCount >= limitCount)
        {
            if (wasPending)
                EndStep();
            return wasPending;
        }

        if (!wasPending)
            refreshTargetTime = Math.Max(ntpTime, lastGainTime) + refreshTime;
        if (ntpTime < refreshTargetTime)
        {
            AimAt(refreshTargetTime, ntpTime);
            return !wasPending;
        }

        var (before, due) = (currentShowCount, refreshTargetTime);
        var steps = 1 + (refreshTime == 0 ? 0 : (ntpTime - due) / refreshTime);
        var gain = (int)Math.Min(limitCount - currentCount, (long)config.count * steps);
        currentCount += gain;
        totalCount += gain;
        lastGainTime = ntpTime;
        EndStep();
        if (currentCount < limitCount)
            AimAt(due + refreshTime * steps, ntpTime);
        TellCount(before);
        return true;
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("currentCount", currentCount);
        cacheData.setInt("limitCount", limitCount, config.limit);
        cacheData.setInt("lastGainTime", lastGainTime);
        cacheData["tc"] = totalCount;
        return base.toCacheData();
    }

    protected override void reloadDataByConfig()
    {
        totalCount = currentCount = config.baseValue;
        limitCount = config.limit;
        refreshRemainTime = tempCount = lastGainTime = 0;
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        currentCount = parameters.intValue("currentCount");
        limitCount = parameters.intValue("limitCount", config.limit);
        lastGainTime = parameters.intValue("lastGainTime");
        totalCount = parameters.doubleValue("tc", currentCount);
    }

    private void AimAt(int target, int now)
    {
        (refreshTargetTime, refreshRemainTime) = (target, target - now);
        onChangeCountEvent?.Invoke();
        onRefreshUpdateEvent?.Invoke();
    }

    private void EndStep()
    {
        refreshTargetTime = refreshRemainTime = 0;
        onRefreshUpdateEvent?.Invoke();
        onRefreshOverEvent?.Invoke();
    }

    private void TellCount(int before)
    {
        onChangeCountEvent?.Invoke();
        if (before != currentShowCount)
            onChangeCountDetailEvent?.Invoke(before, currentShowCount);
    }
}
