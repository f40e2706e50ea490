namespace Game.Battle;

/// <summary>
/// A slash that hurts only between the events that open and close an attack window, and each unit once per window.
/// </summary>
public abstract class WindowSlashBullet : OneAnimationBullet
{
    protected override string? Anime => instanceData.ani;

    protected override FixAngleType Turning => FixAngleType.SkeletonOnlyScaleX;

    protected override void AnimationEvent(AnimationTrack track, AnimationEvent happened)
    {
        if (happened.Name is StrikeBeat or "event.atk.start")
        {
            Arm();
        }
        else if (happened.Name == "event.atk.stop")
        {
            Disarm();
            _damageObject.deleteDamageUnit();
        }
    }
}

public sealed class SHBullet1 : WindowSlashBullet
{
    public override Vector2 fixtureOffset => new(0, size.Y / 2);
}

/// <summary>A slash that moves with the hero and reaches everybody who stands at his height.</summary>
public class JinGangBullet1 : WindowSlashBullet
{
    public override bool checkContactUnit(Unit unit) => InBand(unit.groundCenter) && base.checkContactUnit(unit);

    protected override void Place() => fixAngle(instanceData.locus?.radian ?? 0);

    protected override void Follow() => xy = sourceUnit.footCenter;
}

/// <summary>A slash that stays where it is created and hurts for its whole animation.</summary>
public sealed class JinGangBullet2 : JinGangBullet1
{
    protected override bool needAnimationEvent => false;

    protected override void Place()
    {
        base.Place();
        Arm();
    }

    protected override void Follow() { }
}
