using Affixes = System.Collections.Generic.Dictionary<int, Game.Meta.EquipmentSmithAbilityConfig>;

namespace Game.Meta;

/// <summary>The costs and affixes of smithing for one kind of equipment.</summary>
public sealed class EquipmentSmithConfig
{
    private EquipmentSmithConfig(Dictionary<int, Affixes> abilitysByLevel)
    {
        this.abilitysByLevel = abilitysByLevel;
        var steps = abilitysByLevel.Keys.Order().ToList();
        levelList = [.. steps.Select((level, i) =>
            new EquipmentSmithLevelConfig(level, i + 1 < steps.Count ? steps[i + 1] - 1 : level, abilitysByLevel[level]))];
        levels = levelList.ToDictionary(static step => step.level);
    }

    public required EquipmentSmithSkillConfig skill { get; init; }

    public required EquipmentSmithUpgradeConfig upgrade { get; init; }

    /// <summary>The pieces that each level takes, by the level that is reached.</summary>
    public required Dictionary<int, EquipmentSmithUpgradeMaterialConfig> upgradeMaterial { get; init; }

    public Dictionary<int, Affixes> abilitysByLevel { get; }

    /// <summary>The smith levels that bring an affix.</summary>
    public Dictionary<int, EquipmentSmithLevelConfig> levels { get; }

    /// <summary>Ascending by level.</summary>
    public List<EquipmentSmithLevelConfig> levelList { get; }

    /// <summary>
    /// Looks for skill and affixes under the equipment's id, or under that of its family (same quality, similar type). Affixes
    /// under 100 x its id replace the family's; those under its id are added.
    /// </summary>
    /// <returns>Null if the equipment can't be smithed.</returns>
    public static EquipmentSmithConfig? For(EquipmentConfig equipment, EquipmentConfigRoot root)
    {
        var family = 10 * equipment.quality.id + equipment.type switch
        {
            Equipment.Boot or Equipment.Wrist => 13,
            Equipment.Helmet or Equipment.Armor => 11,
            _ => 10,
        };
        var own = root.smithAbilitysByLevel.GetValueOrDefault(equipment.id);
        var general = root.smithAbilitysByLevel.GetValueOrDefault(100 * equipment.id)
            ?? root.smithAbilitysByLevel.GetValueOrDefault(family);
        if (equipment.isMaterial
            || (own ?? general) == null
            || (root.smithSkills.GetValueOrDefault(equipment.id) ?? root.smithSkills.GetValueOrDefault(family)) is not { } skill
            || !root.smithUpgrades.TryGetValue(equipment.quality.qu, out var price)
            || !root.smithUpgradeMaterial.TryGetValue(equipment.quality.qu, out var materials))
        {
            return null;
        }

        var affixes = (own ?? []).Concat(general ?? []).SelectMany(static step => step.Value.Values).Distinct();
        return new EquipmentSmithConfig(ByLevel(affixes)) { skill = skill, upgrade = price, upgradeMaterial = materials.upgrade };
    }

    internal static Dictionary<int, Affixes> ByLevel(IEnumerable<EquipmentSmithAbilityConfig> affixes) => affixes
        .GroupBy(static affix => affix.forgeLevel)
        .ToDictionary(static step => step.Key, static step => step.ToDictionary(static affix => affix.id));
}

/// <summary>A smith level that brings one of several affixes.</summary>
public sealed partial class EquipmentSmithLevelConfig : NSConfigObject
{
    public EquipmentSmithLevelConfig(int level, int endLevel, Affixes abilitys) =>
        (id, this.endLevel, this.abilitys) = (level, endLevel, abilitys);

    public int level => id;

    /// <summary>The last level before the next affix.</summary>
    public int endLevel { get; }

    public Affixes abilitys { get; }
}
