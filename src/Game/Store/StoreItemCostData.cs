namespace Game.Store;

// TODO: shop
public class StoreItemCostData
{
    public StoreLimitData limit { get; } = new();
}
