namespace Game.Events;

/// <summary>The player's exchange of one event, and whether it has something for him that he has not seen.</summary>
public sealed class EventExchangeData(ShopKeys keys) : LimitedShop<TicketExchangeConfig, ExchangeCellConfig>(keys)
{
    public event Action? redPointStatusChangeEvent;

    /// <summary>He can get something, and has not looked since his tickets changed.</summary>
    public bool showRedPoint
    {
        get;
        set
        {
            if (field == value || value && isSeen)
                return;

            field = value;
            redPointStatusChangeEvent?.Invoke();
        }
    }

    /// <summary>Its page is on the screen.</summary>
    public bool isSeen { get; set; }

    protected override IReadOnlyDictionary<int, ExchangeCellConfig> Entries => config.cells;

    public override void reset()
    {
        base.reset();
        showRedPoint = false;
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setBool("showRedPoint", showRedPoint);
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        showRedPoint = parameters.boolValue("showRedPoint");
    }
}
