namespace Game.Store;

/// <summary>Purchases at the till.</summary>
public sealed class IAPDataHandler : SimpleDataHandler<IAPConfigRoot, IAPDataRoot, IAPDataHandler>
{
    public override string module => "iap";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

public sealed class IAPConfigRoot : NSConfigObject;

/// <summary>A record for each order that the server has opened, paid or not.</summary>
public sealed class IAPDataRoot : SimpleDataRootByInstanceByDict<NSConfigObject, IAPInstance, IAPConfigRoot>
{
    public IEnumerable<IAPInstance> Purchased => instanceDatas.Where(static order => order.isPurchased);

    /// <summary>The product of each order that was paid since that local time, delivered or not.</summary>
    public IEnumerable<ShopProductConfig> PaidSince(DateTime start) => instanceDatas
        .Where(static order => order.isPurchased || order.transactionId != "")
        .Where(order => DataTimeConvert.toLocalDateTime(order.purchaseTime) >= start)
        .Select(static order => order.Product).OfType<ShopProductConfig>();

    /// <summary>The order of a payment; for a new payment the latest unpaid order of its product.</summary>
    public IAPInstance? OrderOf(PurchaseData purchase) =>
        instanceDatas.Find(order => order.transactionId != "" && order.transactionId == purchase.transactionID)
        ?? instanceDatas
            .Where(order => order is { transactionId: "", status: <= IAPInstStatus.Order } && order.productId == purchase.storeProductID)
            .MaxBy(static order => order.id);
}
