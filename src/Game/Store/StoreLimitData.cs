namespace Game.Store;

/// <summary>How often something can be bought.</summary>
// TODO: shop
public class StoreLimitData
{
    public event Action? cooldownStatusChangeEvent;

    /// <summary>Counts down to the end of the offer.</summary>
    public UpdateTimeObject timeObject { get; } = new();

    /// <summary>It can't be bought for now.</summary>
    public bool inCooldown
    {
        get;
        internal set
        {
            field = value;
            cooldownStatusChangeEvent?.Invoke();
        }
    }

    public bool hasActivated { get; internal set; }

    public int remainCount { get; private set; }
}
