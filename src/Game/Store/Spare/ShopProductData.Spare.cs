namespace Game.Store;

partial class ShopProductData
{
    /// <summary>True while the product has a limit that is not reached yet.</summary>
    public bool checkReachLimit() => currentCount < config.LimitCount;
}
