using System.Collections;
using Google.Protobuf.Collections;

namespace Game.Meta;

/// <summary>
/// What the player gets for something, as one list. Lists share their entries: whoever changes one for himself works on copies.
/// </summary>
public sealed partial class SimpleRewardListConfig : NSConfigObject, IEnumerable<SimpleRewardConfig>
{
    private Dictionary<string, object?>? cacheData;
    private Dictionary<string, int>? intCacheData;

    public SimpleRewardListConfig() { }

    /// <param name="obj">
    /// {"gold": 100, "gem": 5}, which is put in order, or [{"gold": 100}, {"gem": 5}], which keeps its own; anything else is an empty list.
    /// </param>
    public SimpleRewardListConfig(object? obj)
    {
        if (obj is Dictionary<string, object?> rewards)
            initializeByParameters(rewards);
        else if (obj is List<object?> list)
            rewardList.AddRange(list.OfType<Dictionary<string, object?>>().Select(static one => new SimpleRewardConfig(one)));
    }

    public List<SimpleRewardConfig> rewardList { get; } = [];

    /// <summary>Another list that is given and shown after this one.</summary>
    public SimpleRewardListConfig? extraReward { get; set; }

    /// <summary>One of <see cref="ExtraRewardCategory"/>, for a list that follows another.</summary>
    public int rewardCategory { get; set; }

    public string? rewardDesc { get; set; }

    public string? windowTitle { get; set; }

    /// <summary>One of <see cref="RewardWindowType"/>; empty where the window may choose.</summary>
    public string? windowType { get; set; }

    public int count => rewardList.Count;

    public SimpleRewardConfig this[int index] => rewardList[index];

    /// <summary>So many times as much; nothing for 0.</summary>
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

    public void addLuckyBox(ProtobufLuckyBoxConfig luckyBoxConfig)
    {
        var reward = new SimpleRewardConfig();
        reward.initializeByProtoConfig(luckyBoxConfig);
        add(reward);
    }

    public void add(SimpleRewardConfig cfg) => rewardList.Add(cfg);

    public void Add(SimpleRewardConfig cfg) => rewardList.Add(cfg);

    public void add(IEnumerable<SimpleRewardConfig>? sequence) => rewardList.AddRange(sequence ?? []);

    public void AddList(SimpleRewardListConfig? list) => add(list);

    public void insert(int index, SimpleRewardConfig cfg) => rewardList.Insert(index, cfg);

    /// <summary>With the lists that follow, each to its own place in the row.</summary>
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

    public SimpleRewardConfig? getRandomOneByRemove() => rewardList.getRandomOneByRemove();

    public SimpleRewardListConfig getFinalExtraReward() => extraReward?.getFinalExtraReward() ?? this;

    public SimpleRewardListConfig? getExtraRewardByCategory(int category) =>
        extraReward == null || extraReward.rewardCategory == category ? extraReward : extraReward.getExtraRewardByCategory(category);

    /// <summary>The player has to choose something first.</summary>
    public bool containsAsyncReward() => rewardList.Exists(static one => one.rewardType == SimpleRewardType.Bucket);

    /// <summary>Adds up what is given more than once.</summary>
    /// <param name="mergeEquip">Also equipment, of which each piece is one of its own.</param>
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

    /// <summary>One by one what is unpacked one by one: equipment and chests.</summary>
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

    /// <summary>A list of its own with the same entries.</summary>
    public SimpleRewardListConfig shadowCopy()
    {
        var other = new SimpleRewardListConfig { extraReward = extraReward, windowType = windowType };
        other.add(rewardList);
        return other;
    }

    public SimpleRewardListConfig shadowCopyWithExtraReward() => shadowCopy();

    public new SimpleRewardListConfig deepCopy() => [.. rewardList.Select(static one => one.copy())];

    /// <summary>So many times as much money and the like, and <paramref name="count"/> more of each.</summary>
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

    /// <summary>What this has and the other has not.</summary>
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
    /// {"gold": 100}. Every call gives the same dictionary with the amounts of that moment. Of what stands in the list twice only the last
    /// is saved, so <see cref="merge"/> comes first.
    /// </summary>
    public Dictionary<string, object?> toCacheData()
    {
        cacheData ??= [];
        cacheData.Clear();
        foreach (var (key, number) in Saved())
            cacheData[key] = number;
        return cacheData;
    }

    /// <summary>The same in whole numbers.</summary>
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
