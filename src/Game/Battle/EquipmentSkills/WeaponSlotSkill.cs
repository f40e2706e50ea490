namespace Game.Battle;

/// <summary>
/// The base of weapon skills and the abilities that they start: the slot, the name and the marks on their hits.
/// </summary>
public abstract partial class WeaponSlotSkill : EquipmentBaseSkill
{
    private const int Slots = 3;

    public EquipmentSkillIns skillIns { get; private set; } = null!;

    /// <summary>
    /// The skill's slot on the item, 1 to 3. Of several charged skills, the one in the highest slot fires first.
    /// </summary>
    public virtual int skillOrder => skillIns.instance.order;

    public virtual double skillUpgradeAttackRate => skillIns.instance.upgradeData.attackRate;

    protected EquipmentSkillConfig SkillConfig => skillIns.config;

    /// <summary>The damage factor from the skill's level and the school's level.</summary>
    public double RateOfLevels => (1 + skillUpgradeAttackRate) * skillIns.equipmentIns.instance.getSkillRate(skillOrder);

    public override void reloadParam(Dictionary<string, object?>? parameters)
    {
        base.reloadParam(parameters);
        skillIns = Given<EquipmentSkillIns>(parameters, "skillIns");
    }

    public virtual void triggerEffectDisplay() => Announce(skillIns.name, SkillConfig.iconUrl, $"EquipmentSkill{skillOrder}");

    public override BulletInstanceData createBulletInstance(BulletConfig con, Vector2 pos, double damageRate = 1)
    {
        var data = base.createBulletInstance(con, pos, damageRate);
        data.slotName = heroNode.weaponSlotName;
        data.signSource = SignSource.EquipmentSkill;
        return data;
    }

    public override void addUnitHurtType(IHurtParameters parameters)
    {
        parameters.addHurtType(UnitHurtType.Skill);
        parameters.addHurtSource(UnitHurtSource.WeaponSkill);
        if (SchoolMarks() is not var (type, sourceOfFirstSlot))
            return;

        parameters.addHurtType(type);
        if (skillOrder is >= 1 and <= Slots)
            parameters.addHurtSource(sourceOfFirstSlot + skillOrder - 1);
    }

    private (UnitHurtType Type, UnitHurtSource SourceOfFirstSlot)? SchoolMarks() => hero.curWeaponData?.config.weaponType switch
    {
        WeaponCategory.Fist => (UnitHurtType.FistSkill, UnitHurtSource.FistSkill1),
        WeaponCategory.Sword => (UnitHurtType.SwordSkill, UnitHurtSource.SwordSkill1),
        WeaponCategory.Blade => (UnitHurtType.BladeSkill, UnitHurtSource.BladeSkill1),
        WeaponCategory.Stick => (UnitHurtType.StickSkill, UnitHurtSource.StickSkill1),
        _ => null,
    };
}
