namespace Game.Meta.Rewards;

/// <summary>What is given, and how many.</summary>
// TODO: rewards - what kind of thing the key stands for
public sealed class SimpleRewardConfig(string key, double baseCount)
{
    public string key { get; } = key;

    public double baseCount { get; } = baseCount;

    /// <summary>1 for gold, gems and the like.</summary>
    public int rewardType { get; init; }
}
