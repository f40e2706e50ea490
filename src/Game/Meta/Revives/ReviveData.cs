namespace Game.Meta;

/// <summary>How often the player went on after a defeat today.</summary>
// TODO: revives - counting, saving and the new day
public sealed class ReviveData : UnitSimpleData<ReviveConfig>
{
    /// <summary>In trials.</summary>
    public int curReviveCount { get; private set; }

    public int curNormalReviveCount { get; private set; }

    public int curLimitReviveCount { get; private set; }

    public int normalReviveCountPerDay => config?.normalReviveCountPerDay ?? 0;

    public int limitReviveCountPerDay => config?.limitReviveCountPerDay ?? 0;

    public int remainAdReviveCount => (config?.adReviveCountPerDay ?? 0) - curReviveCount;

    /// <param name="count">So often it was done before.</param>
    /// <param name="type">One of <see cref="ReviveType"/>.</param>
    public double getReviveCostReviveCount(int count, int type)
    {
        var prices = type switch
        {
            ReviveType.Ads or ReviveType.Gem => config?.trialReviveCost,
            ReviveType.Normal => config?.normalReviveCost,
            ReviveType.Limit => config?.limitReviveCost,
            _ => null,
        };
        return prices is { Count: > 0 } ? prices[Math.Min(count, prices.Count - 1)] : 0;
    }
}
