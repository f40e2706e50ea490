namespace Game.Battle;

/// <summary>Orbits a unit's feet. If the unit leaves the field, it stands still.</summary>
public abstract class OrbitLocus : Locus
{
    private float _radian;
    private float _speed;
    private bool _over;

    /// <summary>Half the width and height of the orbit.</summary>
    protected abstract Vector2 Axes { get; }

    /// <summary>Radians per second. Read once, at the start.</summary>
    protected abstract float TurnSpeed();

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        (_over, _radian, _speed) = (false, Way.startRadian, TurnSpeed());
    }

    public override void enableUpdate(float dt)
    {
        _over |= Way.targetUnit is not { active: true };
        if (_over)
            return;

        _radian += _speed * dt;
        unit.footCenter = Way.targetUnit!.footCenter + FloatConvert.toV2(_radian) * Axes;
    }
}

/// <summary>A circular orbit. The path's speed is that along the circle.</summary>
public sealed class RoundCircleLocus : OrbitLocus
{
    protected override Vector2 Axes => new(Way.targetRange);

    protected override float TurnSpeed() => Way.targetRange > 0 ? Way.speed / Way.targetRange : 0;
}

/// <summary>
/// An elliptical orbit, twice as wide as high. The path's speed is in radians per second; if it is 0, the orbit covers its target
/// angle in its move time.
/// </summary>
public sealed class RoundEllipseLocus : OrbitLocus
{
    protected override Vector2 Axes => new(2 * Way.targetRange, Way.targetRange);

    protected override float TurnSpeed() =>
        DrawSense() * (FloatConvert.isZero(MathF.Abs(Way.speed)) && Way.moveTime > 0 ? Way.targetRadian / Way.moveTime : Way.speed);
}

/// <summary>
/// A flat spiral around its starting point or its foe's hand. It is widest after half of its time, then narrows again.
/// </summary>
public sealed class RoundEllipseLocus1 : Locus
{
    private const float MinRadius = 1.3f;
    private const float Widening = 1.3f;

    private float speed;
    private float radian;
    private float currentDelay;
    private Vector2 center;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        (currentDelay, speed, radian) = (0, Way.speed * DrawSense(), Way.startRadian);
        center = unit.sourceUnit is Foe foe ? foe.footCenter with { Y = foe.foeNode.getShootPos(foe.parentNode).Y } : unit.footCenter;
    }

    public override void enableUpdate(float dt)
    {
        currentDelay += dt;
        var x = Way.moveTime > 0 ? 2 * currentDelay / Way.moveTime : 0;
        var radius = Math.Max(Way.targetRange * (2 * x - x * x), MinRadius) * Widening;
        radian += speed / radius * dt;
        unit.footCenter = center + FloatConvert.toV2(radian) * new Vector2(radius, radius / 2);
    }
}
