/*
 * Picks a random direction, marks the band and waits there invisible and disarmed; then it appears
 * and dashes along the band. MarkBand computes the start and the speed in Prepare. In Stay the two
 * move events of "skill1" switch that speed on and off, and the clock ends the phase with the
 * animation. Over hides the mark and deletes the bullet.
 */
namespace Game.Battle;

/// <summary>An afterimage that marks a band through its place, at any angle, and dashes along it.</summary>
public sealed class Foe27Bullet1 : PhasedFoeBullet<Foe27Bullet1Status>
{
    /// <summary>Seconds between the two move events of the animation "skill1".</summary>
    private const float DashTime = 2 / 15f;

    /// <summary>From 60 degrees on the streak is hidden, because it is drawn flat. Only the afterimage is shown.</summary>
    private const float SteepSine = 0.866f;

    public event Action<Foe27Bullet1>? pushEvent;

    /// <summary>The band's angle in degrees.</summary>
    public float bulletAngle { get; private set; }

    public SkeletonAnimation? sa2 { get; private set; }

    public Vector2 speed { get; private set; }

    public override string zLayer => SortingLayer.Unit;

    public override bool IsPending => status == Foe27Bullet1Status.Prepare;

    protected override bool needAnimationEvent => true;

    protected override Foe27Bullet1Status FirstPhase => Foe27Bullet1Status.Prepare;

    protected override DamageType DamageType => DamageType.Multiple;

    protected override FixAngleType Turning => FixAngleType.Skeleton;

    public override void fixAngle(float radian, UnitNode node)
    {
        // The node is mirrored for directions to the left, so the angle is mirrored as well: 150
        // degrees becomes a mirrored node with sa2 at 30 degrees. Only sa2 is turned, and sa stays
        // level.
        var left = MathF.Cos(radian) < 0;
        node.scaleX = left ? -1 : 1;
        sa2?.rotation = FloatConvert.toAngle(left ? MathF.PI - radian : radian);
    }

    protected override void popNode()
    {
        base.popNode();
        sa2 = node.PutFigure("enemy27", Vector2.Zero, SortingLayer.UnitEffect, sorted: true);
        sa2?.scaleX = -1; // foes are drawn looking to the left
    }

    protected override void pushNode()
    {
        // popNode puts a new figure on the node each time, so it has to go before the node is
        // given back.
        sa2?.removeFromParent();
        sa2 = null;
        base.pushNode();
    }

    protected override void pushExtraParts(bool dispose)
    {
        // Raised before the base call, which resets the phase, so handlers still see the status in
        // which the bullet ended.
        pushEvent?.Invoke(this);
        base.pushExtraParts(dispose);
    }

    protected override void EnterPhase(Foe27Bullet1Status phase)
    {
        switch (phase)
        {
            case Foe27Bullet1Status.Prepare:
                MarkBand();
                break;
            case Foe27Bullet1Status.Stay:
                Arm();
                visible = true;
                // Tests the angle as it was drawn, before MarkBand halves the vertical part. At 59
                // degrees the sine is 0.857 and sa is shown; at 60 it is just over the limit and
                // sa is hidden.
                sa?.setAlpha(MathF.Abs(MathF.Sin(FloatConvert.toRadian(bulletAngle))) < SteepSine ? 1 : 0);
                Clock.Start(playAnime("skill1", false));
                sa2?.setAnimation("skill2", false);
                break;
            case Foe27Bullet1Status.Over:
                warningObject.hideWarning();
                deleteDirty();
                break;
        }
    }

    protected override void UpdatePhase(float dt)
    {
        // Each phase leads to the next value of the enum. Over is the last, so it must not be
        // counted on.
        if (status != Foe27Bullet1Status.Over)
            GoOn(dt, status + 1);
    }

    protected override void AnimationEvent(AnimationTrack track, AnimationEvent happened)
    {
        if (status != Foe27Bullet1Status.Stay)
            return;

        // The distance covered is the speed times the time between the two events, so DashTime has
        // to match the animation.
        if (happened.Name == "atk.move.start")
            updateLinearVelocity(speed.Length(), Vector2Convert.radian(speed));
        else if (happened.Name == "atk.move.stop")
            removeLinearVelocity();
    }

    private void MarkBand()
    {
        moveType = UnitMoveType.Speed;
        Disarm();
        visible = false;
        bulletAngle = FloatConvert.toCCRandom01(360);
        var spot = bodyCenter;
        // Halving the vertical part makes steep bands shorter. With a moveRange of 6 the band is 6
        // long at 0 degrees and 3 long at 90.
        var way = FloatConvert.toV2(FloatConvert.toRadian(bulletAngle)) * new Vector2(1, 0.5f) * bulletConfig.moveRange;
        var back = -way / 2;
        speed = way / DashTime;

        // Moves the dash along its own line until neither end lies above the field.
        var excess = spot.Y + MathF.Abs(back.Y) - battleObject.edge.moveRect.FarY;
        // The dash starts half a band behind the spot. If the higher end is above the field, the
        // start moves down by the excess and sideways in proportion, which keeps the line. At 90
        // degrees with a band of 3, a spot at Y 4 and the edge at 5, the excess is 0.5, so the
        // dash runs from 2 to 5. A level band is not moved, as that would divide by zero.
        bodyCenter = spot + back - (excess > 0 && back.Y != 0 ? new Vector2(back.X * excess / back.Y, excess) : Vector2.Zero);

        Clock.Start(WarningTime);
        warningObject.rangeType = FoeRangeType.rect;
        warningObject.targetVec = spot;
        warningObject.showWarning(Clock.Length, way.Length());
    }
}

public enum Foe27Bullet1Status
{
    None,
    Prepare,
    Stay,
    Over,
}
