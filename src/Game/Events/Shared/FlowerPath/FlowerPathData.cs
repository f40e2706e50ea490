namespace Game.Events;

/// <summary>
/// A player's run of a flower path event: he walks along a path of prizes, does tasks for it and trades in its shops. YLXX and XMWC are
/// its members; each says here what it calls its things and where it differs.
/// </summary>
public abstract class FlowerPathData : UnitSimpleData<FlowerPathConfig>, IHDData
{
    public FlowerLotteryData lotteryData { get; private set; } = null!;

    public OpenData? openData { get; private set; }

    public UnlockSystemData? unlockData { get; private set; }

    public OpenData? openDataByDay { get; private set; }

    public OpenData? openDataByWeek { get; private set; }

    /// <summary>The event was open to the player when that was last looked at.</summary>
    public bool isUnlock { get; private set; }

    /// <summary>The run to which all of this belongs; -1 before the first.</summary>
    public int period { get; set; }

    public int periodByDay { get; set; }

    public int periodByWeek { get; set; }

    public abstract string module { get; }

    /// <summary>The event's name in the statistics.</summary>
    public abstract string StatActName { get; }

    /// <summary>Resources that are worth nothing in the next run: first the ticket for a stop, then those for the shop.</summary>
    public abstract IReadOnlyList<int> Tickets { get; }

    public abstract int TaskPoint { get; }

    /// <summary>Its window closes with the run, and from then on nothing can be claimed. Otherwise he may use up what he has.</summary>
    public abstract bool EndsWithRun { get; }

    public int Ticket => Tickets[0];

    public bool IsClaimable => isOpen || !EndsWithRun;

    public bool isOpen => openData is not { isOpen: false } && unlockData is not { isUnlock: false };

    public string channel => module;

    public string redPointKey => module.ToUpperInvariant();

    public int configId => config.id;

    public string name => config.name;

    public HDAppearanceConfig appearance => config.appearance;

    public List<string> activeModule => config.activeModule;

    public int order => config.order;

    public bool display => config.display;

    public int maxDay => config.maxDay;

    public override void initialize()
    {
        base.initialize();
        lotteryData = new FlowerLotteryData();
    }

    /// <returns>Whether the event has opened or closed for the player.</returns>
    public bool updateIsUnlock()
    {
        var before = isUnlock;
        isUnlock = openData is { isOpen: true } && unlockData is not { isUnlock: false };
        return isUnlock != before;
    }

    /// <summary>Tells the statistics of a claim.</summary>
    /// <param name="ticketCounts">After it.</param>
    public void StatDraw(string mode, string node, SimpleRewardListConfig prizes, IEnumerable<double> ticketCounts)
    {
        if (DrawTypeOf(mode) is not { } type)
            return;

        double[] counts = [.. ticketCounts, 0, 0];
        var names = string.Join(", ", prizes.Select(static prize => prize.rewardName));
        StatManager.gt_act_draw(StatActName, type, node, names, counts[0], counts[1], counts[2], counts[3]);
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setDict("lottery", lotteryData.toCacheData());
        cacheData.setInt("periodByDay", periodByDay);
        cacheData.setInt("periodByWeek", periodByWeek);
        cacheData.setBool("isUnlock", isUnlock);
        cacheData.setInt("period", period);
        return base.toCacheData();
    }

    /// <summary>The name that the statistics have for a claim of this mode; none if they do not count it.</summary>
    protected abstract string? DrawTypeOf(string mode);

    protected override void reloadDataByConfig()
    {
        id = config.id;
        lotteryData.reloadByConfig(config.lottery);
        (isUnlock, period, periodByDay, periodByWeek) = (false, -1, 0, 0);
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        lotteryData.reloadData(parameters.dictionaryValue("lottery"), config.lottery);
        (isUnlock, period) = (parameters.boolValue("isUnlock"), parameters.intValue("period"));
        (periodByDay, periodByWeek) = (parameters.intValue("periodByDay"), parameters.intValue("periodByWeek"));
    }

    protected override void updateValue()
    {
        unlockData = UnlockSystemDataHandler.Instance.dataRoot?.getData(config.unlockId);
        var windows = OpenDataHandler.Instance.dataRoot;
        openData = windows?.getData(config.openId);
        openDataByDay = windows?.getData(config.openByDayId);
        openDataByWeek = windows?.getData(config.openBySevenDayId);
    }
}

/// <summary>One for each entry of the configuration; that of entry 1 is the running event.</summary>
public class FlowerPathDataRoot<TConfig, TData, TRoot> : UnitDataRoot<FlowerPathConfig, TData, TRoot>
    where TConfig : FlowerPathConfig
    where TData : FlowerPathData, new()
    where TRoot : FlowerPathConfigRoot<TConfig>
{
    private protected override IReadOnlyDictionary<int, FlowerPathConfig> Entries =>
        config.configs.ToDictionary(static pair => pair.Key, static FlowerPathConfig (pair) => pair.Value);
}
