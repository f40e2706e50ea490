namespace Game.Meta;

public enum ResetStatus
{
    /// <summary>A reset is possible, and the player hasn't looked at it yet.</summary>
    Ready = 1,

    Viewed = 2,
    Cooldown = 3,
}

/// <summary>How many resets the player has made, and the cooldown until the next one.</summary>
public sealed partial class ResetData : UnitSimpleData<ResetConfig>, IUpdateTimeObject
{
    private readonly UpdateTimeObject timeObject =
        new() { name = "resetCooldown", type = UpdateTimeType.Interval, autoStop = true };

    public ResetData()
    {
        timeObject.startEvent += EndCooldown;
        timeObject.updateEvent += seconds => updateEvent?.Invoke(seconds);
    }

    public event Action? statusChangeEvent;

    /// <summary>Raised every second of the cooldown, with the remaining seconds.</summary>
    public event Action<int>? updateEvent;

    /// <summary>The number of resets so far.</summary>
    [Saved] public int count { get; private set; }

    [Saved] public ResetStatus status { get; private set; }

    [Saved] public bool inResetCooldown { get; private set; }

    /// <summary>The number of tea breaks that have shortened cooldowns, over the whole game.</summary>
    [Saved] public int viewAdsCount { get; private set; }

    public int remainCooldown => inResetCooldown ? Math.Max(0, timeObject.targetTime - NTPManager.Instance.time) : 0;

    public bool canPopPack => config.viewAdsCount.Contains(viewAdsCount);

    public bool view()
    {
        if (status != ResetStatus.Ready)
            return false;

        SetStatus(ResetStatus.Viewed);
        return true;
    }

    /// <summary>Starts the cooldown. Must be called before <see cref="addCount"/>.</summary>
    public void startReset()
    {
        var seconds = config.CooldownAfter(count + 1);
        if (seconds < 1)
            return;

        timeObject.interval = seconds;
        timeObject.start(invoke: false);
        inResetCooldown = true;
        SetStatus(ResetStatus.Cooldown);
    }

    public void addCount(int cnt) => count += cnt;

    public void decreaseCooldown(int time, bool viewAds)
    {
        if (viewAds)
            viewAdsCount++;
        timeObject.targetTime -= time;
        updateByNtpTime(NTPManager.Instance.time);
    }

    public bool updateByNtpTime(int ntpTime) => inResetCooldown && timeObject.updateByNtpTime(ntpTime);

    /// <summary>The permanent bonuses from all resets so far, by battle property.</summary>
    public Dictionary<string, double> getPropertyReward()
    {
        Dictionary<string, double> sums = [];
        foreach (var entry in config.reward.Where(list => list.Key <= count).SelectMany(static list => list.Value))
        {
            if (entry.rewardType != SimpleRewardType.Property)
                continue;

            var key = BattlePropertyDataHandler.Instance.configRoot.cons
                .First(property => property.Value.id == entry.rewardId).Key;
            sums[key] = sums.GetValueOrDefault(key) + entry.count;
        }

        return sums;
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("targetTime", timeObject.targetTime);
        return base.toCacheData();
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        status = ResetStatus.Ready;
        timeObject.stop();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        timeObject.targetTime = inResetCooldown ? parameters.intValue("targetTime") : 0;
    }

    protected override void updateValue()
    {
        base.updateValue();
        Global.Instance.addUpdateTime(this, ResetDataHandler.Instance);
    }

    private void EndCooldown()
    {
        inResetCooldown = false;
        if (status == ResetStatus.Cooldown)
            SetStatus(ResetStatus.Ready);
    }

    private void SetStatus(ResetStatus next)
    {
        status = next;
        statusChangeEvent?.Invoke();
    }
}
