namespace Game.Sdk;

/// <summary>
/// The payment service, instead of an app store: it takes play money, which costs nothing. A payment is stored in the profile before it
/// is reported, and stays there until the game confirms it.
/// </summary>
public sealed class Till(ITillListener listener)
{
    private string customer = "";

    /// <summary>By identifier; empty until the till has opened.</summary>
    public Dictionary<string, TillProduct> Products { get; } = [];

    public bool IsSheetOpen { get; private set; }

    public void Open(IEnumerable<TillProduct> products) => MainThread.Post(() =>
    {
        if (Failures.Has("pay-start"))
        {
            listener.StayedShut(IAPErrorCode.PurchasingUnavailable);
            return;
        }

        foreach (var product in products)
            Products.TryAdd(product.Id, product);
        listener.Opened();
        ReportUnconfirmed();
    });

    /// <summary>Assigns all further payments to this player.</summary>
    public void Serve(string userId)
    {
        customer = userId;
        if (Products.Count > 0)
            MainThread.Post(ReportUnconfirmed);
    }

    /// <summary>Asks the player whether he wants to buy the product, unless he has already paid for it.</summary>
    public void Offer(TillProduct product) => MainThread.Post(() =>
    {
        if (Report(product))
            return;

        IsSheetOpen = true;
        PopupManager.Instance.ShowWindow(new TillWindow(product, () => Take(product), isTaken => Answer(product, isTaken)));
    });

    public void Confirm(string productId) => DatabaseManager.Instance.setValue(ReceiptKey(productId), "", null);

    private void Take(TillProduct product)
    {
        if (Failures.Has("pay-declined") || Failures.Has("pay-silent"))
            return;

        DatabaseManager.Instance.setValue(ReceiptKey(product.Id), Guid.CreateVersion7(Time.Clock.GetUtcNow()).ToString("N"), null);
        WebRequest.SaveBeforeCalls();
    }

    private void Answer(TillProduct product, bool isTaken)
    {
        IsSheetOpen = false;
        if (!isTaken)
            listener.NotPaid(product, PurchaseFailureReason.UserCancelled);
        else if (Failures.Has("pay-declined"))
            listener.NotPaid(product, PurchaseFailureReason.PaymentDeclined);
        else if (!Failures.Has("pay-late"))
            Report(product);
    }

    private void ReportUnconfirmed()
    {
        foreach (var product in Products.Values)
            Report(product);
    }

    /// <returns>Whether there was a payment to report.</returns>
    private bool Report(TillProduct product)
    {
        if (DatabaseManager.Instance.getValue(ReceiptKey(product.Id), null) is not { } transactionId)
            return false;

        listener.Paid(product, transactionId);
        return true;
    }

    private string ReceiptKey(string productId) => $"till.{customer}.{productId}";
}
