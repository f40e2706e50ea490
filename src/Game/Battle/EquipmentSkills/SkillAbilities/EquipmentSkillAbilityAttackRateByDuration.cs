namespace Game.Battle;

/// <summary>Raises the hero's attack for the skill's duration.</summary>
public class EquipmentSkillAbilityAttackRateByDuration : EquipmentSkillAbilityPropertyByDuration
{
    public override string propertyType => "attackRate";

    public override float propertyValue => (float)skillIns.instance.attackRateWithoutBullet;
}
