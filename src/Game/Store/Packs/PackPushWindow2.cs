namespace Game.Store;

/// <summary>Several offers that the player should see.</summary>
// TODO: shop
public sealed class PackPushWindow2(List<StoreItemData> itemDataList) : WindowWithoutLayout
{
    public List<StoreItemData> itemDataList { get; } = itemDataList;
}
