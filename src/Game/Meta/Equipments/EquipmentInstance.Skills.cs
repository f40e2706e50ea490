namespace Game.Meta;

/// <summary>What a piece can do: skills, abilities, caps, attacks and lasting damage.</summary>
partial class EquipmentInstance
{
    /// <summary>Attacks that bring the weapon's lasting damage in their own way.</summary>
    private static readonly int[] AttacksWithDots = [310, 311];

    private List<IEquipmentSkillInstance> iSkillList = [];

    public event Action<EquipmentInstance, EquipmentSkillInstance>? upgradeSkillAction;

    /// <summary>Mastery of the weapon has opened these.</summary>
    public event Action<EquipmentInstance, List<EquipmentSkillInstance>>? unlockSkillAction;

    public event Action<EquipmentInstance, EquipmentCapInstance>? upgradeCapAction;

    // Whoever opens or raises an ability or an attack tells of it himself.
    public Action<EquipmentInstance, EquipmentAbilityInstance>? unlockAbilityAction { get; set; }

    public Action<EquipmentInstance, EquipmentAbilityInstance>? upgradeAbilityAction { get; set; }

    public Action<EquipmentInstance, EquipmentAtkInstance>? unlockAtkAction { get; set; }

    public Action<EquipmentInstance, EquipmentAtkInstance>? upgradeAtkAction { get; set; }

    /// <summary>Only weapons have any.</summary>
    public List<EquipmentSkillInstance> skills { get; private set; } = [];

    /// <summary>Those that have a button.</summary>
    public List<EquipmentSkillInstance> activeSkills { get; private set; } = [];

    public List<EquipmentAbilityInstance> abilitys { get; private set; } = [];

    public List<EquipmentCapInstance> caps { get; private set; } = [];

    public List<EquipmentAtkInstance> atks { get; private set; } = [];

    public EquipmentDotInstance? dot { get; private set; }

    /// <summary>What the stars that a weapon has gained make of its skills.</summary>
    public WeaponSkillUpgradeData? wsUpgradeData { get; private set; }

    public EquipmentSkillInstance? skill1Instance => activeSkills.ElementAtOrDefault(0);

    public EquipmentSkillInstance? skill2Instance => activeSkills.ElementAtOrDefault(1);

    public EquipmentSkillInstance? skill3Instance => activeSkills.ElementAtOrDefault(2);

    public int totalSkillLevel => iSkillList.Sum(static skill => skill.level);

    /// <summary>The levels that the player has added.</summary>
    public int totalActualSkillLevel => totalSkillLevel - iSkillList.Count;

    public int maxTotalSkillLevel => (int)Math.Min(int.MaxValue, iSkillList.Sum(static skill => (long)skill.maxLevel));

    /// <summary>Multiplies the damage of blows that throw foes into the air.</summary>
    public double hitflyDamageRate => config.hitflyRate * (wsUpgradeData?.hitflyDamageRate ?? 1);

    public float dotRate => (wsUpgradeData?.dotRate ?? 1) * (dot?.actualDamageRate ?? 1);

    /// <summary>Its strikes leave the wounds that its skills make worse.</summary>
    public bool needWeaponDots => config.isWeapon && !config.atks.Exists(static atk => AttacksWithDots.Contains(atk.configId));

    /// <summary>All that the player can raise on it: skills, abilities, caps, then the lasting damage.</summary>
    public List<IEquipmentSkillInstance> getISkillList() => iSkillList;

    public double getSkillRate(int order) => order switch
    {
        1 => wsUpgradeData?.skill1Rate,
        2 => wsUpgradeData?.skill2Rate,
        3 => wsUpgradeData?.skill3Rate,
        _ => null,
    } ?? 1;

    /// <summary>What a hit of this unit with it leaves behind.</summary>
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

    /// <summary>Whoever changed the levels of what it can do says so.</summary>
    public void onUpgradeSkill() => Appraise();

    /// <summary>Stars, level and the levels of all that it can do are as on a new piece.</summary>
    internal void BeginAnew()
    {
        // By steps: caps and skills count the stars that it has gained, not those that it has.
        upgradeQuality(config.quality.id - quality);
        foreach (var skill in iSkillList)
            skill.upgradeLevel(1 - skill.level);
        onUpgradeSkill();
    }

    /// <summary>The player masters its kind of weapon better.</summary>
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

    /// <summary>What the save lacks is as on a new piece; what the configuration no longer names is gone.</summary>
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
