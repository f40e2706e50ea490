/*
 * Ties the shared weapon caps to sticks by school and slot; those caps get all their behaviour
 * from their base classes. Two more caps are bound to no slot: one only names a property, the
 * other reacts to a hit. That one filters for a strike with a stick, draws its chance, then looks
 * up the bullet of the held weapon's second skill and creates it beside the hero.
 */
using static Game.Meta.WeaponCategory;

namespace Game.Battle;

// The caps of sticks.

public sealed class EquipmentCapByStickESkill1() : WeaponSkillCap(Stick, 1);

public sealed class EquipmentCapByStickESkill1Cap1() : EquipmentCapByPropertyAndTriggerSkill(Stick, 1);

public sealed class EquipmentCapByStickESkill1Cap2() : EquipmentCapByPropertyAndTriggerSkill(Stick, 1, then: 3);

public sealed class EquipmentCapByStickESkill1Cap3() : EquipmentCapByPropertyAndTriggerSkill(Stick, 1, then: 2);

public sealed class EquipmentCapByStickESkill2() : WeaponSkillCap(Stick, 2);

public sealed class EquipmentCapByStickESkill2Cap1() : LargerShotCap(Stick, 2);

public sealed class EquipmentCapByStickESkill2Cap2() : EquipmentCapByPropertyAndExtraDamage(Stick, 2);

public sealed class EquipmentCapByStickESkill2Cap3() : EquipmentCapByPropertyAndTriggerSkill(Stick, 2, then: 1);

public sealed class EquipmentCapByStickESkill2Cap4() : EquipmentCapByPropertyAndTriggerSkill(Stick, 2, then: 3);

public sealed class EquipmentCapByStickESkill3() : WeaponSkillCap(Stick, 3);

public sealed class EquipmentCapByStickESkill3Cap1() : EquipmentCapByPropertyAndTriggerSkill(Stick, 3);

public sealed class EquipmentCapByStickESkill3Cap2() : EquipmentCapByPropertyAndTriggerSkill(Stick, 3, then: 2);

public sealed class EquipmentCapByStickESkill3Cap3() : EquipmentCapByPropertyAndTriggerSkill(Stick, 3, then: 1);

public sealed class EquipmentCapByStickCap1 : EquipmentCapByProperty
{
    public override string propertyType => BattleProperty.FgDamageRate;
}

/// <summary>A chance that a strike fires the second skill's bullet, if that is a straight wave.</summary>
public sealed class EquipmentCapByStickCap2 : EquipmentCap
{
    private const float Ahead = 2;

    public override void hurtUnitEvent(UnitHurtParameters ps)
    {
        // The draw comes last, so a hit that is no stick strike uses up no random number.
        if (!hero.hasStick || ps.targetUnit is not { } target || !ps.IsNormalAttack
            || FloatConvert.toCCRandom01(1) > cap.config.probability)
            return;
        // A missing weapon, skill or bullet also ends here, after the chance was drawn.
        if (hero.curWeaponData?.skill2Instance?.config.bulletConfig is not { className: nameof(FGBullet) } wave)
            return;

        var from = hero.bodyCenter;
        // Starts on the target's side at the hero's own height: hero X 10 and target X 4 give 8.
        // Equal X counts as right.
        var start = from + new Vector2(from.X > target.bodyCenter.X ? -Ahead : Ahead, 0);
        createStickBullet(wave, start, from, start);
    }
}
