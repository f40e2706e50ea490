namespace Game.Battle;

/// <summary>Lightning that stays on its target. Each strike event deals a third of the damage.</summary>
public sealed class JLDianmuBullet : OneAnimationBullet
{
    private const float DrawnForHeight = 1.5f;

    public override UnitHurtParameters getHurtParameters(Unit unit)
    {
        var parameters = base.getHurtParameters(unit);
        parameters.change /= 3;
        return parameters;
    }

    protected override void Place()
    {
        if (instanceData.targetUnit is Foe foe)
            scale = foe.foeConfig.basic.size.Y / DrawnForHeight;
    }

    protected override void Follow() => xy = LiveTarget?.footCenter ?? xy;

    protected override void OnStrike()
    {
        if (LiveTarget is { } target)
            triggerTargetDamage(target);
    }
}

/// <summary>Thunder that falls where its target stood, and hits the target wherever it is by then.</summary>
public class JLLeigongBullet : OneAnimationBullet
{
    protected override void Place() => xy = instanceData.targetUnit?.footCenter ?? RandomPointBeside(sourceUnit.footCenter);

    protected override void OnStrike()
    {
        if (instanceData.targetUnit is { } target && canTriggerHurt(target))
            triggerTargetDamage(target);
    }
}

/// <summary>Runs over the ground around the hero, and hits each unit that touches it once.</summary>
public sealed class JLSkill1Bullet : OneAnimationBullet
{
    protected override FixAngleType Turning => FixAngleType.None;

    protected override void Place()
    {
        DrawOn(SortingLayer.GroundEffect);
        xy = sourceUnit.footCenter;
        Arm();
    }
}
