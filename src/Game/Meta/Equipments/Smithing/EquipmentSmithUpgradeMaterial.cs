namespace Game.Meta;

/// <summary>The kinds of requirements: which pieces a smith level takes.</summary>
public static class EquipmentSmithUpgradeMaterial
{
    /// <summary>Any weapon for a weapon, any gear for gear, with the required stars.</summary>
    public const string None = "none";

    /// <summary>Copies of the smithed piece.</summary>
    public const string Self = "self";

    /// <summary>Pieces of the same type and, for weapons, of the same weapon type.</summary>
    public const string Wt = "wt";
}

/// <summary>One requirement of a smith level: a number of pieces of one kind.</summary>
public sealed partial class EquipmentSmithUpgradeMaterialBaseConfig : NSConfigObject
{
    /// <summary>One of <see cref="EquipmentSmithUpgradeMaterial"/>.</summary>
    [Read] public string type { get; private set; } = EquipmentSmithUpgradeMaterial.None;

    /// <summary>The number of stars, from 1.</summary>
    [Read("q")] public int quality { get; private set; }

    /// <summary>The required smith level; -1 for any.</summary>
    [Read] public int smithLevel { get; private set; } = IC.NotFound;

    [Read] public int cnt { get; private set; }

    /// <summary>The same as an id of <see cref="EquipmentQuality"/>, from 0.</summary>
    public int actualQu => quality - 1;

    /// <summary>Whether pieces of this kind meet the requirement for the smithed one.</summary>
    public bool Takes(EquipmentConfig kind, EquipmentConfig smithed) => type switch
    {
        EquipmentSmithUpgradeMaterial.Self => kind.id == smithed.id,
        _ when kind.quality.id != actualQu => false,
        EquipmentSmithUpgradeMaterial.Wt => kind.type == smithed.type && (!smithed.isWeapon || kind.weaponType == smithed.weaponType),
        _ => smithed.isAcc ? kind.isAcc : kind.isWeapon,
    };

    /// <summary>Adds the owned pieces that meet the requirement for the smithed one. They are neither smithed nor raised by a star.</summary>
    public void AddFitting(List<EquipmentInstance> fitting, EquipmentInstance smithed, EquipmentDataRoot owned)
    {
        if (smithLevel is not (IC.NotFound or 0))
            return;

        foreach (var kind in owned.dataList)
        {
            if (!Takes(kind.config, smithed.config))
                continue;

            foreach (var spare in kind.instanceDatas)
            {
                if (spare != smithed && !spare.isSmith && spare.quality <= spare.config.quality.id)
                    fitting.Add(spare);
            }
        }
    }
}

/// <summary>All requirements of one smith level.</summary>
public sealed partial class EquipmentSmithUpgradeMaterialConfig : NSConfigObject
{
    /// <summary>The number of stars of the smithed equipment.</summary>
    [Read] public int quality { get; private set; }

    /// <summary>The smith level that is reached.</summary>
    [Read] public int level { get; private set; }

    [Read("mat")] public List<EquipmentSmithUpgradeMaterialBaseConfig> mats { get; private set; } = [];
}

/// <summary>The requirements of all smith levels, for equipment with as many stars as the id says.</summary>
public sealed partial class EquipmentSmithUpgradeMaterialByQualityConfig : NSConfigObject
{
    [Read] public Dictionary<int, EquipmentSmithUpgradeMaterialConfig> upgrade { get; private set; } = [];
}
