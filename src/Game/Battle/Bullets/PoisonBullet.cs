/*
 * Ties a PoisonPool to the life of the bullet: the pool is made on creation, prepared and opened
 * when the bullet is popped, advanced after the base in each update, and stopped when the bullet
 * is pushed.
 */
namespace Game.Battle;

/// <summary>A pool of poison that repeatedly hurts everybody who stands in it.</summary>
public class PoisonBullet : Bullet
{
    private PoisonPool pool = null!;

    public PoisonBulletStatus status => pool.Status;

    public override string zLayer => SortingLayer.GroundEffect;

    protected override bool playsAtOnce => false;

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
        pool.Open();
    }

    protected override void pushExtraParts(bool dispose)
    {
        // Sets the status to None, in which further updates of the pool do nothing.
        pool.Stop();
        base.pushExtraParts(dispose);
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        pool.Update(dt);
    }
}

public enum PoisonBulletStatus
{
    None = 0,
    Appear = 1,
    Stay = 2,
    Disappear = 3,
    Over = 4,
}
