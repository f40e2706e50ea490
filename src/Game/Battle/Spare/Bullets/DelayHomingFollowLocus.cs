/*
 * Sends a unit straight along StartRadian until it is Way.targetRange away from its start, then
 * sets _canMove and gives back the unit's own angle mode. updateParams must run before
 * startWithUnit, which needs the delay for the speed.
 */
namespace Game.Battle;

/// <summary>A homing path that drifts for a while before it turns to its target.</summary>
public class DelayHomingFollowLocus : HomingFollowLocus
{
    private FixAngleType _originFixAngleType;
    private float _homingDelay;

    public override void updateParams(Dictionary<string, object?>? parameters)
    {
        base.updateParams(parameters);
        _homingDelay = data?.moveTime ?? 0;
        _canMove = false;
    }

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        _originFixAngleType = unit.fixAngleType;
        if (_originFixAngleType != FixAngleType.Rotate)
            unit.fixAngleType = FixAngleType.None;
        // The speed covers the range in the delay: range 6 and delay 2 give 3. The test avoids a
        // division by zero.
        unit.updateLinearVelocity(_homingDelay > 0 ? Way.targetRange / _homingDelay : 0, StartRadian, false);
    }

    public override void update(float dt)
    {
        base.update(dt);
        if (_canMove || Vector2.Distance(unit.bodyCenter, beginXY) < Way.targetRange)
            return;

        _canMove = true;
        unit.fixAngleType = _originFixAngleType;
        // A target that is no longer active is dropped, not chased.
        if (targetExist)
            targetUnit = targetUnit is { active: true } ? Way.targetUnit : null;
    }
}
