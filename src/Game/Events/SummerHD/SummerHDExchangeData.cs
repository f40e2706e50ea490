namespace Game.Events;

/// <summary>The shop for the exchange tickets from the bamboo boxes.</summary>
public sealed class SummerHDExchangeData : EventExchangeData
{
    public override ExchangeWords Words { get; } = new("售罄", "本日剩余:", "7日剩余:", "剩余:");

    public override ExchangeCard CardOf(ExchangeCellConfig cell) =>
        cell.rewards is { count: 1 } only && only[0].rewardType == SimpleRewardType.Avatar ? ExchangeCard.Costume : base.CardOf(cell);
}
