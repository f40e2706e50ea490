namespace Game.Modes;

/// <summary>The player's progress and best result in one level of a trial.</summary>
public sealed partial class TrialData : SimpleChapterData<TrialConfig, TrialData>
{
    /// <summary>The trial that contains this level.</summary>
    public TrialDataRoot dataRoot { get; internal set; } = null!;

    /// <summary>Whether the player has not looked at it yet.</summary>
    public bool isNew { get; private set; }

    public int displayChapterIndex => id;

    public int chapterIndex => id;

    [Saved("tsc")] public double trialScore { get; private set; }

    [Saved("tst")] public int trialStage { get; private set; }

    [Saved] public double hdTrialScore { get; private set; }

    [Saved] public int hdTrialStage { get; private set; } = 1;

    /// <summary>The sects that runs with abilities have not drawn yet.</summary>
    public List<int> sectPool { get; private set; } = [];

    /// <summary>Whether he has won it before, so that it can be doubled and swept.</summary>
    public bool IsRepeat => isUnlocked && hadClaimFirstReward;

    /// <summary>What the running run has earned, if it can't go on after a restart.</summary>
    public TrialEarnings? Earned { get; internal set; }

    public int rewardTime => IsRepeat ? dataRoot.rewardTime : 1;

    /// <summary>The cost of an entry.</summary>
    public int energy => rewardTime * config.energy;

    /// <returns>Whether it was new.</returns>
    public bool view()
    {
        var wasNew = isNew;
        isNew = false;
        return wasNew;
    }

    public void updateTrialScore(double score) => trialScore = score;

    public void updateTrialStage(int stage) => trialStage = stage;

    public void updateHDTrialScore(double score) => hdTrialScore = score;

    public void updateHDTrialStage(int stage) => hdTrialStage = stage;

    /// <summary>Counts the result of a run.</summary>
    /// <returns>Whether the score is the player's best.</returns>
    public bool CountScore(double score, int level)
    {
        var isOfEvent = config.trialType == TrialType.HD;
        var isBest = score > (isOfEvent ? hdTrialScore : trialScore);
        if (isOfEvent)
            (hdTrialScore, hdTrialStage) = (Math.Max(score, hdTrialScore), Math.Max(level, hdTrialStage));
        else
            (trialScore, trialStage) = (Math.Max(score, trialScore), Math.Max(level, trialStage));
        return isBest;
    }

    /// <summary>Draws different sects for a run. None is repeated in later runs until all have been drawn.</summary>
    public List<int> getSectIdByBattle(int count)
    {
        List<int> drawn = [];
        while (drawn.Count < count)
        {
            if (sectPool.Count == 0)
                sectPool.AddRange(config.abilitySelect.abilityList.Select(static sect => sect.id).Except(drawn));
            if (sectPool.Count == 0)
                break;

            drawn.Add(sectPool.getRandomOneByRemove());
        }

        return drawn;
    }

    public override void reset(int chapter, bool passed)
    {
        base.reset(chapter, passed);
        hadClaimFirstReward = passStatus;
        updateReward();
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.Remove("isNew");
        cacheData.setBool("in", isNew);

        // An empty pool is saved, too: without the key, the first sects would come back.
        if (sectPool.Count > 0 || config.abilitySelect.initSect.Count > 0)
            cacheData["sectPool"] = sectPool.Cast<object?>().ToList();
        else
            cacheData.Remove("sectPool");

        if (Earned != null)
            cacheData["earned"] = Earned.ToCacheData();
        else
            cacheData.Remove("earned");
        return base.toCacheData();
    }

    protected override void Load(Dictionary<string, object?>? saved)
    {
        isNew = saved == null || saved.boolValue("in", saved.boolValue("isNew"));
        Earned = TrialEarnings.Load(saved.dictionaryValue("earned"));
        sectPool = saved.containsKey("sectPool") ? saved.intListValue("sectPool") : [.. config.abilitySelect.initSect];
    }
}
