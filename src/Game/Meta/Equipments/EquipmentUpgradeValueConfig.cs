/*
 * Defines which battle properties an equipment table may hold and how they grow.
 * EquipmentUpgradeConfig names this class for both its level table and its star table, each with
 * its own growth rule. Initialization applies the rule through the base class first and then makes
 * an exception for dodge; EquipmentUpgradeConfig later gives attack and health in the star table a
 * rule of their own.
 */
namespace Game.Meta;

/// <summary>The table of properties by level, or by stars, of a piece of equipment.</summary>
public sealed class EquipmentUpgradeValueConfig : UnitValueConfig
{
    /// <summary>The battle properties that equipment can raise.</summary>
    public static readonly string[] EffectKeys =
    [
        BattleProperty.Attack, BattleProperty.AttackRate, BattleProperty.IndependentAttackRate, BattleProperty.Health,
        BattleProperty.HealthRate, BattleProperty.IndependentHealthRate, BattleProperty.CritChance, BattleProperty.CritDamageRate,
        BattleProperty.AttackSpeed, BattleProperty.SkillDamageRate, BattleProperty.SkillCritChance, BattleProperty.SkillCritDamageRate,
        BattleProperty.HitFlyDamage, BattleProperty.HitFlyCount, BattleProperty.HitFlyRange, BattleProperty.SpeedRate,
        BattleProperty.NormalDamageRate, BattleProperty.FistDamageRate, BattleProperty.SwordDamageRate, BattleProperty.BladeDamageRate,
        BattleProperty.DotDamageRate, BattleProperty.DotTime, BattleProperty.Dodge, BattleProperty.StickDamageRate,
        BattleProperty.FistSkill1DamageRate, BattleProperty.FistSkill2DamageRate, BattleProperty.FistSkill3DamageRate,
        BattleProperty.SwordSkill1DamageRate, BattleProperty.SwordSkill2DamageRate, BattleProperty.SwordSkill3DamageRate,
        BattleProperty.BladeSkill1DamageRate, BattleProperty.BladeSkill2DamageRate, BattleProperty.BladeSkill3DamageRate,
        BattleProperty.StickSkill1DamageRate, BattleProperty.StickSkill2DamageRate, BattleProperty.StickSkill3DamageRate,
        BattleProperty.Skill1DamageRate, BattleProperty.Skill2DamageRate, BattleProperty.Skill3DamageRate,
    ];

    /// <summary>
    /// Hands out the one static array, not a copy, so a change by a caller would reach every table.
    /// </summary>
    public override string[] effectKeys => EffectKeys;

    /// <summary>
    /// The defaults multiply the cost with each step but add to the effects; a caller can pass
    /// other rules for both.
    /// </summary>
    public override void initialize(
        Dictionary<string, object?>? parameters,
        UnitCalculate costType = UnitCalculate.EffectMultiplyPow,
        UnitCalculate effectType = UnitCalculate.EffectAddMultiply)
    {
        // Must come before the dodge lookup, which works on the effects that the base class sets
        // up. A table without dodge is left as it is.
        base.initialize(parameters, costType, effectType);
        // Dodge is a chance: multiplied with each step, it would soon reach certainty.
        if (effects.TryGetValue(BattleProperty.Dodge, out var dodge))
            dodge.calType = UnitCalculate.EffectAddMultiply;
    }
}
