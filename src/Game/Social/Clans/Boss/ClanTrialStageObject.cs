using EducationUI;
using Messages;

namespace Game.Battle;

/// <summary>A member's turn against the clan's boss, who comes with the health that the others have left him.</summary>
public sealed class ClanTrialStageObject : BookRuleStageObject
{
    /// <summary>As it was when the run began: records of the clan keep coming, and the player may even be expelled.</summary>
    public ClanTrialModel StateAtStart { get; private set; } = null!;

    public ClanBoss Boss { get; private set; } = null!;

    /// <summary>The share of the boss's full health that this run has taken.</summary>
    public double currentScore { get; private set; }

    /// <summary>What he has left, in multiples of his base health.</summary>
    public double uploadHpRate { get; private set; }

    public int clanTrialPeriod { get; private set; }

    public ClanData clanData => mainData.clanData;

    public override bool needRecord => false;

    public override double singleEnemyGold => trialData.config.goldPerFoe;

    public override bool canRevive => false;

    public override bool canToggleWeapon => false;

    public override bool needAutoSelect => false;

    public override float waveOverAnimeLength => 1.5f;

    private EducationBattleUINode Hud => mainNode.battleUINode;

    public override void start()
    {
        // Who was expelled during the introduction fights the first boss for nothing.
        StateAtStart = clanData.trial.model?.Clone() ?? new ClanTrialModel { BossId = 1, HpRate = 1, MaxHpRate = 1 };
        Boss = clanData.BossOf(StateAtStart.BossId)!;
        (currentScore, uploadHpRate, clanTrialPeriod) = (0, StateAtStart.HpRate, clanData.period);
        base.start();
    }

    public override void stop()
    {
        Hud.bossHealthNode.timePage.SelectedIndex = 1;
        base.stop();
    }

    /// <summary>The level names any of the bosses; the week's takes his place.</summary>
    public override void runChangeStageAction()
    {
        bornObject.changeWaveConfig(Boss.Wave);
        base.runChangeStageAction();
    }

    public override void updateStageResourceRate() => (rewardGold, rewardHonor, StageResourceRewardRate) = (0, 0, 0);

    public override void reloadHealth()
    {
        base.reloadHealth();
        totalHealth *= StateAtStart.MaxHpRate;
        curHealth *= StateAtStart.HpRate;
    }

    public override Foe? WaveObj_CreateFoeAction(FoeIns? ins) => ins == null ? null : createFoe(ins, (float)StateAtStart.HpRate);

    public override void onFoeHealthChange(Foe healthFoe, Foe foe, double change, double damage, double originDamage)
    {
        base.onFoeHealthChange(healthFoe, foe, change, damage, originDamage);
        if (healthFoe.ins is { isSummon: true } or { isGroupCtrl: true })
            return;

        collectPvpScore(foe, change, LeaveBattleType.Hurt, needAni: true);
        uploadHpRate = curHealth / Boss.BaseHealth;
    }

    public override void collectPvpScore(Foe foe, double score, int leaveBattleType, bool needAni)
    {
        if (leaveBattleType != LeaveBattleType.Hurt || battleObject.battleStatus > BattleStatus.WaveReward)
            return;

        // The last blow counts only for what he had left.
        var sum = currentScore + Math.Abs(score) / (Boss.BaseHealth * StateAtStart.MaxHpRate);
        currentScore = Math.Min(sum, StateAtStart.HpRate / StateAtStart.MaxHpRate);
    }

    public override void runStay()
    {
        base.runStay();
        Hud.modePage.SelectedPage = "clan";
        Hud.bossHealthNode.modePage.SelectedIndex = Hud.bossHealthNode.timePage.SelectedIndex = 0;
        ShowSecondsLeft();
    }

    public override void updateStayOver(float dt)
    {
        base.updateStayOver(dt);
        ShowSecondsLeft();
    }

    public override void runWaveStartAni(bool stageChange, Action? resetTriggerCallback, Action callBack)
    {
        resetTriggerCallback?.Invoke();
        var title = LocalizedUtils.Format("第{0}/{1}位对手出战", displayStage, StageCount);
        mainNode.uiNode.stageInfoNode.playStartAction(title, callBack, false, isTimeLimitStage, 110);
    }

    public override void runWaveReward(Action callback)
    {
        this.callback = callback;
        runBookSelect();
    }

    /// <summary>Nobody is expected to beat him in one turn, so lasting to its end is no defeat.</summary>
    public override void runTimeoutAction()
    {
        Hud.timeOutLabel.Visible = false;
        stopBattle();
    }

    public override void quitBattle() => stopBattleResult();

    public override SimpleRewardListConfig getDisplayReward(SimpleRewardListConfig config) => config;

    public override SimpleRewardListConfig getReward(bool passed, bool preview = false) => mainData.ClanTrialJoinReward;

    /// <summary>A run without damage is reported too: the others wait for the boss until then.</summary>
    public override void afterClaimReward(bool passed)
    {
        base.afterClaimReward(passed);
        mainData.ReportClanTurn(new ClanTurn(currentScore, uploadHpRate, clanTrialPeriod));
    }

    private void ShowSecondsLeft() => Hud.clanTrialTimeNode.timeLabel.Text = LocalizedUtils.Format(
        "还有{0}秒", StringConvert.colorString($"{Math.Max(0, timeLimit - currentTimeLimit):0.0}", "#FF9C19"));
}
