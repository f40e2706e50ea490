namespace Game.Battle;

/// <summary>After a unit. When that is gone, to where it was last; only then it arrives.</summary>
public abstract class ChaseLocus : Locus
{
    private Unit? watched;

    protected float _speed { get; private set; }

    protected Vector2 _targetVec { get; set; }

    protected bool _over { get; set; }

    /// <summary>Whom it is after, for as long as that one can be hit.</summary>
    protected Unit? _targetUnit => watched;

    /// <summary>The point of its own unit that counts.</summary>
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

    /// <returns>Whether there is still somebody to chase.</returns>
    protected bool Watches()
    {
        if (watched is { assailable: false })
            OnTargetGone(watched);
        return watched != null;
    }

    /// <summary>Flies at a point; with a step, no farther than that point.</summary>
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
        if (watched != null)
            watched.pushAction -= OnTargetGone;
        watched = null;
    }
}
