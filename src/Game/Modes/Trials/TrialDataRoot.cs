namespace Game.Modes;

// TODO: trials
public sealed class TrialDataRoot : SimpleChapterDataRoot<TrialConfig, TrialData, TrialConfigRoot>
{
    /// <summary>Saves this.</summary>
    public IDataHandler? dataHandler { get; set; }

    /// <summary>What its rewards are booked under.</summary>
    public string channel { get; internal set; } = "";

    /// <summary>What it is about: "gold", "iron", "pvp".</summary>
    public string trialKey => config.trialKey;

    /// <summary>So often the player was here.</summary>
    public int enterCount { get; private set; }

    /// <summary>So many times he wants to pay, and be rewarded.</summary>
    public int rewardTime { get; private set; } = 1;

    /// <summary>When it can be entered; none for always.</summary>
    public OpenData? openData { get; set; }

    public TrialData? curTrialData => currentChapterData as TrialData;

    // What the mystery trial is about; the player chose it.
    public string? weaponType { get; set; }

    public int equipment { get; set; }

    /// <summary>A friend of the clan found it and lets others in.</summary>
    public bool isClanMemMystery { get; set; }

    /// <summary>It is still open.</summary>
    public bool hasClanMemMystery { get; private set; }

    // The events that some trials belong to.
    public TrialHDData? trialHDData { get; private set; }

    public TDSHDData? tdsHDData { get; private set; }

    public WeekHDData? weekHDData { get; private set; }

    /// <summary>The first one for points that no rank holds.</summary>
    public ChapterPvpTierConfig? getPvpTierConByScore(double score) =>
        config.pvpTiers.Find(tier => tier.min <= Math.Max(score, 0) && Math.Max(score, 0) < tier.max) ?? config.pvpTiers.FirstOrDefault();

    /// <summary>The player's tier in the arena.</summary>
    public int pvpChapterIndex { get; private set; }

    /// <summary>His best of this period.</summary>
    public double pvpScore { get; private set; }

    public ChapterPvpTierConfig? pvpTierCon => config.pvpTiers.ElementAtOrDefault(Math.Min(pvpChapterIndex, config.pvpTiers.Count - 1));

    // TODO: trials - startPvpScore, which these three set as well
    public void updatePvpScoreByForce(double score) => (pvpScore, pvpChapterIndex) = (score, getPvpTierConByScore(score)?.level ?? 0);

    public void clearPvp() => (pvpScore, pvpChapterIndex) = (0, Math.Max(pvpChapterIndex - 1, 0));

    public void clearAllPvp() => (pvpScore, pvpChapterIndex) = (0, 0);

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setDouble("pvpScore", pvpScore);
        cacheData.setInt("pvpTier", pvpChapterIndex);
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        (pvpScore, pvpChapterIndex) = (parameters.doubleValue("pvpScore"), parameters.intValue("pvpTier"));
    }

    public double getHonorCountByPvpChapterIndex(int index) => 0;

    // More of a result, for gems or for a tea break.
    // TODO: trials - save both counts under their names, and set them to 0 each day
    public int currentGemStackCount { get; set; }

    public int currentAdsStackCount { get; set; }

    public int gemStackCost => 20;

    public double gemStackRewardRate => 2;

    public double adsStackRewardRate => 1.5;

    public int gemStackRemainCount => 5 - currentGemStackCount;

    public int adsStackRemainCount => 3 - currentAdsStackCount;

    protected override void updateValue()
    {
        base.updateValue();
        foreach (var trial in dataList)
            trial.dataRoot = this;
    }
}
