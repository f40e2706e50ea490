/*
 * Holds the equipment tables and joins them into linked objects, so that later code follows
 * references instead of ids. initializeByParameters runs the base step, sorts the merges, groups
 * the smithing affixes and then calls Link. Link passes this root to the abilities, the equipment
 * and the caps in that order, and gives the dots their upgrades last. The linked objects are
 * shared: two kinds of equipment naming the same cap id hold the same cap.
 */
namespace Game.Meta;

/// <summary>All equipment, and the tables that it refers to by id.</summary>
public sealed partial class EquipmentConfigRoot : SimpleConfigRoot<EquipmentConfig>
{
    /// <summary>The upgrade table for equipment whose own table is missing.</summary>
    public const int UsualUpgrade = 1000;

    /// <summary>
    /// EquipmentConfig.reload tries the equipment's own id, then UsualUpgrade, then falls back to
    /// EquipmentUpgradeConfig.None, so its upgrade isn't left null.
    /// </summary>
    [Read("upgrade")] public Dictionary<int, EquipmentUpgradeConfig> upgrades { get; private set; } = [];

    /// <summary>
    /// Ids that equipment names but this table lacks are dropped without a log entry; the same goes
    /// for caps and atks.
    /// </summary>
    [Read("ability")] public Dictionary<int, EquipmentAbilityConfig> abilitys { get; private set; } = [];

    [Read("abilityUpgrade")] public Dictionary<int, EquipmentAbilityUpgradeConfig> abilityUpgrades { get; private set; } = [];

    [Read("cap")] public Dictionary<int, EquipmentCapConfig> caps { get; private set; } = [];

    /// <summary>By the quality of a new piece.</summary>
    [Read("capUpgrade")] public Dictionary<int, EquipmentCapUpgradeConfig> capUpgrades { get; private set; } = [];

    [Read("capUp")] public Dictionary<int, EquipmentCapUpConfig> capUps { get; private set; } = [];

    [Read("atk")] public Dictionary<int, EquipmentAtkConfig> atks { get; private set; } = [];

    [Read("dot")] public Dictionary<int, DotConfig> dots { get; private set; } = [];

    [Read("dotUpgrade")] public Dictionary<int, DotUpgradeConfig> dotUpgrades { get; private set; } = [];

    [Read("merge")] public Dictionary<int, EquipMergeConfig> merges { get; private set; } = [];

    /// <summary>Ascending by id.</summary>
    public List<EquipMergeConfig> mergeList { get; private set; } = [];

    [Read("smithUpgrade")] public Dictionary<int, EquipmentSmithUpgradeConfig> smithUpgrades { get; private set; } = [];

    [Read("smithSkill")] public Dictionary<int, EquipmentSmithSkillConfig> smithSkills { get; private set; } = [];

    [Read("smithAbility")] public Dictionary<int, EquipmentSmithAbilityConfig> smithAbilitys { get; private set; } = [];

    /// <summary>Affixes by <see cref="EquipmentSmithAbilityConfig.equipmentId"/>, then by smith level, then by id.</summary>
    public Dictionary<int, Dictionary<int, Dictionary<int, EquipmentSmithAbilityConfig>>> smithAbilitysByLevel { get; private set; } = [];

    /// <summary>Affixes by <see cref="EquipmentSmithAbilityConfig.equipmentId"/>, then by id.</summary>
    public Dictionary<int, Dictionary<int, EquipmentSmithAbilityConfig>> smithAbilitysByEquipment { get; private set; } = [];

    [Read] public Dictionary<int, EquipmentSmithUpgradeMaterialByQualityConfig> smithUpgradeMaterial { get; private set; } = [];

    /// <summary>
    /// Linking must stay last: each equipment builds its smithing configuration from this root,
    /// which by then needs the grouped affixes.
    /// </summary>
    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        mergeList = merges.ById();
        ReadSmithing(parameters);
        Link();
    }

    private void ReadSmithing(Dictionary<string, object?>? parameters)
    {
        // Only an equipmentId with at least one affix gets an entry in the two dictionaries, so
        // look ids up with a default. Both hold the same affix objects.
        var groups = smithAbilitys.Values.ToLookup(static affix => affix.equipmentId);
        smithAbilitysByLevel = groups.ToDictionary(static group => group.Key, EquipmentSmithConfig.ByLevel);
        smithAbilitysByEquipment =
            groups.ToDictionary(static group => group.Key, static group => group.ToDictionary(static affix => affix.id));
    }

    private void Link()
    {
        // Abilities go before the equipment, which takes these same objects into its own list.
        foreach (var ability in abilitys.Values)
            ability.reload(this);
        // Each equipment resolves its ids here and also calls reload on its caps, passing itself.
        foreach (var config in configs.Values)
            config.reload(this);
        // Must follow the equipment: its quality chooses the cap's upgrade table.
        foreach (var cap in caps.Values)
            cap.reload(this);
        // The equipment already refers to these dot objects, so an upgrade set here reaches it
        // too.
        foreach (var dot in dots.Values)
        {
            // A missing upgrade is logged and stays null; loading goes on.
            dot.upgrade = dotUpgrades.GetValueOrDefault(dot.upgradeId);
            if (dot.upgrade == null)
                Log.Error($"dot not found, dotId:{dot.id}, upgradeId:{dot.upgradeId}");
        }
    }
}
