namespace Game.Battle;

/// <summary>Where the hero's skills meet: one skill raises a hook and others listen, without knowing each other.</summary>
public partial class Hero
{
    /// <summary>A weapon skill has finished its effect. The flag says that another effect fired it, not a charge.</summary>
    public Action<EquipmentSkill, bool>? eSkillTriggerOverAction { get; set; }

    /// <summary>Asks the weapon skill of a slot to fire without a charge.</summary>
    public Action<ESkillTriggerByOthersParameters>? eSkillByOthersTriggerAction { get; set; }

    /// <summary>A weapon skill made a shot, which can still be changed.</summary>
    public Action<EquipmentSkill, BulletInstanceData>? createBulletByEquipmentSkillAction { get; set; }

    /// <summary>Gets a weapon skill's own copies of the weapon's damage over time, and may change them.</summary>
    public Action<EquipmentSkill, Dictionary<string, UnitDotCreateObject>>? getWeaponDotsAction { get; set; }

    /// <summary>The weapon whose skills are borrowed from now on, or none.</summary>
    public Action<EquipmentIns?>? changeWeaponTargetInsAction { get; set; }

    /// <summary>A thunder skill fired: its attack rate, the seconds until an extra effect is due, its slot.</summary>
    public Action<double, float, int>? triggerJLSkillEvent { get; set; }

    /// <summary>A shot of the thunder ability is about to be made.</summary>
    public Action<BulletInstanceData>? triggerJLAbilityBulletEvent { get; set; }

    /// <summary>A strike bullet landed. The flag is its shot's <see cref="BulletInstanceData.sourceUnitInWarning"/>.</summary>
    public Action<bool>? triggerLBDamageAction { get; set; }

    /// <summary>How many more times the weapon skill 35006 leaves its wounds.</summary>
    public Func<int>? triggerDotBySkill35006Func { get; set; }

    /// <summary>One of <see cref="LiangYiType"/>. The sword's ability sets it, and its skills read it.</summary>
    public int liangYiType { get; set; }

    /// <summary>The look that the abilities of the 15004 family share, while one of them runs.</summary>
    public EquipmentSkillAbility15004Object? equipmentSkillAbility15004Object { get; set; }

    /// <summary>One of <see cref="SacrificeStatus"/>. It outlasts the abilities, so that he performs their ritual only once.</summary>
    public int equipmentAbility320AnimeStatus { get; set; }

    /// <summary>The sword that is lent to him for this wave. It outlasts the ability, so that changing weapons draws no new one.</summary>
    public EquipmentInstance? otherWeaponInstance { get; set; }

    /// <summary>A weapon skill summoned an ally.</summary>
    public Action<Npc>? createNpcAction { get; set; }

    public Action<EquipmentAbilityInstance>? abilityTriggerDisplayAction { get; set; }

    public Action<EquipmentCapInstance>? capTriggerDisplayAction { get; set; }

    /// <summary>Tells that he fights with other weapon skills now, although he wears the same.</summary>
    public void TellWeaponToggled() => toggleWeaponEvent?.Invoke();
}
