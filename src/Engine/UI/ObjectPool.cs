namespace Engine.UI;

/// <summary>A pool of objects by their address, for those that come and go many times a second. They are reused as they were left.</summary>
public sealed class ObjectPool
{
    /// <summary>Number of calls of <see cref="FreeSpare"/> after which an object that was never needed is spare.</summary>
    private const int Patience = 120;

    private readonly Dictionary<string, Kind> kinds = [];
    private int calls;

    /// <summary>An unused object of that address, or a new one; null if there is no such item.</summary>
    public UIObject? Get(string url)
    {
        url = UIPackages.Normalize(url);
        if (kinds.TryGetValue(url, out var kind))
        {
            while (kind.Idle.TryPop(out var known))
            {
                kind.Fewest = Math.Min(kind.Fewest, kind.Idle.Count);
                if (!known.IsDisposed)
                    return known;
            }
        }

        return UIPackages.Create(url);
    }

    /// <summary>Removes an object from its parent and keeps it.</summary>
    public void Return(UIObject thing)
    {
        if (thing.IsDisposed)
            return;

        thing.RemoveFromParent();
        if (thing.Url == null)
        {
            Log.WarnOnce($"pool {thing.GetType()}", $"{thing} comes from no package and can't be kept");
            thing.Dispose();
            return;
        }

        if (!kinds.TryGetValue(thing.Url, out var kind))
            kinds[thing.Url] = kind = new Kind();
        if (!kind.Idle.Contains(thing)) // some screens return a thing twice
            kind.Idle.Push(thing);
    }

    /// <summary>
    /// Call it once a second. After a window with hundreds of rewards, the pool shrinks again to what was needed in the last minutes, by one
    /// object of each kind at a time.
    /// </summary>
    public void FreeSpare()
    {
        var isOver = ++calls % Patience == 0;
        foreach (var kind in kinds.Values)
        {
            if (isOver)
                (kind.Spare, kind.Fewest) = (kind.Fewest, kind.Idle.Count);
            if (kind.Spare > 0 && kind.Idle.TryPop(out var thing))
            {
                thing.Dispose();
                kind.Spare--;
                kind.Fewest = Math.Min(kind.Fewest, kind.Idle.Count);
            }
        }
    }

    /// <summary>Disposes all unused objects.</summary>
    public void Clear()
    {
        foreach (var kind in kinds.Values)
        {
            while (kind.Idle.TryPop(out var thing))
                thing.Dispose();
        }

        kinds.Clear();
    }

    private sealed class Kind
    {
        public Stack<UIObject> Idle { get; } = [];

        /// <summary>The smallest number of idle objects since the last count.</summary>
        public int Fewest { get; set; }

        /// <summary>Number of objects that are still to be disposed.</summary>
        public int Spare { get; set; }
    }
}
