namespace Game.Store;

/// <summary>An offer that the player should see.</summary>
// TODO: shop
public sealed class PackPushWindow(StoreItemData itemData) : WindowWithoutLayout
{
    public StoreItemData itemData { get; } = itemData;
}
