namespace Game.State;

/// <summary>
/// Passes a paid order, or the failure of a purchase, to the feature that sells the product. A feature registers its product type at
/// its start, with <see cref="Sell"/> or <see cref="SellByPrefix"/>; all other products are items of the store.
/// </summary>
partial class EducationData
{
    private readonly List<Seller> sellers = [];

    public ShopProductConfigRoot shopProductConfigRoot => ShopProductDataHandler.Instance.configRoot;

    public ShopProductDataRoot shopProductDataRoot => ShopProductDataHandler.Instance.dataRoot;

    /// <summary>Features show what they deliver, so a payment from an earlier run waits for the main screen.</summary>
    private bool CanDeliver => mainNode is null or { status: EduGameStatus.Progress };

    /// <param name="paid">Gives the rewards and marks them for saving. If it returns false, the order is passed again later.</param>
    /// <param name="failed">Called when the purchase has failed.</param>
    public void Sell(string type, Func<IAPInstance, ShopProductConfig, bool> paid, Action<ShopProductConfig>? failed = null) =>
        sellers.Add(new Seller(type, IsPrefix: false, paid, failed));

    /// <summary>Like <see cref="Sell"/>, for all types with that prefix. An exact type takes precedence, then the longest prefix.</summary>
    public void SellByPrefix(string prefix, Func<IAPInstance, ShopProductConfig, bool> paid, Action<ShopProductConfig>? failed = null) =>
        sellers.Add(new Seller(prefix, IsPrefix: true, paid, failed));

    /// <summary>Whether a feature or the store delivers the product once it is paid.</summary>
    internal bool IsDelivered(ShopProductConfig product) =>
        SellerOf(product) != null || storeDataRoot.iapDatas.ContainsKey(product.ProductIdentifier);

    private void startShop() => Scope.Listen(this, it =>
    {
        it.buyIAPSuccEvent += Handle_BuyIAPSuccEvent;
        it.buyIAPFailEvent += Handle_BuyIAPFailEvent;
    });

    private void Handle_BuyIAPSuccEvent(IAPInstance order)
    {
        onBuyIAPSucc(order);
        if (!order.isFinished)
            onBuyIAPFail(order, order.productId); // the seller's window must not go on waiting
    }

    private void Handle_BuyIAPFailEvent(IAPInstance? order, string? identifier, IAPErrorType errorType, int code, string? message) =>
        onBuyIAPFail(order, identifier);

    private void onBuyIAPSucc(IAPInstance order)
    {
        if (order.Product is not { } product || !(SellerOf(product)?.Paid(order, product) ?? DeliverStoreItem(order)))
        {
            Log.Error($"onBuyIAPSucc.notfound:{order.productId}");
            return;
        }

        completeIAP(order);
        MailGoalsOfEndedRuns();
        unlockFirstPay();
        addCurrentPackDelay(1);
    }

    private void onBuyIAPFail(IAPInstance? order, string? identifier)
    {
        if (shopProductConfigRoot?.getConfigByIdentifier(order, identifier) is not { } product)
            return;

        if (SellerOf(product) is { } seller)
            seller.Failed?.Invoke(product);
        else
            FailStoreItem(product.ProductIdentifier);
    }

    /// <summary>Gives what a pack contains, and the VIP points for its price.</summary>
    /// <returns>The rewards given.</returns>
    private SimpleRewardListConfig GivePack(SimpleRewardListConfig content, int vipPoint, RewardChannel channel, bool temp)
    {
        var given = instantiateReward(content);
        if (vipPoint > 0)
            given.add(new SimpleRewardConfig(SimpleRewardType.Resource, Resource.VIPPoint, vipPoint));
        claimReward(given, channel, temp);
        return given;
    }

    private Seller? SellerOf(ShopProductConfig product) =>
        sellers.Where(seller => seller.Sells(product.Type)).MaxBy(static seller => (!seller.IsPrefix, seller.Type.Length));

    private bool DeliverStoreItem(IAPInstance order)
    {
        if (storeDataRoot.iapDatas.GetValueOrDefault(order.Product!.ProductIdentifier) is not { } item)
            return false;

        onBuyStoreItemSucc(item, item.costList.Find(static cost => cost.costType == StoreCostType.IAP)!, order.orderId);
        return true;
    }

    private void FailStoreItem(string identifier)
    {
        if (storeDataRoot.iapDatas.GetValueOrDefault(identifier) is { } item)
            onBuyStoreItemFail(item);
        else
            Log.Error($"onBuyIAPFail.notfound:{identifier}");
    }

    private sealed record Seller(
        string Type, bool IsPrefix, Func<IAPInstance, ShopProductConfig, bool> Paid, Action<ShopProductConfig>? Failed)
    {
        public bool Sells(string type) => IsPrefix ? type.StartsWith(Type, StringComparison.Ordinal) : type == Type;
    }
}
