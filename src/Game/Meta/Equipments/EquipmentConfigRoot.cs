namespace Game.Meta;

/// <summary>All equipment, and the tables that it refers to by id.</summary>
public sealed class EquipmentConfigRoot : SimpleConfigRoot<EquipmentConfig>
{
    /// <summary>The upgrade table for equipment whose own table is missing.</summary>
    public const int UsualUpgrade = 1000;

    public Dictionary<int, EquipmentUpgradeConfig> upgrades { get; private set; } = [];

    public Dictionary<int, EquipmentAbilityConfig> abilitys { get; private set; } = [];

    public Dictionary<int, EquipmentAbilityUpgradeConfig> abilityUpgrades { get; private set; } = [];

    public Dictionary<int, EquipmentCapConfig> caps { get; private set; } = [];

    /// <summary>By the quality of a new piece.</summary>
    public Dictionary<int, EquipmentCapUpgradeConfig> capUpgrades { get; private set; } = [];

    public Dictionary<int, EquipmentCapUpConfig> capUps { get; private set; } = [];

    public Dictionary<int, EquipmentAtkConfig> atks { get; private set; } = [];

    public Dictionary<int, DotConfig> dots { get; private set; } = [];

    public Dictionary<int, DotUpgradeConfig> dotUpgrades { get; private set; } = [];

    public Dictionary<int, EquipMergeConfig> merges { get; private set; } = [];

    /// <summary>Ascending by id.</summary>
    public List<EquipMergeConfig> mergeList { get; private set; } = [];

    public Dictionary<int, EquipmentSmithUpgradeConfig> smithUpgrades { get; private set; } = [];

    public Dictionary<int, int> smithUpgradeIds { get; private set; } = [];

    public Dictionary<int, EquipmentSmithSkillConfig> smithSkills { get; private set; } = [];

    public Dictionary<int, EquipmentSmithAbilityConfig> smithAbilitys { get; private set; } = [];

    /// <summary>Affixes by <see cref="EquipmentSmithAbilityConfig.equipmentId"/>, then by smith level, then by id.</summary>
    public Dictionary<int, Dictionary<int, Dictionary<int, EquipmentSmithAbilityConfig>>> smithAbilitysByLevel { get; private set; } = [];

    /// <summary>Affixes by <see cref="EquipmentSmithAbilityConfig.equipmentId"/>, then by id.</summary>
    public Dictionary<int, Dictionary<int, EquipmentSmithAbilityConfig>> smithAbilitysByEquipment { get; private set; } = [];

    public Dictionary<int, EquipmentSmithUpgradeMaterialByQualityConfig> smithUpgradeMaterial { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        upgrades = parameters.objectDictValueByDict<EquipmentUpgradeConfig>("upgrade");
        abilitys = parameters.objectDictValueByDict<EquipmentAbilityConfig>("ability");
        abilityUpgrades = parameters.objectDictValueByDict<EquipmentAbilityUpgradeConfig>("abilityUpgrade");
        caps = parameters.objectDictValueByDict<EquipmentCapConfig>("cap");
        capUpgrades = parameters.objectDictValueByDict<EquipmentCapUpgradeConfig>("capUpgrade");
        capUps = parameters.objectDictValueByDict<EquipmentCapUpConfig>("capUp");
        atks = parameters.objectDictValueByDict<EquipmentAtkConfig>("atk");
        dots = parameters.objectDictValueByDict<DotConfig>("dot");
        dotUpgrades = parameters.objectDictValueByDict<DotUpgradeConfig>("dotUpgrade");
        merges = parameters.objectDictValueByDict<EquipMergeConfig>("merge");
        mergeList = merges.ById();
        ReadSmithing(parameters);
        Link();
    }

    private void ReadSmithing(Dictionary<string, object?>? parameters)
    {
        smithUpgrades = parameters.objectDictValueByDict<EquipmentSmithUpgradeConfig>("smithUpgrade");
        smithUpgradeIds = parameters.intDictValue("smithUpgradeId");
        smithSkills = parameters.objectDictValueByDict<EquipmentSmithSkillConfig>("smithSkill");
        smithAbilitys = parameters.objectDictValueByDict<EquipmentSmithAbilityConfig>("smithAbility");
        smithUpgradeMaterial = parameters.objectDictValueByDict<EquipmentSmithUpgradeMaterialByQualityConfig>("smithUpgradeMaterial");

        var groups = smithAbilitys.Values.ToLookup(static affix => affix.equipmentId);
        smithAbilitysByLevel = groups.ToDictionary(static group => group.Key, EquipmentSmithConfig.ByLevel);
        smithAbilitysByEquipment =
            groups.ToDictionary(static group => group.Key, static group => group.ToDictionary(static affix => affix.id));
    }

    private void Link()
    {
        foreach (var ability in abilitys.Values)
            ability.reload(this);
        foreach (var config in configs.Values)
            config.reload(this);
        // Must follow the equipment: its quality chooses the cap's upgrade table.
        foreach (var cap in caps.Values)
            cap.reload(this);
        foreach (var dot in dots.Values)
        {
            dot.upgrade = dotUpgrades.GetValueOrDefault(dot.upgradeId);
            if (dot.upgrade == null)
                Log.Error($"dot not found, dotId:{dot.id}, upgradeId:{dot.upgradeId}");
        }
    }
}
