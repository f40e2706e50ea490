namespace Game.Data;

partial class PriceInEachCurrency
{
    public double getLocalPrice() => Prices.GetValueOrDefault(PriceUtils.currentyCurrencyCode);

    public string getLocalPriceString() => PriceUtils.formatPrice(getLocalPrice());
}
