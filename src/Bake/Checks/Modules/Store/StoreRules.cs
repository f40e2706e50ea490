using Game.Store;

namespace Bake.Checks;

/// <summary>The ids in the store's shelves, pools and prices exist, and every product at the till has a limit.</summary>
internal sealed class StoreRules : ContentRules
{
    private static readonly HashSet<object?> LimitTypes = [.. typeof(StoreItemLimitType).GetFields().Select(static it => it.GetRawConstantValue())];

    protected override void Check()
    {
        Need("store.config.*.reward", "store.config.*.cost");
        Link("store.config.*.otherItem", "store.config");
        Link("store.config.*.guarantee", "store.guarantee");
        Link("store.config.*.cost.shopProductId", "shopProduct.config");
        Link("store.guarantee.*.unlockId", "unlockSystem.config");
        Link("store.module.*.pool.*.item.*.itemId", "store.config");

        Judge("store.config", StoreDataHandler.Instance.configRoot?.configs, FaultOf);
    }

    private static string? FaultOf(StoreItemConfig item) =>
        string.IsNullOrEmpty(item.name) && (item.chestConfig != null || item.reward.count != 1)
            ? "only an item with a single reward, and no chest, can go by its reward's name"
            : FaultOf(item.cost) ?? FaultOf(item.cost2);

    private static string? FaultOf(StoreItemCostConfig? cost) => cost switch
    {
        { costType: "iap" or "ads", limit: { type: "none" } or { count: < 0 } } => "what costs the player nothing needs a limit",
        { costType: "ads", scene: null } => "a tea break needs a scene",
        { costType: "normal", resourceType: <= 0 } => "the price names no resource",
        { costType: not ("iap" or "ads" or "normal") } => $"there is no costType '{cost.costType}'",
        { limit.type: var word } when !LimitTypes.Contains(word) => $"there is no limit '{word}'",
        _ => null,
    };
}
