namespace Game.Events;

/// <summary>
/// A player's run of a flower path event: he walks along a path of prizes, a ticket a step. YLXX and XMWC are its members; each says here
/// what it calls its things and where it differs.
/// </summary>
public abstract class FlowerPathData : TicketEventData<FlowerPathConfig>
{
    public FlowerLotteryData lotteryData { get; private set; } = null!;

    /// <summary>The event was open to the player when that was last looked at.</summary>
    public bool isUnlock { get; private set; }

    /// <summary>The run to which all of this belongs; -1 before the first.</summary>
    public int period { get; set; }

    public override string redPointKey => module.ToUpperInvariant();

    public abstract int TaskPoint { get; }

    /// <summary>Its window closes with the run, and from then on nothing can be claimed. Otherwise he may use up what he has.</summary>
    public abstract bool EndsWithRun { get; }

    /// <summary>The score board for the stops that he has taken in the run; none for an event without one.</summary>
    public virtual string? BoardKey => null;

    /// <summary>Asks whether to walk on to a gift; {0} is the ticket, {1} their number.</summary>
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

    /// <summary>Tells the statistics of a claim.</summary>
    /// <param name="what">The node's name, or the milestone's total.</param>
    /// <param name="ticketCounts">After it.</param>
    public void StatDraw(string mode, string what, SimpleRewardListConfig prizes, IReadOnlyList<double> ticketCounts)
    {
        if (DrawTypeOf(mode) is { } type)
            StatManager.gt_act_draw(
                StatActName, type, what, string.Join(", ", prizes.Select(static prize => prize.rewardName)),
                ticketCounts[0], ticketCounts[1], ticketCounts[2], ticketCounts[3], ticketCounts[4]);
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setDict("lottery", lotteryData.toCacheData());
        cacheData.setBool("isUnlock", isUnlock);
        cacheData.setInt("period", period);
        return base.toCacheData();
    }

    /// <summary>The name that the statistics have for a claim of this mode; none if they do not count it.</summary>
    protected override EventExchangeData MakeExchange() => new FlowerExchangeData();

    protected abstract FlowerLotteryData MakeLottery();

    protected abstract string? DrawTypeOf(string mode);

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        lotteryData.reloadByConfig(config.lottery);
        (isUnlock, period) = (false, -1);
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        lotteryData.reloadData(parameters.dictionaryValue("lottery"), config.lottery);
        (isUnlock, period) = (parameters.boolValue("isUnlock"), parameters.intValue("period"));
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
