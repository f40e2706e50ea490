namespace Game.State;

/// <summary>The shop.</summary>
// TODO: shop
public partial class EducationData
{
    // TODO: shop - raise these, the last two before the reward is claimed; inner arts listen to them
#pragma warning disable CS0067
    public event Action<StoreItemData, SimpleRewardListConfig>? buyStoreItemSuccEvent;

    public event Action<StoreItemData, SimpleRewardListConfig>? buyStoreItemExtraRewardEvent;

    public event Action<StoreItemData, SimpleRewardListConfig>? openChectSuccAction;
#pragma warning restore CS0067

    // Seconds between the questions after orders that are open, and how often these may fail.
    public float pendingDelay { get; set; } = 15;
    public float ackDelay { get; set; } = 15;
    public float iapCheckDelay { get; set; } = 5;
    public float iapDelay { get; set; } = 60;
    public int failIapCheckCount { get; set; } = 5;

    public StoreDataRoot storeDataRoot { get; } = new();

    /// <summary>Puts it on sale.</summary>
    public void activateStoreItem(StoreItemData item) => item.cost.limit.hasActivated = true;

    public void addEquipSwapCount() => storeDataRoot.currentEquipSwapCount++; // TODO: shop - save
}
