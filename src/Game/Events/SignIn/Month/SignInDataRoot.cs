namespace Game.Events;

/// <summary>The monthly sign-in: each month takes the next calendar, unsigned and without a pass.</summary>
public sealed partial class SignInDataRoot : SimpleDataRoot<SignInConfig, SignInData, SignInConfigRoot>, IUpdateTimeObject
{
    private readonly OtherSeasons months = new();

    /// <summary>Another month goes on: with another calendar, or with the same one and other days signed.</summary>
    public event Action? MonthBegan;

    public SignInCycleData cycle { get; private set; } = null!;

    [Saved] public bool isUnlock { get; private set; }

    [Saved] public int currId { get; private set; }

    public SignInData? currData => getData(currId);

    public bool IsTodayUnsigned => currData?.currRewardData is { claimed: false };

    public override void initialize()
    {
        base.initialize();
        cycle = new SignInCycleData();
        cycle.timeObj.startEvent += startEvent;
    }

    /// <summary>Begins the current month. Also chooses a calendar for a save whose own is no longer configured.</summary>
    public void unlock()
    {
        if (isUnlock && currData != null || datas.Count == 0)
            return;

        isUnlock = true;
        setNextSignIn();
    }

    public void setNextSignIn()
    {
        var ended = cycle;
        var isKnown = months.GoTo(this, DataTimeConvert.ToTimestamp(SignInCycleData.Present));
        ended.reset(); // closes what shows it
        cycle.timeObj.start(invoke: false);
        if (!isKnown)
            BeginMonth();
        MonthBegan?.Invoke();
    }

    public bool updateByNtpTime(int ntpTime)
    {
        if (!isUnlock)
            return false;

        if (months.Has(DataTimeConvert.ToTimestamp(SignInCycleData.Present)))
        {
            setNextSignIn();
            return true;
        }

        var hasFired = cycle.updateByNtpTime(ntpTime) | currData?.updateByNtpTime(ntpTime) == true;
        if (currData is { dayOfMonth: 0 } calendar) // the clock was set back, or forward again
            calendar.RunIn(cycle.FirstDay);
        return hasFired;
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["cycle"] = cycle.toCacheData();
        return base.toCacheData();
    }

    protected override void Load(Dictionary<string, object?>? saved)
    {
        cycle.reloadData(saved.dictionaryValue("cycle"), config.cycle);
        months.Load(this, saved, currId == 0 ? 0 : DataTimeConvert.ToTimestamp(cycle.FirstDay));
    }

    protected override void updateValue()
    {
        base.updateValue();
        currData?.RunIn(cycle.FirstDay);
        Global.Instance.addUpdateTime(this, SignInDataHandler.Instance);
    }

    private void BeginMonth()
    {
        currId = cycle.getSignInId();
        if (currData == null)
        {
            Log.Error($"setNextSignIn:{currId} not found");
            currId = 1;
        }

        currData?.reset();
        currData?.RunIn(cycle.FirstDay);
    }

    private void startEvent()
    {
        // After a move to a time zone further west, the timer fires while the old month is still running.
        if (cycle.CycleOfTimer != cycle.cycle)
            setNextSignIn();
    }
}
