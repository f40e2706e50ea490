namespace Game.Core;

/// <summary>Reads lists with defaults, so that a short or missing list in a configuration causes no exception.</summary>
public static partial class ListConvert
{
    /// <summary>The entries of a table that is filed by their ids, in the order of these.</summary>
    public static List<T> ById<T>(this IReadOnlyDictionary<int, T> table) =>
        [.. table.OrderBy(static entry => entry.Key).Select(static entry => entry.Value)];

    public static T? objectValue<T>(this IList<T>? list, int index) =>
        list != null && index >= 0 && index < list.Count ? list[index] : default;

    public static int intValue<T>(this IList<T>? list, int index, int defaultValue = 0) =>
        list == null ? defaultValue : ObjectConvert.toInt(objectValue(list, index), defaultValue);

    public static T pop<T>(this IList<T> thisList, int index = -1)
    {
        if (index == -1)
            index = thisList.Count - 1;
        var element = thisList[index];
        thisList.RemoveAt(index);
        return element;
    }

    public static void moveToFirst<T>(this IList<T> list, T element)
    {
        list.Remove(element);
        list.Insert(0, element);
    }
}
