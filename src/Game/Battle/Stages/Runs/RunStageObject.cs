using EducationUI;

namespace Game.Battle;

/// <summary>
/// What all runs with choices share: the books that the player has learned have no effect, each stage has its own difficulty, and
/// a bar shows the progress.
/// </summary>
public abstract class RunStageObject : TrialStageObject
{
    private bool holdsBattle;
    private int shownSeconds;

    /// <summary>The books that the player has learned do not work in this run.</summary>
    public virtual bool needRemoveBook => true;

    public override bool hideTopUIWhenStageChange => false;

    /// <summary>Lets the battle go on after the player's choice.</summary>
    protected Action? callback { get; set; }

    protected RoguelikeProgressNode progressNode => mainNode.battleUINode.roguelikeNode;

    /// <summary>The run shows <see cref="progressNode"/>, and not a bar of its own.</summary>
    protected virtual bool HasBar => false;

    public override void start()
    {
        base.start();
        battleObject.enemyDeadEvent += onEnemyDead;
        if (needRemoveBook)
            battleObject.trialStartEvent?.Invoke();
    }

    public override void stop()
    {
        ReleaseBattle();
        battleObject.hero.clearTech(); // first, because a tech that stops also stops the skill of a learned book
        if (needRemoveBook && !mainNode.destroying)
            battleObject.trialStopEvent?.Invoke();
        battleObject.enemyDeadEvent -= onEnemyDead;
        base.stop();
    }

    public override void runChangeStageAction()
    {
        var level = trialData.config;
        difficulty = level.getDifficultyConfig(currentStageId);
        bg = level.getBgConfig(level.id) ?? ChapterBgConfig.DefaultBg;
        reloadHealth();
        reloadFoeExp();
    }

    public override void runPrepare()
    {
        base.runPrepare();
        if (!HasBar)
            return;

        updateProgressUI();
        progressNode.waveNode.reload(totalFoeCount);
    }

    public override void runStay()
    {
        base.runStay();
        if (HasBar)
            ShowWaveOnBar();
    }

    public override void runOver()
    {
        base.runOver();
        HideWaveOnBar();
    }

    public override void runWaveStartAni(bool stageChange, Action? resetTriggerCallback, Action callBack)
    {
        resetTriggerCallback?.Invoke();
        AnnounceStage(stageChange, callBack);
    }

    public override void updateTimeUI(float dt)
    {
        base.updateTimeUI(dt);
        var seconds = (int)MathF.Ceiling(Math.Max(0, timeLimit - currentTimeLimit));
        if (seconds != shownSeconds)
            progressNode.aimStageDescLabel.Text = LocalizedUtils.Format("剩余{0}秒", shownSeconds = seconds);
    }

    public override void CountMoreFoes(int count) => progressNode.waveNode.addFoe(count);

    protected virtual void onEnemyDead(Foe foe, LeaveBattleType leaveBattleType)
    {
        if (!isStageOver)
            progressNode.waveNode.killFoe(foe.ins.statCount);
    }

    /// <summary>Pauses the battle and its clocks until <see cref="GoOnAfterChoice"/>.</summary>
    protected void HoldBattle() => SetHeld(true);

    protected void GoOnAfterChoice()
    {
        ReleaseBattle();
        callback?.Invoke();
    }

    protected string DescribeWavesPassed(bool passed) => passed
        ? LocalizedUtils.Format("已通过{0}/{0}波，获得奖励：", StageCount)
        : LocalizedUtils.Format("已通过[color=#e98181]{0}[/color]/{1}波，获得奖励：", currentStage, StageCount);

    protected void ResetBar()
    {
        HideWaveOnBar();
        progressNode.setValue(0, needAni: false);
    }

    protected void ShowBar()
    {
        mainNode.battleUINode.modePage.SelectedPage = "roguelike";
        progressNode.page.SelectedPage = "foe";
        progressNode.portraitNode.ShowBoss(trialData.config.waveConfig?.foeIcon ?? 0);
        progressNode.setTitle(LocalizedUtils.Format("{0} 第{1}层", trialData.config.localizedName, trialData.id));
        progressNode.setMaxValue(StageCount);
    }

    private void ShowWaveOnBar()
    {
        progressNode.setValue(displayStage);
        progressNode.showWaveNode.SelectedIndex = 1;
        progressNode.waveNode.MoveTo(progressNode.curStageBar);
    }

    private void HideWaveOnBar() =>
        (progressNode.showWaveNode.SelectedIndex, progressNode.aimStageDescLabel.Text, shownSeconds) = (0, "", -1);

    private void ReleaseBattle() => SetHeld(false);

    private void SetHeld(bool held)
    {
        if (holdsBattle == held)
            return;

        holdsBattle = held;
        var step = held ? 1 : -1;
        mainNode.pauseCount += step;
        battleObject.pauseBattleCount += step;
        battleObject.pauseTimingCount += step;
    }
}
