using Game.Core;

namespace Game.Meta.Rewards;

/// <summary>What the player gets for something.</summary>
// TODO: rewards - order, sums, saved form and the lists that follow a list
public sealed class SimpleRewardListConfig : NSConfigObject
{
    public SimpleRewardListConfig() { }

    /// <param name="obj">{"gold": 100} or [{"gold": 100}, {"gem": 5}]; anything else is an empty list.</param>
    public SimpleRewardListConfig(object? obj)
    {
        if (obj is Dictionary<string, object?> rewards)
            initializeByParameters(rewards);
        foreach (var one in (obj as List<object?> ?? []).OfType<Dictionary<string, object?>>())
            initializeByParameters(one);
    }

    public List<SimpleRewardConfig> rewardList { get; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        foreach (var key in parameters?.Keys.ToArray() ?? [])
            rewardList.Add(new SimpleRewardConfig(key, parameters.doubleValue(key)));
    }

    public void clear() => rewardList.Clear();

    public void add(SimpleRewardListConfig? listCfg) => rewardList.AddRange(listCfg?.rewardList ?? []);
}
