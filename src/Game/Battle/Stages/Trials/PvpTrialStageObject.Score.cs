namespace Game.Battle;

/// <summary>
/// The score of a run in the arena: how it grows, how it is saved with the run, and what the player and the ranking get for it.
/// </summary>
public partial class PvpTrialStageObject
{
    /// <summary>Source text for a run that outlasts its period.</summary>
    public const string PeriodOver = "本期比拼已经结束，这一场不再计分";

    /// <summary>The score that the label shows. It is behind the real one while points fly to the label.</summary>
    private double _uiDisplayScore;

    // The hero's values when the run began. Other players see them on his card.
    private double initAttack, initHealth, initDodge;

    /// <summary>The tier in which the run began.</summary>
    public int currentChapterIndex { get; private set; }

    public ChapterPvpTierConfig pvpTierCon { get; private set; } = null!;

    public double startPvpScore { get; private set; }

    public double totalPvpScore => startPvpScore + currentPvpScore;

    public double uiDisplayScore => startPvpScore + _uiDisplayScore;

    /// <summary>The player's place in the ranking when the run began; 0 for none.</summary>
    public int startRank { get; private set; }

    /// <summary>False once the period of the run has ended.</summary>
    public bool needStatPvpScore { get; private set; }

    public bool newRecord { get; private set; }

    public bool needPopMonthPack { get; private set; }

    protected override UIObject ScoreLabel => Hud.pvpProgressNode.scoreLabel;

    /// <summary>
    /// The run leads into another tier. A run that lasted until its period ended doesn't count: the new period has lowered the
    /// player's tier, so the score at the start alone would pass for a win.
    /// </summary>
    public override bool checkSuccess() => needStatPvpScore && trialDataRoot.getPvpTierByScore(totalPvpScore) != trialDataRoot.pvpChapterIndex;

    public override void collectPvpScore(Foe foe, double score, LeaveBattleType leaveBattleType, bool needAni)
    {
        if (leaveBattleType != LeaveBattleType.Hurt || battleObject.battleStatus > BattleStatus.TimeOutRevive || !needStatPvpScore)
            return;

        var points = Math.Abs(score) * pvpTierCon.rate;
        currentPvpScore += points;
        ShowPoints(foe, points, needAni);
    }

    public override SimpleRewardListConfig getReward(bool passed, bool preview = false)
    {
        var reward = passed && !trialData.hadClaimFirstReward ? trialData.config.firstReward.deepCopy() : [];
        if (passed)
            reward.add(trialData.config.reward.deepCopy());
        Add(Resource.PvpScore, currentPvpScore);
        if (passed)
            Add(Resource.PvpTrialEnergy, 1);
        Add(Resource.Honor, trialDataRoot.getHonorCountByPvpChapterIndex(currentChapterIndex));
        return WithBonuses(reward, preview);

        void Add(int resource, double count) => reward.add(new SimpleRewardConfig(SimpleRewardType.Resource, resource, count));
    }

    public override void afterClaimReward(bool passed)
    {
        base.afterClaimReward(passed);
        if (!needStatPvpScore)
        {
            // This is no error: it happens to everybody who fights while a period ends.
            Log.Warning($"PvpTrialStageObject.afterClaimRewared:currentLevel{currentChapterIndex},pvpLevel:{trialDataRoot.pvpChapterIndex}");
            return;
        }

        newRecord = Math.Floor(totalPvpScore) >= Math.Floor(trialDataRoot.pvpScore);
        if (newRecord)
        {
            mainData.addPvpScore(totalPvpScore, trialDataRoot);
            var card = JsonParse.SerializeObject(getStatMessage());
            mainData.rankSet(mainData.rankData, totalPvpScore, mainData.getRankEquipmentQueries(), card, force: true);
        }

        needPopMonthPack = !passed && currentReviveCount > 1;
    }

    public Dictionary<string, object?> getStatMessage()
    {
        var stats = mainData.getRankPlayerStatMessage();
        (stats["atk"], stats["hp"], stats["dg"]) = (initAttack, initHealth, initDodge);
        stats.Remove("tm");
        return stats;
    }

    public override void loadByRecord(RecordData recordData)
    {
        base.loadByRecord(recordData);
        var saved = recordData.cacheData;
        killFoeCount = saved.intValue("killFoeCount");
        (startPvpScore, currentPvpScore) = (saved.doubleValue("startPvpScore"), saved.doubleValue("currentPvpScore"));
        (_uiDisplayScore, _currentDisplayPvpScore) = (saved.doubleValue("uids"), saved.doubleValue("cds"));
        initAttack = saved.doubleValue("initAttack", -1);
        initHealth = saved.doubleValue("initHealth", -1);
        initDodge = saved.doubleValue("initDodge", -1);
        updateUIScore();
        updateBossUI();
    }

    public override void saveRecord(RecordData recordData)
    {
        base.saveRecord(recordData);
        var saved = recordData.cacheData;
        saved.setInt("killFoeCount", killFoeCount);
        saved.setDouble("startPvpScore", startPvpScore);
        saved.setDouble("currentPvpScore", currentPvpScore);
        saved.setDouble("uids", currentPvpScore - _currentDisplayPvpScore); // with the points that are still in the air
        saved.setDouble("cds", _currentDisplayPvpScore);
        saved.setDouble("initAttack", initAttack, -1);
        saved.setDouble("initHealth", initHealth, -1);
        saved.setDouble("initDodge", initDodge, -1);
    }

    private void StartScore()
    {
        (initAttack, initHealth, initDodge) = battleObject.hero.CardValues;
        (currentChapterIndex, pvpTierCon) = (trialDataRoot.pvpChapterIndex, trialDataRoot.pvpTierCon!);
        (startPvpScore, startRank) = (trialDataRoot.getStartPvpScore(), mainData.rankData?.curr.no ?? 0);
        (currentPvpScore, _uiDisplayScore, _currentDisplayPvpScore) = (0, 0, 0);

        // A run that is taken up again may belong to a theme that has ended meanwhile.
        needStatPvpScore = true;
        if (!mainData.IsCurrentArena(trialDataRoot))
            EndScore();
        Hud.pvpProgressNode.reload(mainNode, trialDataRoot, uiDisplayScore, trialDataRoot.pvpScore);
        updateUIScore();
    }

    private void rankRefreshAction(RankData rankData)
    {
        if (rankData == mainData.rankData && needStatPvpScore)
            EndScore();
    }

    private void EndScore()
    {
        needStatPvpScore = false;
        Toast.Show(PeriodOver);
    }

    protected override void addUIScore(double cnt)
    {
        _uiDisplayScore += cnt;
        updateUIScore();
    }

    private void updateUIScore()
    {
        Hud.pvpProgressNode.setScore(uiDisplayScore);
        Hud.pvpProgressNode.setCurScore(_uiDisplayScore);
    }
}
