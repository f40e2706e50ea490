namespace Engine.UI;

/// <summary>A pool of objects by their address, for those that come and go many times a second. They are reused as they were left.</summary>
public sealed class ObjectPool
{
    private readonly Dictionary<string, Stack<UIObject>> idle = [];

    /// <summary>An unused object of that address, or a new one; null if there is no such item.</summary>
    public UIObject? Get(string url)
    {
        url = UIPackages.Normalize(url);
        if (idle.TryGetValue(url, out var waiting))
        {
            while (waiting.TryPop(out var known))
            {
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

        if (!idle.TryGetValue(thing.Url, out var waiting))
            idle[thing.Url] = waiting = [];
        if (!waiting.Contains(thing)) // some screens return a thing twice
            waiting.Push(thing);
    }

    /// <summary>Disposes all unused objects.</summary>
    public void Clear()
    {
        foreach (var waiting in idle.Values)
        {
            while (waiting.TryPop(out var thing))
                thing.Dispose();
        }

        idle.Clear();
    }
}
