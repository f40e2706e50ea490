namespace Game.Modes;

/// <summary>The player's place in the arena. Tiers count from 0.</summary>
public sealed partial class TrialDataRoot
{
    private const int NoTier = -1;
    private const int TiersPerHonorStep = 3;

    private static readonly int[] HonorSteps = [500, 800, 1000, 1200, 1300, 1500, 1700, 1900, 2000, 2100, 2200, 2300];

    /// <summary>-1 until <see cref="pvpChapterIndex"/> has computed it.</summary>
    [Saved] public int pvpTier { get; private set; } = NoTier;

    /// <summary>The score at the beginning of a run.</summary>
    [Saved] public double startPvpScore { get; private set; }

    [Saved] public double pvpScore { get; private set; }

    public double showPvpScore => Math.Max(startPvpScore, pvpScore);

    /// <summary>The player's tier.</summary>
    public int pvpChapterIndex
    {
        get
        {
            if (pvpTier == NoTier)
                EnterTier(getPvpTierByScore(pvpScore));
            return pvpTier;
        }
    }

    public ChapterPvpTierConfig? pvpTierCon => TierAt(pvpChapterIndex);

    /// <summary>Each tier uses its own level; after the last one they start again.</summary>
    public TrialData? curTrialData => dataList.Count == 0 ? null : dataList[pvpChapterIndex % dataList.Count];

    /// <summary>The lowest tier if none contains the score.</summary>
    public int getPvpTierByScore(double score) => Math.Max(0, config.pvpTiers.FindIndex(tier => tier.min <= score && score < tier.max));

    public ChapterPvpTierConfig? getPvpTierConByScore(double score) => TierAt(score <= 0 ? 0 : getPvpTierByScore(score));

    public double getStartPvpScoreByIndex(int index) => TierAt(index)?.min ?? 0;

    public double getStartPvpScore()
    {
        if (startPvpScore <= 0)
            startPvpScore = getStartPvpScoreByIndex(pvpChapterIndex);
        return startPvpScore;
    }

    /// <summary>Called after a run. The tier never falls here.</summary>
    public void updatePvpScore(double score)
    {
        var before = pvpChapterIndex;
        pvpScore = score;
        if (getPvpTierByScore(score) is var reached && reached > before)
            EnterTier(reached);
    }

    /// <summary>Sets the server's score, even if it is lower.</summary>
    public void updatePvpScoreByForce(double score)
    {
        pvpScore = score;
        EnterTier(getPvpTierByScore(score));
        startPvpScore = Math.Max(startPvpScore, score);
    }

    /// <summary>Starts a new period one tier lower.</summary>
    public void clearPvp()
    {
        EnterTier(Math.Max(pvpChapterIndex - 1, 0));
        pvpScore = 0;
    }

    public double getHonorCountByPvpChapterIndex(int index) => index < 0 ? 0 : HonorSteps.ElementAtOrDefault(index / TiersPerHonorStep);

    private ChapterPvpTierConfig? TierAt(int index) => config.pvpTiers.ElementAtOrDefault(Math.Min(index, config.pvpTiers.Count - 1));

    private void EnterTier(int index) => (pvpTier, startPvpScore) = (index, getStartPvpScoreByIndex(index));
}
