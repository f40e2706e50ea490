using Messages;

namespace Game.Store;

/// <summary>The status of an order. It never goes back.</summary>
public enum IAPInstStatus
{
    None = 0,

    /// <summary>The server has opened it.</summary>
    Order = 1,

    /// <summary>The till has reported a payment.</summary>
    Buy = 2,

    /// <summary>The payment is accepted, but the product is not delivered.</summary>
    VerifySucc = 3,

    /// <summary>The product is delivered.</summary>
    Complete = 5,

    /// <summary>The server has confirmed the delivery.</summary>
    Ack = 6,
}

/// <summary>The saved record of an order.</summary>
public sealed partial class IAPInstance : SimpleInstance<NSConfigObject>
{
    /// <summary>A server may also end an order with 4 or 7.</summary>
    [Saved] public IAPInstStatus status { get; private set; }

    /// <summary>The <see cref="ShopProductConfig.ProductIdentifier"/> of the product.</summary>
    [Saved] public string productId { get; private set; } = "";

    /// <summary>The server's number of the order.</summary>
    [Saved] public int orderId { get; private set; }

    /// <summary>In server seconds.</summary>
    [Saved] public long purchaseTime { get; private set; }

    /// <summary>Empty until it is paid.</summary>
    [Saved] public string transactionId { get; private set; } = "";

    /// <summary>The player's best stage at the delivery.</summary>
    [Saved] public int maxStage { get; set; }

    [Saved] public string channel { get; private set; } = "";

    /// <summary>Empty, or a JSON object; its "shopProductId" distinguishes products with the same identifier.</summary>
    [Saved] public string extraParam { get; private set; } = "";

    /// <summary>Not saved: the till reports it at each start until the order is delivered.</summary>
    public PurchaseData? purchaseData { get; private set; }

    /// <summary>Whether nothing more will be delivered for it.</summary>
    public bool isFinished => status > IAPInstStatus.VerifySucc;

    public bool isPurchased => status is IAPInstStatus.Complete or IAPInstStatus.Ack;

    public ShopProductConfig? Product => ShopProductDataHandler.Instance.configRoot?.getConfigByIdentifier(this, productId);

    public void reloadByModel(IAPInstModel model)
    {
        status = (IAPInstStatus)Math.Max((int)status, model.Status);
        (orderId, productId, purchaseTime) = (model.OrderId, model.ProductId, model.Time);
        (channel, extraParam) = (model.Channel, model.ExtraParam);
        if (model.TransactionId != "") // our server never sees a receipt
            transactionId = model.TransactionId;
    }

    public void Attach(PurchaseData purchase)
    {
        (purchaseData, productId, transactionId) = (purchase, purchase.storeProductID, purchase.transactionID);
        Move(IAPInstStatus.Order, IAPInstStatus.Buy);
    }

    public void Accept() => Move(IAPInstStatus.Buy, IAPInstStatus.VerifySucc);

    public void complete() => Move(IAPInstStatus.VerifySucc, IAPInstStatus.Complete);

    public void ack() => Move(IAPInstStatus.Complete, IAPInstStatus.Ack);

    private void Move(IAPInstStatus from, IAPInstStatus to)
    {
        if (status == from)
            status = to;
    }
}
