namespace Game.Events;

/// <summary>The event's gift chain: a group of packs for each period.</summary>
public sealed partial class ChainedGiftHDConfig : NSConfigObject
{
    /// <summary>Id of the event's times in open.json.</summary>
    [Read] public int open { get; private set; }

    [Read] public List<ChainedGiftHDCycleConfig> giftGroups { get; private set; } = [];

    [Read] public string name { get; private set; } = "";

    [Read] public HDAppearanceConfig appearance { get; private set; } = new();

    [Read] public List<string> activeModule { get; private set; } = [];

    public ChainedGiftHDCycleConfig? getActiveGroup(int period) => giftGroups.Count == 0 ? null : giftGroups[period % giftGroups.Count];

    /// <summary>Searches the period's group first, then the others: a payment may arrive after its period has ended.</summary>
    public ChainedGiftPricedPackConfig? getPackByShopId(int shopProductId, int period) =>
        giftGroups.Prepend(getActiveGroup(period)).SelectMany(static group => group?.packs ?? [])
            .FirstOrDefault(pack => pack.shopProductId == shopProductId);
}

public sealed partial class ChainedGiftHDCycleConfig : NSConfigObject
{
    /// <summary>The packs in the order in which they are taken.</summary>
    [Read] public List<ChainedGiftPricedPackConfig> packs { get; private set; } = [];
}

public sealed partial class ChainedGiftPricedPackConfig : NSConfigObject
{
    [Read] public string packId { get; private set; } = "";

    /// <summary>-1 for a free pack.</summary>
    [Read] public int shopProductId { get; private set; }

    [Read] public SimpleRewardListConfig items { get; private set; } = [];

    public bool IsFree => shopProductId == -1;
}
