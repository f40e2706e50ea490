/*
 * Runs a foe's returning plates as a phase machine on top of RoamingBullet. Entering the field
 * assigns FirstPhase, EnterPhase starts the flight or timer of a phase, and UpdatePhase checks
 * each frame whether to leave it. Foe34Bullet owns the way out, the way home and the shadow, while
 * the subclasses fill in the stay through runStayAction and updateStay. They move the machine on
 * by assigning status, not by starting the flight home themselves.
 */
namespace Game.Battle;

/// <summary>
/// A plate that returns to its foe. Its body moves along the ground with a shadow; its figure flies at the shot's <c>offset</c>
/// above it.
/// </summary>
public abstract class Foe34Bullet : RoamingBullet<RoamingStatus>
{
    private const float ShadowWidth = 1.4f;
    private const int ShadowOrder = 101;
    private const float CatchRange = 1;

    public CCSprite? shadowSprite { get; private set; }

    public override string ignoreColliderName => Lowercase.LandBody;

    protected override RoamingStatus FirstPhase => RoamingStatus.Prepare;

    /// <summary>
    /// The end of the way out starts the stay, and the end of the way home ends the bullet. An
    /// arrival in Stay or Back changes nothing.
    /// </summary>
    public override void arriveTarget()
    {
        if (status == RoamingStatus.Prepare)
            status = RoamingStatus.Stay;
        else if (status == RoamingStatus.StayOver)
            status = RoamingStatus.Over;
    }

    public virtual void startShadow()
    {
        // A second sprite would overwrite the reference to the first, and stopShadow could then no
        // longer remove that one.
        if (shadowSprite != null)
            return;

        shadowSprite = CCSprite.sprite("ui://EducationOtherUI/shadow");
        node.addChild(shadowSprite);
        shadowSprite.zLayer = SortingLayer.Ground;
        shadowSprite.zOrder = ShadowOrder;
        // Fits the shadow to the body: a size of 2.8 gives a scale of 2.
        shadowSprite.scale = size.X / ShadowWidth;
        shadowSprite.xy = Vector2.Zero;
    }

    public virtual void stopShadow()
    {
        shadowSprite?.removeFromParent();
        // Clearing the reference lets startShadow create a new sprite later.
        shadowSprite = null;
    }

    protected abstract void runStayAction();

    protected abstract void updateStay(float dt);

    protected override void popExtraParts()
    {
        // Figure and shadow are set up before the base call, because that call enters the first
        // phase and so starts the flight.
        sa?.xy = instanceData.offset;
        startShadow();
        base.popExtraParts();
    }

    protected override void pushExtraParts(bool dispose)
    {
        stopShadow();
        base.pushExtraParts(dispose);
    }

    protected override void EnterPhase(RoamingStatus phase)
    {
        switch (phase)
        {
            case RoamingStatus.Prepare: Fly(nameof(LineLocus), instanceData.locus); break;
            case RoamingStatus.Stay: runStayAction(); break;
            case RoamingStatus.StayOver: FlyHome(); break;
            case RoamingStatus.Over: deleteDirty(); break;
        }
    }

    protected override void UpdatePhase(float dt)
    {
        // Back counts as part of the stay here, so updateStay must cope with both phases.
        if (status is RoamingStatus.Stay or RoamingStatus.Back)
            updateStay(dt);
        else if (status == RoamingStatus.StayOver && (!FoeIsThere || inRange(sourceUnit, CatchRange)))
            status = RoamingStatus.Over;
    }

    /// <summary>
    /// Keeps the speed of the way out, or 0 if the shot has no path. The angle points at the foe's
    /// feet at this moment, and targetUnit names the foe to follow from there.
    /// </summary>
    private void FlyHome() => Fly(nameof(FollowFootLocus), new LocusData
    {
        speed = instanceData.locus?.speed ?? 0,
        radian = Vector2Convert.radian(footCenter, sourceUnit.footCenter),
        targetUnit = sourceUnit,
        targetVec = sourceUnit.footCenter,
    });
}

/// <summary>Flies out, circles its foe for the shot's duration and flies home.</summary>
public sealed class Foe34CircleBullet : Foe34Bullet
{
    protected override void runStayAction()
    {
        Fly(nameof(RoundCircleLocus), WayAroundFoe());
        Clock.Start(instanceData.duration);
    }

    protected override void updateStay(float dt)
    {
        // Tested before the clock: without its foe the plate skips the way home and ends at once.
        if (!FoeIsThere)
            status = RoamingStatus.Over;
        else if (Clock.Passed(dt))
            status = RoamingStatus.StayOver;
    }
}

/// <summary>Flies out, spins there for a second and flies home.</summary>
public sealed class Foe34LineBullet : Foe34Bullet
{
    protected override void runStayAction()
    {
        // Stops the plate where the way out ended, so that it spins on the spot until the clock
        // runs out.
        removeLinearVelocity();
        Clock.Start(1);
    }

    protected override void updateStay(float dt)
    {
        if (Clock.Passed(dt))
            status = RoamingStatus.StayOver;
    }
}

/// <summary>
/// Bounces off the walls as often as the shot counts, bounces back the way it came and flies home. Its own layer meets only walls, so it
/// hurts with the hit box of its figure.
/// </summary>
public sealed class Foe34ReboundBullet : Foe34Bullet
{
    /// <summary>Several touches of a wall within this time, in seconds, count as one.</summary>
    private const float ContactDelay = 0.1f;

    private int _currentCount;
    /// <summary>
    /// Starts at the full delay, so that the first touch of a wall counts at once.
    /// </summary>
    private float _curContactDelay = ContactDelay;
    private MeleeBullet? _meleeBullet;

    public override UnitLayer originLayer => UnitLayer.FoeGroundBullet;

    public override bool needSkeletonBody => false;

    protected override RoamingStatus FirstPhase => RoamingStatus.Stay;

    public override void beginContactWithEdge(Contact2D contact)
    {
        base.beginContactWithEdge(contact);
        // Counts a touch only between the two body colliders, after the delay, while bouncing, and
        // if the shot has a path whose angle can be reflected.
        if (contact is not { colliderName: Lowercase.Body, otherColliderName: Lowercase.Body } || _curContactDelay < ContactDelay
            || status is not (RoamingStatus.Stay or RoamingStatus.Back) || instanceData.locus is not { } way)
            return;

        // Restarted before the reflection is computed, so a touch that yields no reflection also
        // blocks the next 0.1 seconds.
        _curContactDelay = 0;
        if (Edge.Reflect(footCenter, way.radian) is not { } reflected)
            return;

        // With a count of 3, touches one and two reflect the plate and the third moves Stay on to
        // Back. Back begins at 1, so two more touches lead to StayOver and the flight home.
        if (++_currentCount < instanceData.count)
            FlyOn(way, reflected);
        else
            status++;
    }

    protected override void popExtraParts()
    {
        base.popExtraParts();
        // A source that is not a HealthUnit yields no melee bullet, and the later uses then do
        // nothing.
        _meleeBullet = (sourceUnit as HealthUnit)?.createMeleeBullet(float.MaxValue, DamageType.Multiple, false, instanceAttackRate, sa);
        _meleeBullet?.instanceData.ignoreColliderName = ignoreColliderName;
    }

    protected override void pushExtraParts(bool dispose)
    {
        // The melee bullet may have ended already, so only an active one is deleted. The reference
        // is dropped either way.
        if (_meleeBullet is { active: true })
            _meleeBullet.deleteDirty();
        _meleeBullet = null;
        base.pushExtraParts(dispose);
    }

    protected override void EnterPhase(RoamingStatus phase)
    {
        base.EnterPhase(phase);
        if (phase != RoamingStatus.Back || instanceData.locus is not { } way)
            return;

        // The touch that caused the reversal counts as the first of the way back.
        _currentCount = 1;
        // The last reflection was never stored, so way.radian still holds the direction in which
        // the plate hit the wall. Its opposite leads back along the same line.
        FlyOn(way, Vector2Convert.radian(-FloatConvert.toV2(way.radian)));
    }

    protected override void runStayAction() => Fly(nameof(LineLocus), instanceData.locus);

    protected override void updateStay(float dt)
    {
        // Runs in each frame of Stay and Back, and so measures the time since the last counted
        // touch.
        _curContactDelay += dt;
        if (!FoeIsThere)
            status = RoamingStatus.Over;
    }

    private void FlyOn(LocusData way, float radian)
    {
        // This is the shot's own locus object, so the next bounce reads the current direction from
        // it.
        way.radian = radian;
        Fly(nameof(LineLocus), way);
    }
}
