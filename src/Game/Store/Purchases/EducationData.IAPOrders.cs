using Messages;

namespace Game.State;

/// <summary>The records of paid purchases: each payment is delivered once and then confirmed to the server, even after a restart.</summary>
partial class EducationData
{
    // Seconds between the requests for open orders.
    private const float pendingDelay = 15, ackDelay = 15;

    private float currentPendingDelay;
    private float currentAckDelay;

    /// <summary>The order that is being confirmed.</summary>
    private IAPInstance? completeIAPInst;

    public IAPDataRoot iapDataRoot => IAPDataHandler.Instance.dataRoot;

    private List<IAPInstance> Orders => iapDataRoot?.instanceDatas ?? [];

    public bool isPurchasedUser() => Orders.Exists(static order => order.isPurchased);

    public IAPInstance? getIAPInstance(PurchaseData purchaseData) => iapDataRoot.OrderOf(purchaseData);

    public IAPInstance? getIAPInstance(int id) => iapDataRoot.getInstance(id);

    public IAPInstance? getIAPInstanceByOrderId(int orderId) => Orders.Find(order => order.orderId == orderId);

    public void saveIAP() => addCacheData("iap");

    private void startIAP()
    {
        var store = StoreManager.Instance;
        store.Initialize(ShopProductDataHandler.Instance.iapProductConfigs);
        store.SetApplicationUserName(accountData?.userId);
        Scope.Listen(store, it =>
        {
            it.purchaseSuccEvent += OnPaid;
            it.purchaseFailEvent += OnNotPaid;
        });

        var http = HttpUtils.Instance;
        OnAnswer(http?.iapInstGetRequest, OnOrderOpened);
        OnAnswer(http?.iapPendingRequest, OnPendingOrders);
        OnAnswer(http?.iapInstCompleteRequest, OnConfirmed);
        Scope.Listen(http?.iapInstGetRequest, it => it.requestFailEvent += OnOrderRefused);
        Scope.Listen(http?.iapPendingRequest, it => it.requestFailEvent += _ => Log.Info("the open orders did not arrive"));
        Scope.Listen(http?.iapInstCompleteRequest, it => it.requestFailEvent += OnNotConfirmed);

        foreach (var payment in store.GetPurchasedData())
            AttachToOrder(payment);
        requestPendingIAP();
        currentPendingDelay = pendingDelay;
        checkAckIAP();
    }

    private void stopIAP() => stopTransaction();

    private void updateIAP()
    {
        var seconds = Time.UnscaledDelta;
        if (iapInst != null)
        {
            WaitForTill(seconds);
        }
        else if ((currentPendingDelay += seconds) >= pendingDelay && CanDeliver)
        {
            checkPendingIAP();
            currentPendingDelay = 0;
        }

        if (completeIAPInst == null && (currentAckDelay += seconds) >= ackDelay)
        {
            currentAckDelay = 0;
            checkAckIAP();
        }
    }

    private static void requestPendingIAP() => SendUnlessOut(HttpUtils.Instance?.iapPendingRequest);

    private void OnPendingOrders(IAPPendingHttpRequest request)
    {
        foreach (var model in request.answer.Data?.Orders ?? [])
        {
            (getIAPInstanceByOrderId(model.OrderId) ?? addIAPInstance(model)).reloadByModel(model);
            saveIAP();
        }

        succTransaction();
    }

    private IAPInstance addIAPInstance(IAPInstModel model)
    {
        var order = iapDataRoot.addInstanceData();
        order.reloadByModel(model);
        return order;
    }

    /// <summary>Delivers everything that is paid but not delivered.</summary>
    private void checkPendingIAP()
    {
        if (iapPurchasing)
            return;

        // An accepted order can only be delivered while the till still has its payment, so going through the payments finds all of them.
        foreach (var payment in StoreManager.Instance.GetPurchasedData())
            processPurchase(payment);
    }

    private void processPurchase(PurchaseData purchaseData) => processIAP(AttachToOrder(purchaseData));

    private void processIAP(IAPInstance? order)
    {
        if (order == null || iapInst != null)
            return;

        if (order.isFinished)
            removeTransaction(order);
        else
            startTransaction(order);
    }

    private IAPInstance? AttachToOrder(PurchaseData payment)
    {
        if (OrderOrComplain(payment) is not { } order)
            return null;

        order.Attach(payment);
        saveIAP();
        return order;
    }

    private IAPInstance? OrderOrComplain(PurchaseData payment)
    {
        if (getIAPInstance(payment) is { } found)
            return found;

        var known = Orders.Select(static order => $"\n{order.orderId} {order.productId} {order.transactionId} status {order.status}");
        Log.Error($"player {accountData?.userId} has no order for {payment}{string.Concat(known)}");
        return null;
    }

    private static void removeTransaction(IAPInstance order) =>
        StoreManager.Instance.RemoveTransaction(order.purchaseData, confirmPurchase: true);

    /// <summary>Called when the feature has delivered the product.</summary>
    private void completeIAP(IAPInstance order)
    {
        if (order is { Product: { } product, purchaseData: { } payment })
        {
            StatManager.gt_iap(
                product.Type, product.Title, order.productId, payment.currency, payment.price / 100f, nameof(Till),
                true, !isPurchasedUser());
        }

        addHDVipPoint(order);
        order.complete();
        setHDPaidAmount(hdData13);
        order.maxStage = chapterData?.maxStage ?? order.maxStage;
        saveIAP();
        SaveNow(); // the till may forget the payment only in the write that also holds the goods
        removeTransaction(order);
        ackIAP(order);
    }

    private void checkAckIAP()
    {
        if (Orders.Find(static order => order.status == IAPInstStatus.Complete) is { } delivered)
            ackIAP(delivered);
    }

    private void ackIAP(IAPInstance order)
    {
        if (completeIAPInst != null || HttpUtils.Instance?.iapInstCompleteRequest is not { } request)
            return;

        completeIAPInst = order;
        request.request(order.orderId);
    }

    private void OnConfirmed(IAPInstCompleteHttpRequest request)
    {
        if (request.answer.Data is { } model)
            getIAPInstanceByOrderId(model.OrderId)?.reloadByModel(model);
        saveIAP();
        completeIAPInst = null;
    }

    private void OnNotConfirmed(HttpRequest request)
    {
        if (request.responseParam is { isUnknown: false, status: IAPErrorCode.AlreadyConfirmed })
        {
            completeIAPInst?.ack();
            saveIAP();
        }

        completeIAPInst = null;
    }
}
