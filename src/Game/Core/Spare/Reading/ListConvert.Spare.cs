namespace Game.Core;

partial class ListConvert
{
    public static int intValue(this IList<int>? list, int index, int defaultValue) =>
        list != null && index < list.Count ? list[index] : defaultValue;

    public static float floatValue<T>(this IList<T>? list, int index) =>
        list == null ? 0 : ObjectConvert.toFloat(objectValue(list, index));

    public static bool boolValue<T>(this IList<T>? list, int index) =>
        list != null && ObjectConvert.toBool(objectValue(list, index));

    public static string? stringValue<T>(this IList<T>? list, int index) =>
        list == null ? null : ObjectConvert.toString(objectValue(list, index), null);

    public static Vector2 vector2Value<T>(this IList<T>? list, int index) =>
        list == null ? default : ObjectConvert.toVector2(objectValue(list, index), default);

    public static Vector3 vector3Value<T>(this IList<T>? list, int index) =>
        list == null ? default : ObjectConvert.toVector3(objectValue(list, index), default);

    public static Vector4 vector4Value<T>(this IList<T>? list, int index) =>
        list == null ? default : ObjectConvert.toVector4(objectValue(list, index), default);

    public static Rect rectValue<T>(this IList<T>? list, int index) =>
        list == null ? default : ObjectConvert.toRect(objectValue(list, index), default);

    public static Dictionary<string, object?>? dictionaryValue<T>(this IList<T>? list, int index) =>
        dictionaryValue<T, object?>(list, index);

    public static Dictionary<string, B>? dictionaryValue<A, B>(this IList<A>? list, int index) =>
        list == null ? null : ObjectConvert.toDictionary<B>(objectValue(list, index), null);

    public static List<B>? listValue<A, B>(this IList<A>? list, int index) =>
        list == null ? null : ObjectConvert.toList<B>(objectValue(list, index), null);

    public static TInner? listValue<TInner>(this IList<TInner>? list, int index, TInner? defaultValue)
        where TInner : class, System.Collections.IList =>
        list != null && index >= 0 && index < list.Count ? list[index] : defaultValue;

    public static T back<T>(this IList<T> thisList) => thisList[thisList.Count - 1];

    [return: System.Diagnostics.CodeAnalysis.NotNullIfNotNull(nameof(thisList))]
    public static List<T>? copy<T>(this IList<T>? thisList) => thisList == null ? null : [.. thisList];

    /// <summary>Copies by way of JSON, so only a list of plain values can be copied; any other type gives null.</summary>
    public static List<T>? deepCopy<T>(this List<T>? thisList) => ObjectConvert.DeepCopy<List<T>>(thisList);

    public static bool isEmpty(this List<object?>? thisList) => thisList == null || thisList.Count == 0;

    public static int indexOfInt(this List<object?> thisList, int i) =>
        thisList.FindIndex(element => ObjectConvert.toInt(element) == i);

    public static bool containsInt(this List<object?> thisList, int i) => indexOfInt(thisList, i) != -1;

    public static int indexOfFloat(this List<object?> thisList, float i) =>
        thisList.FindIndex(element => MathF.Abs(ObjectConvert.toFloat(element) - i) <= float.Epsilon);

    public static bool containsFloat(this List<object?> thisList, float i) => indexOfFloat(thisList, i) != -1;

    public static int countItem<T>(this IList<T>? list, Func<T, bool>? prediction) =>
        list == null || prediction == null ? -1 : list.Count(prediction);

    /// <summary>The distinct elements that occur in both lists, in the order of the first.</summary>
    public static List<T> interSect<T>(IList<T> list1, IList<T> list2) => [.. list1.Intersect(list2)];

    /// <summary>
    /// Merges two lists of dictionaries index by index. The dictionaries of <paramref name="thisList"/> are changed in place. An index without a
    /// dictionary on either side is dropped.
    /// </summary>
    public static List<object?>? addList(List<object?>? thisList, List<object?>? otherList)
    {
        if (isEmpty(thisList))
            return otherList;
        if (isEmpty(otherList) || ReferenceEquals(thisList, otherList))
            return thisList;

        var merged = new List<object?>();
        for (var p = 0; p < Math.Max(thisList!.Count, otherList!.Count); p++)
        {
            var own = dictionaryValue(thisList, p);
            var other = dictionaryValue(otherList, p);
            if (own != null)
                DictionaryConvert.addEntriesFromDictionary(own, other);
            if ((own ?? other) is { } entry)
                merged.Add(entry);
        }
        return merged;
    }

    public static double totalValue(IEnumerable<double> list) => list.Sum();

    public static string intListString(IEnumerable<int> list) => string.Join('|', list);

    public static string floatRateListString(IEnumerable<float> rates, string format = "{0:0}%") =>
        string.Join('|', rates.Select(rate => FloatConvert.rateString(rate, format)));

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

    public static void sortByRandom<T>(this IList<T> thisList)
    {
        var left = copy(thisList);
        thisList.Clear();
        while (left.Count > 0)
            thisList.Add(pop(left, IntConvert.toCCRandomIndex(left.Count)));
    }
}
