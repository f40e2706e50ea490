namespace Game.Events;

/// <summary>An event around a trial of its own, which the player may enter on some days of the run.</summary>
public interface IEventTrial : IRenewedEvent
{
    /// <summary>A new day has begun.</summary>
    event Action? resetAction;

    /// <summary>The event's trial, as a <see cref="ChapterMode"/>.</summary>
    ChapterMode trial { get; }

    /// <summary>Null while the trial's module is missing.</summary>
    TrialDataRoot? trialDataRoot { get; }

    /// <summary>The resource that holds the trial's tickets.</summary>
    int energyResource { get; }

    /// <summary>The number of days that the player may still enter the trial.</summary>
    int remainDay { get; }

    /// <summary>Whether the player may enter the trial today. Stays true on his last day, once that is counted.</summary>
    bool canJoin { get; }

    /// <summary>
    /// Whether a dot calls him for a run: only while the tickets are full and the next one would be lost. Nobody uses up all of them in a visit, so
    /// a dot for every ticket would never go out.
    /// </summary>
    bool IsRunWaiting { get; }

    /// <summary>Called when the player enters the trial. Counts once a day.</summary>
    void addDayCount(int cnt = 1);

    /// <summary>Links the event and its trial with each other.</summary>
    void BindTo(TrialDataRoot root);
}

/// <summary>The player's run of such an event, with the days on which he entered its trial.</summary>
public abstract partial class EventTrialData<TConfig> : PointEventData<TConfig>, IEventTrial, IUpdateTimeObject where TConfig : EventTrialConfig
{
    [Saved("tt")] private UpdateTimeObject timeObject { get; } = new() { name = nameof(IEventTrial) };

    protected EventTrialData() => timeObject.startEvent += startEvent;

    public event Action? resetAction;

    /// <summary>The number of days on which the player has entered the trial.</summary>
    [Saved("cd")] public int currDay { get; private set; }

    /// <summary>Whether today is counted already.</summary>
    [Saved("cds")] public bool currDayStat { get; private set; }

    public TrialDataRoot? trialDataRoot { get; private set; }

    public abstract int energyResource { get; }

    public ChapterMode trial => config.trial;

    public int maxDay => config.maxDay;

    public int remainDay => maxDay - currDay;

    public bool canJoin => remainDay > 0 || remainDay == 0 && currDayStat;

    public bool IsRunWaiting => canJoin && trialDataRoot?.energyBasicData is { } tickets && tickets.currentShowCount >= tickets.limitCount;

    public void addDayCount(int cnt = 1)
    {
        if (!currDayStat)
            (currDay, currDayStat) = (currDay + cnt, true);
    }

    public virtual void BindTo(TrialDataRoot root) => trialDataRoot = root;

    public virtual void Settle(EducationData hub)
    {
        if (trialDataRoot != null)
            hub.StartTrialFresh(trialDataRoot);
    }

    public bool updateByNtpTime(int ntpTime) => timeObject.updateByNtpTime(ntpTime);

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        timeObject.start();
    }

    private void startEvent()
    {
        currDayStat = false;
        resetAction?.Invoke();
    }
}
