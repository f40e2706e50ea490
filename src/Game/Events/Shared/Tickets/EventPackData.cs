namespace Game.Events;

/// <summary>The player's packs of one event.</summary>
public abstract class EventPackData(ShopKeys? keys = null)
    : LimitedShop<TicketPackConfig, EventPackConfig>(keys ?? new("packsDataDic", "purchasedCount"))
{
    /// <summary>Its packs at the till are the products whose type begins so.</summary>
    public abstract string ProductType { get; }

    /// <summary>How statistics call the tea break for a pack; the pack's id follows.</summary>
    public abstract string TeaScene { get; }

    /// <summary>Before the limit of a pack that comes back every seven days.</summary>
    public virtual string Weekly => "七日";

    /// <summary>When the window opens, what can't be had any more stands below the others. Otherwise the packs keep the order of their ids.</summary>
    public virtual bool SinksSoldOut => false;

    protected override IReadOnlyDictionary<int, EventPackConfig> Entries => config.cells;

    public LimitedCell<EventPackConfig>? getPackDataByShopProductId(int productId) =>
        cellList.Find(pack => pack.config.shopProductId == productId);
}
