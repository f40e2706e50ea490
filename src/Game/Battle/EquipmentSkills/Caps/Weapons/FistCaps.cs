/*
 * Ties the shared weapon caps to fists: the constructor arguments decide which slot a cap watches
 * and which slot it fires. In EquipmentCapByPropertyAndTriggerSkill the number is the slot whose
 * skill has to end, and "then" is the slot fired next. Only EquipmentCapByFistCap1 has logic of
 * its own, and it looks at no slot.
 */
using static Game.Meta.WeaponCategory;

namespace Game.Battle;

// The caps of fist weapons.

public sealed class EquipmentCapByFistESkill1() : WeaponSkillCap(Fist, 1);

/// <summary>
/// Without "then" the target stays IC.NotFound, and slot 1 is fired again.
/// </summary>
public sealed class EquipmentCapByFistESkill1Cap1() : EquipmentCapByPropertyAndTriggerSkill(Fist, 1);

public sealed class EquipmentCapByFistESkill1Cap2() : EquipmentCapByPropertyAndTriggerSkill(Fist, 1, then: 3);

public sealed class EquipmentCapByFistESkill1Cap3() : EquipmentCapByPropertyAndTriggerSkill(Fist, 1, then: 2);

public sealed class EquipmentCapByFistESkill1Cap4() : StunningShotCap(Fist, 1);

public sealed class EquipmentCapByFistESkill2() : WeaponSkillCap(Fist, 2);

public sealed class EquipmentCapByFistESkill2Cap1() : EquipmentCapByPropertyAndTriggerSkill(Fist, 2);

public sealed class EquipmentCapByFistESkill2Cap2() : EquipmentCapByPropertyAndExtraDamage(Fist, 2);

public sealed class EquipmentCapByFistESkill2Cap3() : EquipmentCapByPropertyAndTriggerSkill(Fist, 2, then: 1);

public sealed class EquipmentCapByFistESkill2Cap4() : EquipmentCapByPropertyAndTriggerSkill(Fist, 2, then: 3);

public sealed class EquipmentCapByFistESkill2Cap5() : StunningShotCap(Fist, 2);

public sealed class EquipmentCapByFistESkill3() : WeaponSkillCap(Fist, 3);

public sealed class EquipmentCapByFistESkill3Cap1() : EquipmentCapByPropertyAndTriggerSkill(Fist, 3);

/// <summary>
/// The rate is added to the scale, not multiplied with it: scale 2 and rate 0.5 give 2.5.
/// </summary>
public sealed class EquipmentCapByFistESkill3Cap2() : LargerShotCap(Fist, 3);

public sealed class EquipmentCapByFistESkill3Cap3() : EquipmentCapByPropertyAndTriggerSkill(Fist, 3, then: 1);

public sealed class EquipmentCapByFistESkill3Cap4() : EquipmentCapByPropertyAndTriggerSkill(Fist, 3, then: 2);

/// <summary>While the hero stands in a danger mark, the shots of all his skills stun.</summary>
public sealed class EquipmentCapByFistCap1 : EquipmentCap
{
    public override void createBulletByEquipmentSkillAction(EquipmentSkill skill, BulletInstanceData instanceData)
    {
        // Adds to the stun time already on the shot, so it stacks with StunningShotCap in either
        // order.
        if (hero.hasFist && InDanger)
            instanceData.stunTime += cap.actualTime;
    }
}
