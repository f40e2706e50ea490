namespace Game.Battle;

/// <summary>
/// A pause after which the foe backs away. If it faces that way, it dashes there in an instant, out of reach, and leaves a
/// streak.
/// </summary>
public class FoeDashDull : FoeRelativeDull
{
    private const float MoveTime = 0.1f;

    /// <summary>The length for which the streak is drawn.</summary>
    private const float StreakLength = 10;

    private PhaseTimer timer;
    private bool _dashMove;
    private float _moveSpeed;

    public override bool needMoveObject => true;

    public override void DidEnter(State? previous)
    {
        _dashMove = false;
        base.DidEnter(previous);
        _moveObject!.StopAfter(MoveTime);
    }

    public override void WillExit(State? next, bool disposed)
    {
        BeOutOfReach(false);
        base.WillExit(next, disposed);
    }

    public override void runAwayAction()
    {
        var (from, to) = (enemy.footCenter, getAwayTargetPos());
        _dashMove = (to.X - from.X) * enemy.scaleX > 0;
        if (!_dashMove)
        {
            Distance.beginAway(to);
            return;
        }

        (_targetPos, _moveSpeed) = (to, Vector2.Distance(from, to) / MoveTime);
        enemy.removeLinearVelocity();
        enemy.timeScaleRate = 1;
        timer.Start(enemy.playDashAnime());
        LeaveStreak(to - from);
    }

    public override void updateAwayAction(float dt)
    {
        if (!_dashMove)
        {
            base.updateAwayAction(dt);
            return;
        }

        if (timer.Passed(dt))
        {
            _dashMove = false;
            baseStatus = FoeRelativeDullStatus.StayOver;
        }

        enemy.updateDullDelay(dt);
        if (enemy.currentDullDelay >= _delay)
            baseStatus = FoeRelativeDullStatus.Over;
    }

    public override void atkMoveStart()
    {
        if (!_dashMove)
            return;

        base.atkMoveStart();
        BeOutOfReach(true);
    }

    public override void atkMoveStop()
    {
        base.atkMoveStop();
        BeOutOfReach(false);
    }

    public override void FoeMoveObject_UpdateStay(float dt) => enemy.updateLinearVelocity(_moveSpeed, _targetPos);

    private void LeaveStreak(Vector2 way)
    {
        var end = _targetPos + new Vector2(0, enemy.size.Y / 2);
        if (FoeEffects.Put("eft_skill_68", enemy.parentNode, end, SortingLayer.UnitEffect) is not { } streak)
            return;

        streak.radian = MathF.Atan2(way.Y, way.X);
        streak.scaleX = way.Length() / StreakLength;
        streak.runRemoveActionByAnimationAsINode("skill1");
    }
}
