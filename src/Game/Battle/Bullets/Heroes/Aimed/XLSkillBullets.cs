namespace Game.Battle;

/// <summary>A sweep around the hero. Each "event.atk.start" of its animation hits every foe in reach.</summary>
public sealed class XLSkill1Bullet : OneAnimationBullet
{
    protected override void Place()
    {
        DrawOn(SortingLayer.UnitEffect);
        (xy, scaleX) = (sourceUnit.bodyCenter, SourceFacing);
    }

    protected override void AnimationEvent(AnimationTrack track, AnimationEvent happened)
    {
        if (happened.Name == "event.atk.start")
            HitFoesInEllipse();
    }
}

/// <summary>Falls on the foe with the greatest maximum health.</summary>
public sealed class XLSkill2Bullet : OneAnimationBullet
{
    public Foe? targetUnit { get; private set; }

    protected override void Place()
    {
        DrawOn(SortingLayer.UnitEffect);
        targetUnit = unitMgr.activeEnemies().OfType<Foe>().Where(canTriggerHurt).MaxBy(foe => foe.healthIns.maxHealth);
        xy = targetUnit?.footCenter ?? RandomPointBeside(sourceUnit.footCenter);
    }

    protected override void AnimationEvent(AnimationTrack track, AnimationEvent happened)
    {
        if (happened.Name == "event.atk.start1" && targetUnit != null)
            triggerTargetDamage(targetUnit);
    }
}

/// <summary>Strikes the shot's target from the ground below, and rises behind it.</summary>
public sealed class XLSkill4Bullet : JLLeigongBullet
{
    protected override string Anime => "skill";

    protected override void Place()
    {
        DrawOn(SortingLayer.GroundEffect);
        var beside = RandomPointBeside(sourceUnit.groundCenter);
        xy = LiveTarget?.groundCenter ?? beside;
    }
}
