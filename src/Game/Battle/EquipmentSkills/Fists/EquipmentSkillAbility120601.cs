/*
 * Gives the base class a property, an amount and a count, and calls triggerEffect once for each
 * normal attack that hits a foe. Other hits leave it untouched, because StruckFoe returns null for
 * them.
 */
namespace Game.Battle;

/// <summary>The hero's next normal attacks do more damage.</summary>
public class EquipmentSkillAbility120601 : EquipmentSkillAbilityPropertyByCount
{
    public override string propertyType => BattleProperty.NormalDamageRate;

    public override float propertyValue => skillIns.instance.finalMul;

    public override int maxCount => SkillConfig.triggerCount;

    public override void hurtFinalStopEvent(UnitHurtParameters ps)
    {
        if (StruckFoe(ps) != null)
            triggerEffect();
    }
}

public sealed class EquipmentSkillAbility120602 : EquipmentSkillAbility120601;

public sealed class EquipmentSkillAbility120603 : EquipmentSkillAbility120601;
