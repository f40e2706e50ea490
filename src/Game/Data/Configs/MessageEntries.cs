using Google.Protobuf.Collections;

namespace Game.Data;

/// <summary>Helps with the tables and lists of configuration messages.</summary>
internal static class MessageEntries
{
    /// <summary>Calls <paramref name="reload"/> for each entry with its key.</summary>
    public static void Reload<T>(this MapField<int, T> table, Action<int, T> reload)
    {
        foreach (var (id, entry) in table)
            reload(id, entry);
    }

    /// <summary>Calls <paramref name="reload"/> for each entry with its position, counted from 1.</summary>
    public static void Reload<T>(this RepeatedField<T> list, Action<int, T> reload)
    {
        for (var i = 0; i < list.Count; i++)
            reload(i + 1, list[i]);
    }

    /// <summary>
    /// The entries with these ids, in their order. An unknown id is a mistake in the file: it is logged and skipped.
    /// </summary>
    public static List<T> Pick<T>(this MapField<int, T> table, IEnumerable<int> ids)
    {
        var picked = new List<T>();
        foreach (var id in ids)
        {
            if (table.TryGetValue(id, out var entry))
                picked.Add(entry);
            else
                Log.Error($"There is no {typeof(T).Name} {id}.");
        }

        return picked;
    }

    /// <summary>The same entries under the class that several messages share.</summary>
    public static Dictionary<int, TBase> As<T, TBase>(this IDictionary<int, T> table) where T : TBase =>
        table.ToDictionary(static pair => pair.Key, static TBase (pair) => pair.Value);

    public static List<T> InOrderOfIds<T>(this MapField<int, T> table) =>
        [.. table.OrderBy(static pair => pair.Key).Select(static pair => pair.Value)];
}
