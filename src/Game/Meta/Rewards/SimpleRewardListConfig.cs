using Game.Core;

namespace Game.Meta.Rewards;

/// <summary>What the player gets for something.</summary>
// TODO: rewards - order, saved form and the lists that follow a list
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

    public int count => rewardList.Count;

    /// <summary>So many times as much; nothing for 0.</summary>
    public static SimpleRewardListConfig operator *(SimpleRewardListConfig list, double times)
    {
        var more = new SimpleRewardListConfig();
        if (times != 0)
            more.rewardList.AddRange(list.rewardList.Select(one => new SimpleRewardConfig(one.key, one.baseCount * times)));
        return more;
    }

    public SimpleRewardConfig Item(int index) => rewardList[index];

    /// <summary>Adds up what is given more than once.</summary>
    public void merge(bool mergeEquip = false)
    {
        var sums = rewardList.GroupBy(static one => one.key, static one => one.baseCount).ToArray();
        rewardList.Clear();
        rewardList.AddRange(sums.Select(static sum => new SimpleRewardConfig(sum.Key, sum.Sum())));
    }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        foreach (var key in parameters?.Keys.ToArray() ?? [])
            rewardList.Add(new SimpleRewardConfig(key, parameters.doubleValue(key)));
    }

    public void clear() => rewardList.Clear();

    public void add(SimpleRewardListConfig? listCfg) => rewardList.AddRange(listCfg?.rewardList ?? []);
}
