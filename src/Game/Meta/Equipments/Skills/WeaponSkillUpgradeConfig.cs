/*
 * Defines the multipliers that a weapon gains by its stars, with a config for the values and a
 * data class that reads the present ones by key.
 */
namespace Game.Meta;

/// <summary>How the stars of a weapon multiply its skills, its hits that throw foes, and its damage over time.</summary>
public sealed class WeaponSkillUpgradeConfig : UnitConfig
{
    public static readonly UnitValueType[] Types = LevelTable.ByStars<WeaponSkillUpgradeValueConfig, WeaponSkillUpgradeValueData>();

    public override UnitValueType[] types => Types;
}

public sealed class WeaponSkillUpgradeValueConfig : UnitValueConfig
{
    /// <summary>
    /// Each key is repeated as a string in WeaponSkillUpgradeData, so both places must change
    /// together.
    /// </summary>
    public static readonly string[] EffectKeys = ["hitflyDamageRate", "skill1Rate", "skill2Rate", "skill3Rate", "dotRate"];

    public override string[] effectKeys => EffectKeys;
}

public sealed class WeaponSkillUpgradeValueData : UnitValueData;

public sealed class WeaponSkillUpgradeData : LevelData<WeaponSkillUpgradeConfig>
{
    public float hitflyDamageRate => Now("hitflyDamageRate");

    public float skill1Rate => Now("skill1Rate");

    public float skill2Rate => Now("skill2Rate");

    public float skill3Rate => Now("skill3Rate");

    public float dotRate => Now("dotRate");
}
