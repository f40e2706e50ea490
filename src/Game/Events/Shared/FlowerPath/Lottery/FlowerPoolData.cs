namespace Game.Events;

/// <summary>
/// The prizes left in one of the path's bags. When it is empty, it is filled again with everything that may still be offered.
/// </summary>
public sealed class FlowerPoolData : UnitSimpleData<LotteryPoolConfig>
{
    public const int Nothing = -1;

    /// <summary>The ids of the prizes that are left, in the order in which they were put in.</summary>
    public List<int> poolRemainRewardIds { get; private set; } = null!;

    public Dictionary<int, FlowerOfferData> poolRewardStates { get; private set; } = null!;

    public override void initialize()
    {
        base.initialize();
        poolRemainRewardIds = [];
        poolRewardStates = [];
    }

    /// <returns>The id of a prize, or <see cref="Nothing"/> when all have been offered as often as they may.</returns>
    public int draw()
    {
        if (poolRemainRewardIds.Count == 0)
            Refill();
        if (poolRemainRewardIds.Count == 0)
            return Nothing;

        var place = config.isSequenceDraw ? 0 : RandomSync.CCRANDOM % poolRemainRewardIds.Count;
        var drawn = poolRemainRewardIds[place];
        poolRemainRewardIds.RemoveAt(place);
        return drawn;
    }

    public void reset()
    {
        poolRemainRewardIds.Clear();
        foreach (var offer in poolRewardStates.Values)
            offer.reset();
    }

    /// <returns>Whether a prize may be offered anew.</returns>
    public bool onOpenGetSucc() => poolRewardStates.Values.Count(static offer => offer.onOpenGetSucc()) > 0;

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setList("poolRemainRewardIds", poolRemainRewardIds);
        return base.toCacheData();
    }

    protected override void Load(Dictionary<string, object?>? saved)
    {
        loadUserDataByDict(saved, "poolRewardStates", poolRewardStates, config.Offers);
        poolRemainRewardIds = saved.intListValue("poolRemainRewardIds").FindAll(config.Offers.ContainsKey);
    }

    /// <summary>Fills the bag. A prize counts as offered as soon as it lies in the bag.</summary>
    private void Refill()
    {
        foreach (var offer in poolRewardStates.Values.Where(static offer => offer.hasRemainOfferCount))
        {
            poolRemainRewardIds.Add(offer.id);
            offer.reduceRemainOfferCount();
        }
    }
}

/// <summary>How often a prize has been offered in the current period of its time window.</summary>
public sealed partial class FlowerOfferData : UnitSimpleData<LotteryOfferConfig>
{
    private const string PeriodKey = "remainOfferCountLastUpdatePeriod";

    private OpenData? resetOfferCountOpenData;

    [Saved] public int offeredCount { get; private set; }

    [Saved(PeriodKey)] public int resetOfferCountLastUpdatePeriod { get; private set; }

    public int remainOfferCount => config.count == -1 ? int.MaxValue : config.count - offeredCount;

    public bool hasRemainOfferCount => remainOfferCount > 0;

    public void reduceRemainOfferCount() => offeredCount++;

    public void reset() => offeredCount = 0;

    /// <returns>Whether a new period has begun, so that the prize may be offered again.</returns>
    public bool onOpenGetSucc()
    {
        if (resetOfferCountOpenData?.model is not { Period: var period } || resetOfferCountLastUpdatePeriod >= period)
            return false;

        (offeredCount, resetOfferCountLastUpdatePeriod) = (0, period);
        return true;
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        resetOfferCountLastUpdatePeriod = -1;
    }

    protected override void updateValue()
    {
        id = config.id;
        resetOfferCountOpenData = OpenDataHandler.Find(config.resetOfferCountOpenId);
    }
}
