namespace Game.Events;

/// <summary>One calendar: which days are signed, and which one is today.</summary>
public sealed partial class SignInData : UnitSimpleData<SignInConfig>
{
    /// <summary>Seconds by which the calendar is ahead, so that a timer that fires early still finds the new day.</summary>
    private const int Lead = 10;

    private DateTime firstDay;

    public SignInData() => timeObj.startEvent += reloadCurrRewardData;

    public event Action? changeCurrRewardDataEvent;

    public Dictionary<int, SignInRewardData> rewards { get; } = [];

    public List<SignInRewardData> rewardList { get; private set; } = [];

    [Saved("tt")] public UpdateTimeObject timeObj { get; } = new() { name = "SignIn" };

    /// <summary>Today's entry; null if the calendar lacks it.</summary>
    public SignInRewardData? currRewardData { get; private set; }

    /// <summary>
    /// Today's day of the month; 0 while the clock is outside the calendar's month, when nothing can be signed.
    /// </summary>
    public int dayOfMonth { get; private set; }

    /// <summary>The entries for the days that the calendar's month has.</summary>
    public IEnumerable<SignInRewardData> Days => rewardList.Take(DateTime.DaysInMonth(firstDay.Year, firstDay.Month));

    public bool IsMissed(SignInRewardData day) => day.id < dayOfMonth && !day.claimed;

    public void RunIn(DateTime month)
    {
        firstDay = month;
        reloadCurrRewardData();
    }

    public void reloadCurrRewardData()
    {
        var today = DataTimeConvert.toLocalDateTime(NTPManager.Instance.doubleTime + Lead);
        var before = currRewardData;
        dayOfMonth = (today.Year, today.Month) == (firstDay.Year, firstDay.Month) ? today.Day : 0;
        currRewardData = rewardList.ElementAtOrDefault(dayOfMonth - 1);
        if (currRewardData != before)
            changeCurrRewardDataEvent?.Invoke();
    }

    public void reset() => rewardList.ForEach(static day => day.reset());

    /// <summary>The rewards that the pass adds for days signed before it was bought.</summary>
    public SimpleRewardListConfig getPaidReward()
    {
        SimpleRewardListConfig sum = [.. rewardList.Where(static day => day.claimed).SelectMany(static day => day.config.reward)];
        sum.merge();
        return sum;
    }

    public bool updateByNtpTime(int ntpTime)
    {
        var wasSetBack = timeObj.targetTime - ntpTime > IC.OneDay + IC.OneHour; // the clock
        var hasFired = timeObj.updateByNtpTime(ntpTime);
        if (wasSetBack)
            reloadCurrRewardData();
        return hasFired;
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        LoadDays(null);
        timeObj.start(invoke: false);
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        LoadDays(parameters);
    }

    private void LoadDays(Dictionary<string, object?>? parameters)
    {
        rewards.Clear();
        loadUserDataByDict(parameters, "reward", rewards, config.rewards);
        rewardList = rewards.ById();
    }
}

/// <summary>One day of a calendar. Its id is the day of the month.</summary>
public sealed partial class SignInRewardData : UnitSimpleData<SignInRewardConfig>
{
    public event Action<SignInRewardData>? claimAction;

    [Saved("c")] public bool claimed { get; private set; }

    public bool claim()
    {
        if (claimed)
            return false;

        claimed = true;
        claimAction?.Invoke(this);
        return true;
    }

    public void reset() => claimed = false;
}
