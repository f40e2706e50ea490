namespace Game.Events;

/// <summary>An entrance test, then daily tasks for tokens, which can be spent at the forge.</summary>
public sealed class XTJTrialData : TicketEventData<XTJTrialConfig>, IRenewedEvent
{
    public EventRun Run { get; } = new("p");

    public override int RunPeriod => Run.Period;

    public override string module => EduModule.XTJTrial;

    public override string redPointKey => RedPointKey.XTJTrial;

    public override string StatActName => "2026活动_小铁匠的考验";

    public override int resourceType => Resource.XTJToken;

    public override IReadOnlyList<int> ExchangeTickets { get; } = [Resource.XTJToken];

    IEnumerable<int> IRenewedEvent.Tickets => ExchangeTickets;

    public void Settle(EducationData hub) => NoteStage(hub);

    /// <summary>Resets everything but the entrance test, which each player has to pass only once.</summary>
    public override void StartFresh()
    {
        taskData.reset();
        taskData.Milestones!.reset();
        exchangeData.reset();
        packData.reset();
    }

    public override void DayBegan(EducationData hub) => NoteStage(hub);

    public override void TaskClaimed(EducationData hub, TicketTask task)
    {
        base.TaskClaimed(hub, task);
        if (task is XTJTrialQualificationTaskData && ((XTJTrialTaskData)taskData).isAllQualificationTaskCompleted())
            NoteStage(hub);
    }

    public override Dictionary<string, object?> toCacheData()
    {
        Run.Save(cacheData);
        cacheData.setBool("iu", isOpen);
        return base.toCacheData();
    }

    protected override TicketTaskData MakeTasks() => new XTJTrialTaskData();

    protected override EventExchangeData MakeExchange() => new XTJTrialExchangeData();

    protected override EventPackData MakePacks() => new XTJTrialPackData();

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        Run.Load(parameters);
    }

    /// <summary>Records the player's best stage: the daily tasks ask for stages beyond it.</summary>
    private void NoteStage(EducationData hub) => hub.statisticSavePlayerMaxStage(module);
}
