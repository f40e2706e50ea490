/*
 * Sets a straight velocity once at the start; after that, updates only measure the distance flown
 * and turn the node if asked to. Reaching targetRange reports an arrival, while deleteType decides
 * whether that range or moveRange also deletes the unit. A range of 0 is not checked.
 */
namespace Game.Battle;

/// <summary>Flies straight on, as far as its range or its target.</summary>
public class LineLocus : Locus
{
    private const float TurnsPerSecond = MathF.Tau;

    private bool _needRotateByUpdate;
    private float _radianOffset;
    private float _currentRadianOffset;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        // moveTime must be above 0 if the speed is derived from it: 10 units in 0.5 seconds give
        // 20 per second.
        var speed = Way.calSpeedByMoveTime ? Vector2.Distance(unit.bodyCenter, Way.targetVec) / Way.moveTime : Way.speed;
        _needRotateByUpdate = Way.needRotateByUpdate;
        unit.updateLinearVelocity(speed, Way.radian, !_needRotateByUpdate);
        if (!_needRotateByUpdate)
            return;

        _currentRadianOffset = 0;
        _radianOffset = MathF.IEEERemainder(Way.radian - Way.startRadianRotateByUpdate, MathF.Tau);
        unit.fixAngle(Way.startRadianRotateByUpdate);
    }

    public override void enableUpdate(float dt)
    {
        if (_needRotateByUpdate)
            Turn(dt);

        var flown = Vector2.Distance(unit.bodyCenter, beginXY);
        if (Way.targetRange > 0 && flown >= Way.targetRange)
        {
            unit.arriveTarget(this);
            if (Way.deleteType == BulletDeleteType.rearchTarget)
                End();
        }

        if (Way.moveRange > 0 && flown >= Way.moveRange && Way.deleteType == BulletDeleteType.moveRange)
            End();
    }

    /// <summary>Turns only the node: the path itself is straight from the start.</summary>
    private void Turn(float dt)
    {
        _currentRadianOffset += TurnsPerSecond * dt * (_radianOffset > 0 ? 1 : -1);
        // Once the offset is used up, the node takes the exact flight angle, so a long frame
        // cannot turn it too far. A quarter turn takes 0.25 seconds.
        _needRotateByUpdate = MathF.Abs(_currentRadianOffset) < MathF.Abs(_radianOffset);
        unit.fixAngle(_needRotateByUpdate ? Way.startRadianRotateByUpdate + _currentRadianOffset : Way.radian);
    }

    /// <summary>Foes' shots show an impact at the end even if they hit nobody.</summary>
    private void End()
    {
        // A bullet already due for deletion keeps the impact type it has.
        if (unit is Bullet { group: UnitGroup.FoeBullet, deleteLater: false } bullet)
            bullet.impactType = BulletImpactType.ReachTarget;
        unit.deleteDirty();
    }
}
