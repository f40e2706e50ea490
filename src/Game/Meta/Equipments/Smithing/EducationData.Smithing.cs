namespace Game.State;

/// <summary>Smithing: levels, affixes and the reset. Nothing here takes a price: the calling window does.</summary>
partial class EducationData
{
    public event Action<EquipmentInstance>? upgradeEquipmentSmithAction;

    /// <summary>Raised after each try to improve an affix, successful or not.</summary>
    public event Action<EquipmentInstance>? changeEquipmentSmithRateAction;

    public event Action<EquipmentInstance>? resetEquipmentSmithAction;

    /// <summary>Scratch list for <see cref="checkEquipCanUpgradeSmith"/>, which every cell calls.</summary>
    public List<EquipmentInstance> smithCheckList { get; } = [];

    public void upgradeEquipmentSmith(EquipmentInstance ins)
    {
        var before = EquipmentGrade.Of(ins);
        ins.upgradeSmith();
        saveEquipment();
        upgradeEquipmentSmithAction?.Invoke(ins);
        statWQDZ();
        before.ReportChange(ins, "装备锻造");
    }

    /// <summary>Records the price that was paid, for the refund of a reset.</summary>
    public void addEquipmentSmithCost(EquipmentInstance ins, SimpleRewardListConfig cost)
    {
        ins.addSmithCost(cost);
        saveEquipment();
    }

    public void changeEquipmentSmithAbility(EquipmentInstance inst, EquipmentSmithLevelInstance levelInst)
    {
        inst.smith?.changeAbilityInstance(levelInst);
        saveEquipment();
    }

    /// <summary>Tries to improve an affix. Each failure raises the chance of the next try.</summary>
    /// <returns>Whether the try succeeded.</returns>
    public bool changeEquipmentSmithRate(EquipmentInstance inst, EquipmentSmithLevelInstance levelInst)
    {
        var isLucky = levelInst.getCrExtraPro() >= RandomSync.CCRANDOM_0_1;
        if (isLucky)
            inst.smith?.changeLevelRate(levelInst);
        else
            changeEquipmentSmithCrExtraPro(levelInst);
        saveEquipment();
        changeEquipmentSmithRateAction?.Invoke(inst);
        return isLucky;
    }

    public void changeEquipmentSmithCrExtraPro(EquipmentSmithLevelInstance levelInst)
    {
        levelInst.addCrExtraPro();
        saveEquipment();
    }

    /// <summary>The pieces that fit a requirement, worn and locked ones included.</summary>
    /// <param name="list">A list to reuse; it is cleared first.</param>
    public List<EquipmentInstance> getSmithUpgradeMaterials(
        EquipmentInstance inst, EquipmentSmithUpgradeMaterialBaseConfig? mcon, List<EquipmentInstance>? list = null)
    {
        (list ??= []).Clear();
        if (inst.smith is not { isMaxLevelByShow: true })
            mcon?.AddFitting(list, inst, equipmentDataRoot);
        return list;
    }

    /// <param name="index">The position among the requirements of the next smith level, from 0.</param>
    public List<EquipmentInstance> getSmithUpgradeMaterials(EquipmentInstance inst, int index, List<EquipmentInstance>? list = null) =>
        getSmithUpgradeMaterials(inst, inst.NextSmithMaterials?.mats.ElementAtOrDefault(index), list);

    /// <summary>
    /// Only a hint: one free piece for each requirement is enough, however many it takes.
    /// </summary>
    public bool checkEquipCanUpgradeSmith(EquipmentInstance instance)
    {
        if (instance.NextSmithMaterials is not { } step || !checkResourceEnough(instance.smithUpgradeCostType, instance.smithUpgradeCost))
            return false;

        foreach (var requirement in step.mats)
        {
            if (!getSmithUpgradeMaterials(instance, requirement, smithCheckList).Exists(static spare => !spare.equiped && !spare.isProtected))
                return false;
        }

        return true;
    }

    /// <summary>Whether the affix can still improve and the player can pay for a try.</summary>
    public bool CanRefine(EquipmentSmithLevelInstance place) =>
        !place.isReachCrMaxVal
            && place.currentAbilityInstance?.getCrCost() is { } price && checkResourceEnough(price.rewardId, price.count);

    /// <returns>The piece itself, which is only there for display, and the refund.</returns>
    public SimpleRewardListConfig resetSmith(EquipmentInstance instance)
    {
        var reward = instantiateReward(
            getRewardByResetEquipmentSmith(instance), InstantiateRewardFlag.None, ignoreSticker: true, needMerge: true);
        resetEquipmentSmith(instance);
        resetEquipmentAction?.Invoke(reward);
        claimReward(reward, RewardChannel.ResetEquipment);

        reward.merge(mergeEquip: true);
        SortSmithRefund(reward);
        reward.insert(0, new EquipmentInstanceRewardConfig(instance));
        return reward;
    }

    /// <summary>Resets the smithing without a refund.</summary>
    public void resetEquipmentSmith(EquipmentInstance ins)
    {
        if (!ins.isSmith)
            return;

        foreach (var spare in equipmentDataRoot.dataList.SelectMany(static owned => owned.instanceDatas))
            spare.removeBeSelectedByEquipmentInstance(ins.uniqueKey);

        var before = EquipmentGrade.Of(ins);
        ins.resetSmith();
        saveEquipment();
        resetEquipmentSmithAction?.Invoke(ins);
        before.ReportChange(ins, "装备重置");
    }

    public SimpleRewardListConfig getRewardByResetEquipmentSmith(EquipmentInstance instance) =>
        instance.getUpgradeCostToSmithLevel(this, EquipmentResetRates.SmithPieces, EquipmentResetRates.SmithResources);

    /// <summary>A preview of the refund, with the piece as it would be after the reset.</summary>
    public SimpleRewardListConfig getRewardEquipmentByResetSmith(EquipmentInstance instance)
    {
        var shown = getRewardByResetEquipmentSmith(instance);
        shown.add(new EquipmentInstanceRewardConfig(instance)
        {
            quality = instance.quality,
            level = instance.level,
            smithLevel = 0,
        });
        SortSmithRefund(shown);
        return shown;
    }

    public void statWQDZ(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.WQDZ);

    private static void SortSmithRefund(SimpleRewardListConfig refund)
    {
        refund.sortByDesc();
        refund.moveToFirst(SimpleRewardType.Resource);
    }
}
