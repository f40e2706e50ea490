namespace Game.Events;

/// <summary>The shop for the exchange tickets from the old trader's cart.</summary>
public sealed class WYHDExchangeData() : EventExchangeData(ShopKeys.Bare)
{
    /// <summary>The group of goods that can be had only once. Their cards don't show that limit.</summary>
    private const int SkinGroup = 1;

    public override bool RemindsAlways => true;

    public override ExchangeWords Words { get; } = new("已兑完", "本日剩余数量:", "本周剩余数量:", "剩余数量:");

    public override ExchangeCard CardOf(ExchangeCellConfig cell) =>
        cell.rewards[0].rewardType == SimpleRewardType.Avatar ? ExchangeCard.Costume : base.CardOf(cell);

    public override string LimitOf(LimitedCell<ExchangeCellConfig> cell) => cell.config.categoryId == SkinGroup ? "" : base.LimitOf(cell);
}
