using EducationUI;

namespace Game.Battle;

/// <summary>
/// A trial that is won by points, mostly for damage. New points fly to a label, which shows them when they arrive.
/// </summary>
public abstract class PointsStageObject : OpponentsStageObject
{
    /// <summary>The points of this run.</summary>
    public double currentPvpScore { get; protected set; }

    public override double singleEnemyHonor => 0;

    public override bool canUpdateChapterTime => timeStatus == BattleStageTimeStatus.Stay && base.canUpdateChapterTime;

    /// <summary>The fraction of a point that is not shown yet.</summary>
    protected double _currentDisplayPvpScore { get; set; }

    protected abstract UIObject ScoreLabel { get; }

    protected override bool WinsByGivingUp => checkSuccess();

    public abstract bool checkSuccess();

    public override void stop()
    {
        mainNode.topNode2?.pvpPage.SelectedIndex = 0;
        base.stop();
    }

    public override void onFoeHealthChange(Foe healthFoe, Foe foe, double change, double damage, double originDamage)
    {
        base.onFoeHealthChange(healthFoe, foe, change, damage, originDamage);
        if (change > 0 && healthFoe.ins is not ({ isSummon: true } or { isGroupCtrl: true })) // a foe that heals gives no points
            collectPvpScore(foe, change, LeaveBattleType.Hurt, needAni: true);
    }

    /// <summary>The opponent walks off, and the next one comes.</summary>
    public override void runTimeoutAction()
    {
        Hud.timeOutLabel.Visible = false;
        LetFoesLeave();
    }

    public override void stopBattleResult()
    {
        Hud.timeOutLabel.Visible = false;
        battleObject.stopBattleDirty(checkSuccess() ? BattleResultType.Succ : BattleResultType.Fail);
    }

    /// <summary>Whoever has his points may fall.</summary>
    public override void loseBattle() => stopBattleResult();

    /// <summary>Only whole points are shown. The rest waits for the next ones.</summary>
    protected void ShowPoints(HealthUnit from, double points, bool needAni)
    {
        _currentDisplayPvpScore += points;
        var whole = Math.Floor(_currentDisplayPvpScore);
        if (whole <= 0)
            return;

        _currentDisplayPvpScore -= whole;
        if (needAni)
            PvpUnitScoreTextNode.AddText(from, whole, complexAni: true, ScoreLabel, addUIScore);
        else
            addUIScore(whole);
    }

    /// <summary>Adds points to the label.</summary>
    protected abstract void addUIScore(double cnt);
}
