namespace Game.Battle;

/// <summary>Chases a unit. If the unit leaves the field, the path ends at its last place.</summary>
public abstract class ChaseLocus : Locus
{
    private Unit? watched;

    protected float _speed { get; private set; }

    protected Vector2 _targetVec { get; set; }

    protected bool _over { get; set; }

    /// <summary>The chased unit, as long as it can be hit.</summary>
    protected Unit? _targetUnit => watched;

    /// <summary>The point of the moving unit that should reach the target.</summary>
    protected abstract Vector2 Own { get; }

    protected abstract Vector2 PointOf(Unit target);

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        _over = false;
        _speed = Way.calSpeedByMoveTime ? Math.Max(Vector2.Distance(Own, Way.targetVec) / Way.moveTime, Way.speed) : Way.speed;
        if (Way.targetUnit is { assailable: true } target)
        {
            watched = target;
            target.pushAction += OnTargetGone;
        }
        else
        {
            _targetVec = Way.targetUnit?.xy ?? Way.targetVec;
        }
    }

    public override void stop(bool dispose)
    {
        Unwatch();
        base.stop(dispose);
    }

    /// <returns>Whether there is still a unit to chase.</returns>
    protected bool Watches()
    {
        if (watched is { assailable: false })
            OnTargetGone(watched);
        return watched != null;
    }

    /// <summary>Flies towards a point; if a time step is given, not beyond it.</summary>
    protected void FlyTo(Vector2 point, float dt = 0)
    {
        var way = point - Own;
        unit.updateLinearVelocity(dt > 0 ? Math.Min(_speed, way.Length() / dt) : _speed, DirectionOf(way));
    }

    protected void ArriveWithin(float distance)
    {
        if (Vector2.Distance(Own, _targetVec) >= distance)
            return;

        _over = true;
        unit.arriveTarget(this);
    }

    private void OnTargetGone(Unit target)
    {
        _targetVec = target.xy;
        Unwatch();
    }

    private void Unwatch()
    {
        watched?.pushAction -= OnTargetGone;
        watched = null;
    }
}
