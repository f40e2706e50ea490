/*
 * Joins the shelves, run, tasks, exchange and packs of the sale into one saved event. Loading and
 * saving mirror each other: the shelves lie under "draw", the tasks under "missions", and the run
 * puts its own values beside them in the same dictionary.
 */
namespace Game.Events;

/// <summary>The player's run of the old trader's clearance sale.</summary>
public sealed class WYHDData : TicketEventData<WYHDConfig>, IDrawEvent, IRenewedEvent
{
    public WYHDDrawData drawData { get; private set; } = null!;

    public IDrawBoard Board => drawData;

    public override int RunPeriod => Run.Period;

    public override IEnumerable<IGoal> Goals => [.. base.Goals, .. drawData.Milestones];

    public EventRun Run { get; } = new();

    public override string module => EduModule.WYHD;

    public override string channel => RewardChannel.WYHD;

    public override string redPointKey => RedPointKey.WYHD;

    public override int resourceType => Resource.WYHDDrawTicket;

    public override IReadOnlyList<int> ExchangeTickets { get; } =
        [Resource.WYHDSkinTicket, Resource.WYHDEquipTicket, Resource.WYHDSpecialTicket];

    public IEnumerable<int> Tickets => [resourceType, .. ExchangeTickets];

    public override string? StatActName => null;

    public override void FollowRun(EducationData hub)
    {
        // A closed event is dealt no prizes, and addCacheData is called only if some shelf had
        // none.
        if (isOpen && drawData.FillEmptySlots())
            hub.addCacheData(module);
    }

    /// <summary>
    /// Board, Goals and Load use drawData, which is null until this has run.
    /// </summary>
    public override void initialize()
    {
        base.initialize();
        drawData = new WYHDDrawData();
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["draw"] = drawData.toCacheData();
        Run.Save(cacheData);
        return base.toCacheData();
    }

    protected override EventExchangeData MakeExchange() => new WYHDExchangeData();

    protected override EventPackData MakePacks() => new WYHDPackData();

    /// <summary>
    /// The event keeps its tasks under "missions" but taskData reads "tasks", so the saved value is
    /// wrapped in a new dictionary here and taken out again in SaveTasks.
    /// </summary>
    protected override void LoadTasks(Dictionary<string, object?>? saved) =>
        taskData.reloadData(new() { ["tasks"] = saved.dictionaryValue("missions") }, config.task);

    protected override void SaveTasks() => cacheData["missions"] = taskData.toCacheData()["tasks"];

    protected override void Load(Dictionary<string, object?>? saved)
    {
        base.Load(saved);
        drawData.reloadData(saved.dictionaryValue("draw"), config.draw);
        Run.Load(saved);
    }
}
