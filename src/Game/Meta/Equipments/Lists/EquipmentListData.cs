namespace Game.Meta;

/// <summary>The player's pieces of one type and weapon category, in the order of the screens. -1 stands for any.</summary>
public sealed class EquipmentListData(int equipmentType, int weaponCategory)
{
    public int equipmentType { get; } = equipmentType;

    public int WeaponCategory { get; } = weaponCategory;

    /// <summary>Set when pieces were added or removed: the list must be refilled.</summary>
    public bool dirty { get; set; }

    public bool needSort { get; set; }

    public List<EquipmentInstance> list { get; } = [];

    /// <summary>The sort key, largest first: worn in loadout 1, worn in loadout 2, then stars, level, type and id.</summary>
    public static long getEquipmentSortIndex(EquipmentInstance instance) =>
        (instance.equiped ? instance.suitId switch { 1 => 1L << 49, 2 => 1L << 48, _ => 0 } : 0)
        + ((long)instance.quality << 45) + ((long)instance.level << 39) - ((long)instance.config.type << 32) + instance.config.id * 65537L;

    public List<EquipmentInstance> getSortedList()
    {
        if (needSort)
            list.Sort(static (a, b) => (getEquipmentSortIndex(b), a.id).CompareTo((getEquipmentSortIndex(a), b.id)));
        needSort = false;
        return list;
    }

    public void Fill(EquipmentDataRoot root)
    {
        list.Clear();
        foreach (var kind in root.dataList)
        {
            if ((equipmentType == Equipment.All || equipmentType == kind.config.type)
                && (WeaponCategory == Equipment.All || WeaponCategory == kind.config.weaponType))
                list.AddRange(kind.instanceDatas);
        }

        (dirty, needSort) = (false, true);
    }
}
