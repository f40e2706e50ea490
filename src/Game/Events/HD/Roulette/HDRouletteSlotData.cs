namespace Game.Events;

/// <summary>The configuration of a slot, which is nothing but its id.</summary>
public sealed class HDRouletteSlotConfig : NSConfigObject
{
    public static HDRouletteSlotConfig Of(int id) => new() { id = id };
}

/// <summary>A casket, envelope or sachet: closed, or open with the prize that was in it.</summary>
public sealed partial class HDRouletteSlotData : UnitSimpleData<HDRouletteSlotConfig>
{
    /// <summary>The slot was opened or closed. Carries the rewards given; null when a new run has closed it.</summary>
    public event Action<HDRouletteSlotData, SimpleRewardListConfig?>? updateItemEvent;

    [Saved("i")] public int itemId { get; private set; } = IC.NotFound;

    public HDRouletteItemData? item { get; private set; }

    /// <summary>What an open slot shows. A prize is worth more at later stages, so the slot keeps how much of a resource it gave.</summary>
    public SimpleRewardListConfig Given =>
        givenCount > 0 ? [new SimpleRewardConfig(SimpleRewardType.Resource, givenResource, givenCount)] : item?.reward ?? [];

    [Saved("r")] private int givenResource { get; set; }

    [Saved("n")] private double givenCount { get; set; }

    public void updateItem(HDRouletteItemData? item, SimpleRewardListConfig? reward)
    {
        updateItemByInit(item);
        (givenResource, givenCount) = reward?.rewardList is [{ rewardType: SimpleRewardType.Resource } one] ? (one.rewardId, one.count) : (0, 0);
        updateItemEvent?.Invoke(this, reward);
    }

    public void updateItemByInit(HDRouletteItemData? item) => (this.item, itemId) = (item, item?.id ?? IC.NotFound);
}
