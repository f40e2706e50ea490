/*
 * Adds a jump to the phases of FoeRelativeDull and ties walking to the animation's steps. Enough
 * normal hits call Jump, which sets baseStatus to None and _skillStatus to Stay; Update waits for
 * the jump's clock and then returns to Prepare. FoeMoveObject_UpdateStay does the moving for the
 * jump and for both walking phases.
 */
namespace Game.Battle;

/// <summary>
/// A pause in which the foe jumps over the target to its other side after enough hits. When it walks, it moves only during the
/// steps of its animation.
/// </summary>
public class FoeStickDull : FoeRelativeDull
{
    private int _curHitCount;
    private FoeStickDullStatus _skillStatus;
    private Vector2 jumpTargetPos;
    private readonly PhaseClock jump = new();

    public new FoeStickDullConfig? config => base.config as FoeStickDullConfig;

    public override bool needMoveObject => true;

    public override bool stopHurtAnime => true;

    public override bool canMix => _skillStatus != FoeStickDullStatus.Stay;

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        _curHitCount = 0;
    }

    public override void WillExit(State? next, bool disposed)
    {
        baseStatus = FoeRelativeDullStatus.None;
        _skillStatus = FoeStickDullStatus.None;
        // Called directly, because atkMoveStop does this only while _skillStatus is Stay, and that
        // has just been cleared.
        BeOutOfReach(false);
        base.WillExit(next, disposed);
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        if (_skillStatus != FoeStickDullStatus.Stay || !jump.Passed(dt))
            return;

        _skillStatus = FoeStickDullStatus.None;
        _moveObject!.stopByTime = false;
        baseStatus = FoeRelativeDullStatus.Prepare;
    }

    public override void unitOnAttackedEvent(Unit unit, UnitHurtParameters parameters)
    {
        base.unitOnAttackedEvent(unit, parameters);
        // The status is None during a jump, so hits taken then don't count towards the next one.
        if (!parameters.IsNormalAttack || config?.hurt is not { } hurt || baseStatus == FoeRelativeDullStatus.None)
            return;

        if (++_curHitCount >= hurt.count)
            Jump();
    }

    public override void runStayAction()
    {
        // A new phase may cut the last animation off in the middle of a step, so that step is
        // ended first. The same holds for the two phases below.
        atkMoveStop();
        base.runStayAction();
    }

    public override void runAwayAction()
    {
        atkMoveStop();
        base.runAwayAction();
    }

    public override void runStayOverAction()
    {
        atkMoveStop();
        base.runStayOverAction();
    }

    /// <summary>
    /// Left empty, as is updateAwayStay, because the base calls them on every update of their
    /// phase. Their base versions run from FoeMoveObject_UpdateStay instead.
    /// </summary>
    public override void updateMoveStay(float dt) { }

    public override void updateAwayStay(float dt) { }

    public override void atkMoveStart()
    {
        base.atkMoveStart();
        if (_skillStatus == FoeStickDullStatus.Stay)
            BeOutOfReach(true);
    }

    public override void atkMoveStop()
    {
        base.atkMoveStop();
        if (_skillStatus == FoeStickDullStatus.Stay)
            BeOutOfReach(false);
    }

    public override void FoeMoveObject_UpdateStay(float dt)
    {
        if (_skillStatus == FoeStickDullStatus.Stay)
            enemy.updateLinearVelocity(moveSpeed, jumpTargetPos);
        else if (baseStatus == FoeRelativeDullStatus.Stay)
            base.updateMoveStay(dt);
        else if (baseStatus == FoeRelativeDullStatus.Away)
            base.updateAwayStay(dt);
    }

    private void Jump()
    {
        // Suspends the base phases, which would otherwise steer and change phase during the jump.
        baseStatus = FoeRelativeDullStatus.None;
        _curHitCount = 0;
        var time = config!.moveTime;
        _moveObject!.StopAfter(time);
        var (start, target) = (enemy.footCenter, (attackTarget ?? enemy).footCenter);
        // The landing lies beyond the target: from X 2 over a target at X 5 with a range of 3, the
        // foe asks for X 8. With an equal X, or with no target, it goes to the left. The speed is
        // worked out from the position that getMovePosition returns.
        jumpTargetPos = enemy.getMovePosition(target + new Vector2(start.X < target.X ? range : -range, 0));
        // Covering 6 units in 0.3 seconds needs a speed of 20; a time of 0 gives 0 instead of a
        // division by zero. The walk shares moveSpeed, and runPrepareAction sets it again after
        // the jump.
        moveSpeed = time > 0 ? Vector2.Distance(start, jumpTargetPos) / time : 0;
        _skillStatus = FoeStickDullStatus.Stay;
        stopHurtMixAnime();
        enemy.resetDirection(jumpTargetPos);
        jump.Start(enemy.playDashAnime());
    }
}

public enum FoeStickDullStatus
{
    None = 0,
    Prepare = 1,

    /// <summary>The foe jumps.</summary>
    Stay = 2,

    Over = 3,
}
