namespace Game.Store;

/// <summary>
/// The game's own record of each open chest order. It is saved together with payment and rewards.
/// </summary>
public sealed class ClrOrderDataHandler : SimpleDataHandler<ClrOrderConfigRoot, ClrOrderDataRoot, ClrOrderDataHandler>
{
    public override string module => "clrOrder";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

public sealed class ClrOrderConfigRoot : SimpleConfigRoot<OrderConfig>;

public sealed class ClrOrderDataRoot : SimpleDataRoot<OrderConfig, ClrOrderData, ClrOrderConfigRoot>;

public sealed class ClrOrderData : SimpleDataByInstanceByDict<OrderConfig, ClrOrderInstance>;

public sealed partial class ClrOrderInstance : SimpleInstance<OrderConfig>
{
    public OrderInstStatus status { get; set; } = OrderInstStatus.Order;

    /// <summary>The server's id of the order.</summary>
    [Saved] public int svrOrderInstId { get; set; }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("status", (int)status);
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        status = (OrderInstStatus)parameters.intValue("status");
    }
}
