namespace Game.Store;

/// <summary>Something that the player can buy.</summary>
// TODO: shop
public class StoreItemData
{
    public StoreItemCostData cost { get; } = new();

    public int totalPurchaseCount { get; private set; }

    /// <summary>The type in its configuration, such as "gemAds".</summary>
    public string? type { get; init; }

    /// <summary>The merchant sells it.</summary>
    public bool isDashuItem { get; init; }

    public bool HasLevel(int level) => false;

    /// <returns>Whether it moved on to that level.</returns>
    public bool updateLevel(int level) => false;
}
