namespace Game.Battle;

/// <summary>While the cracker maker aims, a mark follows the hero. The shell flies to the mark, not to the hero.</summary>
public sealed class Foe99Attack : FoeAttack
{
    /// <summary>Speed of the mark, in units per second.</summary>
    private const float AimSpeed = 8;

    private const float Endless = 1e9f;

    /// <summary>The mark on the ground, until the shell takes it over.</summary>
    private UnitWarningObject? mark;

    protected override bool WindsUpAgain => true;

    public FoeShootAttackConfig shootConfig => (FoeShootAttackConfig)config;

    public override void Update(float dt)
    {
        base.Update(dt);
        updateAim(dt);
    }

    public override void WillExit(State? next, bool disposed)
    {
        if (!disposed)
            mark?.stop();
        mark = null;
        base.WillExit(next, disposed);
    }

    public override void runPrepareAction()
    {
        enemy.resetDirection();
        runWarningAction();
        base.runPrepareAction();
    }

    public override void runWarningAction()
    {
        if (mark != null || config.warningTime <= 0)
            return;

        mark = new UnitWarningObject { unit = enemy, rangeType = FoeRangeType.circle };
        mark.start();
        mark.followVec = Shots.TargetFoot;
        mark.showWarning(Endless, shootConfig.bullet?.dropout?.size.X ?? 0, UnitWarningFollowType.Position);
    }

    public override bool FoeAttackAtkObject_TriggerAttackEvent()
    {
        if (shootConfig.bullet is not { } con)
            return false;

        if (Shots.Lob(con, mark?.followVec ?? Shots.TargetFoot, shell => shell.warningObj = mark) != null)
            mark = null;
        return true;
    }

    private void updateAim(float dt)
    {
        if (mark == null)
            return;

        var way = Shots.TargetFoot - mark.followVec;
        mark.followVec += way.Length() > AimSpeed * dt ? Vector2.Normalize(way) * AimSpeed * dt : way;
        mark.update(dt);
    }
}
