namespace Game.Store;

// TODO: shop
public class StoreDataRoot
{
    /// <summary>The offers that the main screen brings up by itself.</summary>
    public List<StoreItemData> educationPackDataList { get; } = [];
}
