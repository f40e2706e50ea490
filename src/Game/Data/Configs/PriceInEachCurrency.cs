/*
 * Looks up the price by the current currency code; a missing code gives 0.
 */
namespace Game.Data;

partial class PriceInEachCurrency
{
    public double getLocalPrice() => Prices.GetValueOrDefault(PriceUtils.currentyCurrencyCode);
}
