/*
 * Holds the props and one timer for each kind of temporary boost. The constructor creates the
 * timers, so they exist before Load restores them from the saved values. updateValue then signs
 * this object up for the clock, updateByNtpTime passes the time on to each timer, and a timer
 * reports back through the callbacks it was given, which raise the two events of its boost.
 * toCacheData writes the timers into the same dictionary as the rest.
 */
namespace Game.Meta;

/// <summary>The player's props and temporary boosts.</summary>
public sealed partial class PropDataRoot : SimpleDataRoot<PropConfig, PropData, PropConfigRoot>, IUpdateTimeObject
{
    /// <summary>
    /// Lengths in seconds: 10 * 60 = 600, 15 * 60 = 900 and 24 * 60 * 60 = 86400.
    /// </summary>
    private const int TenMinutes = 600;
    private const int QuarterHour = 900;
    private const int Day = 86400;

    /// <summary>
    /// The callbacks are lambdas because an event is still null at this point; each lambda reads it
    /// when called, and so reaches those who subscribe later. All timers save into one dictionary,
    /// so a new boost needs strings that no other boost uses.
    /// </summary>
    public PropDataRoot() => Boosts = new Dictionary<PropType, TimedBoost>
    {
        [PropType.DoubleIronTrialReward] = new(QuarterHour, "ditr", "ditrtt",
            () => doubleIronTrialRewardUpdateEvent?.Invoke(), () => doubleIronTrialRewardStatusChangeEvent?.Invoke()),
        [PropType.DoublePvpTrialReward] = new(QuarterHour, "dptr", "dptrtt",
            () => doublePvpTrialRewardUpdateEvent?.Invoke(), () => doublePvpTrialRewardStatusChangeEvent?.Invoke()),
        [PropType.ResetNoAdsByTime] = new(Day, "resetNoAds", "resetNoAdsTime",
            () => resetNoAdsByTimeUpdateEvent?.Invoke(), () => resetNoAdsByTimeStatusChangeEvent?.Invoke()),
        [PropType.DoubleChipTrialReward] = new(QuarterHour, "dctr", "dctrtt",
            () => doubleChipTrialRewardUpdateEvent?.Invoke(), () => doubleChipTrialRewardStatusChangeEvent?.Invoke()),
        [PropType.DoubleGoldTrialReward] = new(QuarterHour, "dgtr", "dgtrtt",
            () => doubleGoldTrialRewardUpdateEvent?.Invoke(), () => doubleGoldTrialRewardStatusChangeEvent?.Invoke()),
        [PropType.StageGemReward] = new(TenMinutes, "sgr", "sgrtt",
            () => stageGemRewardUpdateEvent?.Invoke(), () => stageGemRewardStatusChangeEvent?.Invoke()),
        [PropType.ThreeChipTrialReward] = new(QuarterHour, "tctr", "tctrtt",
            () => threeChipTrialRewardUpdateEvent?.Invoke(), () => threeChipTrialRewardStatusChangeEvent?.Invoke()),
        [PropType.NoAdsByTime] = new(Day, "noAds", "noAdsTime",
            () => noAdsByTimeUpdateEvent?.Invoke(), () => noAdsByTimeStatusChangeEvent?.Invoke()),
    };

    // Two events for each boost: its remaining time has changed, and it has started or ended.
    public event Action? doubleIronTrialRewardUpdateEvent, doubleIronTrialRewardStatusChangeEvent;
    public event Action? doublePvpTrialRewardUpdateEvent, doublePvpTrialRewardStatusChangeEvent;
    public event Action? resetNoAdsByTimeUpdateEvent, resetNoAdsByTimeStatusChangeEvent;
    public event Action? doubleChipTrialRewardUpdateEvent, doubleChipTrialRewardStatusChangeEvent;
    public event Action? doubleGoldTrialRewardUpdateEvent, doubleGoldTrialRewardStatusChangeEvent;
    public event Action? stageGemRewardUpdateEvent, stageGemRewardStatusChangeEvent;
    public event Action? threeChipTrialRewardUpdateEvent, threeChipTrialRewardStatusChangeEvent;
    /// <summary>
    /// EducationNode listens to the status event to adjust the number of reasons for which bonuses
    /// are free of advertisements.
    /// </summary>
    public event Action? noAdsByTimeUpdateEvent, noAdsByTimeStatusChangeEvent;

    /// <summary>The temporary boosts, by the <see cref="PropType"/> that starts them.</summary>
    public IReadOnlyDictionary<PropType, TimedBoost> Boosts { get; }

    /// <summary>
    /// These shortcuts index the dictionary directly and would throw if the constructor had no
    /// entry for the type.
    /// </summary>
    public bool doubleIronTrialReward => Boosts[PropType.DoubleIronTrialReward].IsOn;
    public bool doublePvpTrialReward => Boosts[PropType.DoublePvpTrialReward].IsOn;
    public bool resetNoAdsByTime => Boosts[PropType.ResetNoAdsByTime].IsOn;
    public bool doubleChipTrialReward => Boosts[PropType.DoubleChipTrialReward].IsOn;
    public bool doubleGoldTrialReward => Boosts[PropType.DoubleGoldTrialReward].IsOn;
    public bool threeChipTrialReward => Boosts[PropType.ThreeChipTrialReward].IsOn;
    public bool noAdsByTime => Boosts[PropType.NoAdsByTime].IsOn;

    /// <returns>Whether a boost has ended.</returns>
    public bool updateByNtpTime(int ntpTime)
    {
        var ended = false;
        // Each timer must get the time, even after another has ended, so the results are joined
        // with |=, which doesn't short-circuit.
        foreach (var boost in Boosts.Values)
            ended |= boost.Tick(ntpTime);
        return ended;
    }

    public override Dictionary<string, object?> toCacheData()
    {
        // The timers write their values before the base method returns the result.
        foreach (var boost in Boosts.Values)
            boost.Save(cacheData);
        return base.toCacheData();
    }

    protected override void updateValue()
    {
        base.updateValue();
        Global.Instance.addUpdateTime(this, PropDataHandler.Instance);
    }

    protected override void Load(Dictionary<string, object?>? parameters)
    {
        // The parameters can be null, and each timer gets them as they are.
        foreach (var boost in Boosts.Values)
            boost.Load(parameters);
    }
}
