/*
 * Turns the damage dealt to foes into a score, a level and a reward. Before a wave, runWavePrepare
 * holds the battle while NextOffer supplies one buff window after another; when none is left,
 * GoOnAfterChoice releases the battle and calls the stored callback. In the fight,
 * onFoeHealthChange feeds collectTrialScore, which raises score and level and refreshes the
 * display. getReward reads the level reached, and afterClaimReward hands score and level to
 * mainData.
 */
using EducationUI;

namespace Game.Battle;

/// <summary>
/// The hero does as much damage as he can to a foe that can't be beaten. The damage decides the level, and that the number of
/// chips.
/// </summary>
public partial class ChipTrialStageObject : RunStageObject
{
    /// <summary>
    /// Null until start creates it anew for the run.
    /// </summary>
    public ChapterBuffIns chapterBuffData { get; private set; } = null!;

    /// <summary>
    /// collectTrialScore caps it at getTrialLastStageScore.
    /// </summary>
    public double currentTrialScore { get; private set; }

    /// <summary>The level, from 1.</summary>
    public int currentTrialStage { get; private set; } = 1;

    public bool newRecord { get; private set; }

    /// <summary>The score at which the current level begins.</summary>
    public double curStageScore => trialData.config.getTrialNextStageScore(currentTrialStage - 1);

    /// <summary>
    /// The score must exceed this, not just reach it, for the level to rise.
    /// </summary>
    public double nextStageScore => trialData.config.getTrialNextStageScore(currentTrialStage);

    public string Title => LocalizedUtils.Format("{0}·等级{1}", trialData.config.localizedName, currentTrialStage);

    public override bool needRecord => false;

    public override double singleEnemyGold => 0;

    public override double singleEnemyHonor => 0;

    /// <summary>
    /// getReward ignores its passed argument here, so false does not lessen the reward.
    /// </summary>
    protected override TrialEarnings Earned => new(getReward(passed: false), currentTrialScore, currentTrialStage);

    private EducationBattleUINode Hud => mainNode.battleUINode;

    /// <summary>
    /// The theme bonus applies if the trial's key begins with the key of the weapon's category. An
    /// unknown weapon type, or a category without a key, gets the other bonus.
    /// </summary>
    public override double ThemeBonus(int weaponType) =>
        WeaponCategory.Weapons.GetValueOrDefault(weaponType)?.key is { } key && trialData.dataRoot.trialKey.StartsWith(key, StringComparison.Ordinal)
            ? trialData.config.themeBonus : trialData.config.otherThemeBonus;

    public override void start()
    {
        base.start();
        runScope.Listen(battleObject.hero, it => it.toggleWeaponEvent += reloadAdditional);
        // Called once by hand, because the event tells only of later weapon changes.
        reloadAdditional();
        chapterBuffData = new ChapterBuffIns();
        chapterBuffData.initBuff(this);
        (currentTrialStage, currentTrialScore) = (1, 0);
        // The display reads level and score from this object, so it is drawn after both are reset.
        Hud.chipTrialNode.ShowLevel(this);
        Hud.chipTrialNode.ShowScore(this);
        Hud.chipTrialTimeNode.Visible = false;
    }

    public override void stop()
    {
        // Takes the theme bonus and the hero's buffs away before the shared teardown runs.
        SetThemeBonus(0);
        battleObject.hero?.clearBuff();
        base.stop();
    }

    public override void updateStageResourceRate() => (rewardGold, rewardHonor, StageResourceRewardRate) = (0, 0, 0);

    public override void playGameStartAni()
    {
        base.playGameStartAni();
        reloadAdditional();
    }

    public override void runWavePrepare(Action callback)
    {
        // Callback and hold must both come before NextOffer. With nothing to offer, it calls
        // GoOnAfterChoice at once, which needs the callback and releases only a battle that is
        // already held.
        this.callback = callback;
        HoldBattle();
        if (NextOffer() is { } offer)
            PopupManager.Instance.ShowWindow(offer);
    }

    public override void addBuff(BuffData buffData)
    {
        // The hero gets the effect, while chapterBuffData is told of the pick, since NextOffer
        // asks it whether another one is due.
        battleObject.hero.addBuff(buffData);
        chapterBuffData.selectBuff(buffData);
    }

    public override void runWaveStartAni(bool stageChange, Action? resetTriggerCallback, Action callBack)
    {
        resetTriggerCallback?.Invoke();
        var title = LocalizedUtils.StringForKey("尽可能在试炼中输出！");
        mainNode.uiNode.stageInfoNode.playStartAction(title, callBack, false, isTimeLimitStage, 100);
    }

    public override void runPrepare()
    {
        base.runPrepare();
        Hud.modePage.SelectedPage = "chipTrial";
    }

    /// <summary>
    /// Replaces the base step instead of extending it, so both statuses are set here. The
    /// countdown, hidden since start, appears now.
    /// </summary>
    public override void runStay()
    {
        (bossStatus, timeStatus) = (BattleStageBossStatus.Prepare, BattleStageTimeStatus.Prepare);
        Hud.chipTrialTimeNode.Visible = true;
        ShowSeconds();
    }

    public override void updateStayOver(float dt)
    {
        base.updateStayOver(dt);
        ShowSeconds();
    }

    /// <summary>
    /// hurtBeforeAction sets the real change rate of each hit to 0, which is why the score counts
    /// originDamage and not the change in health.
    /// </summary>
    public override void foePrepareStartEvent(Foe foe) => foe.healthIns.hurtBeforeAction += hurtBeforeAction;

    public override void onFoeHealthChange(Foe healthFoe, Foe foe, double change, double damage, double originDamage)
    {
        base.onFoeHealthChange(healthFoe, foe, change, damage, originDamage);
        // Summoned and group-controlled foes add nothing to the score.
        if (healthFoe.ins is not ({ isSummon: true } or { isGroupCtrl: true }))
            collectTrialScore(originDamage);
    }

    /// <summary>Adds to the score. One hit raises the level by one at most.</summary>
    public void collectTrialScore(double count)
    {
        var last = trialData.config.getTrialLastStageScore();
        // Nothing counts once the battle is past TimeOutRevive or the score has reached its cap.
        if (battleObject.battleStatus > BattleStatus.TimeOutRevive || currentTrialScore >= last || count == 0)
            return;

        currentTrialScore = Math.Min(last, currentTrialScore + Math.Abs(count));
        // With level ends at 100, 300 and 1000, a score of 90 and a hit of 500 make 590, but only
        // level 2. The next hit, even a small one, then brings level 3.
        if (currentTrialScore > nextStageScore)
        {
            currentTrialStage++;
            // Read after the level has risen, so curStageScore is the threshold that was just
            // passed.
            Toast.Show("已造成{0}伤害，奖励提升", ObjectConvert.toMPString(curStageScore));
            Hud.chipTrialNode.ShowLevel(this);
        }

        Hud.chipTrialNode.ShowScore(this);
    }

    public override SimpleRewardListConfig getReward(bool passed, bool preview = false)
    {
        // updateDoubleReward gets a deep copy, so that its changes can't reach the configuration.
        // A level without a reward entry gives an empty list.
        var reward = trialData.config.getTrialScoreRewardConfigByStage(currentTrialStage)?.reward.deepCopy() ?? [];
        updateDoubleReward(reward);
        return reward;
    }

    public override void afterClaimReward(bool passed)
    {
        base.afterClaimReward(passed);
        newRecord = mainData.CountTrialScore(trialData, currentTrialScore, currentTrialStage);
    }

    private static void hurtBeforeAction(UnitHurtParameters parameters) => parameters.finalRealChangeRate = 0;

    /// <summary>The window for the next pick. After the last pick there is none, and the battle goes on.</summary>
    private TrialBuffChooseWindow? NextOffer()
    {
        // The next window is made in the callback and not now, because the pick in this one can
        // change what checkBuffOption answers.
        if (chapterBuffData.checkBuffOption(currentStage))
            return new TrialBuffChooseWindow(chapterBuffData, window => window.nextWindow = NextOffer());

        GoOnAfterChoice();
        return null;
    }

    private void ShowSeconds()
    {
        // Held at 0 when the time is overrun. With a limit of 30 and 12.34 gone, it shows 17.7.
        var left = LocalizedUtils.Format("{0:0.0}", Math.Max(0, timeLimit - currentTimeLimit));
        Hud.chipTrialTimeNode.timeLabel.Text = LocalizedUtils.Format("还有{0}秒", StringConvert.colorString(left, "#FF9C19"));
    }
}
