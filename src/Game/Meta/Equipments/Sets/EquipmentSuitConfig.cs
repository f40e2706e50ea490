/*
 * Describes one equipment set as read from the tables and ties it to its members and its bonus.
 * Loading happens in two steps: initializeByParameters resolves the equipment ids and marks each
 * member as belonging to this set, then EquipmentSuitConfigRoot calls reload to attach the bonus
 * and its level table. The equipment configs must be available before the first step, or the set
 * ends up with no members. Bad data is logged and does not stop the loading.
 */
namespace Game.Meta;

/// <summary>A set: equipment that gives a bonus when worn together. Each equipment belongs to one set at most.</summary>
public sealed partial class EquipmentSuitConfig : NSConfigObject
{
    public static readonly Dictionary<int, string> WeaponTypeDescs = new()
    {
        [WeaponCategory.Fist] = LocalizedUtils.StringForKey("用拳时"),
        [WeaponCategory.Sword] = LocalizedUtils.StringForKey("用剑时"),
        [WeaponCategory.Blade] = LocalizedUtils.StringForKey("用刀时"),
        [WeaponCategory.Stick] = LocalizedUtils.StringForKey("用棍时"),
    };

    [Read] public int quality { get; private set; }

    [Read] public string? name { get; private set; }

    [Read("equipment")] public List<int> equipmentIds { get; private set; } = [];

    [Read("wt")] public int weaponType { get; private set; } = WeaponCategory.Common;

    public List<EquipmentConfig> equipmentCons { get; } = [];

    /// <summary>The set's bonus.</summary>
    public EquipmentSuitSkillConfig? skill { get; private set; }

    public string? weaponTypeDesc => WeaponTypeDescs.GetValueOrDefault(weaponType);

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        // An unlisted weapon type is only logged; the set keeps it and is still grouped under it.
        if (!WeaponCategory.AllByZB.Contains(weaponType))
            Log.Error($"{name}({id})的showWeaponType为{weaponType}");

        var equipment = EquipmentDataHandler.Instance.configRoot;
        // Ids without a config are dropped silently, so equipmentCons can be shorter than
        // equipmentIds.
        foreach (var member in equipmentIds.Select(id => equipment?.getConfig(id)).OfType<EquipmentConfig>())
        {
            // The first set to claim a piece keeps it. A later set with another id logs the clash
            // and goes without that member.
            if (member.suitConfig is { } other && other.id != id)
            {
                Log.Error($"con.id:{member.id}, {member.name}, con.suitconfig {other.id} {other.name} this.suit {id} {name}");
                continue;
            }

            member.suitConfig = this;
            equipmentCons.Add(member);
        }
    }

    /// <summary>Links the set to its bonus. Called once, after all tables are read.</summary>
    public void reload(EquipmentSuitConfigRoot configRoot)
    {
        // Without a bonus the level table isn't looked up either, and users of the set must cope
        // with a null skill.
        skill = configRoot.skills.GetValueOrDefault(id);
        if (skill == null)
            Log.Error($"EquipmentSuitConfig.skill is not found {id}");
        else if ((skill.upgrade = configRoot.skillUpgrades.GetValueOrDefault(id)) == null)
            Log.Error($"EquipmentSuitConfig.skillupgrade is not found {id}");
    }
}
