using Game.Core;
using Game.Meta;

namespace Server;

/// <summary>The server's own copy of the chests and their possible contents. It never changes after it is read.</summary>
/// <param name="finalRateOf">The rate of a chest's best pool, by VIP level and chest; negative for the configured one.</param>
public sealed class ChestTables(ChestConfigRoot chests, List<EquipmentConfig> equipment, Func<int, int, float> finalRateOf)
{
    /// <summary>Replaced in tests.</summary>
    public Random Chance { get; set; } = Random.Shared;

    public bool Has(int chestId) => chests.configs.ContainsKey(chestId);

    /// <summary>Opens the order's chests by the same rule as the game.</summary>
    public List<SvrOrderObjectModel> Draw(SvrOrderInstModel order, int maxStage)
    {
        var opener = new ChestOpener(equipment, maxStage, ChestDataRoot.WeightsFor(IC.NotFound))
        {
            PoolsOf = chest => chest.PoolsAt(maxStage, finalRateOf(order.VipLevel, chest.id)),
        };
        return RandomSync.DrawApart(Chance, () => Enumerable.Range(0, order.Count)
            .SelectMany(_ => opener.Open(chests.configs[order.ProductId]))
            .Select(static one => new SvrOrderObjectModel { Id = one.rewardId, Count = (int)one.count, Type = one.rewardType })
            .ToList());
    }
}
