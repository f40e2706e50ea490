using Messages;

namespace Game.Social;

/// <summary>A mail: its content and validity, and the steps of opening, claiming and deleting it.</summary>
public sealed partial class MailInstance : SimpleInstance<MailConfig>
{
    public const int defaultTabIndex = 1;
    public const int defaultDay = 14;

    private const int DefaultOrder = 1000;
    private const int SecondsADay = 86400;
    private const string AnyVersion = "0.1.0";

    public event Action<MailInstance>? statusChangeEvent;

    /// <summary>Raised when it was deleted, has expired, or disappears with its claim.</summary>
    public event Action<MailInstance>? deleteEvent;

    /// <summary>Raised every second with the remaining seconds.</summary>
    public event Action<int>? updateRemainTimeAction;

    [Saved] public MailStatus status { get; private set; }

    /// <summary>Whether a deleted mail is still saved completely.</summary>
    [Saved("ncd")] public bool notClearByDelete { get; set; }

    [Saved("rbc")] public bool removeByClaim { get; set; }

    /// <summary>Amounts by reward key.</summary>
    public Dictionary<string, int> rewards { get; private set; } = [];

    public SimpleRewardListConfig rewardList { get; private set; } = [];

    public bool containsGemReward { get; private set; }

    public bool containsBucketReward { get; private set; }

    [Saved] public string? name { get; set; }

    /// <summary>May contain links.</summary>
    [Saved] public string? desc { get; set; }

    /// <summary>Time of arrival, in server seconds.</summary>
    [Saved("t")] public int time { get; private set; }

    /// <summary>Number of days for which it is valid.</summary>
    [Saved("ed")] public int effectDay { get; private set; } = defaultDay;

    /// <summary>Days for which it stays longer, because he was away or the machine's clock was wrong.</summary>
    [Saved("wait")] public int DaysWaited { get; set; }

    /// <summary>Lower numbers are listed first.</summary>
    [Saved] public int order { get; set; } = DefaultOrder;

    [Saved] public bool forever { get; private set; }

    /// <summary>Whether it is marked as pinned. That does not change its position.</summary>
    [Saved] public bool top { get; private set; }

    /// <summary>The lowest version of the game that shows it.</summary>
    [Saved] public string? version { get; private set; } = AnyVersion;

    [Saved("tabId")] public int tabIndex { get; private set; } = defaultTabIndex;

    [Saved] public bool needPop { get; private set; }

    public int endTime => (int)Math.Min(int.MaxValue, time + (effectDay + (long)DaysWaited) * SecondsADay);

    public int remainTime => endTime - NTPManager.Instance.time;

    /// <summary>Whether it contains rewards to claim, and hasn't expired since the last look at the clock.</summary>
    public bool IsWaiting => canClaim() && rewardList.count > 0 && (forever || remainTime > 0);

    public void reloadByModel(MailGetModel model)
    {
        (status, time) = (MailStatus.Lock, NTPManager.Instance.time);
        updateByModel(model);
        Hold(new Dictionary<string, int>(model.Rewards));
    }

    /// <summary>Status, time and rewards are kept.</summary>
    public void updateByModel(MailGetModel model)
    {
        if (status == MailStatus.Delete)
            return;

        (name, desc, version) = (model.Name, model.Desc, model.Version);
        (order, forever, top, needPop) = (model.Order, model.Forever, model.Top, model.NeedPop);
        effectDay = model.EffectDay >= 1 ? model.EffectDay : defaultDay;
        tabIndex = model.TabIndex == 0 ? defaultTabIndex : model.TabIndex;
    }

    /// <summary>Makes it a voucher for a reward that takes effect when it is claimed.</summary>
    /// <param name="key">The reward that the claim gives.</param>
    public void reloadByReward(SimpleRewardConfig con, string key, double cnt = 1)
    {
        name = con.rewardType switch
        {
            SimpleRewardType.GetProp or SimpleRewardType.GetResource =>
                LocalizedUtils.StringForKey((ObjectDataHandler.Instance.GetObjectConfig(key) ?? con.objectConfig)?.Title),
            SimpleRewardType.GetBucket => BucketDataHandler.Instance.dataRoot.getData(con.rewardId)?.name ?? "",
            _ => "",
        };
        desc = LocalizedUtils.Format("您获得了{0}！领取后生效", name);
        BeginLocal();
        Hold(new Dictionary<string, int> { [key] = (int)cnt });
    }

    /// <summary>The caller sets title and text.</summary>
    public void reloadByReward(SimpleRewardListConfig rwd)
    {
        BeginLocal();
        rewardList.add(rwd);
        // Equal rewards of the list are merged, since they have the same key in the save.
        var merged = rewardList.deepCopy();
        merged.merge(mergeEquip: true);
        rewards = merged.toIntCacheData();
        updateReward();
    }

    public void updateReward()
    {
        containsGemReward = rewardList.Any(static one => one is { rewardType: SimpleRewardType.Resource, rewardId: Resource.Gem });
        containsBucketReward = rewardList.containsAsyncReward();
    }

    public void setEffectDay(int effectDay) => this.effectDay = effectDay;

    public bool checkCanDisplay() => version is null or "" or AnyVersion || !VersionUtils.CompareAppVersion(version);

    /// <summary>Opens it. A mail without rewards is completed by that.</summary>
    public bool unlock()
    {
        if (status != MailStatus.Lock)
            return false;

        status = MailStatus.Unlock;
        if (rewardList.count == 0)
            claim();
        statusChangeEvent?.Invoke(this);
        return true;
    }

    public bool canClaim() => status is MailStatus.Lock or MailStatus.Unlock;

    public bool claim()
    {
        if (!canClaim())
            return false;
        if (removeByClaim)
            return delete();

        status = MailStatus.Claim;
        statusChangeEvent?.Invoke(this);
        return true;
    }

    public bool delete()
    {
        if (status == MailStatus.Delete)
            return false;

        status = MailStatus.Delete;
        deleteEvent?.Invoke(this);
        statusChangeEvent?.Invoke(this);
        return true;
    }

    /// <returns>Whether it has just expired.</returns>
    public bool updateByNtpTime(int ntpTime)
    {
        if (forever || status == MailStatus.Delete)
            return false;

        if (ntpTime < endTime)
        {
            updateRemainTimeAction?.Invoke(endTime - ntpTime);
            return false;
        }

        status = MailStatus.Delete;
        statusChangeEvent?.Invoke(this);
        deleteEvent?.Invoke(this);
        return true;
    }

    /// <summary>Of a deleted mail only id and status are saved, so that it is recognised when the server lists it again.</summary>
    public override Dictionary<string, object?> toCacheData()
    {
        if (status != MailStatus.Delete || notClearByDelete)
        {
            cacheData["rs"] = rewards;
            return base.toCacheData();
        }

        cacheData.Clear();
        cacheData["id"] = id;
        cacheData["status"] = (int)status;
        return cacheData;
    }

    protected override void Load(Dictionary<string, object?>? saved) => Hold(saved.stringIntDictValue("rs"));

    private void BeginLocal() => (version, time, effectDay, order, removeByClaim, tabIndex) =
        (AnyVersion, NTPManager.Instance.time, defaultDay, 0, true, defaultTabIndex);

    private void Hold(Dictionary<string, int> counts)
    {
        rewards = counts;
        rewardList = new SimpleRewardListConfig(counts.ToDictionary(static pair => pair.Key, static object? (pair) => pair.Value));
        updateReward();
    }
}

public enum MailStatus
{
    /// <summary>Not opened.</summary>
    Lock = 0,

    /// <summary>Opened, but not claimed.</summary>
    Unlock = 1,

    Claim = 2,

    /// <summary>Deleted or expired, and never shown again.</summary>
    Delete = 3,
}
