namespace Game.Store;

// TODO: shop
public sealed class StoreDataRoot : UnitSimpleData<StoreConfigRoot>
{
    /// <summary>The offers that the main screen brings up by itself.</summary>
    public List<StoreItemData> educationPackDataList { get; } = [];

    /// <summary>All that can be bought, by id.</summary>
    public Dictionary<int, StoreItemData> datas { get; } = [];

    /// <summary>The pack of inner force, with a level for each pool of inner arts.</summary>
    public StoreItemData? xinfa1Pack { get; private set; }
}
