/*
 * Extends the add and remove steps of the property cap, so that a second bonus, skillDamageRate,
 * follows the dodge bonus whenever it is given or withdrawn.
 */
namespace Game.Battle;

/// <summary>Raises the chance to dodge; at high levels also the damage of skills.</summary>
public class EquipmentCapByDodge : EquipmentCapByProperty
{
    public override string propertyType => "dodge";

    private float SkillDamage => cap.upData.Now("skillDamageRate");

    public override void addProperty()
    {
        base.addProperty();
        SetSkillDamage(SkillDamage);
    }

    public override void removeProperty()
    {
        base.removeProperty();
        SetSkillDamage(0);
    }

    private void SetSkillDamage(float rate)
    {
        // Levels without a skill bonus write nothing, neither when adding nor when removing.
        if (SkillDamage > 0)
            hero.setPropertyValue("skillDamageRate", tag, rate, source: BattlePropertySource.Education);
    }
}

public class EquipmentCapByDodge1 : EquipmentCapByDodge
{
    /// <summary>
    /// Takes the fixed rate instead of actualRate.
    /// </summary>
    public override float propertyValue => cap.actualARate;
}
