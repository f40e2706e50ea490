/*
 * Replaces the walk away of FoeRelativeDull with a quick dash when the foe already faces its
 * destination. runAwayAction makes the choice and works out the speed, FoeMoveObject_UpdateStay
 * applies it, and updateAwayAction waits for the animation's time before the foe stands still.
 * When _dashMove is false, the base handles the phase.
 */
namespace Game.Battle;

/// <summary>
/// A pause after which the foe backs away. If it faces that way, it dashes there in an instant, out of reach, and leaves a
/// streak.
/// </summary>
public class FoeDashDull : FoeRelativeDull
{
    private const float MoveTime = 0.1f;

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
        // Leaving in the middle of a dash must not keep the foe out of reach in the next state.
        BeOutOfReach(false);
        base.WillExit(next, disposed);
    }

    public override void runAwayAction()
    {
        var (from, to) = (enemy.footCenter, getAwayTargetPos());
        // The sign of scaleX is the facing: from X 5 to X 2 with scaleX -1 gives 3, a dash; with
        // scaleX 1 it gives -3, a walk. An equal X gives 0 and also walks.
        _dashMove = (to.X - from.X) * enemy.scaleX > 0;
        if (!_dashMove)
        {
            Distance.beginAway(to);
            return;
        }

        (_targetPos, _moveSpeed) = (to, Vector2.Distance(from, to) / MoveTime);
        enemy.removeLinearVelocity();
        enemy.timeScaleRate = 1;
        Clock.Start(enemy.playDashAnime());
        FoeEffects.Streak(enemy, from, to);
    }

    public override void updateAwayAction(float dt)
    {
        if (!_dashMove)
        {
            base.updateAwayAction(dt);
            return;
        }

        if (Clock.Passed(dt))
        {
            _dashMove = false;
            baseStatus = FoeRelativeDullStatus.StayOver;
        }

        enemy.updateDullDelay(dt);
        // Checked after the dash's own clock, so if both run out in one update, Over is set last.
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
}
