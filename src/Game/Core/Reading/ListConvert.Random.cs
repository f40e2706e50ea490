namespace Game.Core;

/// <summary>
/// Random choices and shuffles. All but the seeded shuffle use the shared generator. The number of draws that each takes from it must not
/// change, since all later random numbers depend on it.
/// </summary>
public static partial class ListConvert
{
    public static T? getRandomOne<T>(this IList<T> thisList, bool remove = false)
    {
        if (thisList.Count == 0)
            return default;

        var index = IntConvert.toCCRandomIndex(thisList.Count);
        return remove ? pop(thisList, index) : thisList[index];
    }

    public static T? getRandomOneByRemove<T>(this IList<T> thisList) => getRandomOne(thisList, true);

    /// <summary>Chooses an element by weight. Those without weight are only chosen if no element has any.</summary>
    public static T? getRandomOneByWeight<T>(this IList<T> thisList, bool remove = false)
        where T : IWeightObject
    {
        if (thisList.Count == 0)
            return default;

        var total = 0;
        for (var i = 0; i < thisList.Count; i++)
            total = unchecked(total + thisList[i].weight);
        if (total == 0)
            return getRandomOne(thisList, remove);

        var rest = IntConvert.toCCRandomIndex(total);
        for (var i = 0; i < thisList.Count; i++)
        {
            var weight = thisList[i].weight;
            rest -= weight;
            if (weight != 0 && rest < 0)
                return remove ? pop(thisList, i) : thisList[i];
        }

        Log.Warning("权重随机失败，未获取到target");
        return default;
    }

    public static T? getRandomOneByWeightRemove<T>(this IList<T> thisList)
        where T : IWeightObject =>
        getRandomOneByWeight(thisList, true);

    /// <summary>Contains each element as often as its weight, in random order.</summary>
    public static T[] getShuffedArrayByWeight<T>(this IList<T> thisList)
        where T : IWeightObject
    {
        var expanded = thisList.SelectMany(element => Enumerable.Repeat(element, Math.Max(0, element.weight))).ToArray();
        for (var i = 0; i < expanded.Length - 1; i++)
        {
            var other = i + IntConvert.toCCRandomIndex(expanded.Length - i);
            (expanded[i], expanded[other]) = (expanded[other], expanded[i]);
        }
        return expanded;
    }

    /// <summary>One element out of all inner lists, each equally likely, whatever the lengths of the lists.</summary>
    public static T? getRandomSubEle<T>(IEnumerable<IList<T>> list, bool remove = false)
    {
        IList<T>? chosen = null;
        var total = 0;
        foreach (var inner in list)
        {
            total += inner.Count;
            if (IntConvert.toCCRandomIndex(total) < inner.Count)
                chosen = inner;
        }
        return chosen == null ? default : getRandomOne(chosen, remove);
    }

    public static void shuffle<T>(this IList<T> list, int startIndex = 0, int endIndex = int.MaxValue)
    {
        for (var n = Math.Min(endIndex, list.Count); startIndex + 1 < n; n--)
        {
            var other = startIndex + IntConvert.toCCRandomIndex(n - startIndex);
            (list[other], list[n - 1]) = (list[n - 1], list[other]);
        }
    }

    /// <summary>The same seed always gives the same order, for attacks that have to hit the same places again.</summary>
    public static void shuffleBySeed<T>(this IList<T> list, int seed)
    {
        for (var n = list.Count; n > 0; n--)
        {
            seed = NextRandom(seed);
            var other = seed % n;
            (list[other], list[n - 1]) = (list[n - 1], list[other]);
        }
    }

    public static int NextRandom(int seed) => (int)((7L * seed + 3) % 100057);

    public static void sortByRandom<T>(this IList<T> thisList)
    {
        var left = copy(thisList);
        thisList.Clear();
        while (left.Count > 0)
            thisList.Add(pop(left, IntConvert.toCCRandomIndex(left.Count)));
    }
}
