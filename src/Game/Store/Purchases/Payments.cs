namespace Game.State;

partial class EducationData
{
    /// <summary>
    /// The steps of every paid purchase: the server opens an order, the till takes the payment, the selling feature delivers. One purchase
    /// is processed at a time; interrupted ones are finished by <see cref="checkPendingIAP"/>. See docs/store/purchases.md.
    /// </summary>
    private sealed partial class Payments(EducationData hub)
    {
        /// <summary>Difference in seconds between the clocks of device and server from which the player is warned.</summary>
        private const int WrongClock = 600;

        /// <summary>Seconds without an answer of the till after which a purchase fails. The time while its window is open does not count.</summary>
        private const float TillPatience = 30;

        private float waitedForTill;
        private bool showsPurchaseIndicator;

        /// <summary>The order that is being paid.</summary>
        private IAPInstance? iapInst { get; set; }

        /// <summary>The requested product.</summary>
        public string? storeProductId { get; private set; }

        public bool iapPurchasing
        {
            get;
            private set
            {
                field = value;
                ShowPurchaseIndicator();
            }
        }

        /// <summary>Buys exactly this row, even if several share an identifier.</summary>
        public void buyIAP(ShopProductConfig product) => buyIAP(product.ProductIdentifier, product.ExtraParam);

        public void buyIAP(string storeProductId, string? extraParam)
        {
            if (Math.Abs((NTPManager.Instance.NowTime - Time.Clock.GetUtcNow().UtcDateTime).TotalSeconds) < WrongClock)
            {
                buyIAP1(storeProductId, extraParam);
                return;
            }

            PopupManager.Instance.ShowWindow(new SimpleAlertWindow(
                LocalizedUtils.StringForKey("警告"),
                LocalizedUtils.StringForKey("检测到本地时间与服务器时间不一致，请检查本地时间。如果继续购买可能导致数据同步出现问题而丢失购买物品。"),
                SimpleAlertWindowType.CloseBtn, () => buyIAP1(storeProductId, extraParam),
                okBtnTitle: LocalizedUtils.StringForKey("继续购买")));
        }

        private void buyIAP1(string storeProductId, string? extraParam)
        {
            if (iapPurchasing)
                return;

            if (EnvUtils.IsPreview())
            {
                PopupManager.Instance.ShowWindow(
                    new SimpleAlertWindow(LocalizedUtils.StringForKey("提示"), LocalizedUtils.StringForKey("内测期间暂时无法购买")));
                return;
            }

            if (!NTPManager.CheckConnectionEnabledByTips(LocalizedUtils.StringForKey("暂时无法购买，请检查你的网络后重试。")))
                return;

            iapPurchasing = true;
            this.storeProductId = storeProductId;
            StoreManager.Instance.canPurchaseProduct(storeProductId, extraParam, canPurchaseResult);
        }

        private void canPurchaseResult(string storeProductId, string? extraParam, bool ok)
        {
            if (!iapPurchasing)
                return; // the hub has ended meanwhile

            if (!ok)
                failTransaction(IAPErrorType.StoreInitError, StoreManager.Instance.failReason, null);
            else if (StoreManager.Instance.GetPurchasedProduct(storeProductId) is not { } payment)
                OpenOrder(storeProductId, extraParam);
            else if (getIAPInstance(payment) is { status: IAPInstStatus.Complete } delivered)
                UploadDelivered(delivered, arrived => OpenNextOrder(arrived, storeProductId, extraParam));
            else if (!ResumeEarlierPayment(payment))
                OpenOrder(storeProductId, extraParam);
        }

        /// <summary>The till has room for one payment of a product, so the last one has to leave it first.</summary>
        private void OpenNextOrder(bool isLastSettled, string identifier, string? extraParam)
        {
            if (!iapPurchasing)
                return;

            if (isLastSettled)
                OpenOrder(identifier, extraParam);
            else
                failTransaction(IAPErrorType.ClientError, IAPErrorCode.NoAnswer, null);
        }

        /// <summary>Uses a payment that is left from an earlier attempt, so that the player does not pay twice.</summary>
        private bool ResumeEarlierPayment(PurchaseData payment)
        {
            var owed = getIAPInstance(payment) is { isFinished: false } order ? order : null;
            processPurchase(payment);
            if (owed == null)
                return false;

            if (iapInst == null && iapPurchasing && !owed.isFinished)
                failTransaction(IAPErrorType.ClientError, IAPErrorCode.NoProductId, null);
            else if (iapInst == null)
                stopTransaction();
            return true;
        }

        private void OpenOrder(string identifier, string? extraParam)
        {
            if (hub.shopProductConfigRoot?.getConfigByIdentifier(identifier) is not { } product)
                failTransaction(IAPErrorType.ClientError, IAPErrorCode.NoProductId, null);
            else if (!hub.shopProductConfigRoot.Ration.Allows(product, Data.PaidSince(NTPManager.Instance.DeviceNowTime.Date)))
                failTransaction(IAPErrorType.ClientError, IAPErrorCode.OverRation, null);
            else if (HttpUtils.Instance?.iapInstGetRequest is { } request)
                request.request(identifier, extraParam);
            else
                failTransaction(IAPErrorType.ClientError, IAPErrorCode.NoAnswer, null);
        }

        private void OnOrderOpened(IAPInstGetHttpRequest request)
        {
            var order = getIAPInstanceByOrderId(request.answer.Data.OrderId) ?? addIAPInstance(request.answer.Data);
            startTransaction(order);
            Save();
            hub.iapInstGetSuccEvent?.Invoke(order);
        }

        private void OnOrderRefused(HttpRequest request)
        {
            if (request.responseParam.isUnknown)
                failTransaction(IAPErrorType.ClientError, IAPErrorCode.NoAnswer, null);
            else
                failTransaction(IAPErrorType.ServerError, request.responseParam.status, null);
        }

        private void startTransaction(IAPInstance order)
        {
            if (order is { status: IAPInstStatus.VerifySucc, purchaseData: not null })
                hub.onBuyIAPSucc(order);
            if (order.status is not (IAPInstStatus.Order or IAPInstStatus.Buy))
                return;

            (iapInst, waitedForTill, iapPurchasing) = (order, 0, true);
            storeProductId ??= order.productId;
            if (order.status == IAPInstStatus.Order && !StoreManager.Instance.PurchaseProduct(order.productId))
                failTransaction(IAPErrorType.ClientError, IAPErrorCode.NoProductId, null);
            else if (order.status == IAPInstStatus.Buy && StoreManager.Instance.GetPurchasedProduct(order.productId) is { } payment)
                OnPaid(payment, null);
        }

        private void OnPaid(PurchaseData payment, TillProduct? product)
        {
            if (AttachToOrder(payment) is not { } order)
                return;

            if (order == iapInst)
            {
                NotificationCenter.Default.Post(
                    NetworkNotification.NetworkLoadingText, null, LocalizedUtils.StringForKey("如未到账，重启游戏即可收到"));
            }
            else
            {
                currentPendingDelay = pendingDelay; // a late payment need not wait for the next round
            }

            if (payment.status != PurchaseStatus.Purchased)
                return;

            order.Accept();
            Save();
            succTransaction();
        }

        private void OnNotPaid(PurchaseData payment, TillProduct? product, PurchaseFailureReason reason)
        {
            if (OrderOrComplain(payment) == iapInst)
                failTransaction(IAPErrorType.StoreError, (int)reason, null);
        }

        private void succTransaction()
        {
            if (iapInst is not { status: IAPInstStatus.VerifySucc, purchaseData: not null } order)
                return;

            Guard.Run(() => hub.buyIAPSuccEvent?.Invoke(order), nameof(hub.buyIAPSuccEvent)); // a seller's fault must not block the till
            stopTransaction();
        }

        private void failTransaction(IAPErrorType errorType, int code, string? message)
        {
            Guard.Run(() => hub.buyIAPFailEvent?.Invoke(iapInst, storeProductId, errorType, code, message), nameof(hub.buyIAPFailEvent));
            stopTransaction();
        }

        private void stopTransaction() => (iapInst, storeProductId, iapPurchasing) = (null, null, false);

        private void WaitForTill(float seconds)
        {
            ShowPurchaseIndicator();
            if (!StoreManager.Instance.IsSheetOpen && (waitedForTill += seconds) >= TillPatience)
                failTransaction(IAPErrorType.ClientError, IAPErrorCode.NoAnswer, null);
        }

        /// <summary>The indicator blocks all taps, so it is hidden while the till's window is open.</summary>
        private void ShowPurchaseIndicator()
        {
            var shows = iapPurchasing && !StoreManager.Instance.IsSheetOpen;
            if (shows != showsPurchaseIndicator)
                NotificationCenter.Default.Post(NetworkNotification.NetworkLoading, null, showsPurchaseIndicator = shows);
        }
    }
}
