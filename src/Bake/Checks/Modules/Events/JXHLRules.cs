namespace Bake.Checks;

/// <summary>The parcels are sold at the till, and rewards name those with the ids 2 to 4.</summary>
internal sealed class JXHLRules : ContentRules
{
    protected override void Check()
    {
        Need("jxhl.items.2", "jxhl.items.3", "jxhl.items.4");
        Link("jxhl.openId", "open.config");
        Link("jxhl.unlockId", "unlockSystem.config");
        Link("jxhl.buyAllShopProductId", "shopProduct.config");
        Link("jxhl.items.*.shopProductId", "shopProduct.config");
    }
}
