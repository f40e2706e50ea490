/*
 * Holds a player's run of an event with tickets and joins its tasks, exchange and packs. The three
 * are made in initialize, filled in Load and written out in toCacheData, so initialize must run
 * before the other two. The method updateValue looks up the time windows and the unlock state by
 * the config's ids, and isOpen, NextDay and NextWeek work from what it found. Subclasses name the
 * tickets, make the packs, and can replace how tasks are made, loaded and saved.
 */
namespace Game.Events;

/// <summary>
/// The player's run of an event with tickets: its times, tasks, exchange and packs. Each event adds what the tickets are for, by
/// overriding the methods of <see cref="UnitSimpleData{C}"/> that load and save.
/// </summary>
public abstract partial class TicketEventData<TConfig> : UnitSimpleData<TConfig>, ITicketEvent where TConfig : ScheduledEventConfig
{
    public event Action<IPointEvent>? changeCountAction;

    public OpenData? openData { get; private set; }

    public UnlockSystemData? unlockData { get; private set; }

    /// <summary>The time windows whose periods are days and weeks.</summary>
    public OpenData? openDataByDay { get; private set; }

    public OpenData? openDataByWeek { get; private set; }

    /// <summary>The periods of these windows for which the event was last reset.</summary>
    [Saved] public int periodByDay { get; private set; }

    [Saved] public int periodByWeek { get; private set; }

    public TicketTaskData taskData { get; private set; } = null!;

    public EventExchangeData exchangeData { get; private set; } = null!;

    public EventPackData packData { get; private set; } = null!;

    public abstract string module { get; }

    public virtual string channel => module;

    public abstract string redPointKey { get; }

    /// <summary>The ticket that the tasks pay. The window's head shows how many the player has.</summary>
    public abstract int resourceType { get; }

    public abstract IReadOnlyList<int> ExchangeTickets { get; }

    public abstract string? StatActName { get; }

    public virtual bool CatchesUpDaily => false;

    public int configId => config.id;

    public string name => config.name;

    public HDAppearanceConfig appearance => config.appearance;

    public List<string> activeModule => config.activeModule;

    public int order => config.order;

    public bool display => config.display;

    public int maxDay => config.maxDay;

    /// <summary>
    /// A ticket with no cached entry counts as 0, and the cast drops a fraction, so 2.9 gives 2.
    /// </summary>
    public int hdPoint => (int)(ResourceDataHandler.Instance.GetCacheData(resourceType)?.count ?? 0);

    public abstract int RunPeriod { get; }

    public virtual IEnumerable<IGoal> Goals => [.. taskData.Goals, .. packData.FreePacks];

    /// <summary>
    /// Only a window or unlock state that is present and says false closes the event. A null one
    /// passes its pattern, so an event with neither is open.
    /// </summary>
    public virtual bool isOpen => openData is not { isOpen: false } && unlockData is not { isUnlock: false };

    public virtual bool IsClaimable => isOpen;

    /// <summary>
    /// Reads held[0] to held[4], so the list needs at least five entries unless StatActName is
    /// null, when nothing is reported.
    /// </summary>
    public virtual void StatTaskClaim(string task, IReadOnlyList<double> held)
    {
        if (StatActName is { } name)
            StatManager.gt_act_task_claim(name, task, held[0], held[1], held[2], held[3], held[4]);
    }

    /// <summary>
    /// Also needs five entries in held. Where the price takes the second field, only the first cost
    /// counts: 30 tickets, taken 2 times, report 60.
    /// </summary>
    public virtual void StatExchange(ExchangeCellConfig cell, int times, IReadOnlyList<double> held)
    {
        if (StatActName is not { } name)
            return;

        // Where one kind of ticket pays for everything, its price is reported in the second field.
        var second = ExchangeTickets.Contains(resourceType) ? cell.costs[0].count * times : held[1];
        StatManager.gt_act_exchange(name, cell.StatName, held[0], second, held[2], held[3], held[4]);
    }

    /// <summary>
    /// Names only the stage's first reward. Text is null for a stage without rewards.
    /// </summary>
    public virtual (string? Text, string Kind) StatOf(TicketTaskStage stage) =>
        (stage.config.reward.Select(LimitedCellConfig.NameOf).FirstOrDefault(), "cumtask");

    public virtual void FollowRun(EducationData hub) { }

    public virtual void DayBegan(EducationData hub) { }

    /// <summary>
    /// This passes the claim on to the stages, so an override that leaves out the base call must
    /// see to them itself.
    /// </summary>
    public virtual void TaskClaimed(EducationData hub, TicketTask task) => taskData.TaskClaimed(task);

    /// <summary>
    /// Stores the window's present period and tells whether it differs from the stored one. Going
    /// from 4 to 5 gives true once; the next call compares 5 with 5 and gives false, so the caller
    /// must act on the first answer. Without a window or a model the old period is kept and the
    /// result is false.
    /// </summary>
    public bool NextDay()
    {
        var before = periodByDay;
        return before != (periodByDay = openDataByDay?.model?.Period ?? before);
    }

    /// <summary>
    /// Works like NextDay, but on its own window and stored period, so neither call uses up the
    /// other's answer.
    /// </summary>
    public bool NextWeek()
    {
        var before = periodByWeek;
        return before != (periodByWeek = openDataByWeek?.model?.Period ?? before);
    }

    public void TellCount() => changeCountAction?.Invoke(this);

    /// <summary>
    /// Until this has run, the three sections are null despite their types. The Make methods are
    /// where a subclass puts in its own kinds.
    /// </summary>
    public override void initialize()
    {
        base.initialize();
        (taskData, exchangeData, packData) = (MakeTasks(), MakeExchange(), MakePacks());
    }

    /// <summary>
    /// The sections go into cacheData before the base method is called. Their keys must match those
    /// that LoadTasks and Load read, or saved progress is not found again.
    /// </summary>
    public override Dictionary<string, object?> toCacheData()
    {
        SaveTasks();
        cacheData["exchange"] = exchangeData.toCacheData();
        cacheData["pack"] = packData.toCacheData();
        return base.toCacheData();
    }

    protected virtual TicketTaskData MakeTasks() => new();

    protected virtual EventExchangeData MakeExchange() => new();

    protected abstract EventPackData MakePacks();

    /// <summary>
    /// Forms a pair with SaveTasks: an override that changes the key or the shape of one must
    /// change the other too.
    /// </summary>
    protected virtual void LoadTasks(Dictionary<string, object?>? saved) =>
        taskData.reloadData(saved.dictionaryValue("task"), config.task);

    protected virtual void SaveTasks() => cacheData["task"] = taskData.toCacheData();

    /// <summary>
    /// Without a data root all three windows become null. Then isOpen depends on the unlock state
    /// alone, and NextDay and NextWeek report no change.
    /// </summary>
    protected override void updateValue()
    {
        base.updateValue();
        var windows = OpenDataHandler.Instance.dataRoot;
        openData = windows?.getData(config.openId);
        openDataByDay = windows?.getData(config.openByDayId);
        openDataByWeek = windows?.getData(config.openBySevenDayId);
        unlockData = UnlockSystemDataHandler.Find(config.unlockId);
    }

    /// <summary>
    /// Each section gets its own part of the saved data together with its part of the config. The
    /// tasks go through LoadTasks, so that a subclass can load them differently without repeating
    /// the rest.
    /// </summary>
    protected override void Load(Dictionary<string, object?>? saved)
    {
        LoadTasks(saved);
        exchangeData.reloadData(saved.dictionaryValue("exchange"), config.exchange);
        packData.reloadData(saved.dictionaryValue("pack"), config.pack);
    }
}
