namespace Game.Battle;

/// <summary>Raises the damage of one skill of one school by the random rate of the piece. Subclasses add more effects.</summary>
/// <param name="school">One of <see cref="WeaponCategory"/>.</param>
/// <param name="slot">The skill's slot, 1 to 3.</param>
public abstract class WeaponSkillCap(int school, int slot) : EquipmentCapByProperty
{
    public int weaponCategory => school;

    public override string equipmentSkillTag { get; } = $"EquipmentSkill{slot}";

    public override string propertyType => school switch
    {
        WeaponCategory.Fist => "fist",
        WeaponCategory.Sword => "sword",
        WeaponCategory.Blade => "blade",
        _ => "stick",
    } + $"Skill{slot}DamageRate";

    protected int Slot => slot;

    protected bool HoldsSchool => hero.hasWeapon(school);

    public sealed override void createBulletByEquipmentSkillAction(EquipmentSkill skill, BulletInstanceData instanceData)
    {
        if (skill.skillOrder == slot)
            ChangeShot(instanceData);
    }

    /// <summary>Called for each shot of the skill in the cap's slot, whatever weapon the hero holds.</summary>
    protected virtual void ChangeShot(BulletInstanceData shot) { }
}

/// <summary>The skill's shots also stun.</summary>
public abstract class StunningShotCap(int school, int slot) : WeaponSkillCap(school, slot)
{
    protected override void ChangeShot(BulletInstanceData shot)
    {
        if (HoldsSchool)
            shot.stunTime += cap.actualTime;
    }
}

/// <summary>The skill's shots are also larger.</summary>
public abstract class LargerShotCap(int school, int slot) : WeaponSkillCap(school, slot)
{
    protected override void ChangeShot(BulletInstanceData shot) => shot.scale += cap.config.arate;
}
