namespace Game.Events;

/// <summary>The player's exchange of one event, and whether it has something for him that he has not seen.</summary>
public class EventExchangeData(ShopKeys? keys = null)
    : LimitedShop<TicketExchangeConfig, ExchangeCellConfig>(keys ?? new("exchangeCellDataDic", "buyCount"))
{
    public event Action? redPointStatusChangeEvent;

    /// <summary>
    /// Each start of the game and each change of the tickets marks it again, also while he looks at it. The others mark only what he has not
    /// seen.
    /// </summary>
    public virtual bool RemindsAlways => false;

    public virtual ExchangeWords Words => ExchangeWords.Usual;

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

    /// <summary>How large the page shows something.</summary>
    public virtual ExchangeCard CardOf(ExchangeCellConfig cell) => cell.costs.count > 1 ? ExchangeCard.Treasure : ExchangeCard.Ware;

    /// <returns>How the page says what is left of it; empty where it does not.</returns>
    public virtual string LimitOf(LimitedCell<ExchangeCellConfig> cell) => cell.isEndless ? "" : Words.LimitOf(cell);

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

/// <summary>The kinds of card in an exchange.</summary>
public enum ExchangeCard
{
    Ware,

    /// <summary>For two kinds of ticket.</summary>
    Treasure,

    /// <summary>The best thing of the run.</summary>
    Costume,

    /// <summary>One kind of ticket for another, in a number to choose.</summary>
    Swap,
}
