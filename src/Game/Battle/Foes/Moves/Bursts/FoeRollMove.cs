namespace Game.Battle;

/// <summary>Rolls at its target when its turn has come, until it is near enough to strike. Hits can make it strike, or roll away.</summary>
public class FoeRollMove : FoeBaseBurstMove
{
    /// <summary>Between two rolls it walks for so long.</summary>
    private const float StaggerTime = 0.3f;

    private int _curHitCount;

    public FoeRollMoveConfig moveConfig => (FoeRollMoveConfig)config;

    public FoeRollMoveStatus status { get; private set; }

    public override void DidEnter(State? previous)
    {
        status = FoeRollMoveStatus.None;
        _curHitCount = 0;
        base.DidEnter(previous);
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        if (status == FoeRollMoveStatus.None || !timer.Passed(dt))
            return;

        enemy.resetDirection();
        timer.Start(StaggerTime);
        var done = status;
        status = done == FoeRollMoveStatus.Prepare ? FoeRollMoveStatus.Stay : FoeRollMoveStatus.None;
        baseStatus = done switch
        {
            FoeRollMoveStatus.Prepare => FoeRelativeMoveStatus.Attack,
            FoeRollMoveStatus.Stay => FoeRelativeMoveStatus.AttackPrepare,
            _ => FoeRelativeMoveStatus.Stay,
        };
    }

    public override void runAttackPrepareAction()
    {
        if (!NeedsRoll())
        {
            baseStatus = FoeRelativeMoveStatus.Over;
            return;
        }

        enemy.resetDirection();
        status = FoeRollMoveStatus.Prepare;
        var seconds = enemy.playRoll1Anime();
        Burst(RollInVelocity(seconds), seconds);
    }

    public override void runOverAction()
    {
        status = FoeRollMoveStatus.None;
        base.runOverAction();
    }

    public override void unitOnAttackedEvent(Unit unit, UnitHurtParameters parameters)
    {
        if (moveConfig.hurt is not { } patience || !parameters.IsByWeapon() || ++_curHitCount < patience.count
            || baseStatus >= FoeRelativeMoveStatus.Attack || status != FoeRollMoveStatus.None)
            return;

        _curHitCount = 0;
        if (patience.action == FoeHurtAction.attack)
            baseStatus = FoeRelativeMoveStatus.Attack;
        else if (patience.action == FoeHurtAction.away)
            RollAway();
    }

    protected virtual bool NeedsRoll() => !canTriggerAttack();

    /// <param name="seconds">So long the roll takes.</param>
    protected virtual Vector2 RollInVelocity(float seconds) => moveConfig.rollSpeed * FoeBursts.AtTarget(enemy);

    private void RollAway()
    {
        var (way, cornered) = FoeBursts.Away(enemy, range, OwnAngle);
        status = FoeRollMoveStatus.Back;
        Burst(moveConfig.rollSpeed * way, cornered ? enemy.playRoll1Anime() : enemy.playRoll2Anime());
    }
}

public enum FoeRollMoveStatus
{
    None,

    /// <summary>Rolls in.</summary>
    Prepare,

    /// <summary>Staggers on after that.</summary>
    Stay,

    /// <summary>Rolls away.</summary>
    Back,
    Over,
}
