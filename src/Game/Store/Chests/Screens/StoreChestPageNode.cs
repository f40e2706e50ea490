namespace StoreUI;

/// <summary>The page of chests. It keeps their badges off while it is seen, and leads to the chest with the most keys.</summary>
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

    /// <summary>The first few times the hand points at the button; after that only gold keys count.</summary>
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
