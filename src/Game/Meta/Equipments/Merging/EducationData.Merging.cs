namespace Game.State;

/// <summary>Recipes that make something new from several pieces. The pieces are the whole price.</summary>
partial class EducationData
{
    /// <summary>All pieces that fit the slot, worn ones included. Materials only fit where the slot names them by id.</summary>
    public List<EquipmentInstance> getEquipmentMaterialsByEquipMerge(EquipMergeMaterialData mergeData) =>
        [.. equipmentDataRoot.dataList.Where(kind => !kind.isMaterial || mergeData.config.equipId.Count > 0)
            .SelectMany(static kind => kind.instanceDatas).Where(mergeData.checkInstanceLegal)];

    /// <summary>The slot and its neighbours with the same requirement: first those after it, then those before it.</summary>
    public List<EquipMergeMaterialData>? getNearByMaterialData(EquipMergeData mergeData, EquipMergeMaterialData mergeMaterialData)
    {
        var (slots, place) = (mergeData.material, mergeData.material.IndexOf(mergeMaterialData));
        return place < 0 ? null : [.. slots.Skip(place).TakeWhile(AsksTheSame), .. slots.Take(place).Reverse().TakeWhile(AsksTheSame)];

        bool AsksTheSame(EquipMergeMaterialData other) => other.config.equalTo(mergeMaterialData.config);
    }

    public void addEquipMergeDataInstance(EquipMergeMaterialData data, EquipmentInstance instance)
    {
        var before = data.selectedInstance;
        data.setSelectedInstance(instance);
        if (data.selectedInstance != instance)
            return;

        before?.mergeMaterialDatas.Remove(data);
        instance.mergeMaterialDatas[data] = 1;
    }

    public void removeEquipMergeDataInstance(EquipMergeMaterialData data, EquipmentInstance instance)
    {
        data.setSelectedInstance(null);
        instance.mergeMaterialDatas.Remove(data);
    }

    public void reloadMergeByEquipmentInstance(EquipmentInstance instance)
    {
        foreach (var slot in instance.mergeMaterialDatas.Keys.ToList())
            reloadMergeMaterialData(slot);
    }

    /// <summary>Empties the slot if its piece is gone, worn, protected or no longer fits.</summary>
    public void reloadMergeMaterialData(EquipMergeMaterialData data)
    {
        if (data.selectedInstance is { } piece && (piece.deleted || piece.equiped || piece.isProtected || !data.checkInstanceLegal(piece)))
            removeEquipMergeDataInstance(data, piece);
    }

    /// <returns>The new pieces.</returns>
    public List<EquipmentInstance> mergeEquipment(EquipMergeData data)
    {
        var count = TakeMergeMaterials(data);
        var made = Enumerable.Range(0, count).Select(_ => addEquipmentInstance(data.config.resultId, RewardChannel.EquipChipMerge))
            .OfType<EquipmentInstance>().ToList();
        statHCZBHCL(new TaskParameters(count));
        return made;
    }

    /// <summary>Carries out a recipe whose result is a list of rewards, and shows the rewards.</summary>
    public void mergeReward(EquipMergeData data)
    {
        if (TakeMergeMaterials(data) is not (> 0 and var count))
            return;

        var reward = instantiateReward(data.config.result * count);
        reward.merge(mergeEquip: true);
        claimReward(reward, RewardChannel.EquipChipMerge);
        PopupManager.Instance.ShowWindow(new RewardWindow(reward));
        statHCZBHCL(new TaskParameters(count));
    }

    private void startEquipMerge() => Scope.Listen(this, it =>
    {
        it.upgradeEquipmentInstanceEvent += reloadMergeByEquipmentInstance;
        it.upgradeEquipmentInstanceQualityEvent += reloadMergeByEquipmentInstance;
        it.removeEquipmentInstanceEvent += reloadMergeByEquipmentInstance;
        it.changeEquipmentProtectedEvent += reloadMergeByEquipmentInstance;
        it.equipEquipmentToSuitAction += (_, piece) => reloadMergeByEquipmentInstance(piece);
        it.unequipEquipmentFromSuitAction += (_, piece) => reloadMergeByEquipmentInstance(piece);
    });

    /// <returns>How often the recipe is carried out. Only full sets of slots count, so a second click makes nothing.</returns>
    private int TakeMergeMaterials(EquipMergeData data)
    {
        List<List<EquipMergeMaterialData>> sets = data.config.supportMultiple ? [data.material, .. data.extralMaterial] : [data.material];
        var full = sets.FindAll(static set => set.TrueForAll(static slot => slot.selectedInstance is { deleted: false }));
        RemovePieces(full.SelectMany(static set => set).Select(static slot => slot.selectedInstance!));
        data.extralMaterial.Clear();
        return full.Count;
    }
}
