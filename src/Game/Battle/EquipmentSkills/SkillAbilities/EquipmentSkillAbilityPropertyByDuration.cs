namespace Game.Battle;

/// <summary>Raises a property for the skill's duration.</summary>
public class EquipmentSkillAbilityPropertyByDuration : EquipmentSkillAbilityByDuration
{
    public virtual string propertyType => "";

    public virtual float propertyValue => 0;

    public override void runStay() => HoldProperty(propertyType, propertyValue);
}
