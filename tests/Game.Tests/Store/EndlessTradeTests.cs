/*
 * Builds a graph of unlimited trades from a late player's tables and searches it for circles.
 * Store items, merge recipes, point shops and event exchanges each add edges from the kind paid to
 * the kinds received, through Add and KindsIn. Reaches then follows the edges from each price and
 * fails the test if it comes back to it. Amounts are ignored on purpose of the rule: any circle
 * counts, even one that loses on each round.
 */
namespace Game.Tests.Store;

/// <summary>
/// What the player can buy, open, exchange or merge without a limit must never lead back to what he has paid, however small the gain: he could
/// repeat it for ever.
/// </summary>
public sealed class EndlessTradeTests : GameTest
{
    private const string Iron = "iron", Equipment = "equipment";

    /// <summary>
    /// The edge from equipment to iron is set by hand, because the loops in the test add edges from
    /// tables of prices and goods and do not look at breaking gear down.
    /// </summary>
    private readonly Dictionary<string, HashSet<string>> trades = new() { [Equipment] = [Iron] };

    [Fact]
    public void No_trade_without_a_limit_leads_back_to_its_price()
    {
        var hub = SamplePlayer.Late.LoadHub();
        foreach (var item in hub.storeDataRoot.dataList)
        {
            StoreItemCostConfig?[] costs = [item.config.cost, item.config.cost2];
            // A limited item cannot be repeated for ever, so it adds no edge. Guaranteed rewards
            // count as goods too, as repeated buying is sure to reach them.
            foreach (var cost in costs.Where(static cost => cost is { costType: StoreCostType.Normal, limit.type: StoreItemLimitType.None }))
                Add(hub, cost!.resourceType, [.. item.config.reward, .. item.config.guaranteeConfig?.rewardList.SelectMany(static one => one.reward) ?? []]);
        }

        foreach (var recipe in hub.equipmentDataRoot.mergeList)
            recipe.config.cost.ToList().ForEach(cost => Add(hub, cost.rewardId, recipe.config.result));
        foreach (var shop in hub.LiveEvents.All.Select(static entry => entry.Data).OfType<IPointShop>())
            shop.Goods.Where(static good => good.config.count == -1).ToList().ForEach(good => Add(hub, shop.resourceType, good.config.free));
        foreach (var cell in hub.LiveEvents.WithTickets.SelectMany(static data => data.exchangeData.cellList).Where(static cell => cell.isEndless))
            cell.config.costs.ToList().ForEach(cost => Add(hub, cost.rewardId, cell.config.rewards));

        // An empty or half-loaded graph has no circles and would pass, so the number of prices is
        // checked first.
        Assert.True(trades.Count > 20, $"only {trades.Count} prices");
        Assert.All(trades.Keys, price => Assert.False(Reaches(price, price, []), $"{price} leads back to {price}"));
    }

    private void Add(EducationData hub, int price, IEnumerable<SimpleRewardConfig> goods)
    {
        var key = Resource.Keys[price];
        // Keeps the goods already gathered for this price, since several trades may ask for the
        // same resource.
        trades.TryAdd(key, []);
        foreach (var one in goods)
            trades[key].UnionWith(KindsIn(hub, one));
    }

    /// <summary>
    /// A chest is opened up into what its pools can hold, and a pool may contain further chests,
    /// hence the recursion. Kinds of goods that are not listed add no edge.
    /// </summary>
    private static IEnumerable<string> KindsIn(EducationData hub, SimpleRewardConfig goods) => goods.rewardType switch
    {
        SimpleRewardType.Equipment => [Equipment],
        SimpleRewardType.Chest => hub.chestConfigRoot.getConfig(goods.rewardId)!.poolList.SelectMany(pool =>
            pool.type == ChestPoolType.Equipment ? [Equipment] : pool.reward.SelectMany(one => KindsIn(hub, one))),
        SimpleRewardType.Resource or SimpleRewardType.StageResource or SimpleRewardType.SegmentResource => [Resource.Keys[goods.rewardId]],
        SimpleRewardType.LuckyBox => [Resource.Keys[goods.luckyBox!.rewardId]],
        _ => [],
    };

    /// <summary>
    /// The set of seen kinds ends the search on circles that do not contain the target. With a to b
    /// and b to a, the search from a visits b, finds a there and returns true; a kind that buys
    /// nothing returns false.
    /// </summary>
    private bool Reaches(string from, string to, HashSet<string> seen) =>
        trades.GetValueOrDefault(from) is { } goods && goods.Any(one => one == to || seen.Add(one) && Reaches(one, to, seen));
}
