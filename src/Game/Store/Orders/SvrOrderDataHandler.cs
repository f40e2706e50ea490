using Messages;

namespace Game.Store;

/// <summary>The server's record of chest orders, which the game only reads.</summary>
public sealed class SvrOrderDataHandler : SimpleDataHandler<SvrOrderConfigRoot, SvrOrderDataRoot, SvrOrderDataHandler>
{
    public override string module => "svrOrder";

    public override HandleDataType handleDataType => HandleDataType.Svr;
}

/// <summary>A kind of order. There is only <see cref="OrderInst.DefaultId"/>.</summary>
public sealed class OrderConfig : NSConfigObject;

public sealed class SvrOrderConfigRoot : SimpleConfigRoot<OrderConfig>;

public sealed class SvrOrderDataRoot : SimpleDataRoot<OrderConfig, SvrOrderData, SvrOrderConfigRoot>;

public sealed class SvrOrderData : SimpleDataByInstanceInServer<OrderConfig, SvrOrderInstance>;

/// <param name="type">One of <see cref="SimpleRewardType"/>.</param>
public sealed record SvrOrderObject(int id, int count, int type);

/// <summary>An order as in the server's last answer.</summary>
public sealed class SvrOrderInstance : SimpleInstance<OrderConfig>
{
    public int svrOrderId => config.id;

    public OrderInstStatus status { get; private set; }

    /// <summary>The id of the chest.</summary>
    public int productId { get; private set; }

    /// <summary>"2" for the item's second way to pay.</summary>
    public string? costType { get; private set; }

    /// <summary>Number of chests.</summary>
    public int count { get; private set; }

    public int storeItemId { get; private set; }

    /// <summary>The drawn contents.</summary>
    public List<SvrOrderObject> objs { get; private set; } = [];

    /// <summary>An answer without contents keeps the known ones.</summary>
    public void reloadDataByModel(SvrOrderInstModel model)
    {
        (status, productId, costType, count, storeItemId) =
            ((OrderInstStatus)model.Status, model.ProductId, model.CostType, model.Count, model.StoreItemId);
        if (model.Objs.Count > 0)
            objs = [.. model.Objs.Select(static one => new SvrOrderObject(one.Id, one.Count, one.Type))];
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        status = (OrderInstStatus)parameters.intValue("status");
        productId = parameters.intValue("productId");
        costType = parameters.stringValue("costType", null);
        count = parameters.intValue("count");
        storeItemId = parameters.intValue("storeItemId");
        objs = parameters.dictListValue("objs").ConvertAll(
            static one => new SvrOrderObject(one.intValue("id"), one.intValue("count"), one.intValue("type")));
    }
}
