namespace Game.Modes;

/// <summary>All mysteries, and the tables for drawing their equipment: by quality, then weapon type, then slot.</summary>
public sealed partial class MysteryConfigRoot : SimpleConfigRoot<MysteryConfig>
{
    [Read] public Dictionary<int, MysteryRewardConfig> reward { get; private set; } = [];

    /// <summary>By equipment id.</summary>
    [Read] public Dictionary<int, MysteryChapterConfig> chapter { get; private set; } = [];

    /// <summary>Whether a mystery of this weapon type can have drawn it.</summary>
    public bool Holds(string weaponType, int equipment) => reward.Values.SelectMany(static quality => quality.configList)
        .Where(branch => branch.weaponType == weaponType)
        .SelectMany(static branch => branch.configList).Any(slot => slot.list.Contains(equipment));
}

public sealed partial class MysteryEquipmentPoolConfig : NSConfigObject
{
    [Read] public int quality { get; private set; }

    [Read] public int weapon { get; private set; }
}

/// <summary>The equipment of one quality.</summary>
public sealed partial class MysteryRewardConfig : SimpleConfigRoot<MysteryRewardWeaponConfig>
{
    [Read] public int quality { get; private set; }

    protected override string key => "weapon";
}

/// <summary>The equipment of one quality and weapon type.</summary>
public sealed partial class MysteryRewardWeaponConfig : SimpleConfigRoot<MysteryRewardEquipmentConfig>
{
    [Read] public string name { get; private set; } = "";

    [Read] public string weaponType { get; private set; } = "";

    protected override string key => "equipment";
}

/// <summary>The equipment ids of one slot.</summary>
public sealed partial class MysteryRewardEquipmentConfig : NSConfigObject
{
    [Read] public int type { get; private set; }

    [Read] public List<int> list { get; private set; } = [];
}

/// <summary>A piece of equipment for which the player's level is saved.</summary>
public sealed partial class MysteryChapterConfig : NSConfigObject
{
    [Read] public string name { get; private set; } = "";
}
