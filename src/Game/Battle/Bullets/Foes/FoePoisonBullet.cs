/*
 * Shows a warning while the bullet is disarmed and its figure transparent, then arms it and opens
 * a PoisonPool, which runs the later phases. The flag warns covers the first part and pool.Status
 * the rest; status joins the two into one sequence. The pool object is made in prepareCreate and
 * prepared again in each popExtraParts.
 */
namespace Game.Battle;

/// <summary>Marked ground on which a pool of poison opens. It repeatedly hurts everybody who stands in it.</summary>
public class FoePoisonBullet : FoeBaseBullet
{
    private PoisonPool pool = null!;
    /// <summary>
    /// While this is set, status is Warning whatever the pool's own state is.
    /// </summary>
    private bool warns;

    /// <summary>The warning, then what the pool does.</summary>
    public FoePoisonBulletStatus status => pool.Status switch
    {
        _ when warns => FoePoisonBulletStatus.Warning,
        PoisonBulletStatus.Appear => FoePoisonBulletStatus.Appear,
        PoisonBulletStatus.Stay => FoePoisonBulletStatus.Stay,
        PoisonBulletStatus.Disappear => FoePoisonBulletStatus.Disappear,
        PoisonBulletStatus.Over => FoePoisonBulletStatus.Over,
        _ => FoePoisonBulletStatus.None,
    };

    public override string zLayer => SortingLayer.GroundEffect;

    protected override BulletType Shape => BulletType.Circle;

    protected override DamageType DamageType => DamageType.MultipleTimes;

    protected override void prepareCreate()
    {
        base.prepareCreate();
        pool = new PoisonPool(this);
    }

    protected override void popExtraParts()
    {
        base.popExtraParts();
        pool.Prepare(_damageObject);
        warns = true;
        Disarm();
        sa?.setAlpha(0);
        WarnHere();
    }

    protected override void pushExtraParts(bool dispose)
    {
        warns = false;
        pool.Stop();
        base.pushExtraParts(dispose);
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        // Read before the update to catch the one frame in which the pool goes from Appear to
        // Stay. The mark therefore remains visible while the pool is still opening.
        var opening = pool.Status == PoisonBulletStatus.Appear;
        pool.Update(dt);
        if (opening && pool.Status == PoisonBulletStatus.Stay)
            warningObject.hideWarning();
        // Once the warning is over, the clock is no longer asked, so the pool can't be opened
        // twice.
        if (!warns || !Clock.Passed(dt))
            return;

        warns = false;
        Arm();
        // Comes after pool.Update, so the pool gets its first update in the next frame.
        pool.Open();
    }
}

public enum FoePoisonBulletStatus
{
    None = 0,
    Warning = 1,
    Appear = 2,
    Stay = 3,
    Disappear = 4,
    Over = 5,
}
