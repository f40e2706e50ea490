namespace Game.Sdk;

/// <summary>A product of the till.</summary>
/// <param name="Title">The source sentence of its name.</param>
public sealed record TillProduct(string Id, int Type, string? Title, decimal Price)
{
    public string PriceText => PriceUtils.formatPrice((double)Price);

    public static TillProduct Of(Dictionary<string, object?> row) => new(
        row.stringValue("productIdentifier", null) ?? "", row.intValue("productType"), row.stringValue("title", null),
        (decimal)row.floatValue("price"));
}

public enum PurchaseFailureReason
{
    PurchasingUnavailable, ExistingPurchasePending, ProductUnavailable, SignatureInvalid, UserCancelled, PaymentDeclined,
    DuplicateTransaction, Unknown,
}

/// <summary>Gets the till's answers, each on a later frame than the question.</summary>
public interface ITillListener
{
    void Opened();

    void StayedShut(int reason);

    /// <summary>Called again at every start, until the payment is confirmed.</summary>
    void Paid(TillProduct product, string transactionId);

    void NotPaid(TillProduct product, PurchaseFailureReason reason);
}
