/*
 * Supplies the data of caps that have no logic of their own: each names the property to raise, and
 * some also override the amount, while the rest keep the amount inherited from
 * EquipmentCapByProperty.
 */
namespace Game.Battle;

// The caps that consist of a property and an amount.

public class EquipmentCapByAttackRate : EquipmentCapByProperty
{
    public override string propertyType => "attackRate";
}

public class EquipmentCapByESkill1 : EquipmentCapByProperty
{
    public override string propertyType => "skill1DamageRate";
}

public class EquipmentCapByESkill2 : EquipmentCapByProperty
{
    public override string propertyType => "skill2DamageRate";
}

public class EquipmentCapByESkill3 : EquipmentCapByProperty
{
    public override string propertyType => "skill3DamageRate";
}

public class EquipmentCapByHealth : EquipmentCapByProperty
{
    public override string propertyType => "health";

    /// <summary>
    /// A flat amount taken from the count, where healthRate below takes a rate.
    /// </summary>
    public override float propertyValue => cap.actualCount;
}

public class EquipmentCapByHealthRate : EquipmentCapByProperty
{
    public override string propertyType => "healthRate";

    public override float propertyValue => cap.actualARate;
}

/// <summary>
/// Differs from its base only in the extra-rate flag. HealthAndPropertyCap builds on it, so a
/// change here also reaches the caps that pair health with a second property.
/// </summary>
public class EquipmentCapByTotalHealthRate : EquipmentCapByHealthRate
{
    public override bool isExtraRate => true;
}

public class EquipmentCapByHitflyDamage : EquipmentCapByProperty
{
    public override string propertyType => "hitFlyDamage";
}

public class EquipmentCapByMultiDotDamageRate : EquipmentCapByProperty
{
    public override string propertyType => "multiDotDamageRate";

    public override float propertyValue => cap.actualARate;
}

public class EquipmentCapByNormalDamage : EquipmentCapByProperty
{
    public override string propertyType => "normalDamageRate";
}
