using Google.Protobuf.Collections;

namespace Game.Events;

/// <summary>Something that an event gives only a limited number of times until the next reset.</summary>
public abstract class LimitedCellConfig : NSConfigObject
{
    /// <summary>Source text that is translated when shown.</summary>
    public string name { get; protected set; } = "";

    /// <summary>The name for the statistics. Most cells have none of their own and are called after their reward.</summary>
    public string? StatName => name.Length > 0 ? name : rewards.Select(NameOf).FirstOrDefault();

    /// <summary><see cref="int.MaxValue"/> for no limit.</summary>
    public int limit { get; protected set; }

    /// <summary>One of <see cref="EventResetType"/>.</summary>
    public int resetType { get; protected set; }

    public SimpleRewardListConfig rewards { get; protected set; } = [];

    public static string? NameOf(SimpleRewardConfig reward) =>
        reward.rewardName is { Length: > 0 } own ? own : reward.objectConfig?.Title;
}

/// <summary>Goods that can be had for an event's tickets.</summary>
public partial class ExchangeCellConfig : LimitedCellConfig
{
    public interface IFields
    {
        int Id { set; }
        int CategoryId { get; }
        bool HasMaxExchangeCnt { get; }
        int MaxExchangeCnt { get; }
        MapField<string, double> Cost { get; }
        MapField<string, double> Reward { get; }
        MapField<string, ProtobufLuckyBoxConfig> LuckyBoxReward { get; }
        string Reset { get; }
        string Name { get; }
        int Order { get; }
    }

    [Read] public int categoryId { get; protected set; }

    [Read] public int order { get; protected set; }

    [Read("cost")] public SimpleRewardListConfig costs { get; protected set; } = [];

    public virtual void reload(int id)
    {
        var fields = (IFields)this;
        fields.Id = this.id = id;
        (name, order, categoryId) = (fields.Name, fields.Order, fields.CategoryId);
        limit = fields.HasMaxExchangeCnt ? fields.MaxExchangeCnt : int.MaxValue;
        resetType = EventResetType.getResetType(fields.Reset);
        costs = fields.Cost.ToRewards();
        rewards = fields.Reward.ToRewards(fields.LuckyBoxReward).Named(name);
    }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        name = parameters.stringValue("name", "")!;
        limit = parameters.intValue("maxExchangeCnt") is >= 0 and var most ? most : int.MaxValue;
        resetType = EventResetType.getResetType(parameters.stringValue("reset", null));
        rewards = parameters.objectValue<SimpleRewardListConfig>("reward");
        if (name != "")
            rewards.Named(name);
    }
}

/// <summary>A pack: free, for a tea break, or for money.</summary>
public partial class EventPackConfig : LimitedCellConfig
{
    public interface IFields
    {
        int Id { set; }
        string Type { get; }
        int VipPoint { get; }
        int MaxPurchaseCnt { get; }
        int ShopProductId { get; }
        MapField<string, double> Reward { get; }
        string Reset { get; }
        string Name { get; }
        string Desc { get; }
    }

    /// <summary>One of <see cref="EventPackType"/>.</summary>
    public int purchaseType { get; private set; }

    [Read] public int vipPoint { get; private set; }

    /// <summary>The id of the store's product that sells the pack.</summary>
    [Read] public int shopProductId { get; private set; }

    /// <summary>Source text that says why the pack is a bargain; empty for none.</summary>
    [Read] public string desc { get; private set; } = "";

    public void reload(int id, MapField<string, ProtobufLuckyBoxConfig>? boxes = null)
    {
        var fields = (IFields)this;
        fields.Id = this.id = id;
        (name, desc, limit) = (fields.Name, fields.Desc, fields.MaxPurchaseCnt);
        (vipPoint, shopProductId) = (fields.VipPoint, fields.ShopProductId);
        (purchaseType, resetType) = (EventPackType.getPackType(fields.Type), EventResetType.getResetType(fields.Reset));
        rewards = fields.Reward.ToRewards(boxes);
    }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        name = parameters.stringValue("name", "")!;
        limit = parameters.intValue("maxPurchaseCnt");
        purchaseType = EventPackType.getPackType(parameters.stringValue("type", null));
        resetType = EventResetType.getResetType(parameters.stringValue("reset", null));
        rewards = parameters.objectValue<SimpleRewardListConfig>("reward");
    }
}
