/*
 * Ties walking to the move events of the animations. The three per-frame walk methods are emptied,
 * and FoeMoveObject_UpdateStay calls their base versions instead, choosing by baseStatus. Each
 * phase that starts first calls atkMoveStop, so a stride of the previous phase doesn't run on into
 * it.
 */
namespace Game.Battle;

/// <summary>The foe keeps its distance, but moves only during the steps of its animations.</summary>
public class FoeFistMove : FoeRelativeMove
{
    public override bool needMoveObject => true;

    public override void runStayAction()
    {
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

    public override void updateMoveStay(float dt) { }

    public override void updateAwayStay(float dt) { }

    public override void updateAttackStay(float dt) { }

    public override void FoeMoveObject_UpdateStay(float dt)
    {
        if (target == null)
            return;

        switch (baseStatus)
        {
            case FoeRelativeMoveStatus.Stay:
                base.updateMoveStay(dt);
                break;
            case FoeRelativeMoveStatus.Away:
                base.updateAwayStay(dt);
                break;
            case FoeRelativeMoveStatus.Attack:
                base.updateAttackStay(dt);
                break;
        }
    }

    /// <summary>
    /// With an angle of its own, the foe retreats to a point on the circle of radius range around
    /// the target's feet; otherwise the base class chooses.
    /// </summary>
    public override Vector2 getAwayTargetPos() =>
        OwnAngle is { } angle && attackTarget is { } other ? other.footCenter + range * FloatConvert.toV2(angle) : base.getAwayTargetPos();
}
