/*
 * Shifts the movement of a FoeRelativeMove from the state's update to the callback of a move
 * object. The three per-update steps are emptied, and FoeMoveObject_UpdateStay calls their base
 * versions for the current phase instead. The phases themselves still change in the inherited
 * updates. Configured angles can give the foe a fixed place around its attack target to back away
 * to.
 */
using System.Numerics;
using Game.Core;

namespace Game.Battle.Foes.Moves;

/// <summary>Moves in bursts, as its steps say.</summary>
public class FoeFistMove : FoeRelativeMove
{
    public override bool needMoveObject => true;

    public override void runStayAction()
    {
        // Ends a burst of the phase before, so that it doesn't carry the foe on into the new one.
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
        // The base steps for Stay and Attack use the target without a check, so it is checked
        // here.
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

    // A configuration without angles has a single 0.
    public override Vector2 getAwayTargetPos() => config.angle is [0] or [] || attackTarget == null
        ? base.getAwayTargetPos()
        : attackTarget.footCenter + range * FloatConvert.toV2(FloatConvert.toRadian(config.angle[enemyData.foeIndex % config.angle.Count]));
}
