namespace Game.State;

/// <summary>What holds for the live events of all families: the register, new runs, and the list that opens by itself.</summary>
partial class EducationData
{
    /// <summary>The event has begun a new run: its window closes, and its badges are made anew.</summary>
    public event Action<IHDData>? EventRenewed;

    /// <summary>Asks for the list of events to open as soon as no other window is in the way.</summary>
    public Action? needPopHdWindowEvent { get; set; }

    public EventRegister LiveEvents { get => field ??= new EventRegister(this); internal set; }

    /// <summary>Unlocks all live events; some have a condition of their own besides.</summary>
    public UnlockSystemData? hdUnlockSystemData => unlockSystemDataRoot?.hdUnlockData;

    public bool AreEventsUnlocked => hdUnlockSystemData is { isUnlock: true };

    /// <summary>Keeps the list of events from opening by itself until the next start.</summary>
    public bool SparesEventList { get; set; }

    /// <summary>Called by a family with a period rule of its own, when that has started the event anew.</summary>
    public void TellEventRenewed(IHDData data) => EventRenewed?.Invoke(data);

    public void onStartBattleGameOverByHD()
    {
        if (AreEventsUnlocked && !SparesEventList && LiveEvents.Listed.Any(static entry => entry.Data.isOpen))
            needPopHdWindowEvent?.Invoke();
    }

    internal void RenewIfOver(IRenewedEvent data)
    {
        if (data.openData is not { model.Period: var period, isOpen: var isOpen })
            return;

        var isNew = period != data.Run.Period;
        var isOver = data.Run.Period != 0 && (isNew || !isOpen);
        if (!isNew || !isOpen)
            return;

        if (isOver)
        {
            data.Settle(this);
            foreach (var ticket in data.Tickets)
                costResource(ticket, resourceCount(ticket));
            data.StartFresh();
        }

        data.Run.Period = period;
        addCacheData(data.module);
        if (isOver)
            TellEventRenewed(data);
    }

    private void RenewEvents()
    {
        foreach (var data in LiveEvents.All.Select(static entry => entry.Data).OfType<IRenewedEvent>())
            RenewIfOver(data);
    }
}
