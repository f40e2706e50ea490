namespace Game.Meta;

/// <summary>Which pieces the smith takes for a level.</summary>
public static class EquipmentSmithUpgradeMaterial
{
    /// <summary>Any with these stars.</summary>
    public const string None = "none";

    /// <summary>The same as the one that is smithed.</summary>
    public const string Self = "self";

    /// <summary>One of the same sort.</summary>
    public const string Wt = "wt";
}

/// <summary>So many pieces of one description.</summary>
public sealed class EquipmentSmithUpgradeMaterialBaseConfig : NSConfigObject
{
    /// <summary>One of <see cref="EquipmentSmithUpgradeMaterial"/>.</summary>
    public string type { get; private set; } = EquipmentSmithUpgradeMaterial.None;

    /// <summary>The number of stars.</summary>
    public int quality { get; private set; }

    /// <summary>-1 is any.</summary>
    public int smithLevel { get; private set; }

    public int cnt { get; private set; }

    /// <summary>The stars as <see cref="EquipmentQuality"/> counts them.</summary>
    public int actualQu => quality - 1;

    /// <summary>Whether pieces of this kind can go into the smithed one.</summary>
    public bool Takes(EquipmentConfig kind, EquipmentConfig smithed) => type switch
    {
        EquipmentSmithUpgradeMaterial.Self => kind.id == smithed.id,
        _ when kind.quality.id != actualQu => false,
        EquipmentSmithUpgradeMaterial.Wt => kind.type == smithed.type && (!smithed.isWeapon || kind.weaponType == smithed.weaponType),
        _ => smithed.isAcc ? kind.isAcc : kind.isWeapon,
    };

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        type = parameters.stringValue("type", EquipmentSmithUpgradeMaterial.None);
        quality = parameters.intValue("q");
        smithLevel = parameters.intValue("smithLevel", IC.NotFound);
        cnt = parameters.intValue("cnt");
    }
}

/// <summary>All that one level takes.</summary>
public sealed class EquipmentSmithUpgradeMaterialConfig : NSConfigObject
{
    /// <summary>The number of stars of what is smithed.</summary>
    public int quality { get; private set; }

    /// <summary>The level that it leads to.</summary>
    public int level { get; private set; }

    public List<EquipmentSmithUpgradeMaterialBaseConfig> mats { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        quality = parameters.intValue("quality");
        level = parameters.intValue("level");
        mats = parameters.objectListValue<EquipmentSmithUpgradeMaterialBaseConfig>("mat");
    }
}

/// <summary>All levels of equipment with so many stars as the id says.</summary>
public sealed class EquipmentSmithUpgradeMaterialByQualityConfig : NSConfigObject
{
    public Dictionary<int, EquipmentSmithUpgradeMaterialConfig> upgrade { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        upgrade = parameters.objectDictValueByDict<EquipmentSmithUpgradeMaterialConfig>("upgrade");
    }
}
