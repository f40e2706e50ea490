namespace Game.Store;

/// <summary>How often something can be bought.</summary>
// TODO: shop
public class StoreLimitData
{
    /// <summary>It can't be bought for now.</summary>
    public bool inCooldown { get; internal set; }
}
