namespace Game.Store;

/// <summary>The part of items that sell chests: a daily limit, a wish and a guarantee.</summary>
partial class StoreItemData
{
    /// <summary>Number of chests opened today through this item and its other item.</summary>
    public int openChestCount { get; private set; }

    /// <summary>Resets <see cref="openChestCount"/>; null without a chest limit.</summary>
    public UpdateTimeObject? timeObject { get; private set; }

    public StoreItemWishData? wish { get; private set; }

    /// <summary>The item with the chest limit and the wish: the one that names this as its other item, or this itself.</summary>
    public StoreItemData originItemData { get => field ?? this; internal set; }

    public StoreItemData? otherItemData { get; internal set; }

    public StoreGuaranteeData? guaranteeData { get; internal set; }

    /// <summary>Call it on the origin, with the item to be bought.</summary>
    public bool chestReachLimit(StoreItemData itemData, int purchaseCount = 1) =>
        config.chestLimit != 0 && config.chestLimit < openChestCount + purchaseCount * itemData.config.chestCount;

    public void addChestOpenCount(StoreItemData itemData, int purchaseCount = 1)
    {
        if (config.chestLimit > 0)
            SetOpenChestCount(openChestCount + purchaseCount * itemData.config.chestCount);
    }

    private void SetOpenChestCount(int count)
    {
        openChestCount = count;
        changeOpenChestCountEvent?.Invoke(this);
    }

    private void LoadChestState(Dictionary<string, object?>? saved)
    {
        if (config.wish != null)
            (wish = new()).reloadByData(saved.dictionaryValue("wish"), config.wish);
        if (config.chestLimit <= 0)
            return;

        openChestCount = saved.intValue("openChestCount");
        timeObject = new() { name = $"storeitemdata{id}", targetTime = saved.intValue("targetTime") };
        timeObject.startEvent += () => SetOpenChestCount(0);
    }
}
