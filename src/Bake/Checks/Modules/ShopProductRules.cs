namespace Bake.Checks;

/// <summary>What the till sells.</summary>
internal sealed class ShopProductRules : ContentRules
{
    protected override void Check() =>
        Need("shopProduct.config.*.productIdentifier", "shopProduct.config.*.title", "shopProduct.config.*.price");
}
