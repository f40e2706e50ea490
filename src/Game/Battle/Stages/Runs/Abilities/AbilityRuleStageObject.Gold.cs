/*
 * Decides, before the base class prepares a wave, whether a gold stage replaces it. The result,
 * isGoldStage, then steers the rest: which bar is shown, how time is displayed, what a timeout
 * does and whether departing foes are counted. The drawn reward sets the stage's battle gold, and
 * the number of gold stages so far feeds back into the chance of the next one.
 */
using EducationUI;

namespace Game.Battle;

/// <summary>Gold stages: money boxes take the place of a wave, and flee when its time is up. Other stages show the usual bar.</summary>
public partial class AbilityRuleStageObject
{
    private TrialAbilitySelectGoldStageRewardConfig? rewardCon;

    public bool isGoldStage { get; private set; }

    /// <summary>Number of gold stages in this run so far.</summary>
    public int curStageCount { get; private set; }

    /// <summary>Boxes of this stage that were beaten or have fled.</summary>
    public int curCount { get; private set; }

    public override bool canUpdateTime => battleObject.pauseTimingCount == 0 && battleObject.isProgress;

    protected override bool HasBar => true;

    private GoldTrialProgressNode3 GoldBar => mainNode.battleUINode.goldTrialNode3;

    public override void wavePrepareEvent()
    {
        // Has to precede the base call, which then prepares the replacement wave if one was drawn.
        checkGoldStage();
        base.wavePrepareEvent();
    }

    public override void updateStageResourceRate()
    {
        base.updateStageResourceRate();
        // Only the first entry of the reward counts; without a drawn reward the gold is 0.
        rewardBattleGold = rewardCon?.reward.FirstOrDefault()?.count ?? 0;
    }

    public override void updateProgressUI()
    {
        if (!isGoldStage)
        {
            ShowBar();
            return;
        }

        mainNode.battleUINode.modePage.SelectedPage = "goldTrial3";
        GoldBar.setTitle("");
        GoldBar.portraitNode.ShowBoss(waveConfig?.foeIcon ?? 0);
        GoldBar.setMaxValue(StageCount);
    }

    public override void runStay()
    {
        base.runStay();
        GoldBar.setValue(displayStage);
        GoldBar.waveNode.reload(totalFoeCount);
        (GoldBar.escapeLabel.Visible, GoldBar.escapeLabel.Text) = (true, "");
        GoldBar.waveNode.MoveTo(GoldBar.curStageBar);
    }

    public override void runOver()
    {
        base.runOver();
        GoldBar.escapeLabel.Visible = false;
    }

    public override void updateTimeUI(float dt)
    {
        if (isGoldStage)
            GoldBar.ShowEscape(timeLimit - currentTimeLimit);
        else
            base.updateTimeUI(dt);
    }

    public override void runTimeoutAction()
    {
        if (!isGoldStage)
        {
            base.runTimeoutAction();
            return;
        }

        // The base timeout action is skipped here; foes that go with Leave are counted in
        // onEnemyDead just like beaten ones.
        mainNode.battleUINode.timeOutLabel.Visible = false;
        LetFoesLeave();
    }

    public override void unitMirrorEvent(Unit unit, Unit mirror)
    {
        base.unitMirrorEvent(unit, mirror);
        GoldBar.waveNode.addFoe(1);
    }

    protected override void onEnemyDead(Foe foe, LeaveBattleType leaveBattleType)
    {
        base.onEnemyDead(foe, leaveBattleType);
        if (isStageOver || !isGoldStage)
            return;

        // Other ways of leaving add nothing to curCount, yet the foe still comes off the bar
        // below.
        if (leaveBattleType is LeaveBattleType.Death or LeaveBattleType.Leave)
            curCount++;
        if (leaveBattleType == LeaveBattleType.Leave)
            TapticEngine.TriggerLight();
        GoldBar.waveNode.killFoe(foe.ins.statCount);
    }

    private void checkGoldStage()
    {
        (isGoldStage, rewardCon) = (false, null);
        var rules = abilitySelect.goldStage;
        // The index in pos serves twice: it picks the tier's rate and tells how many positions are
        // left.
        var place = rules.pos.IndexOf(currentStageId);
        if (place < 0 || rules.getFailConfig(trialData.failCount) is not { } tier)
            return;

        // The second term reaches 1 when as many positions are left as gold stages are owed.
        var chance = Math.Max(tier.rate.ElementAtOrDefault(place), (float)(tier.count - curStageCount) / (rules.pos.Count - place));
        // With 5 positions, a count of 2 and no gold stage yet, place 1 gives at least 2/4 = 0.5
        // and place 3 gives 2/2 = 1. Once the count is reached, only the tier's rate matters, and
        // a missing rate is 0.
        if (RandomSync.CCRANDOM_0_1 >= chance || rules.stage.getRandomOne() is not { } stageCon)
            return;

        (isGoldStage, rewardCon, curCount) = (true, tier.reward.getRandomOne(), 0);
        curStageCount++;
        bornObject.changeWaveConfig(trialData.dataRoot.config.wave[stageCon.wave]);
        runChangeStageAction();
        foes.Clear();
        // Reads rewardCon, so it must follow the draw above.
        updateStageResourceRate();
        GoldBar.setValue(0, needAni: false);
    }
}
