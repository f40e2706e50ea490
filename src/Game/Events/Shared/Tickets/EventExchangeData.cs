namespace Game.Events;

/// <summary>The player's exchange of one event, and whether it has something for him that he has not seen.</summary>
public partial class EventExchangeData(ShopKeys? keys = null)
    : LimitedShop<TicketExchangeConfig, ExchangeCellConfig>(keys ?? new("exchangeCellDataDic", "buyCount"))
{
    public event Action? redPointStatusChangeEvent;

    /// <summary>
    /// Whether each start of the game and each change of the tickets lights the badge again, even while the player looks at the
    /// page. Otherwise the badge only lights for what he has not seen.
    /// </summary>
    public virtual bool RemindsAlways => false;

    public virtual ExchangeWords Words => ExchangeWords.Usual;

    /// <summary>Whether the player can get something, and has not looked at the page since his tickets changed.</summary>
    [Saved]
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

    /// <summary>Whether the page is on the screen, so that the badge stays dark.</summary>
    public bool isSeen { get; set; }

    protected override IReadOnlyDictionary<int, ExchangeCellConfig> Entries => config.cells;

    /// <summary>The kind of card on which the page shows the goods.</summary>
    public virtual ExchangeCard CardOf(ExchangeCellConfig cell) => cell.costs.count > 1 ? ExchangeCard.Treasure : ExchangeCard.Ware;

    /// <returns>The text for how many are left; empty where the page does not show it.</returns>
    public virtual string LimitOf(LimitedCell<ExchangeCellConfig> cell) => cell.isEndless ? "" : Words.LimitOf(cell);

    public override void reset()
    {
        base.reset();
        showRedPoint = false;
    }
}

/// <summary>The kinds of card in an exchange.</summary>
public enum ExchangeCard
{
    Ware,

    /// <summary>A large card, which has room for two kinds of ticket.</summary>
    Treasure,

    /// <summary>The card for the best goods of the run.</summary>
    Costume,

    /// <summary>The card that exchanges one kind of ticket for another, in a number that the player chooses.</summary>
    Swap,
}
