namespace Game.State;

/// <summary>What others ask of the <see cref="Payments"/>.</summary>
partial class EducationData
{
    private Payments payments => field ??= new(this);

    /// <summary>Raised when the current order is paid and accepted.</summary>
    public event Action<IAPInstance>? buyIAPSuccEvent;

    /// <summary>Gets the order if there is one, the product's identifier, the source of the failure, its code and its message.</summary>
    public event Action<IAPInstance?, string?, IAPErrorType, int, string?>? buyIAPFailEvent;

    public event Action<IAPInstance>? iapInstGetSuccEvent;

    public string? storeProductId => payments.storeProductId;
    public bool iapPurchasing => payments.iapPurchasing;
    public void buyIAP(ShopProductConfig product) => payments.buyIAP(product);
    public void buyIAP(string storeProductId, string? extraParam) => payments.buyIAP(storeProductId, extraParam);
}
