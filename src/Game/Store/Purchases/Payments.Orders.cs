using Messages;

namespace Game.State;

partial class EducationData
{
    /// <summary>The records of paid purchases: each payment is delivered once and then confirmed to the server, even after a restart.</summary>
    private sealed partial class Payments
    {
        // Seconds between the requests for open orders.
        private const float pendingDelay = 15, ackDelay = 15;

        private float currentPendingDelay;
        private float currentAckDelay;

        /// <summary>The order that is being confirmed.</summary>
        private IAPInstance? completeIAPInst;

        /// <summary>Whether the server has told its open orders. Until then a payment's order may be missing here.</summary>
        private bool knowsOpenOrders;

        public IAPDataRoot Data => IAPDataHandler.Instance.dataRoot;

        public List<IAPInstance> Orders => Data?.instanceDatas ?? [];

        public bool isPurchasedUser() => Orders.Exists(static order => order.isPurchased);

        private IAPInstance? getIAPInstance(PurchaseData purchaseData) => Data.OrderOf(purchaseData);

        private IAPInstance? getIAPInstanceByOrderId(int orderId) => Orders.Find(order => order.orderId == orderId);

        private void Save() => hub.addCacheData("iap");

        public void Start()
        {
            var store = StoreManager.Instance;
            store.Initialize(ShopProductDataHandler.Instance.iapProductConfigs);
            store.SetApplicationUserName(hub.accountData?.userId);
            hub.Scope.Listen(store, it =>
            {
                it.purchaseSuccEvent += OnPaid;
                it.purchaseFailEvent += OnNotPaid;
            });

            var http = HttpUtils.Instance;
            hub.OnAnswer(http?.iapInstGetRequest, OnOrderOpened);
            hub.OnAnswer(http?.iapPendingRequest, OnPendingOrders);
            hub.OnAnswer(http?.iapInstCompleteRequest, OnConfirmed);
            hub.Scope.Listen(http?.iapInstGetRequest, it => it.requestFailEvent += OnOrderRefused);
            hub.Scope.Listen(http?.iapPendingRequest, it => it.requestFailEvent += _ => Log.Info("the open orders did not arrive"));
            hub.Scope.Listen(http?.iapInstCompleteRequest, it => it.requestFailEvent += OnNotConfirmed);

            foreach (var payment in store.GetPurchasedData())
                AttachToOrder(payment);
            requestPendingIAP();
            (currentPendingDelay, currentAckDelay) = (pendingDelay, ackDelay);
            hub.Scope.Defer(stopTransaction);
        }

        public void Update()
        {
            var seconds = Time.UnscaledDelta;
            if (iapInst != null)
            {
                WaitForTill(seconds);
            }
            else if ((currentPendingDelay += seconds) >= pendingDelay && hub.CanDeliver)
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
                Save();
            }

            (knowsOpenOrders, currentPendingDelay) = (true, pendingDelay);
            succTransaction();
        }

        private IAPInstance addIAPInstance(IAPInstModel model)
        {
            var order = Data.addInstanceData();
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
            if (order is null or { status: IAPInstStatus.Complete } || iapInst != null)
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
            Save();
            return order;
        }

        private IAPInstance? OrderOrComplain(PurchaseData payment)
        {
            if (getIAPInstance(payment) is { } found)
                return found;

            if (knowsOpenOrders)
            {
                var known = Orders.Select(static order => $"\n{order.orderId} {order.productId} {order.transactionId} status {(int)order.status}");
                Log.Error($"player {hub.accountData?.userId} has no order for {payment}{string.Concat(known)}");
            }

            return null;
        }

        private static void removeTransaction(IAPInstance order) =>
            StoreManager.Instance.RemoveTransaction(order.purchaseData, confirmPurchase: true);

        /// <summary>Called when the feature has delivered the product.</summary>
        public void completeIAP(IAPInstance order)
        {
            if (order is { Product: { } product, purchaseData: { } payment })
            {
                StatManager.gt_iap(
                    product.Type, product.Title, order.productId, payment.currency, payment.price / 100f, nameof(Till),
                    true, !isPurchasedUser());
            }

            hub.addHDVipPoint(order);
            order.complete();
            hub.setHDPaidAmount(hub.hdData13);
            order.maxStage = hub.chapterData?.maxStage ?? order.maxStage;
            Save();
            currentAckDelay = ackDelay; // in the next frame: this one has more to give, such as the gift for the first purchase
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
            UploadDelivered(order, arrived =>
            {
                if (arrived)
                    request.request(order.orderId);
                else
                    completeIAPInst = null;
            });
        }

        /// <summary>
        /// Till and server keep the order until the server has the save with the goods. If the player goes on elsewhere before that, this one is
        /// dropped, and the order is delivered again.
        /// </summary>
        private void UploadDelivered(IAPInstance order, Action<bool> then) => hub.UploadNow(arrived =>
        {
            if (arrived)
                removeTransaction(order);
            then(arrived);
        });

        private void OnConfirmed(IAPInstCompleteHttpRequest request)
        {
            if (request.answer.Data is { } model)
                getIAPInstanceByOrderId(model.OrderId)?.reloadByModel(model);
            Save();
            completeIAPInst = null;
        }

        private void OnNotConfirmed(HttpRequest request)
        {
            // A server that was set up anew has the save with the goods, but not the order.
            if (request.responseParam is { isUnknown: false, status: IAPErrorCode.AlreadyConfirmed or IAPErrorCode.NoSuchOrder })
            {
                completeIAPInst?.ack();
                Save();
            }

            completeIAPInst = null;
        }
    }
}
