namespace Game.Battle;

/// <summary>
/// Before its attack, the foe rolls at its target until it is near enough. Hits can make it attack, or roll away.
/// </summary>
public class FoeRollMove : FoeBaseBurstMove
{
    /// <summary>Seconds for which the foe walks between two rolls.</summary>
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
        if (status == FoeRollMoveStatus.None || !Clock.Passed(dt))
            return;

        enemy.resetDirection();
        Clock.Start(StaggerTime);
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
        if (moveConfig.hurt is not { } patience || !parameters.IsByWeapon || ++_curHitCount < patience.count
            || baseStatus >= FoeRelativeMoveStatus.Attack || status != FoeRollMoveStatus.None)
            return;

        _curHitCount = 0;
        if (patience.action == FoeHurtAction.attack)
            baseStatus = FoeRelativeMoveStatus.Attack;
        else if (patience.action == FoeHurtAction.away)
            RollAway();
    }

    protected virtual bool NeedsRoll() => !canTriggerAttack();

    /// <param name="seconds">The length of the roll.</param>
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

    /// <summary>The foe rolls to its target.</summary>
    Prepare,

    /// <summary>The foe walks on after that roll.</summary>
    Stay,

    /// <summary>The foe rolls away.</summary>
    Back,
    Over,
}
