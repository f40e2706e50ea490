namespace Bake.Checks;

/// <summary>Battle bonuses and the beginners' pack.</summary>
internal sealed class OfferRules : ContentRules
{
    protected override void Check()
    {
        Need("battleAds.config.*.upgrade");
        Link("beginnersPack.open", "open.config");
        Link("beginnersPack.shopProductId", "shopProduct.config");
    }
}
