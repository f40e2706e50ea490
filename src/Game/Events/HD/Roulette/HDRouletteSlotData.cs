namespace Game.Events;

/// <summary>The configuration of a slot, which is nothing but its id.</summary>
public sealed class HDRouletteSlotConfig : NSConfigObject
{
    public static HDRouletteSlotConfig Of(int id) => new() { id = id };
}

/// <summary>A casket, envelope or sachet: closed, or open with the prize that was in it.</summary>
public sealed partial class HDRouletteSlotData : PrizePlace<HDRouletteSlotConfig>
{
    /// <summary>The slot was opened or closed. Carries the rewards given; null when a new run has closed it.</summary>
    public event Action<HDRouletteSlotData, SimpleRewardListConfig?>? updateItemEvent;

    [Saved("i")] public int itemId { get; private set; } = IC.NotFound;

    public HDRouletteItemData? item { get; private set; }

    protected override SimpleRewardListConfig Prize => item?.reward ?? [];

    public void updateItem(HDRouletteItemData? item, SimpleRewardListConfig? reward)
    {
        updateItemByInit(item);
        Keep(reward);
        updateItemEvent?.Invoke(this, reward);
    }

    public void updateItemByInit(HDRouletteItemData? item) => (this.item, itemId) = (item, item?.id ?? IC.NotFound);
}
