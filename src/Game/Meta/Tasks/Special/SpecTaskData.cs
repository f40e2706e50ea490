namespace Game.Meta;

/// <summary>The player's special task. It goes from offer to boost to cooldown and back, by server time.</summary>
public sealed partial class SpecTaskData : UnitSimpleData<SpecTaskConfig>
{
    public event Action<SpecTaskData>? statAction;

    public event Action<SpecTaskData>? unlockAction;

    public event Action<SpecTaskData>? stayAction;

    public event Action<SpecTaskData>? cooldownAction;

    public SpecTaskStatus status { get; private set; }

    /// <summary>The index of the current boost in the configuration's list.</summary>
    public int index { get; private set; }

    /// <summary>The additional gold or honour that the current boost has earned.</summary>
    [Saved] public double count { get; private set; }

    /// <summary>The additional share: 0.5 gives 50 % more.</summary>
    [Saved] public float rate { get; private set; }

    public SimpleSequenceData sequence { get; } = new();

    public SpecTaskAdsData ads { get; } = new();

    public UpdateTimeObject timeObject { get; } =
        new() { name = nameof(SpecTaskData), type = UpdateTimeType.Interval, autoStop = true };

    /// <summary>The current boost; null before the first offer.</summary>
    public SpecTaskSingleConfig? singleConfig => status == SpecTaskStatus.Lock ? null : config.list.ElementAtOrDefault(index);

    /// <summary>Seconds until the boost or the cooldown ends, calculated at each call.</summary>
    public int RemainTime => Math.Max(0, timeObject.targetTime - NTPManager.Instance.time);

    public string desc
    {
        get
        {
            var descObj = new DescObject(singleConfig?.desc);
            descObj.add("[minute]", () => Marked($"{singleConfig!.minute}"));
            descObj.add("[rate]", () => Marked($"{rate + 1:0.##}"));
            return descObj.getResult();
        }
    }

    public string cooldownDesc => singleConfig?.resource?.resourceType switch
    {
        Resource.Honor => LocalizedUtils.Format("本次祝福已结束，额外赚取了{0}荣誉值！", Marked(ObjectConvert.toMPString(count))),
        Resource.Gold => LocalizedUtils.Format("本次祝福已结束，额外赚取了{0}金币！", Marked(ObjectConvert.toMPString(count))),
        _ => desc,
    };

    /// <summary>Offers the next boost. Its strength depends on the player's stage.</summary>
    public void unlock(int stage, bool force)
    {
        if (config.list.Count == 0 || !force && status is not (SpecTaskStatus.Lock or SpecTaskStatus.Cooldown))
            return;

        index = Math.Clamp(sequence.getCurrentId(), 0, config.list.Count - 1);
        ads.reset();
        count = 0;
        rate = Math.Max(0, (config.list[index].resource?.MultiplierAt(stage) ?? 0) - 1);
        status = SpecTaskStatus.Unlock;
        unlockAction?.Invoke(this);
    }

    public void stay()
    {
        if (status == SpecTaskStatus.Unlock)
            Begin(SpecTaskStatus.Stay, singleConfig!.time, stayAction);
    }

    public void cooldown(int remainTime) => Begin(SpecTaskStatus.Cooldown, remainTime, cooldownAction);

    public bool statCount(TaskParameters ps)
    {
        if (status != SpecTaskStatus.Stay || singleConfig?.resource?.resourceType != ps.resourceType)
            return false;

        count += ps.cnt;
        statAction?.Invoke(this);
        return true;
    }

    /// <summary>
    /// Extends the boost. If that has ended during the tea break, it goes on. Doesn't check the limit <see cref="SpecTaskAdsData.max"/>; the
    /// screen does.
    /// </summary>
    public void addTimeByAds()
    {
        if (status == SpecTaskStatus.Cooldown)
        {
            Begin(SpecTaskStatus.Stay, config.ads.time, stayAction);
        }
        else if (status == SpecTaskStatus.Stay)
        {
            timeObject.interval += config.ads.time;
            timeObject.targetTime += config.ads.time;
        }
        else
        {
            return;
        }

        ads.addCount();
    }

    /// <returns>Whether the status changed.</returns>
    public bool updateByNtpTime(int ntpTime)
    {
        if (status is not (SpecTaskStatus.Stay or SpecTaskStatus.Cooldown) || !timeObject.updateByNtpTime(ntpTime))
            return false;

        var restLeft = config.cooldown - (ntpTime - timeObject.targetTime);
        if (status == SpecTaskStatus.Stay && restLeft > 0)
            cooldown(restLeft);
        else
            unlock(ChapterDataHandler.Instance.dataRoot?.getData(1)?.maxStage ?? 0, force: true);
        return true;
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("index", index);
        cacheData.setInt("status", (int)status);
        cacheData.setInt("targetTime", timeObject.targetTime);
        cacheData["seq"] = sequence.toCacheData();
        cacheData["ads"] = ads.toCacheData();
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        index = Math.Max(0, Math.Min(parameters.intValue("index"), config.list.Count - 1)); // the list may have become shorter
        status = config.list.Count > 0 ? (SpecTaskStatus)parameters.intValue("status") : SpecTaskStatus.Lock;
        timeObject.targetTime = parameters.intValue("targetTime");
        sequence.reloadData(parameters.dictionaryValue("seq"), config.sequence);
        ads.reloadData(parameters.dictionaryValue("ads"), config.ads);
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        sequence.reloadByConfig(config.sequence);
        ads.reloadByConfig(config.ads);
    }

    private static string Marked(string text) => StringConvert.colorString(text, StringConvert.HighlightColor);

    private void Begin(SpecTaskStatus next, int seconds, Action<SpecTaskData>? announce)
    {
        status = next;
        timeObject.interval = seconds;
        timeObject.start();
        announce?.Invoke(this);
    }
}

/// <summary>The state of a special task.</summary>
public enum SpecTaskStatus
{
    Lock = 0,
    Unlock = 1, // offered
    Stay = 2, // the boost runs
    Cooldown = 5,
}
