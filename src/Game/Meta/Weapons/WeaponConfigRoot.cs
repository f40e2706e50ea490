/*
 * Holds the weapon types, their skills and the experience table, and links each weapon to its
 * skills.
 */
namespace Game.Meta;

public sealed partial class WeaponConfigRoot : SimpleConfigRoot<WeaponConfig>
{
    /// <summary>The experience for all foes of a wave together.</summary>
    [Read] public double waveExp { get; private set; }

    [Read("skill")] public Dictionary<int, EquipmentSkillConfig> skills { get; private set; } = [];

    [Read("skillUpgrade")] public Dictionary<int, EquipmentSkillUpgradeConfig> skillUpgrades { get; private set; } = [];

    /// <summary>Ascending by level.</summary>
    public List<WeaponExpConfig> exps { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        foreach (var skill in skills.Values)
            skill.reload(this);
        // An id without a skill is skipped here but still counts in the weapon's startLevel.
        foreach (var weapon in configList)
            weapon.skills.AddRange(weapon.skillIds.Where(skills.ContainsKey).Select(id => skills[id]));
        // getNeedExpByLevel takes the last row not above the level, so order matters: with rows
        // for 1 and 10, level 7 uses row 1.
        exps = [.. parameters.objectListValue<WeaponExpConfig>("exp").OrderBy(static exp => exp.level)];
    }
}
