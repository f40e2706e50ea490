namespace Game.Events;

/// <summary>The shop for the exchange tickets of a flower path.</summary>
public sealed class FlowerExchangeData : EventExchangeData
{
    public override ExchangeCard CardOf(ExchangeCellConfig cell) => (cell.categoryId, cell.id) switch
    {
        (FlowerExchangeCategory.New, 1) => ExchangeCard.Costume,
        (FlowerExchangeCategory.New, _) => ExchangeCard.Treasure,
        (FlowerExchangeCategory.TicketExchange, _) => ExchangeCard.Swap,
        _ => ExchangeCard.Ware,
    };
}

/// <summary>The categories of goods that have cards of their own.</summary>
public static class FlowerExchangeCategory
{
    public const int New = 1;
    public const int TicketExchange = 4;
}
