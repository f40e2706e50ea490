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
}
