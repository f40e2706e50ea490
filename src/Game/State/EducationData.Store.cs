using Game.Store;

namespace Game.State;

/// <summary>The shop.</summary>
// TODO: shop
public partial class EducationData
{
    public StoreDataRoot storeDataRoot { get; } = new();
}
