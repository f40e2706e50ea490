namespace Game.Battle;

/// <summary>Hooks between the hero's skills: one skill calls a hook and others listen, without knowing each other.</summary>
public partial class Hero
{
    /// <summary>
    /// Called when a weapon skill has finished its effect. The flag tells that another effect fired it, not a charge.
    /// </summary>
    public Action<EquipmentSkill, bool>? eSkillTriggerOverAction { get; set; }

    /// <summary>Asks the weapon skill of a slot to fire without a charge.</summary>
    public Action<ESkillTriggerByOthersParameters>? eSkillByOthersTriggerAction { get; set; }

    /// <summary>Called when a weapon skill has made a shot, which can still be changed.</summary>
    public Action<EquipmentSkill, BulletInstanceData>? createBulletByEquipmentSkillAction { get; set; }

    /// <summary>Gets a weapon skill's own copies of the weapon's damage over time, and may change them.</summary>
    public Action<EquipmentSkill, Dictionary<string, UnitDotCreateObject>>? getWeaponDotsAction { get; set; }

    /// <summary>Called with the weapon whose skills are borrowed from now on, or null.</summary>
    public Action<EquipmentIns?>? changeWeaponTargetInsAction { get; set; }

    /// <summary>
    /// Called when a thunder skill has fired: its attack rate, the seconds until the extra effect, and its slot.
    /// </summary>
    public Action<double, float, int>? triggerJLSkillEvent { get; set; }

    /// <summary>Called before the thunder ability makes a shot.</summary>
    public Action<BulletInstanceData>? triggerJLAbilityBulletEvent { get; set; }

    /// <summary>
    /// Called when a strike bullet has hit. The flag is its shot's <see cref="BulletInstanceData.sourceUnitInWarning"/>.
    /// </summary>
    public Action<bool>? triggerLBDamageAction { get; set; }

    /// <summary>Returns how many more times the weapon skill 35006 leaves its wounds.</summary>
    public Func<int>? triggerDotBySkill35006Func { get; set; }

    /// <summary>The sword's ability sets it, and its skills read it.</summary>
    public LiangYiType liangYiType { get; set; }

    /// <summary>The skin that the abilities of the 15004 family share while one of them runs.</summary>
    public EquipmentSkillAbility15004Object? equipmentSkillAbility15004Object { get; set; }

    /// <summary>It outlives the abilities, so that their ritual is played only once.</summary>
    public SacrificeStatus equipmentAbility320AnimeStatus { get; set; }

    /// <summary>The share of his health that his weapon lets him keep.</summary>
    public float HealthKept { get; set; } = 1;

    /// <summary>
    /// The sword that is borrowed for this wave. It outlives the ability, so that a change of weapons draws no new one.
    /// </summary>
    public EquipmentInstance? otherWeaponInstance { get; set; }

    /// <summary>Called when a weapon skill has summoned an ally.</summary>
    public Action<Npc>? createNpcAction { get; set; }

    public Action<EquipmentAbilityInstance>? abilityTriggerDisplayAction { get; set; }

    public Action<EquipmentCapInstance>? capTriggerDisplayAction { get; set; }

    /// <summary>Reports that the hero has other weapon skills now, although he wears the same equipment.</summary>
    public void TellWeaponToggled() => toggleWeaponEvent?.Invoke();
}
