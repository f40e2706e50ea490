namespace Game.Store;

/// <summary>The source of a failure, which determines the meaning of its code.</summary>
public enum IAPErrorType
{
    /// <summary>The code is a <see cref="PurchaseFailureReason"/>.</summary>
    StoreError,

    /// <summary>The code is <see cref="StoreManager.failReason"/>.</summary>
    StoreInitError,

    /// <summary>The code is the server's status.</summary>
    ServerError,

    /// <summary>The code is an <see cref="IAPErrorCode"/>.</summary>
    ClientError,
}

public static class IAPErrorCode
{
    public const int PurchasingUnavailable = 0;
    public const int NoProductsAvailable = 1;
    public const int AppNotKnown = 2;
    public const int NoOpenId = -3;
    public const int NoProductId = -4;

    /// <summary>The server or the till gave no answer.</summary>
    public const int NoAnswer = -5;

    /// <summary>The product exceeds the rest of today's <see cref="TillRation"/>.</summary>
    public const int OverRation = -6;

    /// <summary>The server's status for an order that it does not have.</summary>
    public const int NoSuchOrder = -1;

    /// <summary>The server's status for a delivery that was already confirmed.</summary>
    public const int AlreadyConfirmed = -1017;
}
