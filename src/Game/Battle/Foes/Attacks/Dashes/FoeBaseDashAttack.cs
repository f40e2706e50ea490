namespace Game.Battle;

/// <summary>The foe charges, or leaps, along the ground that it has marked, and hits whom it meets on its way.</summary>
public abstract class FoeBaseDashAttack : FoeAttack
{
    private const float QuarterTurn = MathF.PI / 2;

    private bool _bulletDirty;

    /// <summary>Hits can launch the foe into the air again after the charge.</summary>
    public virtual bool needEnableHitfly => true;

    protected float _speed { get; set; }

    protected float _distance { get; set; }

    protected Vector2 _targetPos { get; private set; }

    /// <summary>The bullet that hits others during the charge.</summary>
    protected MeleeBullet? _meleeBullet { get; private set; }

    public override void prepare()
    {
        _bulletDirty = false;
        base.prepare();
    }

    public override void updateStayAction(float dt)
    {
        base.updateStayAction(dt);
        if (!_bulletDirty)
            return;

        _bulletDirty = false;
        deleteBullet();
    }

    public override void atkMoveStart()
    {
        base.atkMoveStart();
        if (_speed > 0)
            enemy.updateLinearVelocity(_speed, _targetPos);
        else
            enemy.removeLinearVelocity();
    }

    public override void atkMoveStop()
    {
        base.atkMoveStop();
        _bulletDirty = true;
        enemy.removeLinearVelocity();
        warningObject.hideWarning();
        if (needEnableHitfly)
            enemy.disableHitFlyByState = false;
    }

    public override void FoeMoveObject_UpdateStay(float dt) => enemy.updateLinearVelocity(_speed, _targetPos);

    public override void eventAtkTrigger() => StartHitting(1);

    public override void WillExit(State? next, bool disposed)
    {
        deleteBullet();
        base.WillExit(next, disposed);
    }

    public virtual void deleteBullet()
    {
        if (_meleeBullet is { activeSelf: true })
            _meleeBullet.deleteDirty();
        _meleeBullet = null;
    }

    /// <summary>Hits whom the foe touches, for the rest of the strike.</summary>
    protected void StartHitting(double damageRate)
    {
        deleteBullet();
        _meleeBullet = createMeleeBullet(Math.Max(0, Clock.Length - Clock.Elapsed), DamageType.MultipleOnce, false, damageRate);
    }

    /// <param name="steepest">The smallest angle between the way and the vertical, in radians.</param>
    /// <param name="away">Away from the target.</param>
    protected void Aim(float steepest, bool away = false)
    {
        var start = enemy.footCenter;
        var way = (attackTarget ?? enemy).footCenter - start;
        var radian = FromUpright(away ? MathF.Atan2(-way.Y, -way.X) : MathF.Atan2(way.Y, way.X), steepest);
        var end = start + _distance * FloatConvert.toV2(radian);
        _targetPos = battleObject.edge.moveRect.Contains(end) ? end : OntoEdge(battleObject.edge.moveRect, start, end);
    }

    private static float FromUpright(float radian, float steepest)
    {
        var upright = radian > 0 ? QuarterTurn : -QuarterTurn;
        var slant = radian - upright;
        return upright + (slant > 0 ? Math.Max(steepest, slant) : -Math.Max(steepest, -slant));
    }

    /// <summary>An end at the same distance from the start, on the upper or lower edge of the field.</summary>
    private Vector2 OntoEdge(Rect field, Vector2 start, Vector2 end)
    {
        if (_distance <= 0)
            return start;

        var down = start.Y > end.Y;
        var rise = Math.Clamp((down ? start.Y - field.Y : field.FarY - start.Y) / _distance, -1, 1);
        var way = new Vector2((start.X > end.X ? -1 : 1) * MathF.Sqrt(1 - rise * rise), down ? -rise : rise);
        return start + _distance * way;
    }
}
