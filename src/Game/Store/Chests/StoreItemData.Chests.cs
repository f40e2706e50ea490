namespace Game.Store;

/// <summary>What only items that sell chests have: a daily limit, a wish and a guarantee.</summary>
partial class StoreItemData
{
    /// <summary>Chests opened today through this item and its other item.</summary>
    public int openChestCount { get; private set; }

    /// <summary>Renews <see cref="openChestCount"/>; none without a chest limit.</summary>
    public UpdateTimeObject? timeObject { get; private set; }

    public StoreItemWishData? wish { get; private set; }

    /// <summary>Holds the chest limit and the wish for this one: the item that names it as its other item, else itself.</summary>
    public StoreItemData originItemData { get => field ?? this; internal set; }

    public StoreItemData? otherItemData { get; internal set; }

    public StoreGuaranteeData? guaranteeData { get; internal set; }

    /// <summary>Ask the origin, with the item that is to be bought.</summary>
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
