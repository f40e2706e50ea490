namespace StoreUI;

/// <summary>The page of chests. Their badges stay off while it is visible, and it scrolls to the chest with most keys.</summary>
public sealed partial class StoreChestPageNode : StorePageNode
{
    private const string Focus = "focus";

    private StoreDataRoot Store => educationData.storeDataRoot;

    public override void getFocus()
    {
        Scope.Fresh(Focus)
            .Listen(Store, static it => it.chestKeyRedPointStatusCanChangeEvent += static ask => ask.result = !ask.value);
        educationData.checkStoreChestKeyRedPoint();
        base.getFocus();
        if (!GuideDataHandler.Instance.IsGuiding)
            LeadToKeys();
    }

    public override void lostFocus()
    {
        Scope.Drop(Focus);
        Store.AnnounceChestBadges();
    }

    /// <summary>Does nothing: the keys have led him already.</summary>
    public override void ShowMarkedShelf() { }

    /// <summary>Points at the button the first few times; after that it only considers gold keys.</summary>
    private void LeadToKeys()
    {
        var isNew = Store.curChestViewCount < StoreDataRoot.maxChestViewCount;
        var (shelf, best) = moduleNodeList
            .SelectMany(static shelf => shelf.itemNodeList.OfType<StoreItemNode10>().Select(card => (shelf, card.curPurchaseBtn)))
            .Where(one => Keys(one.curPurchaseBtn) > 0).OrderByDescending(one => Keys(one.curPurchaseBtn)).FirstOrDefault();
        if (shelf == null)
            return;

        list.LayoutNow();
        GObjectConvert.scrollToCenter(list, shelf);
        if (!isNew)
            return;

        educationData.addChestViewCount();
        educationNode.setGesture(best);

        int Keys(StoreItemPurchaseButton button) => BaseStoreModuleNode.KeysFor(educationData, button.curCost, goldOnly: !isNew);
    }
}
