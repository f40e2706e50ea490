namespace Game.Battle;

/// <summary>A weapon skill that starts the ability <typeparamref name="T"/>.</summary>
public abstract class EquipmentSkillStarting<T> : EquipmentSkillTriggerAbilityByOnce where T : EquipmentSkillAbility
{
    public override string skillAbilityClassName => typeof(T).Name;
}
