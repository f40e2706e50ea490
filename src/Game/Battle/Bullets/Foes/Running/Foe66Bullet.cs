namespace Game.Battle;

/// <summary>A gust that drags a trail and fades where it ends.</summary>
public class Foe66Bullet : LineBullet
{
    private SkeletonAnimation? _twSa;

    /// <summary>
    /// Seconds until the trail is removed; null for a trail without an animation, which is removed with the bullet.
    /// </summary>
    private float? trailLeft;

    public Foe66BulletStatus status { get; private set; }

    /// <summary>The attack's mark. The attack's last shot gets it, and hides it at the end.</summary>
    public UnitWarningObject? warningObject { get; set; }

    protected override bool playsAtOnce => false;

    protected override FixAngleType Turning => FixAngleType.SkeletonOnlyScaleX;

    public override void arriveTarget()
    {
        if (status != Foe66BulletStatus.Stay)
            return;

        status = Foe66BulletStatus.StayOver;
        Clock.Start(FadeSeconds);
        HideWarning();
        removeLinearVelocity();
        Disarm();
    }

    protected override void popExtraParts()
    {
        base.popExtraParts();
        status = Foe66BulletStatus.Stay;
        playAnime(instanceData.ani ?? "", false);
        _twSa = parentNode.PutFigure(bulletConfig.sa, bodyCenter, zLayer);
        if (_twSa == null)
            return;

        _twSa.scale = sa?.scale ?? 1;
        _twSa.rotation = FloatConvert.toAngle(instanceData.locus?.radian ?? 0);
        if (instanceData.ani is "ammo1" or "ammo2")
            trailLeft = _twSa.runRemoveActionByAnimationAsINode($"tuowei{instanceData.ani[^1]}");
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        if ((trailLeft -= dt) <= dt)
            _twSa = null;
        if (active)
            _twSa?.xy = bodyCenter;
        if (status != Foe66BulletStatus.StayOver)
            return;

        FadeOut();
        if (!Clock.Passed(dt))
            return;

        status = Foe66BulletStatus.Over;
        deleteDirty();
    }

    protected override void pushExtraParts(bool dispose)
    {
        if (trailLeft == null)
            _twSa?.removeFromParent();
        _twSa = null;
        HideWarning();
        base.pushExtraParts(dispose);
    }

    private void HideWarning()
    {
        warningObject?.hideWarning();
        warningObject = null;
    }
}

public sealed class Foe66PercentBullet : Foe66Bullet
{
    public override UnitHurtParameters getHurtParameters(Unit unit) => ByHealth(base.getHurtParameters(unit));
}

public enum Foe66BulletStatus
{
    None,
    Stay,
    StayOver,
    Over,
}
