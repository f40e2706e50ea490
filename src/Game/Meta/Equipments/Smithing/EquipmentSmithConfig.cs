using Affixes = System.Collections.Generic.Dictionary<int, Game.Meta.EquipmentSmithAbilityConfig>;

namespace Game.Meta;

/// <summary>What smithing costs and brings for one kind of equipment.</summary>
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

    /// <summary>By the level that they lead to.</summary>
    public required Dictionary<int, EquipmentSmithUpgradeMaterialConfig> upgradeMaterial { get; init; }

    public Dictionary<int, Affixes> abilitysByLevel { get; }

    /// <summary>The levels that bring an affix.</summary>
    public Dictionary<int, EquipmentSmithLevelConfig> levels { get; }

    /// <summary>Ascending.</summary>
    public List<EquipmentSmithLevelConfig> levelList { get; }

    /// <summary>
    /// Skill and affixes are filed under the id of the equipment, or under that of its family: all of its stars and sort. Affixes under
    /// a hundred times its id replace those of the family; those under its id come on top.
    /// </summary>
    /// <returns>None for what cannot be smithed.</returns>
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

/// <summary>A level of smithing that brings one of several affixes.</summary>
public sealed class EquipmentSmithLevelConfig : NSConfigObject
{
    public EquipmentSmithLevelConfig(int level, int endLevel, Affixes abilitys) =>
        (id, this.endLevel, this.abilitys) = (level, endLevel, abilitys);

    public int level => id;

    /// <summary>The last before the next affix.</summary>
    public int endLevel { get; }

    public int abilityMaxLevel => int.MaxValue;

    public Affixes abilitys { get; }
}
