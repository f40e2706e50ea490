/*
 * Connects the store to the player's state at the start and keeps it moving with battles.
 * startStore subscribes to the shelves, the unlocks and startMainBattleEndEvent; from then on
 * storeOnStartBattleOver refreshes the shelves that ask for it and sets up new items. Packs go on
 * and off sale through the limit of their cost, which the event window also resets. Changes made
 * here are followed or preceded by saveStore.
 */
namespace Game.State;

/// <summary>The store's shelves and offers: refreshes them, and activates packs with the player's progress.</summary>
public partial class EducationData
{
    /// <summary>Beyond this stage, a player who sees the store for the first time gets no hints at the chests.</summary>
    private const int StageWithoutChestHints = 100;

    public StoreDataRoot storeDataRoot => StoreDataHandler.Instance.dataRoot;

    /// <summary>The player's best stage, on which contents and prices depend.</summary>
    internal int StoreStage => chapterData?.maxStage ?? 0;

    public void saveStore() => addCacheData("store");

    /// <summary>Without loaded chapters, the refresh waits for the first battle.</summary>
    public void refreshStoreModuleImmediate(StoreModuleData module)
    {
        if (chapterObj != null)
            module.refreshItem(this);
    }

    public void viewStoreModule(StoreModuleData module) => SaveIf(module.view(), saveStore);

    /// <summary>Puts an item on sale.</summary>
    /// <returns>Whether it was off.</returns>
    public bool activateStoreItem(StoreItemData item)
    {
        saveStore();
        return item.cost.limit.activate();
    }

    public void inactivateStoreItem(StoreItemData item)
    {
        item.cost.limit.inactivate();
        saveStore();
    }

    public void activateBattleAdsPack() => OfferUntilBought(storeDataRoot.battleAdsPack);

    public void activateSpeedUpPack() => OfferUntilBought(storeDataRoot.speedUpPack);

    public void activateLwstPack()
    {
        if (storeDataRoot.lwstPack is { } pack)
            activatePack(pack);
    }

    private void startStore()
    {
        // A defeat noted before the start must not bring up the offer for the first purchase.
        mainFailed = trialFailed = false;
        foreach (var module in storeDataRoot.moduleList)
        {
            Scope.Listen(module, it =>
            {
                // The two events run in opposite directions: the first reports a finished refresh,
                // which is saved; the second asks for one.
                it.refreshItemEvent += onStoreModuleRefreshItem;
                it.needRefreshItemEvent += refreshStoreModuleImmediate;
            });
        }

        foreach (var item in storeDataRoot.dataList.Where(static item => item.lastDrawStage == IC.NotFound))
            item.lastDrawStage = StoreStage + StoreItemData.DrawStageLead;
        Scope.Listen(mainNode, it => it.startMainBattleEndEvent += storeOnStartBattleOver);
        Scope.OnceUnlocked(unlockSystemDataRoot.battleAdsUnlockData, activateBattleAdsPack);
        Scope.OnceUnlocked(unlockSystemDataRoot.speedupData, activateSpeedUpPack);
        Scope.OnceUnlocked(unlockSystemDataRoot.resetUnlockData, activateLwstPack);

        var eventWindow = bwhdData?.openData;
        Scope.Listen(eventWindow, it => it.changeOpenAction += onBWHDOpenAction);
        // The listener hears later changes only, so the present state is applied once by hand. It
        // may be null, which is passed on to the limits.
        onBWHDOpenAction(eventWindow);
        StartStoreChests();
        if (!storeDataRoot.giftResetStatus)
            storeDataRoot.startGiftEvent();
    }

    private void storeOnStartBattleOver()
    {
        foreach (var module in storeDataRoot.moduleList.Where(static module => module.needRefreshItem))
            module.refreshItem(this);
        foreach (var item in storeDataRoot.dataList.Where(static item => !item.hasInit))
            item.initByEducationData(this);
        MerchantOnStartBattleOver();
        // At stage 99 the count begins at 0, so hints can follow; at 100 it begins at the maximum,
        // as if they had been seen.
        if (!storeDataRoot.hadCheckChestView)
            storeDataRoot.initChestViewCount(StoreStage < StageWithoutChestHints ? 0 : StoreDataRoot.maxChestViewCount);
        saveStore();
    }

    private void onStoreModuleRefreshItem(StoreModuleData module) => saveStore();

    private void onBWHDOpenAction(OpenData? openData) =>
        storeDataRoot.dataList.ForEach(item => item.cost.limit.resetByBWHDOpenData(openData));

    private void OfferUntilBought(StoreItemData? pack)
    {
        // The pattern also fails for null, so a missing pack is skipped, as is one that was bought
        // before, even if its unlock is reported again.
        if (pack is { totalPurchaseCount: 0 })
            activateStoreItem(pack);
    }
}
