namespace Game.Battle;

/// <summary>The foe goes to its post, stands or strolls there, and strikes whoever comes within its range.</summary>
public class FoePatrolMove : FoeMove
{
    private const float AnyDirection = 180;

    private Vector2 targetVec;

    public FoePatrolMoveConfig moveConfig => (FoePatrolMoveConfig)config;
    public FoePatrolMoveStatus status { get; private set; }

    public override void Update(float dt)
    {
        base.Update(dt);
        if (status == FoePatrolMoveStatus.None)
            return;

        if ((status == FoePatrolMoveStatus.PrepareOver || moveConfig.patrol) && Glide(dt))
            Guard();
        if (status == FoePatrolMoveStatus.Stay && target != null && enemy.canTriggerAttack(target, range, AnyDirection))
            baseStatus = FoeMoveStatus.Over;
    }

    public override void WillExit(State? next, bool disposed)
    {
        status = FoePatrolMoveStatus.None;
        base.WillExit(next, disposed);
    }

    public override void enterPrepareAction(State? previous)
    {
        if (Vector2.Distance(enemy.footCenter, enemy.moveTargetVec) < moveConfig.radius)
        {
            Guard();
            return;
        }

        status = FoePatrolMoveStatus.PrepareOver;
        targetVec = enemy.getMovePosition(enemy.moveTargetVec);
        enemy.removeLinearVelocity();
        enemy.playHoldAnime();
    }

    public override void updateCheckAttackAction(float dt) { }

    /// <summary>It keeps its post, and watches the next target from there.</summary>
    public override void onUnitChanged() => findTarget();

    private void Guard()
    {
        status = FoePatrolMoveStatus.Stay;
        findTarget();
        if (!moveConfig.patrol)
        {
            enemy.playHoldAnime();
            return;
        }

        var stroll = FloatConvert.toCCRandom01(moveConfig.radius) * FloatConvert.toV2(FloatConvert.toCCRandomMINUS11(MathF.PI));
        targetVec = enemy.getMovePosition(enemy.moveTargetVec + stroll);
        enemy.playWalkAnime();
    }

    /// <returns>Whether the foe has arrived.</returns>
    private bool Glide(float dt)
    {
        enemy.movePosition(Vector2.Lerp(enemy.footCenter, targetVec, Math.Min(1, config.speed * dt)));
        return Vector2Convert.similar(targetVec, enemy.footCenter);
    }
}

public enum FoePatrolMoveStatus
{
    None,

    /// <summary>The foe is on its way to its post.</summary>
    PrepareOver = 2,

    /// <summary>The foe is on guard.</summary>
    Stay,
}
