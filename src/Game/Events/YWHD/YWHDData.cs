namespace Game.Events;

public sealed class YWHDConfig : PointEventConfig
{
    /// <summary>Gems for each day, in bands of days. The first band begins at 0.</summary>
    public LevelCountListObject courseReward { get; private set; } = new();

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        appearance.titleDict![HDModule.YWHD] = appearance.rewardTitle;
        appearance.titleDict[HDModule.YWHD2] = appearance.taskTitle;
        courseReward = new LevelCountListObject(parameters.listValue("courseReward"));
    }
}

/// <summary>Pays gems for the age of the player's account, once, and for tasks. The event has no points.</summary>
public sealed partial class YWHDData : PointEventData<YWHDConfig>, IUpdateTimeObject
{
    /// <summary>The number of days by which an account's age is reduced before it is paid. At least one day is paid.</summary>
    private const int DaysBefore = 29;

    public YWHDData() => timeObject.startEvent += CountDay;

    public event Action<YWHDData>? claimRewardAction;

    [Saved("tt")] public UpdateTimeObject timeObject { get; } = new() { name = EduModule.YWHD, type = UpdateTimeType.Day };

    /// <summary>The number of days of this run on which the player has played.</summary>
    [Saved("od")] public int onlineDay { get; private set; }

    /// <summary>The age of the player's account in begun days.</summary>
    public int registerDay => DaysUntil(NTPManager.Instance.doubleTime);

    [Saved("cc")] public bool claimCourse { get; private set; }

    /// <summary>The gems that the player was given for the age of his account.</summary>
    [Saved("cgc")] public double courseGemCount { get; private set; }

    /// <summary>The gems for the age of the account that the player was given, or can claim.</summary>
    public double CourseGems => claimCourse ? courseGemCount : calculateRewardCount();

    /// <summary>Whether it was checked that the player has not received too few gems.</summary>
    [Saved("hf")] public bool hasFixed { get; private set; }

    public SimpleRewardListConfig courseReward => [new(SimpleRewardType.Resource, Resource.Gem, calculateRewardCount())];

    /// <summary>The age of the player's account at the event's end, in begun days.</summary>
    public int rewardDay => DaysUntil(openData?.endTime ?? 0);

    public override string module => EduModule.YWHD;

    public override string channel => module;

    public override string redPointKey => RedPointKey.ywhd + id;

    /// <summary>None: what is left waits for the next run.</summary>
    public override IEnumerable<IGoal> Goals => [];

    public string CourseTabKey => redPointKey + "CourseTab";

    /// <param name="age">The account's age in begun days.</param>
    public static double GemsFor(int age, LevelCountListObject bands)
    {
        var days = Math.Max(age - DaysBefore, 1);
        return bands.objs.ToArray.Sum(band => band.count * Math.Max(0, Math.Min(days, band.endLevel) - band.beginLevel));
    }

    public double calculateRewardCount() => GemsFor(rewardDay, config.courseReward);

    public void setClaimCourse() => (claimCourse, courseGemCount) = (true, courseReward[0].count);

    /// <summary>Only counts the days anew: the gems are paid once, however often the event runs.</summary>
    public override void StartFresh() => timeObject.start();

    public bool updateByNtpTime(int ntpTime) => isOpen && timeObject.updateByNtpTime(ntpTime);

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("rd", registerDay);
        return base.toCacheData();
    }

    /// <summary>Checks once whether the player has received too few gems, by claiming before the event's end was known.</summary>
    /// <returns>The gems that the player is owed.</returns>
    public double fixReward()
    {
        var owed = claimCourse && !hasFixed ? calculateRewardCount() - courseGemCount : 0;
        hasFixed = true;
        return Math.Max(0, owed);
    }

    internal void TellClaimed() => claimRewardAction?.Invoke(this);

    protected override ChainedTask MakeTask() => new YWHDTaskData();

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        timeObject.start();
    }

    protected override void updateValue()
    {
        base.updateValue();
        Global.Instance.addUpdateTime(this, YWHDDataHandler.Instance);
    }

    /// <summary>The day that was counted last may lie before this run, as his first one in the game does.</summary>
    private void CountDay() =>
        onlineDay = timeObject.lastTargetTime < (openData?.beginTime ?? 0) + IC.OneHour ? 1 : onlineDay + 1;

    private static int DaysUntil(double time) =>
        (int)Math.Ceiling((time - (AccountDataHandler.Instance.dataRoot?.JoinTime ?? 0)) / IC.OneDay);
}

/// <summary>A task that pays gems.</summary>
public sealed class YWHDTaskData : TotalledTask
{
    public override SimpleRewardConfig Reward => new(SimpleRewardType.Resource, Resource.Gem, singleConfig.active);

    public override void ClaimThrough(EducationData hub)
    {
        SimpleRewardListConfig gems = [Reward];
        hub.claimHDTaskByReward(this, Owner, gems);
        hub.Redeem(gems); // they fly out of the task's row
    }
}
