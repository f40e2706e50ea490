namespace Game.Meta;

/// <summary>All sets. A set, its bonus and the bonus's table of levels share one id.</summary>
public sealed partial class EquipmentSuitConfigRoot : SimpleConfigRoot<EquipmentSuitConfig>
{
    [Read("skill")] public Dictionary<int, EquipmentSuitSkillConfig> skills { get; private set; } = [];

    [Read("skillUpgrade")] public Dictionary<int, EquipmentSuitSkillUpgradeConfig> skillUpgrades { get; private set; } = [];

    /// <summary>The sets by weapon type.</summary>
    public Dictionary<int, EquipmentSuitListConfig> listCons { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        configList.ForEach(set => set.reload(this));
        listCons = configList.GroupBy(static set => set.weaponType)
            .ToDictionary(static sets => sets.Key, static sets => new EquipmentSuitListConfig(sets.Key, [.. sets]));
    }
}

/// <summary>The sets for one weapon type, ascending by id.</summary>
public sealed record EquipmentSuitListConfig(int weaponType, List<EquipmentSuitConfig> cons);
