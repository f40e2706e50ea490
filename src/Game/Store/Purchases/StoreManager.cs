using System.Collections;

namespace Game.Store;

public enum StoreStatus
{
    None = 0,
    Initialize = 1,
    InitializeFail = 2,
    InitializeSucc = 3,
}

/// <summary>The connection to the <see cref="Till"/>. It only handles products and payments, not orders and deliveries.</summary>
public sealed class StoreManager : Singleton<StoreManager>, ITillListener
{
    /// <summary>Seconds for which a purchase waits for the till to open.</summary>
    private const float delay = 30;

    private readonly List<PurchaseData> purchaseDatas = [];
    private readonly StatusObject<StoreStatus> statusObject = new();
    private readonly Till till;
    private List<Dictionary<string, object?>> productList = [];

    public StoreManager()
    {
        till = new Till(this);
        statusObject.statusActions[StoreStatus.Initialize] = () => till.Open(productList.Select(TillProduct.Of));
        statusObject.statusActions[StoreStatus.InitializeFail] = () => initializedEvent?.Invoke();
        statusObject.statusActions[StoreStatus.InitializeSucc] = () => initializedEvent?.Invoke();
    }

    /// <summary>Raised when the till has opened, or has failed to.</summary>
    public event Action? initializedEvent;

    /// <summary>Also raised for a payment that is reported again.</summary>
    public event Action<PurchaseData, TillProduct?>? purchaseSuccEvent;

    public event Action<PurchaseData, TillProduct?, PurchaseFailureReason>? purchaseFailEvent;

    /// <summary>Why the till did not open, as an <see cref="IAPErrorCode"/>; -1 if it never failed.</summary>
    public int failReason { get; private set; } = -1;

    public StoreStatus baseStatus
    {
        get => statusObject.status;
        private set => statusObject.status = value;
    }

    /// <summary>Whether the till's window is open.</summary>
    public bool IsSheetOpen => till.IsSheetOpen;

    public void Initialize(List<Dictionary<string, object?>> products)
    {
        productList = products;
        if (baseStatus == StoreStatus.None)
            baseStatus = StoreStatus.Initialize;
    }

    /// <summary>Sets the player for payments. Those of another player stay in the till until he returns.</summary>
    public void SetApplicationUserName(string? userId)
    {
        purchaseDatas.Clear();
        till.Serve(userId ?? "");
    }

    /// <summary>Checks whether a product can be bought, after the till has opened.</summary>
    public void canPurchaseProduct(string storeProductID, string? extraParam, Action<string, string?, bool> callback)
    {
        if (baseStatus == StoreStatus.None)
            baseStatus = StoreStatus.Initialize;
        if (baseStatus == StoreStatus.Initialize)
            StartRoutine(AnswerWhenOpen());
        else
            callback(storeProductID, extraParam, baseStatus == StoreStatus.InitializeSucc && canPurchaseProduct(storeProductID));

        IEnumerator AnswerWhenOpen()
        {
            for (var waited = 0f; baseStatus == StoreStatus.Initialize && waited < delay; waited += Time.UnscaledDelta)
                yield return null;
            callback(storeProductID, extraParam, canPurchaseProduct(storeProductID));
        }
    }

    public bool canPurchaseProduct(string storeProductID) =>
        GetPurchasedProduct(storeProductID) != null || GetProduct(storeProductID) != null;

    /// <returns>Whether one of the two purchase events will follow.</returns>
    public bool PurchaseProduct(string storeProductID)
    {
        if (EnvUtils.IsPreview())
            return false;

        if (GetPurchasedProduct(storeProductID) is { } paid)
        {
            purchaseSuccEvent?.Invoke(paid, GetProduct(storeProductID));
            return true;
        }

        if (GetProduct(storeProductID) is not { } product)
            return false;

        AddTransaction(product);
        till.Offer(product);
        return true;
    }

    /// <summary>Null before the till has opened.</summary>
    public TillProduct? GetProduct(string storeProductID) => till.Products.GetValueOrDefault(storeProductID);

    public PurchaseData? GetPurchasedProduct(string storeProductID) =>
        GetPurchaseDataByStoreProductID(storeProductID) is { status: PurchaseStatus.Purchased or PurchaseStatus.PurchasePending } paid
            ? paid
            : null;

    public List<PurchaseData> GetPurchasedData() => purchaseDatas.FindAll(static payment => payment.status == PurchaseStatus.Purchased);

    public PurchaseData? GetPurchaseDataByStoreProductID(string id) => purchaseDatas.Find(payment => payment.storeProductID == id);

    /// <param name="confirmPurchase">Whether the product is delivered, so that the till does not report the payment again.</param>
    public void RemoveTransaction(PurchaseData? purchaseData, bool confirmPurchase)
    {
        if (purchaseData is not { status: PurchaseStatus.Purchased } || !purchaseDatas.Remove(purchaseData))
            return;

        if (confirmPurchase)
            till.Confirm(purchaseData.storeProductID);
    }

    void ITillListener.Opened() => baseStatus = StoreStatus.InitializeSucc;

    void ITillListener.StayedShut(int reason)
    {
        Log.Warning($"Billing failed to initialize! reason: {reason}");
        failReason = reason;
        baseStatus = StoreStatus.InitializeFail;
        if (reason is < IAPErrorCode.PurchasingUnavailable or > IAPErrorCode.AppNotKnown)
            baseStatus = StoreStatus.None; // a passing failure: the next purchase tries again
    }

    void ITillListener.Paid(TillProduct product, string transactionId)
    {
        var payment = AddTransaction(product);
        payment.CompleteTransaction(transactionId);
        purchaseSuccEvent?.Invoke(payment, product);
    }

    void ITillListener.NotPaid(TillProduct product, PurchaseFailureReason reason)
    {
        var payment = AddTransaction(product);
        payment.FailTransaction();
        purchaseDatas.Remove(payment);
        purchaseFailEvent?.Invoke(payment, product, reason);
    }

    private PurchaseData AddTransaction(TillProduct product)
    {
        if (GetPurchaseDataByStoreProductID(product.Id) is not { } payment)
            purchaseDatas.Add(payment = new PurchaseData(product));
        return payment;
    }
}
