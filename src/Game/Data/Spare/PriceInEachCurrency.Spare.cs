/*
 * Turns the amount from getLocalPrice into text through PriceUtils.
 */
namespace Game.Data;

partial class PriceInEachCurrency
{
    public string getLocalPriceString() => PriceUtils.formatPrice(getLocalPrice());
}
