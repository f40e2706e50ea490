namespace Bake.Checks;

/// <summary>Products that are bought at the till.</summary>
internal sealed class ShopProductRules : ContentRules
{
    protected override void Check() =>
        Need("shopProduct.config.*.productIdentifier", "shopProduct.config.*.title", "shopProduct.config.*.price");
}
