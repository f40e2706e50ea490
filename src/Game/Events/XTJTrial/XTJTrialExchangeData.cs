namespace Game.Events;

/// <summary>The shop for the smith's tokens.</summary>
public sealed class XTJTrialExchangeData() : EventExchangeData(new("exchangeItems", "ec"))
{
    /// <summary>The forge has few goods, so they get large cards.</summary>
    public override ExchangeCard CardOf(ExchangeCellConfig cell) => ExchangeCard.Treasure;
}
