using System.Globalization;

namespace Game.Meta;

/// <summary>One kind of equipment, as configured.</summary>
public sealed partial class EquipmentConfig : NSConfigObject
{
    private static readonly HashSet<int> SkillMaterials = [17000, 17002, 17004];
    private static readonly HashSet<int> WeakSkillMaterials = [17001, 17003, 17005];
    private static readonly HashSet<int> StarMaterials = [18000, 18100, 18200, 18300, 18400];

    private List<IEquipmentSkillConfig>? iSkillList;
    private string? initPropertyDesc;

    [Read] public string? name { get; private set; }

    [Read] public string? desc { get; private set; }

    /// <summary>The quality of a new piece.</summary>
    public EquipmentQuality quality { get; private set; } = null!;

    public EquipmentCategory category { get; private set; } = null!;

    /// <summary>The weapon type under which screens list it.</summary>
    [Read("wt")] public int showWeaponCategory { get; private set; } = WeaponCategory.Common;

    /// <summary>Multiplies the damage of hits that throw foes into the air.</summary>
    [Read] public float hitflyRate { get; private set; }

    [Read("skill")] public List<int> skillIds { get; private set; } = [];

    [Read("ability")] public List<int> abilityIds { get; private set; } = [];

    [Read("cap")] public List<int> capIds { get; private set; } = [];

    [Read("atk")] public List<int> atkIds { get; private set; } = [];

    public SkinConfig? skinConfig { get; private set; }

    [Read("upgrade")] public int upgradeId { get; private set; }

    public int iconId { get; private set; }

    [Read] public int dotId { get; private set; }

    public EquipmentUpgradeConfig upgrade { get; private set; } = null!;

    public List<EquipmentSkillConfig> skills { get; private set; } = [];

    public List<EquipmentAbilityConfig> abilitys { get; private set; } = [];

    public List<EquipmentCapConfig> caps { get; private set; } = [];

    public List<EquipmentAtkConfig> atks { get; private set; } = [];

    public DotConfig? dot { get; private set; }

    /// <summary>Null if it can't be smithed.</summary>
    public EquipmentSmithConfig? smithConfig { get; private set; }

    /// <summary>The set that this kind belongs to; null for none.</summary>
    public EquipmentSuitConfig? suitConfig { get; set; }

    /// <summary>Properties by level.</summary>
    public UnitValueConfig upgradeEffect => upgrade.values[UnitValueType.Effect];

    /// <summary>Properties by stars.</summary>
    public UnitValueConfig upgradeQuality => upgrade.values[UnitValueType.Quality];

    /// <summary>The equipment type, one of <see cref="Equipment"/>.</summary>
    public int type => category.type;

    public int weaponType => category.weaponType;

    public bool isWeapon => type == Equipment.Weapon;

    public bool isAcc => type is Equipment.Helmet or Equipment.Armor or Equipment.Boot or Equipment.Wrist;

    public bool isMaterial => type == Equipment.Material;

    /// <summary>The number of chips that make a new piece.</summary>
    public int chip => quality.chip;

    public string chipName => LocalizedUtils.Format("{0}碎片", LocalizedUtils.StringForKey(name));

    public string url => isMaterial && objectConfig is { } row
        ? row.ShowUrl
        : "ui://EquipmentSkillUI/EquipIcon" + iconId.ToString(CultureInfo.InvariantCulture);

    public ObjectConfig? objectConfig => ObjectDataHandler.Instance.GetObjectConfig("equipment", id);

    public bool isJTXT => SkillMaterials.Contains(id);

    public bool isCPJTXT => WeakSkillMaterials.Contains(id);

    public bool isBLG => StarMaterials.Contains(id);

    /// <summary>The skills that screens list: active skills, abilities and caps.</summary>
    public List<IEquipmentSkillConfig> getISkillList() =>
        iSkillList ??= [.. skills.Where(skill => isWeapon && !skill.passive), .. abilitys, .. caps];

    /// <summary>The properties of a new piece. Read from a sample piece, because qualities share their upgrade tables.</summary>
    public string getInitPropertyDesc()
    {
        if (initPropertyDesc != null)
            return initPropertyDesc;

        var piece = new EquipmentInstance();
        piece.reloadDataByIdAndConfig(0, this);
        return initPropertyDesc = piece.getPropertyDesc();
    }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        quality = EquipmentQuality.Qualitys.GetValueOrDefault(parameters.intValue("quality"))
            ?? throw new InvalidDataException($"equipment {id} has a quality that there is not");
        category = EquipmentCategory.GetCategory(parameters.intValue("type"), parameters.stringValue("weaponType", "none"));
        if (!WeaponCategory.AllByZB.Contains(showWeaponCategory))
            Log.Error($"{name}({id})的showWeaponType为{showWeaponCategory}");
        skinConfig = SkinDataHandler.Instance.configRoot?.getConfig(OwnIdFor(parameters.intValue("skin")));
        iconId = OwnIdFor(parameters.intValue("iconId"));
    }

    /// <summary>Links the configuration to the other tables of the file. Called once, after all of them are read.</summary>
    public void reload(EquipmentConfigRoot configRoot)
    {
        var wanted = upgradeId == IC.NotFound ? quality.id + 100 * type : upgradeId;
        upgrade = configRoot.upgrades.GetValueOrDefault(wanted)
            ?? configRoot.upgrades.GetValueOrDefault(EquipmentConfigRoot.UsualUpgrade)
            ?? EquipmentUpgradeConfig.None;
        skills = FindSkills();
        abilitys = Named(configRoot.abilitys, abilityIds);
        caps = Named(configRoot.caps, capIds);
        caps.ForEach(cap => cap.reload(this));
        atks = Named(configRoot.atks, atkIds);
        dot = configRoot.dots.GetValueOrDefault(dotId);
        smithConfig = EquipmentSmithConfig.For(this, configRoot);
    }

    private static List<T> Named<T>(Dictionary<int, T> table, List<int> ids) =>
        [.. ids.Where(table.ContainsKey).Select(id => table[id])];

    /// <summary>A weapon without skills of its own has those of its weapon type.</summary>
    private List<EquipmentSkillConfig> FindSkills()
    {
        if (weaponType <= 0 || WeaponDataHandler.Instance.configRoot is not { } weapons)
            return [];
        if (skillIds.Count == 0)
            return [.. weapons.getConfig(weaponType)?.skills ?? []];

        foreach (var missing in skillIds.Except(weapons.skills.Keys))
            Log.Error($"weapon skill not found: {missing}");
        var own = Named(weapons.skills, skillIds);
        own.ForEach(skill => skill.equipName = name);
        return own;
    }

    private int OwnIdFor(int given) => given == 0 ? id : given;
}
