/*
 * Runs a trial as a row of opponents, each against a countdown, on top of the points rules it
 * inherits. Starting subscribes through runScope, applies the weapon theme to the hero's attack
 * and clears the kill count; stopping takes the theme off again. The HUD shows the page "pvp"
 * while an opponent is on, and "pvpNoBoss" in preparation and after him.
 */
namespace Game.Battle;

/// <summary>
/// The arena: a row of opponents, each for some seconds, with a book between two. Damage scores by the rate of the player's tier, and
/// a run that leads into another tier is won.
/// </summary>
public partial class PvpTrialStageObject : PointsStageObject
{
    public TrialDataRoot trialDataRoot => trialData.dataRoot;

    public int killFoeCount { get; private set; }

    public override bool needAutoSelect => trialDataRoot.dataList[0].hadClaimFirstReward;

    /// <summary>
    /// Looks up the theme whose trial shares this data root: 0 without one, the bonus for the
    /// theme's own weapon type, the malus for other types.
    /// </summary>
    public override double ThemeBonus(int weaponType) =>
        mainData.pttDataRoot.dataList.Find(one => one.trialObj?.dataRoot == trialDataRoot) is not { } theme ? 0
        : theme.config.weaponType == weaponType ? TrialThemes.Bonus(mainNode, weaponType)
        : TrialThemes.Malus(mainData, theme);

    public override void start()
    {
        base.start();
        StartScore();
        runScope.Listen(mainData, it => it.rankRefreshAction += rankRefreshAction);
        runScope.Listen(battleObject.hero, it => it.toggleWeaponEvent += reloadAdditional);
        // The event reports only later weapon changes, so the weapon already in hand is applied
        // here.
        reloadAdditional();
        killFoeCount = 0;
        updateBossUI();
    }

    public override void stop()
    {
        // The rate is set on the hero and not on this stage, so it would outlast the run if it
        // weren't put back to 0.
        SetThemeBonus(0);
        base.stop();
    }

    public override void playGameStartAni()
    {
        base.playGameStartAni();
        reloadAdditional();
    }

    public override void runPrepare()
    {
        base.runPrepare();
        updateProgressUI();
        Hud.modePage.SelectedPage = "pvpNoBoss";
    }

    public override void updateProgressUI() => mainNode.topNode2?.pvpPage.SelectedIndex = 1;

    public override void waveStayEvent()
    {
        // The base method isn't called, so the step to Stay is taken here, and only from Prepare.
        if (baseStatus == BattleStageObjectStatus.Prepare)
            baseStatus = BattleStageObjectStatus.Stay;
        Hud.modePage.SelectedPage = "pvp";
        updateBossUI();
    }

    public override void leaveWaveStayEvent()
    {
        base.leaveWaveStayEvent();
        Hud.modePage.SelectedPage = "pvpNoBoss";
    }

    public override void runWaveStartAni(bool stageChange, Action? resetTriggerCallback, Action callBack)
    {
        resetTriggerCallback?.Invoke();
        AnnounceOpponent(stageChange || isTimeLimitStage, callBack);
    }

    public override void updateChapterTimeUI()
    {
        // The clock may pass the limit by part of a frame: at 60.02 of 60 seconds, the label shows
        // 0.0 and not a negative number.
        if (chapterTimeLimit > 0)
            Hud.bossHealthNode.remainLabel.Text = LocalizedUtils.Format("剩余{0:0.0}秒", Math.Max(0, chapterTimeLimit - curChapterDelay));
    }

    public override void startTimeLimitWave()
    {
        base.startTimeLimitWave();
        ShowSeconds(timeLimit);
    }

    public override void updateTimeUI(float dt)
    {
        var left = Math.Max(0, timeLimit - currentTimeLimit);
        ShowSeconds(left);
        if (timeStatus == BattleStageTimeStatus.Stay)
            Hud.ShowTimeRunningOut(left);
    }

    protected override void onEnemyDead(Foe foe, LeaveBattleType leaveBattleType)
    {
        // Summoned foes and those that leave in another way than by death don't count; a foe whose
        // ins is null does.
        if (leaveBattleType == LeaveBattleType.Death && foe.ins is not { isSummon: true })
            killFoeCount++;
    }

    private void ShowSeconds(float left) => Hud.pvpStageNode.timeLabel.Text = LocalizedUtils.Format("{0:0.0}秒", left);

    /// <summary>
    /// currentStage counts from 0, so stage 0 of 10 reads as 1/10.
    /// </summary>
    private void updateBossUI() =>
        Hud.pvpStageNode.stageLabel.Text = LocalizedUtils.Format("第[color=#FBC100]{0}[/color]/{1}位", currentStage + 1, StageCount);
}
