namespace Game.Store;

public enum PurchaseStatus { None, Purchase, Purchased, PurchaseFailed, PurchasePending }

/// <summary>A payment at the till, from its start until the game confirms it. It is not saved.</summary>
public sealed partial class PurchaseData(TillProduct product)
{
    public PurchaseStatus status { get; private set; } = PurchaseStatus.Purchase;

    public string productId => product.Id;

    public string storeProductID => product.Id;

    /// <summary>Empty until it is paid.</summary>
    public string transactionID { get; private set; } = "";

    public string currency => PriceUtils.PlayMoney;

    /// <summary>In hundredths.</summary>
    public int price => (int)(product.Price * 100);

    public int productType => product.Type;

    public void CompleteTransaction(string transactionId) => (status, transactionID) = (PurchaseStatus.Purchased, transactionId);

    public void FailTransaction() => status = PurchaseStatus.PurchaseFailed;

    public override string ToString() => $"{storeProductID} (transaction {transactionID}, {status}, type {productType})";
}
