using Google.Protobuf.Collections;

namespace Game.Data;

/// <summary>The entries of a message's tables and lists.</summary>
internal static class MessageEntries
{
    /// <summary>Each with its key.</summary>
    public static void Reload<T>(this MapField<int, T> table, Action<int, T> reload)
    {
        foreach (var (id, entry) in table)
            reload(id, entry);
    }

    /// <summary>Each with its place, counted from 1.</summary>
    public static void Reload<T>(this RepeatedField<T> list, Action<int, T> reload)
    {
        for (var i = 0; i < list.Count; i++)
            reload(i + 1, list[i]);
    }

    /// <summary>
    /// The entries of the ids, in their order. An id that names nothing is a mistake in the file: it is told and left out.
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
