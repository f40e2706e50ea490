namespace Game.Events;

/// <summary>
/// A player's run of a flower path event: he walks along a path of prizes, a ticket a step. YLXX and XMWC derive from it and only
/// say how their things are called and where they differ.
/// </summary>
public abstract partial class FlowerPathData : TicketEventData<FlowerPathConfig>
{
    public FlowerLotteryData lotteryData { get; private set; } = null!;

    /// <summary>Whether the event was open to the player when that was last checked.</summary>
    [Saved] public bool isUnlock { get; private set; }

    /// <summary>The period to which all of this data belongs; -1 before the first.</summary>
    [Saved] public int period { get; set; }

    public override int RunPeriod => period;

    public override IEnumerable<IGoal> Goals => [.. base.Goals, lotteryData.Milestones];

    public override string redPointKey => module.ToUpperInvariant();

    public abstract int TaskPoint { get; }

    /// <summary>
    /// Whether the window closes with the run, after which nothing can be claimed. Otherwise the player may still use up his
    /// tickets.
    /// </summary>
    public abstract bool EndsWithRun { get; }

    /// <summary>The key of the score board for the stops taken in the run; null for an event without one.</summary>
    public virtual string? BoardKey => null;

    /// <summary>The question whether to walk on to a gift; {0} is the ticket, {1} the number of tickets.</summary>
    public abstract string FarGiftQuestion { get; }

    public override bool IsClaimable => isOpen || !EndsWithRun;

    public override void initialize()
    {
        base.initialize();
        lotteryData = MakeLottery();
    }

    public override void FollowRun(EducationData hub) => hub.FollowFlowerPath(this);

    public override void DayBegan(EducationData hub) => hub.statisticSavePlayerMaxStage(module + "day");

    /// <returns>Whether the event has opened or closed for the player.</returns>
    public bool updateIsUnlock()
    {
        var before = isUnlock;
        isUnlock = openData is { isOpen: true } && unlockData is not { isUnlock: false };
        return isUnlock != before;
    }

    /// <summary>Reports a claim to the statistics.</summary>
    /// <param name="what">The node's name, or the milestone's total.</param>
    /// <param name="ticketCounts">The player's tickets after the claim.</param>
    public void StatDraw(string mode, string what, SimpleRewardListConfig prizes, IReadOnlyList<double> ticketCounts)
    {
        if (DrawTypeOf(mode) is { } type)
            StatManager.gt_act_draw(
                StatActName, type, what, string.Join(", ", prizes.Select(LimitedCellConfig.NameOf)),
                ticketCounts[0], ticketCounts[1], ticketCounts[2], ticketCounts[3], ticketCounts[4]);
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setDict("lottery", lotteryData.toCacheData());
        return base.toCacheData();
    }

    protected override EventExchangeData MakeExchange() => new FlowerExchangeData();

    protected abstract FlowerLotteryData MakeLottery();

    /// <summary>The name that the statistics use for a claim of this mode; null if they do not count it.</summary>
    protected abstract string? DrawTypeOf(string mode);

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        lotteryData.reloadByConfig(config.lottery);
        period = -1;
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        lotteryData.reloadData(parameters.dictionaryValue("lottery"), config.lottery);
    }
}

/// <summary>One for each entry of the configuration; that of entry 1 is the running event.</summary>
public class FlowerPathDataRoot<TConfig, TData, TRoot> : UnitDataRoot<FlowerPathConfig, TData, TRoot>
    where TConfig : FlowerPathConfig
    where TData : FlowerPathData, new()
    where TRoot : FlowerPathConfigRoot<TConfig>
{
    private protected override IReadOnlyDictionary<int, FlowerPathConfig> Entries => config.configs.As<TConfig, FlowerPathConfig>();
}
