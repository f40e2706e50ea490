namespace Game.Events;

/// <summary>The player's packs of one event.</summary>
public sealed class EventPackData(ShopKeys keys) : LimitedShop<TicketPackConfig, EventPackConfig>(keys)
{
    protected override IReadOnlyDictionary<int, EventPackConfig> Entries => config.cells;

    public LimitedCell<EventPackConfig>? getPackDataByShopProductId(int productId) =>
        cellList.Find(pack => pack.config.shopProductId == productId);
}
