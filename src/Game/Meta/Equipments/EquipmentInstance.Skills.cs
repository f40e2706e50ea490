namespace Game.Meta;

/// <summary>The skills, abilities, caps, attacks and damage over time of a piece.</summary>
partial class EquipmentInstance
{
    /// <summary>Attacks that apply the weapon's damage over time themselves.</summary>
    private static readonly int[] AttacksWithDots = [310, 311];

    private List<IEquipmentSkillInstance> iSkillList = [];

    public event Action<EquipmentInstance, EquipmentSkillInstance>? upgradeSkillAction;

    /// <summary>Raised with the skills that the player's weapon level has just unlocked.</summary>
    public event Action<EquipmentInstance, List<EquipmentSkillInstance>>? unlockSkillAction;

    public event Action<EquipmentInstance, EquipmentCapInstance>? upgradeCapAction;

    // Not raised by this class: whoever unlocks or upgrades an ability or an attack invokes these.
    public Action<EquipmentInstance, EquipmentAbilityInstance>? unlockAbilityAction { get; set; }

    public Action<EquipmentInstance, EquipmentAbilityInstance>? upgradeAbilityAction { get; set; }

    public Action<EquipmentInstance, EquipmentAtkInstance>? unlockAtkAction { get; set; }

    public Action<EquipmentInstance, EquipmentAtkInstance>? upgradeAtkAction { get; set; }

    /// <summary>All skills, active and passive. Only weapons have any.</summary>
    public List<EquipmentSkillInstance> skills { get; private set; } = [];

    /// <summary>The skills that are not passive.</summary>
    public List<EquipmentSkillInstance> activeSkills { get; private set; } = [];

    public List<EquipmentAbilityInstance> abilitys { get; private set; } = [];

    public List<EquipmentCapInstance> caps { get; private set; } = [];

    public List<EquipmentAtkInstance> atks { get; private set; } = [];

    public EquipmentDotInstance? dot { get; private set; }

    /// <summary>The factors by which the stars gained since the weapon was new multiply its damage.</summary>
    public WeaponSkillUpgradeData? wsUpgradeData { get; private set; }

    public EquipmentSkillInstance? skill1Instance => activeSkills.ElementAtOrDefault(0);

    public EquipmentSkillInstance? skill2Instance => activeSkills.ElementAtOrDefault(1);

    public EquipmentSkillInstance? skill3Instance => activeSkills.ElementAtOrDefault(2);

    public int totalSkillLevel => (int)Math.Min(int.MaxValue, iSkillList.Sum(static skill => (long)skill.level));

    /// <summary>The skill levels that were added since the piece was new.</summary>
    public int totalActualSkillLevel => totalSkillLevel - iSkillList.Count;

    public int maxTotalSkillLevel => (int)Math.Min(int.MaxValue, iSkillList.Sum(static skill => (long)skill.maxLevel));

    /// <summary>Multiplies the damage of hits that throw foes into the air.</summary>
    public double hitflyDamageRate => config.hitflyRate * (wsUpgradeData?.hitflyDamageRate ?? 1);

    public float dotRate => (wsUpgradeData?.dotRate ?? 1) * (dot?.actualDamageRate ?? 1);

    /// <summary>Whether the skills of this weapon apply its damage over time.</summary>
    public bool needWeaponDots => config.isWeapon && !config.atks.Exists(static atk => AttacksWithDots.Contains(atk.configId));

    /// <summary>Everything with a level: skills, abilities, caps, then the damage over time.</summary>
    public List<IEquipmentSkillInstance> getISkillList() => iSkillList;

    public double getSkillRate(int order) => order switch
    {
        1 => wsUpgradeData?.skill1Rate,
        2 => wsUpgradeData?.skill2Rate,
        3 => wsUpgradeData?.skill3Rate,
        _ => null,
    } ?? 1;

    /// <summary>The damage over time that a hit of this unit with the weapon applies; null if it has none.</summary>
    public Dictionary<string, UnitDotCreateObject>? dotObjs(HealthUnit sourceUnit)
    {
        if (dot == null)
            return null;

        foreach (var wound in dot.dotObjects.Values)
        {
            wound.attackRate = dotRate * (1 + (float)getDotRateBySmith(AnyOrder));
            wound.weaponData = this;
            wound.sourceUnit = sourceUnit;
        }

        return dot.dotObjects;
    }

    /// <summary>Recalculates the piece's worth. Call it after changing the level of a skill.</summary>
    public void onUpgradeSkill() => Appraise();

    /// <summary>Sets stars, level and skill levels back to those of a new piece.</summary>
    internal void BeginAnew()
    {
        // Subtracts the gained stars instead of replacing the value: caps and skills count gained stars, not all stars.
        upgradeQuality(config.quality.id - quality);
        foreach (var skill in iSkillList)
            skill.upgradeLevel(1 - skill.level);
        onUpgradeSkill();
    }

    /// <summary>Unlocks the skills that the player's weapon level allows.</summary>
    internal void UnlockSkills()
    {
        var mastery = weapon?.level ?? 0;
        if (skills.FindAll(skill => skill.unlock(mastery)) is [_, ..] opened)
            unlockSkillAction?.Invoke(this, opened);
    }

    private static T Loaded<T, C>(T part, object? saved, C config) where T : UnitSimpleData<C>
    {
        part.reloadData(saved as Dictionary<string, object?>, config);
        return part;
    }

    private static object? Entry(Dictionary<string, object?>? saved, string table, int id) =>
        saved.dictionaryValue(table).dictionaryValue(ObjectConvert.toString(id, ""));

    /// <summary>Loads the skills. What the save lacks starts as new; what the configuration no longer has is dropped.</summary>
    private void LoadSkills(Dictionary<string, object?>? saved)
    {
        if (isMaterial)
            return;

        if (weapon != null)
        {
            var savedSkills = saved.listValue("skill");
            skills = [.. config.skills.Select((skill, i) =>
                Loaded(new EquipmentSkillInstance { instance = this, order = i + 1 }, savedSkills?.ElementAtOrDefault(i), skill))];
            activeSkills = skills.FindAll(static skill => !skill.passive);
            wsUpgradeData = weapon.config.skillUpgrade == null ? null : new WeaponSkillUpgradeData();
            wsUpgradeData?.Load(saved.dictionaryValue("wsu") ?? saved.dictionaryValue("weaponSkillUpgrade"), weapon.config.skillUpgrade);
        }

        abilitys = config.abilitys.ConvertAll(ability =>
            Loaded(new EquipmentAbilityInstance { instance = this }, Entry(saved, "ability", ability.id), ability));
        caps = config.caps.ConvertAll(cap => Loaded(new EquipmentCapInstance { instance = this }, Entry(saved, "cap", cap.id), cap));
        atks = config.atks.ConvertAll(static atk => Loaded(new EquipmentAtkInstance(), null, atk));
        dot = config.dot == null ? null : Loaded(new EquipmentDotInstance { instance = this }, saved.dictionaryValue("dot"), config.dot);

        iSkillList = [.. skills, .. abilitys, .. caps];
        if (dot != null)
            iSkillList.Add(dot);
        SpreadLevels(abilitys.Sum(ability =>
            Math.Max(0, (Entry(saved, "ability", ability.id) as Dictionary<string, object?>)
                .dictionaryValue("up").dictionaryValue("effect").intValue("lv") - ability.maxLevel)));
    }

    /// <summary>Levels of an ability that has had more of them when the player raised it go to the lowest of the other skills.</summary>
    private void SpreadLevels(int count)
    {
        var raisable = iSkillList.FindAll(static skill => skill is not EquipmentSkillInstance { passive: true });
        for (; count > 0 && raisable.Where(static skill => skill.level < skill.maxLevel).MinBy(static skill => skill.level) is { } next; count--)
            next.upgradeLevel();
    }

    private void SaveSkills()
    {
        cacheData.setList("skill", skills.ConvertAll(static object? (skill) => skill.toCacheData()));
        cacheData.setDict("wsu", wsUpgradeData?.toCacheData());
        cacheData.setDict("ability", abilitys.Exists(static ability => ability.level > 1) ? ById(abilitys) : null);
        cacheData.setDict("cap", ById(caps));
        cacheData.setDict("dot", dot?.toCacheData());

        static Dictionary<string, object?> ById(IEnumerable<IUnitSimpleData> parts) => parts.DistinctBy(static part => part.id)
            .ToDictionary(static part => ObjectConvert.toString(part.id, ""), static object? (part) => part.toCacheData());
    }

    private void RaiseSkillsWithStars(int level, bool replace)
    {
        foreach (var cap in caps)
        {
            cap.upgradeQuality(level, replace);
            upgradeCapAction?.Invoke(this, cap);
        }

        wsUpgradeData?.upgradeLevel(level, replace);
        foreach (var skill in skills)
            upgradeSkillAction?.Invoke(this, skill);
    }
}
