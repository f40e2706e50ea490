using System.Globalization;
using Engine;
using Game.Battle.Heroes;
using Game.Core;
using Game.Data.Configs;
using Game.Meta.Rewards;
using Game.Meta.Weapons;

namespace Game.Meta.Equipments;

/// <summary>One piece of equipment that the player can find.</summary>
// TODO: equipment - the skills, abilities, caps and attacks that it names, and smithing
public partial class EquipmentConfig : NSConfigObject
{
    private static readonly HashSet<int> SkillMaterials = [17000, 17002, 17004];
    private static readonly HashSet<int> WeakSkillMaterials = [17001, 17003, 17005];
    private static readonly HashSet<int> StarMaterials = [18000, 18100, 18200, 18300, 18400];

    public string? name { get; private set; }

    public string? desc { get; private set; }

    /// <summary>The stars that a new one has.</summary>
    public EquipmentQuality quality { get; private set; } = null!;

    public EquipmentCategory category { get; private set; } = null!;

    /// <summary>The kind of weapon among whose things it is listed.</summary>
    public int showWeaponCategory { get; private set; }

    /// <summary>Multiplies the damage of blows that throw foes into the air.</summary>
    public float hitflyRate { get; private set; }

    public List<int> skillIds { get; private set; } = [];

    public List<int> abilityIds { get; private set; } = [];

    public List<int> capIds { get; private set; } = [];

    public List<int> atkIds { get; private set; } = [];

    public SkinConfig? skinConfig { get; private set; }

    public int upgradeId { get; private set; }

    public int iconId { get; private set; }

    public int dotId { get; private set; }

    public EquipmentUpgradeConfig upgrade { get; private set; } = null!;

    /// <summary>What it is, one of <see cref="Equipment"/>.</summary>
    public int type => category.type;

    public int weaponType => category.weaponType;

    public bool isWeapon => type == Equipment.Weapon;

    public bool isAcc => type is Equipment.Helmet or Equipment.Armor or Equipment.Boot or Equipment.Wrist;

    public bool isMaterial => type == Equipment.Material;

    /// <summary>Pieces that make one of it.</summary>
    public int chip => quality.chip;

    public string chipName => LocalizedUtils.Format("{0}碎片", LocalizedUtils.StringForKey(name));

    public string url => isMaterial && objectConfig is { } row
        ? row.ShowUrl
        : "ui://EquipmentSkillUI/EquipIcon" + iconId.ToString(CultureInfo.InvariantCulture);

    public ObjectConfig? objectConfig => ObjectDataHandler.Instance.GetObjectConfig("equipment", id);

    public bool isJTXT => SkillMaterials.Contains(id);

    public bool isCPJTXT => WeakSkillMaterials.Contains(id);

    public bool isBLG => StarMaterials.Contains(id);

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        name = parameters.stringValue("name", null);
        desc = parameters.stringValue("desc", null);
        quality = EquipmentQuality.Qualitys.GetValueOrDefault(parameters.intValue("quality"))
            ?? throw new InvalidDataException($"equipment {id} has a quality that there is not");
        category = EquipmentCategory.GetCategory(parameters.intValue("type"), parameters.stringValue("weaponType", "none"));
        showWeaponCategory = parameters.intValue("wt", WeaponCategory.Common);
        if (!WeaponCategory.AllByZB.Contains(showWeaponCategory))
            Log.Error($"{name}({id})的showWeaponType为{showWeaponCategory}");
        hitflyRate = parameters.floatValue("hitflyRate");
        skillIds = parameters.intListValue("skill");
        abilityIds = parameters.intListValue("ability");
        capIds = parameters.intListValue("cap");
        atkIds = parameters.intListValue("atk");
        skinConfig = SkinDataHandler.Instance.configRoot?.getConfig(OwnIdFor(parameters.intValue("skin")));
        upgradeId = parameters.intValue("upgrade");
        iconId = OwnIdFor(parameters.intValue("iconId"));
        dotId = parameters.intValue("dotId");
    }

    /// <summary>Ties it to the other tables of the file, once after reading.</summary>
    public void reload(EquipmentConfigRoot configRoot)
    {
        var wanted = upgradeId == IC.NotFound ? quality.id + 100 * type : upgradeId;
        upgrade = configRoot.upgrades.GetValueOrDefault(wanted)
            ?? configRoot.upgrades.GetValueOrDefault(EquipmentConfigRoot.UsualUpgrade)
            ?? EquipmentUpgradeConfig.None;
    }

    private int OwnIdFor(int given) => given == 0 ? id : given;
}
