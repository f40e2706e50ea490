/*
 * Runs a wave through two phases that are timed by one shared clock. popExtraParts sets the damage
 * interval and enters Stay, in which the wave is armed and follows its locus for the row's time.
 * When the clock passes, enableUpdate switches to Disappear; EnterPhase then disarms the wave and
 * restarts the clock for the fade, at whose end the bullet is deleted.
 */
namespace Game.Battle;

/// <summary>A wave that flies straight on, repeatedly hurts everybody inside it, and fades.</summary>
public class FGBullet : Bullet
{
    public FGBulletStatus status => Phase.Current;

    protected override bool playsAtOnce => false;

    protected virtual float DrawnWidth => 4.4f;

    protected virtual string LocusClass => nameof(LineLocus);

    private Phases<FGBulletStatus> Phase => field ??= new(EnterPhase, Clock);

    protected override DamageType DamageType => DamageType.MultipleTimes;

    protected override FixAngleType Turning => FixAngleType.SkeletonOnlyScaleX;

    protected override void popNode()
    {
        base.popNode();
        DrawOn(SortingLayer.GroundEffect); // as wide as a chief, and several may pass him at a time
        // Scales the figure to the bullet's width: with the default DrawnWidth, a size.X of 8.8
        // gives a scale of 2.
        sa?.scale = size.X / DrawnWidth;
    }

    protected override void popExtraParts()
    {
        base.popExtraParts();
        _damageObject.damageFrequency = bulletConfig.interval;
        moveType = UnitMoveType.Position;
        Phase.Enter(FGBulletStatus.Stay);
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        if (status == FGBulletStatus.Disappear)
            FadeOut();
        if (!Clock.Passed(dt))
            return;

        if (status == FGBulletStatus.Stay)
            Phase.Current = FGBulletStatus.Disappear;
        else
            deleteDirty();
    }

    private void EnterPhase(FGBulletStatus phase)
    {
        if (phase == FGBulletStatus.Disappear)
        {
            Clock.Start(FadeSeconds);
            Disarm();
            return;
        }

        Clock.Start(bulletConfig.time);
        playAnime("skill1", true);
        Arm();
        startLocus(LocusClass);
    }
}

public enum FGBulletStatus
{
    None = 0,
    Appear = 1,
    Stay = 2,
    Disappear = 3,
}
