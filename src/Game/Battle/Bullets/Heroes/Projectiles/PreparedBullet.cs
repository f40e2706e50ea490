namespace Game.Battle;

/// <summary>Appears at its place, harmless, and then flies along its path until its first hit.</summary>
public abstract class PreparedBullet : HeroSkillBullet
{
    public PreparedBulletStatus status
    {
        get => Phase.Current;
        set => Phase.Enter(value);
    }

    protected virtual string LocusClass => nameof(LineLocus);

    protected float Heading => instanceData.locus?.radian ?? 0;

    private Phases<PreparedBulletStatus> Phase => field ??= new(EnterPhase, Clock);

    protected virtual void Prepare() => Play("skill1");

    protected virtual void FinishPreparing() => Play("skill2");

    protected virtual void UpdatePreparing(float dt)
    {
        if (Clock.Passed(dt))
            status++;
    }

    protected override void popExtraParts()
    {
        base.popExtraParts();
        moveType = UnitMoveType.Position;
        status = PreparedBulletStatus.Prepare;
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        if (status < PreparedBulletStatus.Move)
            UpdatePreparing(dt);
        else if (status == PreparedBulletStatus.Over && Clock.Passed(dt))
            deleteDirty();
    }

    private void EnterPhase(PreparedBulletStatus phase)
    {
        switch (phase)
        {
            case PreparedBulletStatus.Prepare:
                // Disarmed too, so that a foe who already overlaps the bullet begins a new contact when it sets out.
                Disarm();
                _damageObject.damageType = DamageType.None;
                updateLinearVelocity(0, Heading);
                Prepare();
                break;

            case PreparedBulletStatus.PrepareOver:
                FinishPreparing();
                break;

            case PreparedBulletStatus.Move:
                Arm();
                _damageObject.damageType = DamageType.Once;
                startLocus(LocusClass);
                break;

            case PreparedBulletStatus.Over:
                Play("skill4");
                break;
        }
    }
}

public sealed class WuShuangBullet1 : PreparedBullet;

public sealed class WuShuangBullet2 : PreparedBullet;

public sealed class WuShuangBullet3 : PreparedBullet;

/// <summary>Flies only with the shot's probability; otherwise it drops to the ground.</summary>
public sealed class LMSJBullet1 : PreparedBullet
{
    private const float DropSpeed = 9.984f;

    protected override void Prepare()
    {
        if (FloatConvert.toCCRandom01(1) < instanceData.probability)
            base.Prepare();
        else
            status = PreparedBulletStatus.Over;
    }

    protected override void AnimationEvent(AnimationTrack track, AnimationEvent happened)
    {
        if (happened.Name == "atk.move.start")
            updateLinearVelocity(DropSpeed, 1.5f * MathF.PI, fixAngle: false);
        else if (happened.Name == "atk.move.stop")
            removeLinearVelocity();
    }
}

/// <summary>
/// Prepares for exactly one second. Its skill may make it take a share of the foe's maximum health instead of hitting.
/// </summary>
public sealed class LiangYiBullet2 : PreparedBullet
{
    public override void triggerTargetDamageByESkill(Unit unit)
    {
        if (unit is Foe foe && instanceData.equipmentSkill is { } skill)
            foe.healthIns.changeCurrentHealth(-foe.healthIns.maxHealth * skill.skillIns.instance.finalRate);
    }

    protected override void Prepare()
    {
        sa?.timeScale = playAnime("skill1", false);
        Clock.Start(1);
    }

    protected override void FinishPreparing() => status = PreparedBulletStatus.Move;
}

public enum PreparedBulletStatus
{
    Prepare = 0,
    PrepareOver = 1,
    Move = 2,
    Over = 3,
}
