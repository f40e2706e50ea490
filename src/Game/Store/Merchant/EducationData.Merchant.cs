namespace Game.State;

/// <summary>The merchant: his unlock, and the refreshes of his shelves.</summary>
partial class EducationData
{
    /// <summary>Raise it when his pools change: then every player's shelves are refreshed at the next start.</summary>
    private const int MerchantGoodsVersion = 33;

    private const int AbsenceForFreeRefresh = 8 * IC.OneHour;

    public UnlockSystemData dsUnlockSystemData => unlockSystemDataRoot.daShuData;

    private IEnumerable<StoreDashuModuleData> MerchantShelves => storeDataRoot.moduleList.OfType<StoreDashuModuleData>();

    /// <summary>The caller has already taken the price.</summary>
    public void refreshDashuModule(StoreDashuModuleData moduleData)
    {
        moduleData.refreshManual();
        saveStore();
    }

    public void unlockDashuSlot(StoreDashuSlotData slot) => SaveIf(slot.unlock(this), saveStore);

    /// <summary>After <see cref="startChapter"/>.</summary>
    private void startDaShu()
    {
        Scope.Listen(dsUnlockSystemData, it => it.unlockSystemAction += onDashuUnlock);
        Scope.Listen(this, it => it.changeResourceEvent += dashuOnResourceChange);
        Scope.Listen(storeDataRoot.MerchantShelf, it => it.refreshItemEvent += _ => UseHalfPriceSlate());
        Scope.Listen(chapterData, it => it.maxStageChangeEvent += OpenSlotsByStage);
        Scope.Listen(pttDataRoot, it => it.updatePTTDataEvent += _ => FollowArena());
        if (dsUnlockSystemData.isUnlock)
            unlockDashu();

        // The hub starts with the program and after an hour away, so this is when he was seen before that.
        var lastSeen = Math.Max(offlineData.lastOfflineTime, storeDataRoot.lastLoginTime);
        if (lastSeen > 0 && NTPManager.Instance.time - lastSeen >= AbsenceForFreeRefresh)
        {
            foreach (var shelf in MerchantShelves.Where(static shelf => shelf.config.canOfflineRefresh))
                shelf.addOfflineRefreshCount();
            saveStore();
        }
    }

    private void onDashuUnlock(UnlockSystemData unlockData)
    {
        unlockDashu();
        foreach (var shelf in MerchantShelves)
            shelf.initRefresh();
    }

    private void unlockDashu()
    {
        SaveIf(MerchantShelves.Count(static shelf => shelf.unlock()) > 0, saveStore);
        unlockSpecTask();
    }

    private void dashuOnResourceChange(int resourceType)
    {
        if (resourceType == Resource.Honor)
            storeDataRoot.moduleList.ForEach(module => module.onResourceChange(Resource.Honor, totalHonor));
    }

    private void MerchantOnStartBattleOver()
    {
        storeDataRoot.setLastLoginTime(NTPManager.Instance.time);
        foreach (var shelf in MerchantShelves)
        {
            if (shelf.updateVersion(MerchantGoodsVersion))
                shelf.refreshItem(this, shelf.config.refreshByVersion);
        }

        OpenSlotsByStage();
        dashuOnResourceChange(Resource.Honor);
    }

    /// <summary>A slot opens automatically at its stage; for gems it opens earlier.</summary>
    private void OpenSlotsByStage()
    {
        foreach (var slot in MerchantShelves.SelectMany(static shelf => shelf.slotList).Where(slot => !slot.isUnlock && slot.stage <= StoreStage))
            unlockDashuSlot(slot);
    }

    /// <summary>The arena's server may name another theme than the shelf expected at its refresh.</summary>
    private void FollowArena()
    {
        foreach (var shelf in MerchantShelves.Where(shelf => shelf.isOutOfTheme(this)))
            refreshDashuModule(shelf);
    }

    /// <summary>A slate halves the prices of his main shelf until its next refresh.</summary>
    private void UseHalfPriceSlate()
    {
        if (storeDataRoot.MerchantShelf is not { isUnlock: true, isHalfCost: false } shelf || !useProp(PropType.RYSDSPBJ))
            return;

        shelf.isHalfCost = true;
        saveStore();
    }
}
