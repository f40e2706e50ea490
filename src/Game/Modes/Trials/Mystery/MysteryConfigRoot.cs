namespace Game.Modes;

/// <summary>All mysteries, and the tables for drawing their equipment: by quality, then weapon type, then slot.</summary>
public sealed class MysteryConfigRoot : SimpleConfigRoot<MysteryConfig>
{
    public Dictionary<int, MysteryEquipmentPoolConfig> equipmentPool { get; private set; } = [];

    public Dictionary<int, MysteryRewardConfig> reward { get; private set; } = [];

    /// <summary>By equipment id.</summary>
    public Dictionary<int, MysteryChapterConfig> chapter { get; private set; } = [];

    /// <summary>Whether a mystery of this weapon type can have drawn it.</summary>
    public bool Holds(string weaponType, int equipment) => reward.Values.SelectMany(static quality => quality.configList)
        .Where(branch => branch.weaponType == weaponType)
        .SelectMany(static branch => branch.configList).Any(slot => slot.list.Contains(equipment));

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        equipmentPool = parameters.objectDictValueByDict<MysteryEquipmentPoolConfig>("equipmentPool");
        reward = parameters.objectDictValueByDict<MysteryRewardConfig>("reward");
        chapter = parameters.objectDictValueByDict<MysteryChapterConfig>("chapter");
    }
}

public sealed class MysteryEquipmentPoolConfig : NSConfigObject
{
    public int quality { get; private set; }

    public int weapon { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        (quality, weapon) = (parameters.intValue("quality"), parameters.intValue("weapon"));
}

/// <summary>The equipment of one quality.</summary>
public sealed class MysteryRewardConfig : SimpleConfigRoot<MysteryRewardWeaponConfig>
{
    public int quality { get; private set; }

    protected override string key => "weapon";

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        quality = parameters.intValue("quality");
    }
}

/// <summary>The equipment of one quality and weapon type.</summary>
public sealed class MysteryRewardWeaponConfig : SimpleConfigRoot<MysteryRewardEquipmentConfig>
{
    public string name { get; private set; } = "";

    public string weaponType { get; private set; } = "";

    protected override string key => "equipment";

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        (name, weaponType) = (parameters.stringValue("name", "")!, parameters.stringValue("weaponType", "")!);
    }
}

/// <summary>The equipment ids of one slot.</summary>
public sealed class MysteryRewardEquipmentConfig : NSConfigObject
{
    public int type { get; private set; }

    public List<int> list { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        (type, list) = (parameters.intValue("type"), parameters.intListValue("list"));
}

/// <summary>A piece of equipment for which the player's level is saved.</summary>
public sealed class MysteryChapterConfig : NSConfigObject
{
    public string name { get; private set; } = "";

    public override void initializeByParameters(Dictionary<string, object?>? parameters) => name = parameters.stringValue("name", "")!;
}
