namespace Bake.Configs;

/// <summary>
/// A copy of a configuration that records which keys the game looks up. An unused key is usually a typing mistake, for which the game would
/// silently take the default.
/// </summary>
internal sealed class WatchedTable : IEqualityComparer<string>
{
    private readonly Dictionary<string, WatchedTable> inner = [];
    private readonly HashSet<string> found = [];
    private readonly HashSet<string> asked = [];
    private bool filled;

    public WatchedTable(Dictionary<string, object?> original)
    {
        Entries = new(original.Count, this);
        foreach (var (key, value) in original)
            Entries[key] = Watch(key, value);
        filled = true;
    }

    /// <summary>The table for the game to read.</summary>
    public Dictionary<string, object?> Entries { get; }

    private bool IsRead => asked.Count > 0 || inner.Values.Any(table => table.IsRead);

    /// <summary>The paths of unused keys, in those tables of which the game has read anything.</summary>
    public IEnumerable<string> Unread()
    {
        // Every table has an id; one of which nothing else is read has no reader yet.
        var isKnown = asked.Any(key => key != "id");
        return Entries.Keys.Where(key => isKnown && !found.Contains(key) && !IsReadInside(key))
            .Concat(inner.SelectMany(table => table.Value.Unread(), (table, way) => $"{table.Key}.{way}"));
    }

    public int GetHashCode(string key)
    {
        if (filled)
            asked.Add(key);
        return string.GetHashCode(key);
    }

    public bool Equals(string? key, string? other)
    {
        var isSame = key == other;
        if (isSame && filled)
            found.Add(key!);
        return isSame;
    }

    /// <summary>A table that is enumerated counts as read, without a look-up of its keys.</summary>
    private bool IsReadInside(string key) => Entries[key] is Dictionary<string, object?> { Count: 0 }
        || inner.Any(table => table.Key.Split('.')[0] == key && table.Value.IsRead);

    private object? Watch(string way, object? value)
    {
        switch (value)
        {
            case Dictionary<string, object?> table:
                return (inner[way] = new WatchedTable(table)).Entries;
            case List<object?> list:
                return list.Select((item, index) => Watch($"{way}.{index}", item)).ToList();
            default:
                return value;
        }
    }
}
