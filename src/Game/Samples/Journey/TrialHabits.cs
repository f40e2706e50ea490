namespace Game.Samples;

/// <summary>How the automatic player divides its time between trials and the road, and which trials it prefers.</summary>
internal sealed class TrialHabits(JourneyLog log)
{
    /// <summary>Hours without progress after which it enters all kinds of trials in turn.</summary>
    public const double Restlessness = 0.1;

    /// <summary>Fractions of the playing time for trials: usually, and when nothing else brings progress.</summary>
    private const double UsualShare = 0.3, RestlessShare = 0.45;

    /// <summary>Seconds of trials at a stretch, after which it spends as long on the road as in further trials.</summary>
    private const double LongestSpree = 480;

    /// <summary>Seconds between two trials of events.</summary>
    private const double EventPause = 900;

    /// <summary>How often it fought each trial.</summary>
    private readonly Dictionary<string, int> fought = [];

    /// <summary>The levels that it has tried in this run.</summary>
    private readonly HashSet<TrialData> ventured = [];

    private double played, inTrials, spree, nextEvent;
    private int run;

    /// <summary>The trial whose entrance it tapped last.</summary>
    private string? door;

    /// <summary>Whether it is in a trial.</summary>
    public bool IsInside { get; private set; }

    public bool IsRestless => log.Standstill > Restlessness;

    /// <summary>Whether the entrance or the result of a fight with other players is open.</summary>
    private static bool IsAtArena =>
        UIRoot.Instance.TopWindow is PvpTrialWindow || EducationUI.EducationNode.Instance!.battleObject.stageObj is PvpTrialStageObject;

    /// <summary>The first minute of trials is always allowed.</summary>
    public bool HasTime => spree < LongestSpree && inTrials < 60 + played * (IsRestless ? RestlessShare : UsualShare);

    /// <summary>
    /// Trials of events and the arena wait while the hero gets no further: they take minutes and make him no stronger. Events also come after the
    /// other trials, and seldom.
    /// </summary>
    public bool MayEnter(Aim entrance) => HasTime && !(IsRestless && (entrance.IsEventEntry || IsAtArena))
        && (!entrance.IsEventEntry || (fought.Count > 0 && played >= nextEvent));

    /// <summary>It tries a level that it has never passed once in each run.</summary>
    public bool MayTry(TrialData level) => level.passStatus || !ventured.Contains(level);

    /// <summary>
    /// Balances the trials: all in turn, three times as often those that pay what the hero grows by, and the one for gold twice as often as these.
    /// </summary>
    /// <returns>The lowest number comes next.</returns>
    public int Weariness(Aim entrance)
    {
        var times = entrance.Trial == null ? 0 : fought.GetValueOrDefault(entrance.Trial);
        return entrance.Trial == TrialKey.Gold ? times / 2 : entrance.Trial == null || entrance.IsToUsefulTrial ? times : 3 * times + 1;
    }

    /// <summary>Notes a tap on a trial in the list, or on an event's trial.</summary>
    public void Approach(Aim entrance)
    {
        door = entrance.Trial ?? door;
        if (entrance.IsEventEntry)
            nextEvent = played + EventPause;
    }

    /// <summary>Notes that it begins a level. A level that is swept is over without a fight.</summary>
    public void Begin(TrialDataRoot trial, TrialData level)
    {
        var hub = EducationUI.EducationNode.Instance!.mainData;
        ventured.Add(level);
        if (hub.canSweepTrial(trial, level) && hub.checkEnergyEnough(trial.config.energy, level.energy))
            Count(trial.trialKey);
    }

    /// <param name="run">How often he has begun anew. In a new run, all levels are tried again.</param>
    public void Pass(double seconds, bool isInside, int run)
    {
        if (run != this.run)
            ventured.Clear();
        this.run = run;
        played += seconds;
        inTrials += isInside ? seconds : 0;
        spree = isInside ? spree + seconds : Math.Max(0, spree - seconds);
        if (isInside && !IsInside && door != null)
            Count(door);
        IsInside = isInside;
    }

    private void Count(string trial) => fought[trial] = fought.GetValueOrDefault(trial) + 1;
}
