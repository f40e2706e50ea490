namespace Game.Battle;

/// <summary>
/// The ranked trial of an event. The foes can't be beaten; every second alive and every hit on the boss scores. The score raises
/// the level, which makes the boss stronger and the reward greater. The next run begins at the best level so far.
/// </summary>
public partial class HDTrialStageObject : TrialStageObject
{
    private const float ScoreInterval = 0.1f;
    private const float TextInterval = 1;

    /// <summary>
    /// How much more the hero loses by every hit with each level. Without this, a strong hero would never fall.
    /// </summary>
    private const double HarderPerLevel = 0.1;

    private float sinceScore, sinceText;

    /// <summary>The fraction of a point for hits that is not shown yet.</summary>
    private double unshown;

    // The hero's values when the run began. Other players see them on his card.
    private double initAttack, initHealth, initDodge;

    /// <summary>The score at which the run's first level begins.</summary>
    public double startHDTrialScore { get; private set; }

    public double attackHDTrialScore { get; private set; }

    public double surviveHDTrialScore { get; private set; }

    public double currentHDTrialScore => startHDTrialScore + attackHDTrialScore + surviveHDTrialScore;

    /// <summary>The level, from 1.</summary>
    public int currentHDTrialStage { get; private set; } = 1;

    public bool newRecord { get; private set; }

    /// <summary>The ranking of the trial's event.</summary>
    public TrialHDRankData? Board => mainData.BoardOf(trialData.dataRoot.trialHDData);

    /// <summary>The player's place in the ranking when the run began; 0 for none.</summary>
    public int startRank { get; private set; }

    /// <summary>Points for each second alive.</summary>
    public double perScore => trialData.config.getTrialPerScore(currentHDTrialStage);

    /// <summary>The score at which the current level begins.</summary>
    public double curStageScore => trialData.config.getTrialNextStageScore(currentHDTrialStage - 1);

    public double nextStageScore => trialData.config.getTrialNextStageScore(currentHDTrialStage);

    public override bool needRecord => false;

    public override double singleEnemyGold => 0;

    public override double singleEnemyHonor => 0;

    protected override TrialEarnings Earned => new(getHDTrialReward(), currentHDTrialScore, currentHDTrialStage);

    private EducationUI.HDTrialProgressNode Bar => mainNode.battleUINode.hdTrialNode;

    public override void start()
    {
        base.start();
        var hero = battleObject.hero;
        (initAttack, initHealth, initDodge) = hero.CardValues;
        (attackHDTrialScore, surviveHDTrialScore, sinceScore, sinceText) = (0, 0, 0, 0);
        unshown = 0;
        startRank = Board?.curr.no ?? 0;
        currentHDTrialStage = trialData.hdTrialStage;
        hero.healthIns.hurtBeforeAction += HurtByLevel;
        startHDTrialScore = curStageScore;
        Bar.ShowLevel(this);
        Bar.ShowScore(this);
    }

    public override void stop()
    {
        foreach (var foe in foes)
            foe.healthIns.hurtBeforeAction -= hurtBeforeAction;
        battleObject.hero.healthIns.hurtBeforeAction -= HurtByLevel;
        base.stop();
    }

    public override void update(float dt)
    {
        base.update(dt);
        (sinceScore, sinceText) = (sinceScore + dt, sinceText + dt);
        if (sinceScore >= ScoreInterval)
        {
            collectHDTrialScore(perScore * sinceScore);
            sinceScore = 0;
        }

        if (sinceText >= TextInterval)
        {
            EducationUI.HDTrialUnitScoreTextNode.AddText(battleObject.hero, perScore, false);
            sinceText = 0;
        }
    }

    public override void updateStageResourceRate() => (rewardGold, rewardHonor, StageResourceRewardRate) = (0, 0, 0);

    public override void foePrepareStartEvent(Foe foe)
    {
        foe.healthIns.hurtBeforeAction -= hurtBeforeAction;
        foe.healthIns.hurtBeforeAction += hurtBeforeAction;
    }

    public override void foePrepareOverEvent(Foe foe) => RaiseToLevel(foe);

    public override void onFoeHealthChange(Foe healthFoe, Foe foe, double change, double damage, double originDamage)
    {
        if (healthFoe.ins is not ({ isSummon: true } or { isGroupCtrl: true })
            && foe.ins?.foeConfig.basic.propertyId == trialData.config.mainBossPropertyID)
            collectHDTrialScore(foe, originDamage);
    }

    public override void runStay()
    {
        base.runStay();
        bossStatus = BattleStageBossStatus.Prepare;
        mainNode.battleUINode.modePage.SelectedPage = "hdTrial";
    }

    public override void runWaveStartAni(bool stageChange, Action? resetTriggerCallback, Action callBack)
    {
        resetTriggerCallback?.Invoke();
        var title = LocalizedUtils.StringForKey("尽可能在试炼中存活！");
        mainNode.uiNode.stageInfoNode.playStartAction(title, callBack, false, isTimeLimitStage, 100);
    }

    /// <summary>The reward for the level that the player has reached.</summary>
    public SimpleRewardListConfig getHDTrialReward() =>
        trialData.config.getTrialScoreRewardConfigByStage(currentHDTrialStage)?.reward.deepCopy() ?? [];

    public override SimpleRewardListConfig PreviewGivingUp() => getHDTrialReward();

    public override void afterClaimReward(bool passed)
    {
        base.afterClaimReward(passed);
        newRecord = mainData.CountTrialScore(trialData, currentHDTrialScore, currentHDTrialStage);
        if (!newRecord || Board is not { } board)
            return;

        if (trialData.dataRoot.trialHDData is { isOpen: false })
            Toast.Show(PvpTrialStageObject.PeriodOver);
        else
            mainData.trialHDRankSet(board, currentHDTrialScore, mainData.getRankEquipmentQueries(), JsonParse.SerializeObject(getStatMessage()));
    }

    /// <summary>The hero's values at the beginning of the run, for the ranking.</summary>
    public Dictionary<string, object?> getStatMessage()
    {
        var stats = mainData.getRankPlayerStatMessage();
        (stats["atk"], stats["hp"], stats["dg"], stats["tm"]) = (initAttack, initHealth, initDodge, NTPManager.Instance.time);
        return stats;
    }

    /// <summary>Adds points for staying alive.</summary>
    public void collectHDTrialScore(double count)
    {
        if (battleObject.battleStatus > BattleStatus.TimeOutRevive || count == 0)
            return;

        surviveHDTrialScore += Math.Abs(count);
        ScoreChanged();
    }

    /// <summary>Adds points for a hit on the boss.</summary>
    public void collectHDTrialScore(Foe foe, double damage)
    {
        var points = Math.Abs(damage) * trialData.config.getTrialAtkScoreRate(currentHDTrialStage);
        if (battleObject.battleStatus > BattleStatus.TimeOutRevive || points == 0)
            return;

        attackHDTrialScore += points;
        ScoreChanged();
        unshown += points;
        var whole = Math.Floor(unshown);
        if (whole <= 0)
            return;

        unshown -= whole;
        EducationUI.HDTrialUnitScoreTextNode.AddText(foe, whole, false);
    }

    private static void hurtBeforeAction(UnitHurtParameters parameters) => parameters.finalRealChangeRate = 0;

    private void HurtByLevel(UnitHurtParameters parameters)
    {
        if (!parameters.isHurt)
            return;

        // Not the final rate: the number over his head must be what he loses.
        var harder = 1 + (currentHDTrialStage - 1) * HarderPerLevel;
        (parameters.realAttack, parameters.realChange) = (parameters.realAttack * harder, parameters.realChange * harder);
    }

    /// <summary>Raises the level if the score has reached the next one, by one at most, and updates the bar.</summary>
    private void ScoreChanged()
    {
        if (nextStageScore > curStageScore && nextStageScore < currentHDTrialScore)
            increaseStage();
        Bar.ShowScore(this);
    }

    private void increaseStage()
    {
        currentHDTrialStage++;
        Toast.Show("达到{0}分，{1}等级提升，奖励提升", ObjectConvert.toMPString(curStageScore, 999), LocalizedUtils.StringForKey(waveConfig?.name));
        Bar.ShowLevel(this);
        foes.ForEach(RaiseToLevel);
    }

    /// <summary>Brings the boss into the stage of its fight that belongs to the level.</summary>
    private void RaiseToLevel(Foe foe)
    {
        if (currentHDTrialStage < 2 || foe.ins is not { foeConfig.rage: not null } ins)
            return;

        ins.updateNextStage(currentHDTrialStage);
        ins.increaseStage();
        if (ins.foeConfig.convert?.followup.IndexOf(currentHDTrialStage) is >= 0 and var place)
            ins.followupStageIndex = place + 1;
    }
}
