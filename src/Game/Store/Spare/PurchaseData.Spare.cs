namespace Game.Store;

partial class PurchaseData
{
    public string priceString => product.PriceText;

    public void PendingTransaction() => status = PurchaseStatus.PurchasePending;
}
