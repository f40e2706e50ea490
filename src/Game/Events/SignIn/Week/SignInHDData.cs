namespace Game.Events;

public sealed class SignInHDDataRoot : SimpleDataRoot<SignInHDConfig, SignInHDData, SignInHDConfigRoot>;

/// <summary>A player's run of one sign-in event. Every day opens the next row.</summary>
public sealed class SignInHDData : TrackTable<SignInHDConfig, TrackRow>, IRenewedEvent, ITrackOwner, IUpdateTimeObject
{
    public SignInHDData()
    {
        timeObject.startEvent += startEvent;
        RowChanged += () => anyRewardStateChangeEvent?.Invoke();
    }

    public event Action? anyRewardStateChangeEvent, addSignInDayAction;

    /// <summary>Rows up to this day are open; 0 before the first.</summary>
    public int signInDay { get; private set; }

    public bool isUnlock { get; private set; }

    public bool paid { get; private set; }

    public bool paid2 { get; private set; }

    public UpdateTimeObject timeObject { get; } = new() { name = nameof(SignInHDData) };

    public EventRun Run { get; } = new();

    public OpenData? openData { get; private set; }

    public UnlockSystemData? unlockData => null;

    public string module => EduModule.SignInHD;

    public string channel => module + id;

    public string redPointKey => channel;

    public RewardChannel rewardChannel => new(RewardChannel.SignInHD);

    public int configId => id;

    public string name => config.name;

    public HDAppearanceConfig appearance => config.appearance;

    public List<string> activeModule { get; } = [HDModule.Reward];

    public int order => config.order;

    public bool display => config.display;

    public bool isOpen => openData?.isOpen ?? true;

    public IReadOnlyList<ITrackRow> Rows => rewardList;

    public int TrackCount => rewardList.Exists(static row => row.config.paid2.count > 0) ? 3 : 2;

    public bool HasBought(RewardTrack track) => track == RewardTrack.Paid2 ? paid2 : paid;

    /// <summary>"signInHD1" where only one track is sold, else "signInHD2P1" and "signInHD2P2".</summary>
    public string ProductTypeOf(RewardTrack track) => ShopProductType.signInHD + id + (TrackCount == 2 ? "" : $"P{(int)track}");

    public void Buy(RewardTrack track)
    {
        paid |= track == RewardTrack.Paid;
        paid2 |= track == RewardTrack.Paid2;
        anyRewardStateChangeEvent?.Invoke();
    }

    public void unlock() => isUnlock |= isOpen;

    public void Settle(EducationData hub) => hub.MailLeftovers(this, name, "本期活动已结束，您有未领取的奖励见附件，请及时查收。");

    public bool updateByNtpTime(int ntpTime) => isOpen && isUnlock && timeObject.updateByNtpTime(ntpTime);

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("d", signInDay);
        cacheData.setBool("iu", isUnlock);
        cacheData.setInt("tt", timeObject.targetTime);
        cacheData.setBool("p", paid);
        cacheData.setBool("p2", paid2);
        Run.Save(cacheData);
        return base.toCacheData();
    }

    protected override void LoadChildren(Dictionary<string, object?>? parameters)
    {
        base.LoadChildren(parameters);
        (signInDay, isUnlock) = (parameters.intValue("d"), parameters.boolValue("iu"));
        (paid, paid2) = (parameters.boolValue("p"), parameters.boolValue("p2"));
        timeObject.targetTime = config.signInDayByPeriod ? 0 : parameters.intValue("tt");
        Run.Load(parameters);
    }

    protected override void updateValue()
    {
        base.updateValue();
        openData = OpenDataHandler.Instance.dataRoot?.getData(config.open);
        Global.Instance.addUpdateTime(this, SignInHDDataHandler.Instance);
    }

    private void startEvent()
    {
        timeObject.start(invoke: false); // a first start counts from 1970, and would keep that year's offset
        signInDay = 1 + (config.signInDayByPeriod && openData != null ? DaysSince(openData.beginTime) : signInDay);
        Reach(signInDay);
        addSignInDayAction?.Invoke();
    }

    /// <summary>Counted on the calendar: a day with a change of summer time is not 24 hours long.</summary>
    private static int DaysSince(int time) => (NTPManager.Instance.DeviceNowTime.Date - DataTimeConvert.toLocalDateTime(time).Date).Days;
}
