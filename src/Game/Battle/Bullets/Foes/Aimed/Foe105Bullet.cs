/*
 * Two state machines work side by side. The phases Prepare, Stay and Over run on the clock, while
 * bulletStatus tells whether the body is moving and follows the events of the "atk1" animation.
 * During Prepare AimAt keeps the angle, the end of the band and the mark in step. Once Stay begins
 * the aim no longer changes, and the charge uses the last end point that was set.
 */
namespace Game.Battle;

/// <summary>A figure that marks a band towards the shot's target, may turn with the target, and charges along the band.</summary>
public sealed class Foe105Bullet : PhasedFoeBullet<Foe105BulletStatus>
{
    /// <summary>Turning speed in radians per second.</summary>
    private const float TurnSpeed = MathF.PI / 4;

    private Vector2 _targetPos;
    private float _radian;
    private float _currentMoveDelay;

    public Foe105BulletMoveStatus bulletStatus { get; private set; }

    public override string zLayer => SortingLayer.Unit;

    public override Vector2 fixtureOffset => new(0, size.Y / 2);

    public override bool IsPending => status == Foe105BulletStatus.Prepare;

    protected override bool needAnimationEvent => true;

    protected override Foe105BulletStatus FirstPhase => Foe105BulletStatus.Prepare;

    /// <summary>The direction of the charge. Without a target it is the direction that the foe faces.</summary>
    private float RadianToTarget => instanceData.targetUnit is { } target
        ? Vector2Convert.radian(bodyCenter, target.footCenter)
        : sourceUnit.isFaceRight ? 0 : MathF.PI;

    protected override DamageType DamageType => DamageType.MultipleOnce;

    protected override FixAngleType Turning => FixAngleType.SkeletonOnlyScaleX;

    protected override void popNode()
    {
        base.popNode();
        node.anchorPoint = new Vector2(0.5f, 0);
    }

    protected override void EnterPhase(Foe105BulletStatus phase)
    {
        switch (phase)
        {
            case Foe105BulletStatus.Prepare:
                WindUp();
                break;
            case Foe105BulletStatus.Stay:
                Arm();
                // The clock gets the animation's plain length, so the animation has to run at rate
                // 1 for both to end together.
                timeScaleRate = 1;
                Clock.Start(playAnime("atk1", false));
                break;
            case Foe105BulletStatus.Over:
                warningObject.hideWarning();
                deleteDirty();
                break;
        }
    }

    protected override void UpdatePhase(float dt)
    {
        if (status == Foe105BulletStatus.Prepare && instanceData.followWarning)
        {
            // The remainder picks the shorter way round. From 3.0 to a target at -3.0 the plain
            // difference is -6.0, but the turn becomes about +0.28, across pi. With a dt of 0.1
            // the clamp then allows about 0.08 of it.
            var turn = MathF.IEEERemainder(RadianToTarget - _radian, MathF.Tau);
            AimAt(MathF.IEEERemainder(_radian + Math.Clamp(turn, -TurnSpeed * dt, TurnSpeed * dt), MathF.Tau));
        }

        // Relies on the order of the enum: Prepare, Stay, Over. The check keeps the status from
        // running past Over.
        if (status != Foe105BulletStatus.Over)
            GoOn(dt, status + 1);
    }

    protected override void fixUpdateState(float dt)
    {
        base.fixUpdateState(dt);
        if (bulletStatus != Foe105BulletMoveStatus.Start)
            return;

        // Ends the charge if the animation has not done so earlier. The time is tested before dt
        // is added: with a time of 0.25 and steps of 0.1, the fourth step stops it.
        if (_currentMoveDelay >= bulletConfig.time)
            StopCharge();
        _currentMoveDelay += dt;
    }

    protected override void AnimationEvent(AnimationTrack track, AnimationEvent happened)
    {
        switch (happened.Name)
        {
            case "atk.move.start":
                (bulletStatus, _currentMoveDelay) = (Foe105BulletMoveStatus.Start, 0);
                updateLinearVelocity(bulletConfig.speed, _targetPos);
                break;
            case "atk.move.stop":
                StopCharge();
                break;
            case "event.atk.start":
                warningObject.hideWarning(anime: false);
                break;
            case "event.atk.stop":
                Disarm();
                break;
        }
    }

    private void WindUp()
    {
        // The order matters: AimAt sets the angle that the facing is taken from, and the clock
        // must be started before its Length is used for the animation and the mark.
        moveType = UnitMoveType.Speed;
        AimAt(RadianToTarget);
        fixAngle(MathF.Cos(_radian) < 0 ? MathF.PI : 0);
        SortFigure();
        Disarm();
        Clock.Start(bulletConfig.warningTime);
        PlayFor(bulletConfig.ani, Clock.Length);
        warningObject.rangeType = FoeRangeType.rect;
        warningObject.showWarning(Clock.Length, bulletConfig.range);
    }

    private void AimAt(float radian)
    {
        _radian = radian;
        // The far end of the band, which serves both as the end of the mark and as the goal of the
        // charge.
        warningObject.targetVec = _targetPos = bodyCenter + FloatConvert.toV2(radian) * bulletConfig.range;
    }

    private void StopCharge()
    {
        bulletStatus = Foe105BulletMoveStatus.Stop;
        removeLinearVelocity();
    }
}

public enum Foe105BulletStatus
{
    None,
    Prepare,
    Stay,
    Over,
}

public enum Foe105BulletMoveStatus
{
    None,
    Start,
    Stop,
}
