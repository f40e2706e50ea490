/*
 * Holds a property from the start of a counted ability, reading its type and value once, with no
 * preparing phase.
 */
namespace Game.Battle;

/// <summary>Raises a property for so many effects.</summary>
public class EquipmentSkillAbilityPropertyByCount : EquipmentSkillAbilityByCount
{
    public virtual string propertyType => "";

    public virtual float propertyValue => 0;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        HoldProperty(propertyType, propertyValue);
    }
}
