/*
 * Starts a unit off in a given direction at constant speed, then bends its course in limited steps
 * towards a point. startWithUnit loads the values and runs one update with no elapsed time, so the
 * unit moves at once. Each update drops an inactive target, lets a bullet look for another, and
 * turns when the interval has passed. The homingTargetVec setter works out the angle still to
 * turn, and updateHomingRadian uses it up.
 */
namespace Game.Battle;

/// <summary>Flies at a constant speed and turns towards its target in steps. Without a target it looks for one.</summary>
public class HomingFollowLocus : Locus
{
    private bool _speedDirty;
    private bool _needRotate;
    private bool _canHoming;
    private float _speed;
    private float _startRadian;
    private float _homingInterval;
    private float _homingRadian;
    private float _homingDuration;
    private float _currentHomingInterval;
    private float _currentHomingDelay;
    private float _homingTargetRadian;
    private LocusTargetType _target;
    private Unit? _targetUnit;
    private Vector2 _homingTargetVec;

    public bool targetExist => _targetUnit != null;

    public Unit? targetUnit
    {
        get => _targetUnit;
        set
        {
            _targetUnit = value;
            // Null leaves the last point in place, so a path that loses its target goes on turning
            // towards where it was last aimed.
            if (value != null)
                homingTargetVec = value.damageCenter;
        }
    }

    /// <summary>The point to which the path turns. Setting it calculates the angle that is left to turn.</summary>
    public Vector2 homingTargetVec
    {
        get => _homingTargetVec;
        set
        {
            _homingTargetVec = value;
            var way = value - unit.damageCenter;
            // The remainder picks the shorter way round: from 170° to -170° the difference of
            // -340° becomes 20°. At the point itself there is no direction, so nothing is left to
            // turn.
            _homingTargetRadian = way.LengthSquared() <= float.Epsilon
                ? 0
                : MathF.IEEERemainder(DirectionOf(way) - DirectionOf(unit.getBodyVelocity()), MathF.Tau);
        }
    }

    protected bool _canMove { get; set; }

    protected float StartRadian => _startRadian;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        updateParams(currentConfig);
        update(0);
    }

    public virtual void updateParams(Dictionary<string, object?>? parameters)
    {
        _currentHomingDelay = 0;
        _homingTargetRadian = 0;
        _startRadian = parameters.floatValue("startRadian");
        _speed = parameters.floatValue("speed");
        _homingInterval = parameters.floatValue("homingInterval");
        _homingRadian = FloatConvert.toRadian(parameters.floatValue("homingAngle"));
        _homingDuration = parameters.floatValue("homingDuration");
        _needRotate = parameters.boolValue("needRotate");
        targetUnit = parameters?.GetValueOrDefault("targetUnit") as Unit;
        // Path data overrides the loose parameters. Without a config its homing angle is 0, so
        // each step is 0 and the flight stays straight.
        if (data != null)
        {
            _startRadian = data.startRadian;
            _speed = data.config?.speed ?? data.speed;
            _homingInterval = data.config?.homingInterval ?? 0;
            _homingRadian = FloatConvert.toRadian(data.config?.homingAngle ?? 0);
            _homingDuration = data.config?.homingDuration ?? 0;
            _target = data.target;
            targetUnit = data.targetUnit;
        }

        _speedDirty = _canHoming = _canMove = true;
        // The counter starts full, so that the first update may turn without waiting.
        _currentHomingInterval = _homingInterval;
    }

    public override void update(float dt)
    {
        base.update(dt);
        if (!_canMove || normalOver)
            return;

        // This comes before homing because a turn is added to the direction of the current
        // velocity.
        if (_speedDirty)
            updateVelocity();
        if (_targetUnit is { active: false })
            _targetUnit = null;
        if (_targetUnit == null && unit is Bullet { group: UnitGroup.HeroBullet or UnitGroup.FoeBullet } bullet)
            targetUnit = bullet.findRangeNearestTarget(_target == LocusTargetType.Hero ? UnitGroup.Hero : UnitGroup.Foe);
        if (!_canHoming)
            return;

        _currentHomingInterval += dt;
        if (_currentHomingInterval >= _homingInterval)
        {
            // Time beyond the interval is dropped: an update turns once at most, however long it
            // took.
            _currentHomingInterval = 0;
            if (_homingTargetVec != Vector2.Zero)
                updateHomingRadian();
        }

        _currentHomingDelay += dt;
        // A duration of 0 sets no limit. The check follows the turn, so the update that reaches
        // the limit can still turn.
        if (_homingDuration > 0 && _currentHomingDelay >= _homingDuration)
            _canHoming = false;
    }

    public void updateVelocity()
    {
        _speedDirty = false;
        updateLinearVelocityWithAngle(_startRadian);
    }

    /// <summary>Turns by one step. It aims anew only after it has turned all the way.</summary>
    public void updateHomingRadian()
    {
        // With a step of 30° and 70° to go, the calls turn by 30°, 30° and 10°, and then aim anew.
        // The homing angle must not be negative, or Clamp throws.
        var step = Math.Clamp(_homingTargetRadian, -_homingRadian, _homingRadian);
        updateLinearVelocityWithAngle(DirectionOf(unit.getBodyVelocity()) + step);
        _homingTargetRadian -= step;
        if (FloatConvert.isAbsZero(_homingTargetRadian))
            homingTargetVec = _targetUnit?.damageCenter ?? _homingTargetVec;
    }

    public void updateLinearVelocityWithAngle(float angle)
    {
        unit.updateLinearVelocity(_speed, angle, false);
        if (unit.group is UnitGroup.HeroBullet or UnitGroup.FoeBullet)
        {
            unit.fixAngleByLinearVelocity();
        }
        else if (_needRotate && unit is Foe)
        {
            unit.updateScaleXByLinearVelocity();
            // This yields the slope against the horizontal: at 150° the sine is 0.5, fromUpright
            // is 60°, and 30° remain. scaleX gives it its sign, so it has to be updated first.
            var fromUpright = FloatConvert.toAngle(MathF.Acos(Math.Clamp(MathF.Sin(angle), -1, 1)));
            unit.rotation = (90 - fromUpright) * unit.scaleX;
        }
    }

    public override void stop(bool dispose)
    {
        _targetUnit = null;
        base.stop(dispose);
    }
}
