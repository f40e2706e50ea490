using Messages;

namespace Game.State;

partial class EducationData
{
    /// <summary>
    /// The server draws the contents of the store's chests in three calls: open the order, draw, close it. The game's own record is saved
    /// before each further call, so an interrupted order is finished at the next start without a second draw, payment or reward.
    /// </summary>
    private sealed class ChestOrders(EducationData hub)
    {
        /// <summary>Seconds until a call that got no answer is repeated.</summary>
        private const float RetrySeconds = 10;

        /// <summary>Whether an order was requested or is running.</summary>
        public bool svrOrderPurchasing { get; private set; }

        /// <summary>The running order.</summary>
        public SvrOrderInstance? svrOrderInst { get; private set; }

        private static SvrOrderData? ServerOrders => SvrOrderDataHandler.Instance.dataRoot?.getData(OrderInst.DefaultId);

        private static ClrOrderData? OwnOrders => ClrOrderDataHandler.Instance.dataRoot?.getData(OrderInst.DefaultId);

        public void Save() => hub.addCacheData("clrOrder");

        private static SvrOrderInstance? getSvrOrderInstance(int instId) => ServerOrders?.instances.GetValueOrDefault(instId);

        private static ClrOrderInstance? getClrOrderInstance(SvrOrderInstance order) =>
            OwnOrders?.instanceDatas.Find(record => record.svrOrderInstId == order.id);

        public void openChest(int chestId, int costId, int chestCount, int storeItemId)
        {
            svrOrderPurchasing = true;
            var vipLevel = VipDataHandler.Instance.dataRoot?.level ?? 0;
            HttpUtils.Instance.svrOrderInstGetRequest.request(
                OrderInst.DefaultId, chestId, OrderInst.Chest, costId, chestCount, vipLevel, hub.StoreStage, storeItemId);
        }

        public void Start()
        {
            if (HttpUtils.Instance is not { } http)
                return;

            hub.OnAnswer(http.svrOrderInstGetRequest, request => OnOrderOpened(request.answer.Data));
            hub.OnAnswer(http.svrOrderInstGainRequest, request => OnOrderDrawn(request.answer.Data));
            hub.OnAnswer(http.svrOrderInstCompleteRequest, request => OnOrderClosed(request.answer.Data));
            hub.Scope.Listen(http.svrOrderInstGetRequest, it => it.requestFailEvent += _ => OnOrderRefused(it.body.Data.StoreItemId));
            hub.Scope.Listen(http.svrOrderInstGainRequest, it => it.requestFailEvent += OnOrderCutOff);
            hub.Scope.Listen(http.svrOrderInstCompleteRequest, it => it.requestFailEvent += OnOrderCutOff);
            // Not earlier: before that nobody takes the payment, and the order would be closed without a reward.
            hub.Scope.Listen(hub.mainNode, it => it.startMainBattleEndEvent += RecoverOrders);
        }

        private void RecoverOrders()
        {
            var lost = OwnOrders?.instanceDatas.FindAll(static one => getSvrOrderInstance(one.svrOrderInstId) == null);
            foreach (var record in lost ?? [])
            {
                // The server has lost it, so it can never be finished. Payment and reward are saved together, so the player has lost nothing.
                Log.Warning($"本地交易:{record.id}, status:{(int)record.status}，没有发现对应的服务器交易:{record.svrOrderInstId}");
                removeClrOrderInstance(record);
            }

            if (svrOrderInst == null)
                ContinueOldestOrder();
        }

        /// <summary>One after the other, since each call has a single request object.</summary>
        private void ContinueOldestOrder()
        {
            svrOrderInst = OwnOrders?.instanceDatas is [var oldest, ..] ? getSvrOrderInstance(oldest.svrOrderInstId) : null;
            if (svrOrderInst != null)
                ContinueOrder(svrOrderInst);
        }

        private void ContinueOrder(SvrOrderInstance order)
        {
            var isDrawn = order.status >= OrderInstStatus.Buy;
            if (isDrawn && getClrOrderInstance(order) is { status: OrderInstStatus.Order } record)
            {
                record.status = OrderInstStatus.Buy;
                Save();
                hub.openChestSucc(order);
            }

            hub.SaveAndUpload();
            if (isDrawn)
                HttpUtils.Instance.svrOrderInstCompleteRequest.request(order.svrOrderId, order.id);
            else
                HttpUtils.Instance.svrOrderInstGainRequest.request(order.svrOrderId, order.id);
        }

        private void OnOrderOpened(SvrOrderInstModel model)
        {
            svrOrderInst = ServerOrders!.addInstanceData(model.Id);
            svrOrderInst.reloadDataByModel(model);
            if (getClrOrderInstance(svrOrderInst) == null)
                addClrOrderInstance(svrOrderInst);
            ContinueOrder(svrOrderInst);
        }

        private void OnOrderDrawn(SvrOrderInstModel model)
        {
            if (getSvrOrderInstance(model.Id) is not { } order)
                return;

            order.reloadDataByModel(model);
            ContinueOrder(order);
        }

        private void OnOrderClosed(SvrOrderInstModel model)
        {
            if (getSvrOrderInstance(model.Id) is not { } order)
                return;

            order.reloadDataByModel(model);
            if (getClrOrderInstance(order) is { } record)
                removeClrOrderInstance(record);
            svrOrderPurchasing = false;
            ContinueOldestOrder();
        }

        private void OnOrderRefused(int storeItemId)
        {
            (svrOrderPurchasing, svrOrderInst) = (false, null);
            if (hub.storeDataRoot.getData(storeItemId) is { } item)
                hub.onBuyStoreItemFail(item);
            hub.openChestFailEvent?.Invoke(ChestErrorCode.ServerError);
        }

        /// <summary>The order stays open, and prevents the opening of other chests, until the line is back or the next start finishes it.</summary>
        private void OnOrderCutOff(HttpRequest request)
        {
            if (request.responseParam.isUnknown && svrOrderInst is { } order)
                hub.Scope.Fresh(this).After(RetrySeconds, () => ContinueOrder(order));
            Log.Warning($"{request.path} failed for order {svrOrderInst?.id}");
            if (svrOrderInst is { status: OrderInstStatus.Order } && hub.storeDataRoot.getData(svrOrderInst.storeItemId) is { } item)
                hub.onBuyStoreItemEnd(item);
        }

        private void addClrOrderInstance(SvrOrderInstance order)
        {
            OwnOrders!.addInstanceData().svrOrderInstId = order.id;
            Save();
        }

        private void removeClrOrderInstance(ClrOrderInstance record)
        {
            OwnOrders!.removeInstanceData(record);
            Save();
        }
    }
}
