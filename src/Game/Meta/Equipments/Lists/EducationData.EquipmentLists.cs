namespace Game.State;

/// <summary>
/// Finding the player's pieces, and the sorted lists of them that the screens show. -1 stands for any type or category.
/// </summary>
partial class EducationData
{
    public Dictionary<int, EquipmentListData> equipmentListDict { get; } = [];

    public static int getEquipmentListKey(int equipmentType, int weaponCategory) => weaponCategory + equipmentType * 1000 + 1001;

    /// <summary>Returns the same list each time, refilled or sorted only after a change. Callers must not change it.</summary>
    public List<EquipmentInstance> getEquipmentInstanceList(int equipmentType, int weaponCategory)
    {
        var key = getEquipmentListKey(equipmentType, weaponCategory);
        if (!equipmentListDict.TryGetValue(key, out var kept))
            equipmentListDict[key] = kept = new EquipmentListData(equipmentType, weaponCategory) { dirty = true };
        if (kept.dirty)
            kept.Fill(equipmentDataRoot);
        return kept.getSortedList();
    }

    public void setEquipmentListDirty(int equipmentType = -1, int weaponCategory = -1)
    {
        foreach (var kept in ListsWith(equipmentType, weaponCategory))
            kept.dirty = true;
    }

    public void setEquipmentListNeedSort(int equipmentType = -1, int weaponCategory = -1)
    {
        foreach (var kept in ListsWith(equipmentType, weaponCategory))
            kept.needSort = true;
    }

    /// <summary>The player's pieces, lowest level first. The weapon type only counts together with an equipment type.</summary>
    /// <param name="considerShowType">Compares gear by the weapon type under which it is listed.</param>
    /// <param name="ignoreEdu">Leaves out pieces that were upgraded in any way.</param>
    public List<EquipmentInstance> getEquipmentInstances(
        int equipmentType = -1, int weaponType = -1, bool considerShowType = false, bool ignoreEdu = false) =>
        [.. OwnedPieces(equipmentType, weaponType, considerShowType).Where(piece => !(ignoreEdu && piece.hasEdu)).OrderBy(static piece => piece.level)];

    private IEnumerable<EquipmentInstance> OwnedPieces(int type, int weaponType, bool asListed = false) =>
        from kind in equipmentDataRoot.dataList
        let school = asListed && !kind.config.isWeapon ? kind.config.showWeaponCategory : kind.config.weaponType
        where type == Equipment.All || (kind.config.type == type && (weaponType == WeaponCategory.All || weaponType == school))
        from piece in kind.instanceDatas
        select piece;

    /// <summary>The cached lists that contain pieces of this type and weapon category.</summary>
    private IEnumerable<EquipmentListData> ListsWith(int type, int weaponCategory) => equipmentListDict.Values.Where(kept =>
        (kept.equipmentType == Equipment.All || kept.equipmentType == type)
        && (kept.WeaponCategory == WeaponCategory.All || kept.WeaponCategory == weaponCategory));
}
