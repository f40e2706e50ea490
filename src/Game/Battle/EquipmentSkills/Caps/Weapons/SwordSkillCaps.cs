using static Game.Meta.WeaponCategory;

namespace Game.Battle;

// The caps that strengthen one skill of a sword. Most of them add signs.

public sealed class EquipmentCapBySwordESkill1() : WeaponSkillCap(Sword, 1);

public sealed class EquipmentCapBySwordESkill3() : WeaponSkillCap(Sword, 3);

/// <summary>The first skill leaves signs on all foes within its reach.</summary>
public class EquipmentCapBySwordESkill1Cap1() : WeaponSkillCap(Sword, 1)
{
    protected virtual int Signs => cap.actualCount;

    public override void skill1EffectEvent(EquipmentSkill skill, ESkillEffectParameters ps)
    {
        if (!HoldsSchool || ps?.effectTargets is not { } foes)
            return;

        var signs = Signs;
        foreach (var foe in foes)
            hero.addSignToUnit(foe, signs);
        triggerExtraEffectDisplay();
    }
}

public sealed class EquipmentCapBySwordESkill1Cap2 : EquipmentCapBySwordESkill1Cap1
{
    protected override int Signs => IC.GetRandom(cap.actualMinCount, cap.actualMaxCount) + cap.countBySmith;
}

/// <summary>Adds signs to the shots of one skill, but raises no property.</summary>
public abstract class SignShotCap(int slot) : WeaponSkillCap(Sword, slot)
{
    public override string propertyType => "";

    protected override void ChangeShot(BulletInstanceData shot)
    {
        if (!HoldsSchool)
            return;

        AddSigns(shot);
        triggerExtraEffectDisplay();
    }

    protected virtual void AddSigns(BulletInstanceData shot) => shot.addExtraSign(1, cap.actualCount);
}

public sealed class EquipmentCapBySwordESkill1Cap4() : SignShotCap(1);

public sealed class EquipmentCapBySwordESkill2Cap4() : SignShotCap(2);

public sealed class EquipmentCapBySwordESkill2Cap3() : SignShotCap(2)
{
    protected override void AddSigns(BulletInstanceData shot) =>
        shot.addExtraSign(cap.config.probability, SignCountObject.RoundUp(cap.actualRate * shot.signCount));
}

/// <summary>Multiplies the signs that a shot leaves: by chance, or always if the data row has no probability.</summary>
public abstract class EquipmentCapBySwordAndExtraSignCount(int slot) : SignShotCap(slot)
{
    protected override void ChangeShot(BulletInstanceData shot)
    {
        if (cap.config.probability <= 0 || FloatConvert.toCCRandom01(1) <= cap.config.probability)
            base.ChangeShot(shot);
    }

    protected override void AddSigns(BulletInstanceData shot) =>
        shot.signCount = SignCountObject.RoundUp((cap.actualRate + 1) * shot.signCount);
}

public sealed class EquipmentCapBySwordESkill1Cap3() : EquipmentCapBySwordAndExtraSignCount(1);

public sealed class EquipmentCapBySwordESkill3Cap3() : EquipmentCapBySwordAndExtraSignCount(3);

/// <summary>With the sword 2202 this raises the strikes inside that sword's circle instead of the second skill.</summary>
public class EquipmentCapBySwordESkill2() : WeaponSkillCap(Sword, 2)
{
    private const int CircleSword = 2202;

    public override string propertyType =>
        hero.curWeaponData?.config.id == CircleSword ? BattleProperty.ZWJZNormalDamageRate : base.propertyType;

    public override void removeEquipmentEvent(EquipmentInstance instance)
    {
        base.removeEquipmentEvent(instance);
        if (instance.config.id == CircleSword)
            addProperty();
    }
}

public class EquipmentCapBySwordESkill2Cap1 : EquipmentCapBySwordESkill2
{
    protected override void ChangeShot(BulletInstanceData shot)
    {
        if (!HoldsSchool)
            return;

        AddSigns(shot);
        triggerExtraEffectDisplay();
    }

    protected virtual void AddSigns(BulletInstanceData shot) => shot.signCount += cap.actualCount;
}

public sealed class EquipmentCapBySwordESkill2Cap2 : EquipmentCapBySwordESkill2Cap1
{
    protected override void AddSigns(BulletInstanceData shot) => shot.addExtraSign(cap.config.probability, cap.actualCount);
}

/// <summary>Each burst does the damage of a few more signs than it consumes.</summary>
public class EquipmentCapBySwordESkill3Cap1() : WeaponSkillCap(Sword, 3)
{
    public override void createJQYBBulletAction(EquipmentSkill skill, BulletInstanceData instanceData)
    {
        if (skill.skillOrder != Slot)
            return;

        instanceData.attackRate += instanceData.config.attackRate * ExtraSigns(instanceData);
        triggerExtraEffectDisplay();
    }

    protected virtual float ExtraSigns(BulletInstanceData burst) => cap.actualCount;
}

public sealed class EquipmentCapBySwordESkill3Cap4 : EquipmentCapBySwordESkill3Cap1
{
    protected override float ExtraSigns(BulletInstanceData burst) => burst.jqybSignCount * cap.config.arate;
}

/// <summary>A burst gives back a share of the signs that it consumed.</summary>
public sealed class EquipmentCapBySwordESkill3Cap2() : WeaponSkillCap(Sword, 3)
{
    public override void triggerJQYBAction(EquipmentSkill? skill, BulletInstanceData instanceData)
    {
        if (skill?.skillOrder != Slot || instanceData.jqybSignCount <= 0)
            return;

        hero.addSignToUnit(instanceData.targetUnit as Foe, SignCountObject.RoundUp(cap.config.arate * instanceData.jqybSignCount));
        triggerExtraEffectDisplay();
    }
}
