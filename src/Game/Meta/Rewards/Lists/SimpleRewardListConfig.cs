using System.Collections;
using Google.Protobuf.Collections;

namespace Game.Meta;

/// <summary>
/// A list of rewards. Lists may share their entries: copy an entry before changing it for one list only.
/// </summary>
public sealed partial class SimpleRewardListConfig : NSConfigObject, IEnumerable<SimpleRewardConfig>
{
    private Dictionary<string, object?>? cacheData;
    private Dictionary<string, int>? intCacheData;

    public SimpleRewardListConfig() { }

    /// <param name="obj">
    /// Either {"gold": 100, "gem": 5}, which is sorted, or [{"gold": 100}, {"gem": 5}], which keeps its order. Anything else
    /// gives an empty list.
    /// </param>
    public SimpleRewardListConfig(object? obj)
    {
        if (obj is Dictionary<string, object?> rewards)
            initializeByParameters(rewards);
        else if (obj is List<object?> list)
            rewardList.AddRange(list.OfType<Dictionary<string, object?>>().Select(static one => new SimpleRewardConfig(one)));
    }

    public List<SimpleRewardConfig> rewardList { get; } = [];

    /// <summary>A further list, given and shown after this one.</summary>
    public SimpleRewardListConfig? extraReward { get; set; }

    /// <summary>For a further list: the reason.</summary>
    public ExtraRewardCategory rewardCategory { get; set; }

    public string? rewardDesc { get; set; }

    public string? windowTitle { get; set; }

    /// <summary>One of <see cref="RewardWindowType"/>; if empty, the window chooses.</summary>
    public string? windowType { get; set; }

    public int count => rewardList.Count;

    public SimpleRewardConfig this[int index] => rewardList[index];

    /// <summary>Multiplies all amounts; the factor 0 gives an empty list.</summary>
    public static SimpleRewardListConfig operator *(SimpleRewardListConfig list, double factor) =>
        factor == 0 ? [] : [.. list.Select(one => one * factor)];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        foreach (var key in parameters?.Keys ?? Enumerable.Empty<string>())
        {
            var reward = new SimpleRewardConfig();
            reward.ReadWithCount(key, parameters!);
            if (reward.rewardType != SimpleRewardType.None)
                rewardList.Add(reward);
        }

        sort(static (a, b) => (a.rewardType * 1000 + a.rewardId).CompareTo(b.rewardType * 1000 + b.rewardId));
    }

    public void initializeByMapField(MapField<string, double> parameters) =>
        initializeByParameters(parameters.ToDictionary(static pair => pair.Key, static object? (pair) => pair.Value));

    public void addLuckyBox(string key, ProtobufLuckyBoxConfig luckyBoxConfig)
    {
        var reward = new SimpleRewardConfig();
        reward.initializeByProtoConfig(key, luckyBoxConfig);
        add(reward);
    }

    public void add(SimpleRewardConfig cfg) => rewardList.Add(cfg);

    public void Add(SimpleRewardConfig cfg) => rewardList.Add(cfg);

    public void add(IEnumerable<SimpleRewardConfig>? sequence) => rewardList.AddRange(sequence ?? []);

    public void AddList(SimpleRewardListConfig? list) => add(list);

    public void insert(int index, SimpleRewardConfig cfg) => rewardList.Insert(index, cfg);

    /// <summary>Adds another list with its further lists: the first to this list, the second to its first further list.</summary>
    public void addWithExtraReward(SimpleRewardListConfig? list)
    {
        for (var mine = this; list != null; list = list.extraReward, mine = mine.extraReward!)
        {
            mine.add(list);
            if (list.extraReward != null)
                mine.extraReward ??= new SimpleRewardListConfig();
        }
    }

    public void removeAll(Predicate<SimpleRewardConfig> predicate) => rewardList.RemoveAll(predicate);

    public void removeAtIndex(int index) => rewardList.RemoveAt(index);

    public void clear() => rewardList.Clear();

    public SimpleRewardConfig? getRandomOne() => rewardList.getRandomOne();

    public SimpleRewardListConfig getFinalExtraReward() => extraReward?.getFinalExtraReward() ?? this;

    public SimpleRewardListConfig? getExtraRewardByCategory(ExtraRewardCategory category) =>
        extraReward == null || extraReward.rewardCategory == category ? extraReward : extraReward.getExtraRewardByCategory(category);

    /// <summary>Whether the player has to make a choice before he can get the rewards.</summary>
    public bool containsAsyncReward() => rewardList.Exists(static one => one.rewardType == SimpleRewardType.Bucket);

    /// <summary>Sorts the list and adds up entries of the same reward.</summary>
    /// <param name="mergeEquip">Also adds up equipment, whose pieces otherwise stay separate.</param>
    public void merge(bool mergeEquip = false)
    {
        var sorted = rewardList.OrderByDescending(static one => one.tipType)
            .ThenBy(static one => one.rewardType).ThenBy(static one => one.rewardId).ToArray();
        rewardList.Clear();
        foreach (var one in sorted)
        {
            if (rewardList.Count > 0 && rewardList[^1] is var last && last.rewardType == one.rewardType && last.rewardId == one.rewardId &&
                (mergeEquip || one.rewardType != SimpleRewardType.Equipment))
                rewardList[^1] = last + one;
            else
                rewardList.Add(one);
        }
    }

    public void sort() => sort(static (a, b) => a.sortingOrder.CompareTo(b.sortingOrder));

    public void sortByDesc() => sort(static (a, b) => b.sortingOrder.CompareTo(a.sortingOrder));

    public void sort(Comparison<SimpleRewardConfig> comparison) => rewardList.Sort(comparison);

    public void moveToFirst(int rewardType)
    {
        foreach (var one in rewardList.FindAll(one => one.rewardType == rewardType))
            rewardList.moveToFirst(one);
    }

    /// <summary>Splits equipment and chests into entries of one each, because they are revealed one by one.</summary>
    public SimpleRewardListConfig spread()
    {
        if (!rewardList.Exists(IsPile))
            return this;

        var spread = new SimpleRewardListConfig();
        foreach (var one in rewardList)
        {
            if (!IsPile(one))
            {
                spread.add(one);
                continue;
            }

            for (var left = Math.Ceiling(one.count); left > 0; left--)
                spread.add(new SimpleRewardConfig(one.rewardType, one.rewardId, 1));
        }

        return spread;

        static bool IsPile(SimpleRewardConfig one) =>
            one.rewardType is SimpleRewardType.Equipment or SimpleRewardType.Chest && one.count > 1;
    }

    /// <summary>A new list with the same entries.</summary>
    public SimpleRewardListConfig shadowCopy()
    {
        var other = new SimpleRewardListConfig { extraReward = extraReward, windowType = windowType };
        other.add(rewardList);
        return other;
    }

    public SimpleRewardListConfig shadowCopyWithExtraReward() => shadowCopy();

    public new SimpleRewardListConfig deepCopy() => [.. rewardList.Select(static one => one.copy())];

    /// <summary>A copy in which all resources are multiplied by the rate, then raised by the count.</summary>
    public SimpleRewardListConfig getByRate(double rate, double count = 0)
    {
        var list = deepCopy();
        foreach (var one in list.rewardList)
        {
            if (one.rewardType != SimpleRewardType.Resource)
                continue;

            one.count = one.count * rate;
            one.count = one.count + count;
        }

        return list;
    }

    /// <summary>What this list has beyond the other one.</summary>
    public SimpleRewardListConfig getDeltaReward(SimpleRewardListConfig other)
    {
        var theirs = Sorted(other);
        var delta = new SimpleRewardListConfig();
        var next = 0;
        foreach (var mine in Sorted(this))
        {
            while (next < theirs.Count && theirs[next].sortingOrder < mine.sortingOrder)
                next++;
            if (next >= theirs.Count || theirs[next].sortingOrder > mine.sortingOrder)
                delta.add(mine);
            else if (mine.count - theirs[next++].count is > 0 and var more)
                delta.add(new SimpleRewardConfig(mine.rewardType, mine.rewardId, more));
        }

        return delta;

        static List<SimpleRewardConfig> Sorted(SimpleRewardListConfig list)
        {
            var sorted = list.deepCopy();
            sorted.merge();
            sorted.sort();
            return sorted.rewardList;
        }
    }

    /// <summary>
    /// Saves the list as {"gold": 100}. Each call returns the same dictionary, filled anew. If a reward is in the list twice,
    /// only the last entry is saved: call <see cref="merge"/> first.
    /// </summary>
    public Dictionary<string, object?> toCacheData()
    {
        cacheData ??= [];
        cacheData.Clear();
        foreach (var (key, number) in Saved())
            cacheData[key] = number;
        return cacheData;
    }

    /// <summary>Like <see cref="toCacheData"/>, with whole numbers.</summary>
    public Dictionary<string, int> toIntCacheData()
    {
        intCacheData ??= [];
        intCacheData.Clear();
        foreach (var (key, number) in Saved())
            intCacheData[key] = (int)number;
        return intCacheData;
    }

    public IEnumerator<SimpleRewardConfig> GetEnumerator() => rewardList.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    private IEnumerable<(string Key, double Count)> Saved() =>
        rewardList.Select(static one => one.toCacheData()).Where(static pair => pair.Key != "");
}
