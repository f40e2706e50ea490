namespace Game.Battle;

/// <summary>A weapon skill that starts an <see cref="EquipmentSkillAbility"/> on the hero, a new one each time.</summary>
public class EquipmentSkillTriggerAbilityByOnce : EquipmentSkillByOnce
{
    public virtual string? skillAbilityClassName => null;

    /// <summary>The ability's tag; null uses its class name.</summary>
    public virtual string? skillAbilityTag => null;

    public override void triggerEffect()
    {
        base.triggerEffect();
        triggerSkillAbility();
    }

    public virtual void triggerSkillAbility()
    {
        if (skillAbilityClassName is { } className)
            StartAbility(className, skillAbilityTag ?? className);
    }
}
