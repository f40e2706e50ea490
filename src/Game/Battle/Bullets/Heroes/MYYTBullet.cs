/*
 * Waits briefly at its start and then follows its target until it is near enough to hit. The hit
 * comes from a distance test in enableUpdate rather than from contact, as EnterPhase disarms the
 * bullet and does not arm it again. A hit damages the target, drops the row's second bullet on it
 * and deletes this one, while arriveTarget adds no hit of its own and just ends the flight.
 */
namespace Game.Battle;

/// <summary>Flies to a unit on a winding path, hits it and drops another bullet on it.</summary>
public class MYYTBullet : Bullet
{
    private const float Near = 0.5f;

    public MYYTBulletStatus status
    {
        get => Phase.Current;
        private set => Phase.Enter(value);
    }

    private Phases<MYYTBulletStatus> Phase => field ??= new(EnterPhase, Clock);

    protected override bool playsAtOnce => false;

    protected override DamageType DamageType => DamageType.None;

    protected override FixAngleType Turning => FixAngleType.SkeletonOnlyScaleX;

    public override void arriveTarget()
    {
        base.arriveTarget();
        removeSkillByTag(Tag.Locus);
        deleteDirty();
    }

    /// <summary>Drops the `dropout` of the bullet's row on a unit.</summary>
    public void createBullet(HealthUnit? unit)
    {
        // A target that is no HealthUnit comes in as null, and a row may have no dropout; either
        // way no second bullet is created.
        if (unit == null || bulletConfig.dropout is not { } dropout)
            return;

        unitMgr.createHeroBullet(new BulletInstanceData(dropout, instanceData.sourceUnit, unit.getHurtXY(parentNode))
        {
            attackRate = instanceData.dropoutRate,
            targetUnit = unit,
        });
    }

    protected override void popExtraParts()
    {
        base.popExtraParts();
        moveType = UnitMoveType.Position;
        status = MYYTBulletStatus.Prepare;
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        if (status == MYYTBulletStatus.Prepare)
        {
            if (Clock.Passed(dt))
                status = MYYTBulletStatus.Move;
        }
        else if (activeSelf && instanceData.targetUnit is { active: true } target && Vector2.Distance(bodyCenter, target.bodyCenter) < Near)
        {
            // createBullet reads this bullet's instanceData and parentNode, so it runs before
            // deleteDirty.
            triggerTargetDamage(target);
            createBullet(target as HealthUnit);
            deleteDirty();
        }
    }

    private void EnterPhase(MYYTBulletStatus phase)
    {
        if (phase == MYYTBulletStatus.Prepare)
        {
            Disarm();
            playAnime(bulletConfig.ani, true);
            Clock.Start(0.1f);
            // A speed of 0 sets only the direction, which is 0 radians without a locus.
            updateLinearVelocity(0, instanceData.locus?.radian ?? 0);
        }
        else
        {
            startLocus(nameof(FollowSaLocus));
        }
    }
}

public enum MYYTBulletStatus
{
    Prepare = 0,
    Move = 1,
}
