namespace Game.Store;

// TODO: shop
public sealed class StoreDataRoot : UnitSimpleData<StoreConfigRoot>
{
    /// <summary>The offers that the main screen brings up by itself.</summary>
    public List<StoreItemData> educationPackDataList { get; } = [];

    /// <summary>All that can be bought, by id.</summary>
    public Dictionary<int, StoreItemData> datas { get; } = [];
}
