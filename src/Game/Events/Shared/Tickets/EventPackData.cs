namespace Game.Events;

/// <summary>The player's packs of one event.</summary>
public abstract class EventPackData(ShopKeys? keys = null)
    : LimitedShop<TicketPackConfig, EventPackConfig>(keys ?? new("packsDataDic", "purchasedCount"))
{
    /// <summary>The beginning of the type of all store products that sell packs of this event.</summary>
    public abstract string ProductType { get; }

    /// <summary>The name of the tea break for a pack in the statistics; the pack's id follows it.</summary>
    public abstract string TeaScene { get; }

    /// <summary>Source text before the limit of a pack that is renewed every seven days.</summary>
    public virtual string Weekly => "七日";

    /// <summary>Whether a new week refills packs of seven days. Otherwise only a new run of the event does.</summary>
    public virtual bool RefillsWeekly => false;

    /// <summary>
    /// Whether packs that can't be had any more are below the others when the window opens. Otherwise the packs are ordered by
    /// id.
    /// </summary>
    public virtual bool SinksSoldOut => false;

    public IEnumerable<IGoal> FreePacks => cellList.Where(static pack => pack.config.purchaseType == EventPackType.Free)
        .Select(static pack => new Goal(() => pack.canTake, pack.config.rewards, () => pack.take()));

    protected override IReadOnlyDictionary<int, EventPackConfig> Entries => config.cells;

    public LimitedCell<EventPackConfig>? getPackDataByShopProductId(int productId) =>
        cellList.Find(pack => pack.config.shopProductId == productId);
}
