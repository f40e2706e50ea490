namespace Game.Store;

// TODO: shop
public sealed class StoreDataRoot : UnitSimpleData<StoreConfigRoot>
{
    /// <summary>The offers that the main screen brings up by itself.</summary>
    public List<StoreItemData> educationPackDataList { get; } = [];

    /// <summary>All that can be bought, by id.</summary>
    public Dictionary<int, StoreItemData> datas { get; } = [];

    // TODO: shop - save it as "cesc", and set it to 0 each day
    public int currentEquipSwapCount { get; set; }

    public int remainEquipSwapCount => 10 - currentEquipSwapCount;

    public bool canSwapEquip => remainEquipSwapCount > 0;

    public float equipSwapSuccRate => 0.6f;

    /// <summary>The pack of inner force, with a level for each pool of inner arts.</summary>
    public StoreItemData? xinfa1Pack { get; private set; }
}
