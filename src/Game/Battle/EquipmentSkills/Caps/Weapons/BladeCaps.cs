using static Game.Meta.WeaponCategory;

namespace Game.Battle;

// The caps of blades.

public sealed class EquipmentCapByBladeESkill1() : WeaponSkillCap(Blade, 1);

public sealed class EquipmentCapByBladeESkill1Cap1() : EquipmentCapByPropertyAndTriggerSkill(Blade, 1);

public sealed class EquipmentCapByBladeESkill2() : WeaponSkillCap(Blade, 2);

public sealed class EquipmentCapByBladeESkill2Cap2() : EquipmentCapByPropertyAndExtraDamage(Blade, 2);

public sealed class EquipmentCapByBladeESkill3() : WeaponSkillCap(Blade, 3);

public sealed class EquipmentCapByBladeESkill3Cap1() : EquipmentCapByPropertyAndTriggerSkill(Blade, 3);

public sealed class EquipmentCapByBladeESkill3Cap2() : EquipmentCapByPropertyAndTriggerSkill(Blade, 3, then: 1);

/// <summary>A chance that a hit of the first skill does a multiple of its damage in addition.</summary>
public sealed class EquipmentCapByBladeESkill1Cap2() : WeaponSkillCap(Blade, 1)
{
    public override void calRealChangeFinshByHurtParametersAction(UnitHurtParameters ps)
    {
        if (ps.bladeSkill && ps.bladeSkill1Source && FloatConvert.toCCRandom01(1) <= cap.config.probability)
            ps.changeReal(ps.realBaseAttack * cap.actualMul);
    }
}

/// <summary>The second skill leaves more layers of wounds.</summary>
public sealed class EquipmentCapByBladeESkill2Cap1() : WeaponSkillCap(Blade, 2)
{
    protected override void ChangeShot(BulletInstanceData shot) => shot.dotCount += cap.config.count;
}

/// <summary>While the hero stands in a danger mark, his strikes leave wounds.</summary>
public sealed class EquipmentCapByBladeCap1 : EquipmentCap
{
    public override void hurtUnitEvent(UnitHurtParameters ps)
    {
        if (hero.hasBlade && ps.IsNormalAttack && ps.targetUnit is Foe foe && InDanger)
            foe.triggerDotsByCount(weaponDots, cap.actualCount);
    }
}

/// <summary>A chance that the shots of one skill leave the weapon's wounds.</summary>
public abstract class WoundingShotCap(int slot) : EquipmentCap
{
    public override void createBulletByEquipmentSkillAction(EquipmentSkill skill, BulletInstanceData instanceData)
    {
        if (hero.hasBlade && skill.skillOrder == slot && FloatConvert.toCCRandom01(1) < cap.config.probability)
            instanceData.dots = weaponDots;
    }
}

public sealed class EquipmentCapByBladeCap2() : WoundingShotCap(1);

public sealed class EquipmentCapByBladeCap3() : WoundingShotCap(2);

public sealed class EquipmentCapByBladeCap4 : EquipmentCapByProperty
{
    public override string propertyType => BattleProperty.DotTime;

    public override float propertyValue => cap.actualTime;
}

/// <summary>Critical strikes on foes with wounds do more damage.</summary>
public sealed class EquipmentCapByBladeCap5 : EquipmentCap
{
    public override void beforeTriggerCriticalAction(UnitHurtParameters ps)
    {
        if (hero.hasBlade && ps.IsNormalAttackOnFoe && ps.targetUnit.isDot)
            ps.updateCrit(0, cap.actualMul);
    }
}

/// <summary>While the hero stands in a danger mark, his strikes have more critical chance.</summary>
public sealed class EquipmentCapByBladeCap6 : EquipmentCap
{
    public override void beforeTriggerCriticalAction(UnitHurtParameters ps)
    {
        if (hero.hasBlade && ps.IsNormalAttack && ps.targetUnit != null && InDanger)
            ps.updateCrit(cap.actualARate, 0);
    }
}

public sealed class EquipmentCapByBladeCap7() : EquipmentCapByARate(BattleProperty.MultiLayerDotDamageRate);

public sealed class EquipmentCapByBladeCap8 : EquipmentCapByMultiDotDamageRate;

public sealed class EquipmentCapByBladeCap9() : HealthAndPropertyCap(BattleProperty.MultiDotDamageRate);

public sealed class EquipmentCapByBladeCap10 : EquipmentCapByHealthRateAndXiXueRate;
