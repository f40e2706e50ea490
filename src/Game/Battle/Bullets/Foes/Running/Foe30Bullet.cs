/*
 * Lets one clock time both halves of a nail's life: popExtraParts starts it with the animation's
 * length, and arriveTarget sets it back to zero. enableUpdate removes the bullet when that clock
 * runs out, whether or not it has arrived. Foe30PercentBullet differs only in passing its damage
 * through ByHealth.
 */
namespace Game.Battle;

/// <summary>A nail. It flies for at most the length of its animation, and lies as long again where it ended.</summary>
public class Foe30Bullet : LineBullet
{
    public Foe30BulletStatus status { get; private set; }

    protected override bool playsAtOnce => false;

    public override void arriveTarget()
    {
        // Only the first arrival counts; a repeated one would set the clock back again and keep
        // the nail lying longer.
        if (status != Foe30BulletStatus.Prepare)
            return;

        status = Foe30BulletStatus.Stay;
        Clock.Elapsed = 0;
        Disarm();
        removeLinearVelocity();
    }

    protected override void popExtraParts()
    {
        base.popExtraParts();
        status = Foe30BulletStatus.Prepare;
        Clock.Start(playAnime(instanceData.ani ?? "", false));
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        if (!Clock.Passed(dt))
            return;

        status = Foe30BulletStatus.Over;
        deleteDirty();
    }
}

public sealed class Foe30PercentBullet : Foe30Bullet
{
    public override UnitHurtParameters getHurtParameters(Unit unit) => ByHealth(base.getHurtParameters(unit));
}

public enum Foe30BulletStatus
{
    None,
    Prepare,
    Stay,
    Over,
}
