/*
 * Draws a gold trial's progress in one of three ways: by count, by escape, or neither.
 * updateProgressUI sets page, portrait, title and maximum before a wave. startTimeLimitWave then
 * sets the real time limit, and updateTimeUI redraws what is left of it. In escape mode, runStay
 * also sets up the wave's foes on the bar, and unitMirrorEvent adds to them.
 */
using EducationUI;

namespace Game.Battle;

/// <summary>The bar over a gold trial, and the words before each wave.</summary>
public partial class GoldTrialStageObject
{
    private EducationBattleUINode Hud => mainNode.battleUINode;

    private GoldTrialProgressNode3 EscapeBar => Hud.goldTrialNode3;

    /// <summary>
    /// Built anew at each read, so a changed escape count shows only after the title is set again.
    /// </summary>
    private string Title => ByEscape
        ? LocalizedUtils.Format("逃跑{0}/{1}只后失败", curEscapeCount, Level.escapeCount)
        : LocalizedUtils.Format("{0} 第{1}层 {2}/{3}关", Level.localizedName, trialData.id, displayStage, Level.stage.Count);

    public override void runPrepare()
    {
        base.runPrepare();
        updateProgressUI();
    }

    public override void runStay()
    {
        base.runStay();
        // Only escape mode shows a wave on the bar; the rest of this method is for it alone.
        if (!ByEscape)
            return;

        progressNode.setValue(displayStage);
        EscapeBar.waveNode.reload(totalFoeCount);
        (EscapeBar.escapeLabel.Visible, EscapeBar.escapeLabel.Text) = (true, "");
        EscapeBar.waveNode.MoveTo(EscapeBar.curStageBar);
    }

    public override void updateProgressUI()
    {
        // In neither mode, page and portrait stay as they are, but title and maximum are still set
        // below.
        if (ByCount || ByEscape)
        {
            Hud.modePage.SelectedPage = ByCount ? "goldTrial2" : "goldTrial3";
            (ByCount ? Hud.goldTrialNode2.portraitNode : EscapeBar.portraitNode).ShowBoss(Level.waveConfig?.foeIcon ?? 0);
        }

        // Shows the full time ahead of the wave, or 0 if there is no wave configuration.
        if (ByCount)
            ShowTime(waveConfig?.timeLimit ?? 0);

        progressNode.setTitle(Title);
        startProgressNode();
    }

    public override void startTimeLimitWave()
    {
        base.startTimeLimitWave();
        progressNode.setMaxTime(timeLimit);
        // A step of 0 draws the time at once without letting any pass.
        updateTimeUI(0);
        if (ByCount)
            updateCountUI();
    }

    /// <summary>
    /// The base display runs only in count mode, where time left is also kept from going below 0.
    /// Escape mode hands it to ShowEscape as it is, even when negative. In neither mode nothing is
    /// drawn.
    /// </summary>
    public override void updateTimeUI(float dt)
    {
        var left = timeLimit - currentTimeLimit;
        if (ByCount)
        {
            base.updateTimeUI(dt);
            progressNode.setTime(Math.Max(left, 0));
        }
        else if (ByEscape)
        {
            EscapeBar.ShowEscape(left);
        }
    }

    public override void unitMirrorEvent(Unit unit, Unit mirror)
    {
        base.unitMirrorEvent(unit, mirror);
        // A mirror is one more foe than runStay counted, so the wave's total grows by one.
        if (ByEscape)
            EscapeBar.waveNode.addFoe(1);
    }

    public override void runWaveStartAni(bool stageChange, Action? resetTriggerCallback, Action callBack)
    {
        resetTriggerCallback?.Invoke();
        // Only the first wave in escape mode waits before its announcement.
        if (ByEscape && displayStage == 1)
            UIAction.runDelayAction(EscapeBar, 1, () => runWaveStartAniDelay(callBack));
        else
            runWaveStartAniDelay(callBack);
    }

    private void runWaveStartAniDelay(Action callBack)
    {
        // In neither mode the text is empty, and the level's name stands alone.
        var text = ByCount ? LocalizedUtils.Format("第{0}/{1}关", displayStage, Level.stage.Count)
            : ByEscape ? LocalizedUtils.Format("第{0}波", displayStage)
            : "";
        mainNode.uiNode.stageInfoNode.playStartAction(text, Level.localizedName, callBack);
    }

    /// <summary>Shows the whole time of a wave that has not begun.</summary>
    private void ShowTime(float seconds)
    {
        progressNode.setMaxTime(seconds);
        progressNode.setTime(seconds);
    }

    private void startProgressNode()
    {
        // The bar's full length is the number of stages in escape mode, and otherwise demandCount.
        progressNode.setMaxValue(ByEscape ? Level.stage.Count : demandCount);
        // Puts the bar straight at the present count, without animation, because nothing was
        // gained at this moment.
        if (ByCount)
            progressNode.setValue(curCount, needAni: false);
    }

    private void updateCountUI() => progressNode.setValue(curCount);
}
