namespace Game.Battle;

/// <summary>
/// A weapon skill that starts an <see cref="EquipmentSkillAbility"/> on the hero, a new one each time. Many abilities only change
/// numbers: for them, the row's figure shows behind the hero that the skill has fired.
/// </summary>
public class EquipmentSkillTriggerAbilityByOnce : EquipmentSkillByOnce
{
    /// <summary>The share of its way to the hero that the figure covers in a second.</summary>
    private const float FollowRate = 12;

    private SkeletonAnimation? emblem;

    public virtual string? skillAbilityClassName => null;

    /// <summary>The ability's tag; null uses its class name.</summary>
    public virtual string? skillAbilityTag => null;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        emblem = hero.isNormal && SkillConfig.sa is { } figure ? KeepHiddenFigure(figure, SortingLayer.Ground) : null;
        emblem?.zOrder = GroundZorder.SkillFigure;
    }

    public override void update(float dt)
    {
        base.update(dt);
        if (emblem is { visible: true })
            emblem.xy = Vector2.Lerp(emblem.xy, hero.groundCenter, Math.Min(dt * FollowRate, 1));
    }

    public override void triggerEffect()
    {
        base.triggerEffect();
        if (emblem != null)
            PlayOnce(emblem, "skill1", hero.groundCenter, Facing);
        triggerSkillAbility();
    }

    public virtual void triggerSkillAbility()
    {
        if (skillAbilityClassName is { } className)
            StartAbility(className, skillAbilityTag ?? className);
    }
}
