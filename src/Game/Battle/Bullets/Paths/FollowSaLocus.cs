using System.Globalization;

namespace Game.Battle;

/// <summary>
/// A winding path to a unit. It follows a bone of an animated figure, which is stretched so that it ends at the target.
/// </summary>
public class FollowSaLocus : ChaseLocus
{
    private const float ShareWithoutTarget = 0.75f;
    private const float Near = 0.5f;

    private SkeletonAnimation? _locusSa;

    protected override Vector2 Own => unit.bodyCenter;

    protected override Vector2 PointOf(Unit target) => target.bodyCenter;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        _locusSa = Way.locusSa is { } figure ? SkeletonAnimation_Init.getSkeletonAnimation(figure) : null;
        if (_locusSa == null)
            return;

        unit.parentNode.addChild(_locusSa);
        _locusSa.xy = unit.bodyCenter;
        var drawn = Way.locusAniMax < 1 ? 1 : IntConvert.toCCRandomIndex(Way.locusAniMax) + 1;
        _locusSa.setAnimation("locus" + drawn.ToString(CultureInfo.InvariantCulture), false);
        if (_targetUnit != null)
            _targetVec = PointOf(_targetUnit);
        else if (Way.targetUnit == null)
            _targetVec = _locusSa.xy + FloatConvert.toV2(Way.radian) * (Way.locusDis * ShareWithoutTarget);
        updateTrans();
    }

    public override void fixedUpdate(float dt)
    {
        if (_over)
            return;

        if (_locusSa == null)
        {
            _over = true; // without a drawn way it is there at once
            unit.arriveTarget(this);
            return;
        }

        var before = unit.bodyCenter;
        unit.bodyCenter = _locusSa.getBonePosition(unit.parentNode, Way.followBone);
        if (unit.bodyCenter != before)
            unit.fixAngle(DirectionOf(unit.bodyCenter - before));
        if (Watches())
        {
            _targetVec = PointOf(_targetUnit!);
            updateTrans();
            return;
        }

        updateTrans();
        ArriveWithin(Near);
    }

    public override void stop(bool dispose)
    {
        INodeChild.removeFromParent(ref _locusSa);
        base.stop(dispose);
    }

    /// <summary>Stretches and turns the drawn path towards the target, and sets the time for it.</summary>
    private void updateTrans()
    {
        var way = _targetVec - _locusSa!.xy;
        var distance = way.Length();
        if (distance <= 0)
            return;

        _locusSa.scale = distance / Way.locusDis;
        _locusSa.timeScale = Way.locusTime / (distance / _speed);
        _locusSa.rotation = FloatConvert.toAngle(DirectionOf(way));
    }
}
