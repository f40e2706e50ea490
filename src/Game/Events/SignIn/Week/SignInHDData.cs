namespace Game.Events;

public sealed class SignInHDDataRoot : SimpleDataRoot<SignInHDConfig, SignInHDData, SignInHDConfigRoot>;

/// <summary>A player's run of one sign-in event. Every day opens the next row.</summary>
public sealed class SignInHDData : DayTable<SignInHDConfig>, IRenewedEvent, IUpdateTimeObject
{
    public EventRun Run { get; } = new();

    public OpenData? openData { get; private set; }

    public UnlockSystemData? unlockData => null;

    public override string module => EduModule.SignInHD;

    public string channel => module + id;

    public string redPointKey => channel;

    public override RewardChannel rewardChannel => new(RewardChannel.SignInHD);

    public int configId => id;

    public string name => config.name;

    public HDAppearanceConfig appearance => config.appearance;

    public List<string> activeModule { get; } = [HDModule.Reward];

    public int order => config.order;

    public bool display => config.display;

    public bool isOpen => openData?.isOpen ?? true;

    /// <summary>Where days count without the player, all of them have passed at the end, including those since he last played.</summary>
    public IEnumerable<IGoal> Goals => this.AsGoals(alsoUnreached: config.signInDayByPeriod);

    protected override OpenData? Window => openData;

    protected override int NextDay => config.signInDayByPeriod && openData != null ? openData.Day : base.NextDay;

    /// <summary>
    /// The type of the product that opens a track: "signInHD1" where only one track is sold, else "signInHD2P1" and
    /// "signInHD2P2".
    /// </summary>
    public override string ProductTypeOf(RewardTrack track) => ShopProductType.signInHD + id + (TrackCount == 2 ? "" : $"P{(int)track}");

    /// <summary>Begins the first run.</summary>
    public void unlock()
    {
        isUnlock = true;
        reset();
    }

    public override void StartFresh() => reset();

    public bool updateByNtpTime(int ntpTime) => isOpen && isUnlock && timeObject.updateByNtpTime(ntpTime);

    public override Dictionary<string, object?> toCacheData()
    {
        Run.Save(cacheData);
        return base.toCacheData();
    }

    protected override void Load(Dictionary<string, object?>? saved)
    {
        base.Load(saved);
        if (config.signInDayByPeriod)
            timeObject.targetTime = 0;
        Run.Load(saved);
    }

    protected override void updateValue()
    {
        base.updateValue();
        openData = OpenDataHandler.Find(config.open);
        Global.Instance.addUpdateTime(this, SignInHDDataHandler.Instance);
    }
}
