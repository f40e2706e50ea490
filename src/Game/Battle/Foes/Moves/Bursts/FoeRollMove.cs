namespace Game.Battle;

/// <summary>Rolls at its target when its turn has come, until it is near enough to strike. Hits can make it strike, or roll away.</summary>
public class FoeRollMove : FoeRelativeMove
{
    /// <summary>Between two rolls it walks for so long.</summary>
    private const float StaggerTime = 0.3f;

    private PhaseTimer timer;
    private int _curHitCount;
    private Vector2 _direction;

    public FoeRollMoveConfig moveConfig => (FoeRollMoveConfig)config;

    public FoeRollMoveStatus status { get; private set; }

    public override bool needMoveObject => true;

    public override bool stopHurtAnime => true;

    public override bool IsValidNextState(State? next) => baseStatus != FoeRelativeMoveStatus.None || EndsOrReshapes(next);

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
        if (canTriggerAttack())
        {
            baseStatus = FoeRelativeMoveStatus.Over;
            return;
        }

        enemy.resetDirection();
        Roll(FoeRollMoveStatus.Prepare, Foe.Heading(enemy.footCenter, (attackTarget ?? enemy).footCenter), forwards: true);
    }

    public override void runOverAction()
    {
        status = FoeRollMoveStatus.None;
        base.runOverAction();
    }

    public override void FoeMoveObject_UpdateStay(float dt) =>
        enemy.updatePosition(moveConfig.rollSpeed * dt * _direction, attackTarget, dt, config.moveIgnoreTarget);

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

    /// <summary>With its back to a wall it rolls past the target instead.</summary>
    private void RollAway()
    {
        var (x, field) = (enemy.footCenter.X, battleObject.edge.moveRect);
        var way = OwnAngle is { } angle ? FloatConvert.toV2(angle) : new Vector2(attackTarget?.footCenter.X > x ? -1 : 1, 0);
        var cornered = (way.X < 0 ? x - field.X : field.Right - x) < range;
        Roll(FoeRollMoveStatus.Back, cornered ? way with { X = -way.X } : way, forwards: cornered);
    }

    private void Roll(FoeRollMoveStatus kind, Vector2 way, bool forwards)
    {
        (status, _direction) = (kind, way);
        baseStatus = FoeRelativeMoveStatus.None;
        enemy.removeLinearVelocity();
        timer.Start(forwards ? enemy.playRoll1Anime() : enemy.playRoll2Anime());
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
