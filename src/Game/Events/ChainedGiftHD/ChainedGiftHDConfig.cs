namespace Game.Events;

/// <summary>The event's gift chain: a group of packs for each period.</summary>
public sealed class ChainedGiftHDConfig : NSConfigObject
{
    /// <summary>Id of the event's times in open.json.</summary>
    public int open { get; private set; }

    public List<ChainedGiftHDCycleConfig> giftGroups { get; private set; } = [];

    public string name { get; private set; } = "";

    public HDAppearanceConfig appearance { get; private set; } = new();

    public List<string> activeModule { get; private set; } = [];

    public ChainedGiftHDCycleConfig? getActiveGroup(int period) => giftGroups.Count == 0 ? null : giftGroups[period % giftGroups.Count];

    /// <summary>Searches the period's group first, then the others: a payment may arrive after its period has ended.</summary>
    public ChainedGiftPricedPackConfig? getPackByShopId(int shopProductId, int period) =>
        giftGroups.Prepend(getActiveGroup(period)).SelectMany(static group => group?.packs ?? [])
            .FirstOrDefault(pack => pack.shopProductId == shopProductId);

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        open = parameters.intValue("open");
        giftGroups = parameters.objectListValue<ChainedGiftHDCycleConfig>("giftGroups");
        name = parameters.stringValue("name", "") ?? "";
        appearance = parameters.objectValue<HDAppearanceConfig>("appearance");
        activeModule = parameters.stringListValue("activeModule");
    }
}

public sealed class ChainedGiftHDCycleConfig : NSConfigObject
{
    /// <summary>The packs in the order in which they are taken.</summary>
    public List<ChainedGiftPricedPackConfig> packs { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        packs = parameters.objectListValue<ChainedGiftPricedPackConfig>("packs");
    }
}

public sealed class ChainedGiftPricedPackConfig : NSConfigObject
{
    public string packId { get; private set; } = "";

    /// <summary>-1 for a free pack.</summary>
    public int shopProductId { get; private set; }

    public SimpleRewardListConfig items { get; private set; } = [];

    public bool IsFree => shopProductId == -1;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        packId = parameters.stringValue("packId", "") ?? "";
        shopProductId = parameters.intValue("shopProductId");
        items = parameters.objectValue<SimpleRewardListConfig>("items");
    }
}
