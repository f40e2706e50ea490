using Messages;

namespace Game.Battle;

/// <summary>A member's fight with the clan's boss, who has the health that the other members have left him.</summary>
public sealed class ClanTrialStageObject : OpponentsStageObject
{
    /// <summary>The boss at the start of the fight: the clan's record may change meanwhile, and the player may even be expelled.</summary>
    public ClanTrialModel StateAtStart { get; private set; } = null!;

    public ClanBoss Boss { get; private set; } = null!;

    /// <summary>Damage of this fight, as a fraction of the boss's full health.</summary>
    public double currentScore { get; private set; }

    /// <summary>The boss's remaining health, in multiples of his basic health.</summary>
    public double uploadHpRate { get; private set; }

    public int clanTrialPeriod { get; private set; }

    public ClanData clanData => mainData.clanData;

    public override bool needRecord => false;

    public override bool canRevive => false;

    public override bool needAutoSelect => false;

    protected override TrialEarnings? Earned => currentScore > 0 ? new(getReward(passed: false)) : null;

    protected override string GuestPicture => clanData.trial.model is { } state ? clanData.BossOf(state.BossId)?.Picture ?? "" : "";

    public override void start()
    {
        // A player who was expelled during the introduction fights the first boss without a result.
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

    /// <summary>Replaces the level's boss by that of the week.</summary>
    public override void runChangeStageAction()
    {
        bornObject.changeWaveConfig(Boss.Wave);
        base.runChangeStageAction();
    }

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

        if (change > 0)
            collectPvpScore(foe, change, LeaveBattleType.Hurt, needAni: true);
        uploadHpRate = curHealth / Boss.BaseHealth;
    }

    public override void collectPvpScore(Foe foe, double score, LeaveBattleType leaveBattleType, bool needAni)
    {
        if (leaveBattleType != LeaveBattleType.Hurt || battleObject.battleStatus > BattleStatus.WaveReward)
            return;

        var most = StateAtStart.HpRate / StateAtStart.MaxHpRate;
        var sum = currentScore + Math.Abs(score) / (Boss.BaseHealth * StateAtStart.MaxHpRate);
        // The last hit counts for exactly the remaining health, whatever the foe's own, less precise health comes to.
        currentScore = foe.healthUnit.healthIns.currentHealth > 0 ? Math.Min(sum, most) : most;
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

    /// <summary>The end of the time is no defeat, since nobody is expected to beat the boss in one fight.</summary>
    public override void runTimeoutAction()
    {
        Hud.timeOutLabel.Visible = false;
        stopBattle();
    }

    public override SimpleRewardListConfig getReward(bool passed, bool preview = false) => mainData.ClanTrialJoinReward;

    public override void KeepEarned()
    {
        base.KeepEarned();
        mainData.KeepClanTurn(currentScore, uploadHpRate);
    }

    /// <summary>Also reports a fight without damage, because the boss is locked for the others until then.</summary>
    public override void afterClaimReward(bool passed)
    {
        base.afterClaimReward(passed);
        mainData.ReportClanTurn(new ClanTurn(currentScore, uploadHpRate, clanTrialPeriod));
    }

    private void ShowSecondsLeft() => Hud.clanTrialTimeNode.timeLabel.Text = LocalizedUtils.Format(
        "还有{0}秒", StringConvert.colorString($"{Math.Max(0, timeLimit - currentTimeLimit):0.0}", "#FF9C19"));
}
