namespace Game.Store;

/// <summary>Something that the player can buy.</summary>
// TODO: shop
public class StoreItemData
{
    public StoreItemCostData cost { get; } = new();

    public int totalPurchaseCount { get; private set; }
}
