namespace Game.Events;

/// <summary>An event that sells things for its points.</summary>
public interface IPointShop : IPointKeeper
{
    IReadOnlyList<HDRewardData> Goods { get; }
}

/// <summary>What all point shops do with their goods.</summary>
public static class PointShops
{
    /// <summary>Notes which goods the player can newly afford.</summary>
    public static bool updateRewardViewStatus(this IPointShop shop) =>
        shop.isOpen && shop.Goods.Count(good => good.updateViewStatus(shop.hdPoint)) > 0;

    /// <summary>Records that the player has seen the goods.</summary>
    public static bool viewReward(this IPointShop shop) => shop.isOpen && shop.Goods.Count(static good => good.view()) > 0;

    /// <summary>Called at the beginning of a run: marks portraits and titles that the player already has as sold out.</summary>
    public static void SellOutWhatHeOwns(this IPointShop shop, EducationData hub)
    {
        foreach (var good in shop.Goods)
        {
            if (good.config.count > 0 && good.config.free.All(hub.IsOwnedKeepsake))
                good.claimFree(good.config.count);
        }
    }

    /// <summary>Lights a badge while the player can newly afford the goods.</summary>
    public static void LitBy(this BadgeRule badge, HDRewardData good) => badge
        .Offer(() => !good.reachMaxCount && good.viewStatus == HDRewardViewStatus.NeedView)
        .On(good, static (it, rule) =>
        {
            it.claimFreeAction += rule.Check;
            it.viewStatusChangeEvent += rule.Check;
        });
}
