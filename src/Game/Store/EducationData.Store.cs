namespace Game.State;

/// <summary>The shop.</summary>
// TODO: shop
public partial class EducationData
{
    // Seconds between the questions after orders that are open, and how often these may fail.
    public float pendingDelay { get; set; } = 15;
    public float ackDelay { get; set; } = 15;
    public float iapCheckDelay { get; set; } = 5;
    public float iapDelay { get; set; } = 60;
    public int failIapCheckCount { get; set; } = 5;

    public StoreDataRoot storeDataRoot { get; } = new();
}
