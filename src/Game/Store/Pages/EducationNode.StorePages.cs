namespace EducationUI;

/// <summary>Opens the store from other screens.</summary>
public partial class EducationNode
{
    /// <summary>The merchant's greeting.</summary>
    public static void playShopSFX() => GameSoundManager.playSFX(CommonDefine.ShopBGMSFX);

    /// <param name="page">One of the page indices of <see cref="StoreUI.StoreMainNode"/>.</param>
    /// <param name="shelf">The index of the shelf to scroll to; -1 doesn't scroll.</param>
    /// <returns>False, with a message, while the store is locked.</returns>
    public bool GoToStore(int page, int shelf = IC.NotFound)
    {
        if (!Unlocks.storeUnlockData.IsOpenOrTell())
            return false;

        needAutoChangeTabObj.result = false;
        uiNode.storeNode.page.SelectedIndex = page;
        uiNode.eduTab = EduTab.Store;
        needAutoChangeTabObj.result = true;
        uiNode.storeNode.curPageNode?.list.ScrollToItem(shelf, atStart: true);
        if (shelf != IC.NotFound)
            setGesture(null); // the page of chests may have put the hand on another shelf
        return true;
    }

    /// <summary>The same from a window: all windows are closed first.</summary>
    public void LeaveForStore(int page)
    {
        if (!Unlocks.storeUnlockData.IsOpenOrTell())
            return;

        PopupManager.Instance.HideAllWindow();
        GoToStore(page);
    }

    /// <summary>Shows a pack in its window, if it is on sale.</summary>
    public void OfferPack(StoreItemData? pack)
    {
        if (pack is { cost.limit.inCooldown: false })
            PopupManager.Instance.ShowWindow(new PackPushWindow(pack));
    }
}
