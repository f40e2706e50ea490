namespace Game.Meta;

/// <summary>Whether the player owns a title: not at all, for some time, or forever.</summary>
public sealed class PlayerTitleData : UnitSimpleData<PlayerTitleConfig>
{
    /// <summary>The seconds that a title reward gives for each of its count.</summary>
    public const int TimeUnit = 60;

    /// <summary>Stands for an unlimited time, as a duration, a count or an end.</summary>
    public const int ForEver = -1;

    /// <summary>Raised when the player has got the title, or its time is up.</summary>
    public event Action<PlayerTitleData>? unlockStatusChangeEvent;

    public event Action<PlayerTitleData>? updateEvent;

    public event Action<PlayerTitleData>? eternalChangeEvent;

    public bool unlocked { get; private set; }

    public bool eternal { get; private set; }

    /// <summary>Server time at which a temporary title ends.</summary>
    public int targetTime { get; private set; }

    /// <summary>In seconds.</summary>
    public int remainTime { get; private set; }

    public bool IsTimed => unlocked && !eternal;

    /// <summary>The title's name as a reward.</summary>
    public string RewardName => LocalizedUtils.Format("称号:{0}", LocalizedUtils.StringForKey(config.title));

    /// <param name="time">Seconds to add to the remaining time, or <see cref="ForEver"/>.</param>
    /// <returns>Whether anything has changed.</returns>
    public bool unlock(int time)
    {
        if (unlocked && eternal)
            return false;

        var wasLocked = !unlocked;
        unlocked = true;
        if (time == ForEver)
        {
            eternal = true;
            eternalChangeEvent?.Invoke(this);
        }
        else
        {
            var now = NTPManager.Instance.time;
            targetTime = (wasLocked ? now : targetTime) + time;
            remainTime = targetTime - now;
        }

        if (wasLocked)
            unlockStatusChangeEvent?.Invoke(this);
        updateEvent?.Invoke(this);
        return true;
    }

    /// <returns>Whether the title has just ended.</returns>
    public bool updateByNtpTime(int ntpTime)
    {
        if (!IsTimed)
            return false;

        remainTime = Math.Max(0, targetTime - ntpTime);
        updateEvent?.Invoke(this);
        if (remainTime > 0)
            return false;

        unlocked = false;
        unlockStatusChangeEvent?.Invoke(this);
        return true;
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setBool("ul", unlocked, config.unlocked);
        if (unlocked)
        {
            cacheData.setBool("et", eternal);
            cacheData.setInt("tt", eternal ? ForEver : targetTime);
        }

        return base.toCacheData();
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        unlocked = eternal = config.unlocked;
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        unlocked = parameters.boolValue("ul", config.unlocked);
        if (!unlocked)
            return;

        eternal = parameters.boolValue("et");
        targetTime = parameters.intValue("tt");
    }
}
