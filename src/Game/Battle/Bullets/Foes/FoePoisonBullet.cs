namespace Game.Battle;

/// <summary>Marked ground on which a pool of poison opens. It repeatedly hurts everybody who stands in it.</summary>
public class FoePoisonBullet : FoeBaseBullet
{
    private PoisonPool pool = null!;
    private bool warns;

    /// <summary>One of <see cref="FoePoisonBulletStatus"/>: the warning, then those of the pool.</summary>
    public int status =>
        warns ? FoePoisonBulletStatus.Warning
        : pool.Status == PoisonBulletStatus.None ? FoePoisonBulletStatus.None
        : FoePoisonBulletStatus.Warning + pool.Status;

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
        var opening = pool.Status == PoisonBulletStatus.Appear;
        pool.Update(dt);
        if (opening && pool.Status == PoisonBulletStatus.Stay)
            warningObject.hideWarning();
        if (!warns || !Clock.Passed(dt))
            return;

        warns = false;
        Arm();
        pool.Open();
    }
}

public static class FoePoisonBulletStatus
{
    public const int None = 0;
    public const int Warning = 1;
    public const int Appear = 2;
    public const int Stay = 3;
    public const int Disappear = 4;
    public const int Over = 5;
}
