namespace Engine.UI;

/// <summary>Objects that come and go many times a second, kept by their address. They come back as they were left.</summary>
public sealed class ObjectPool
{
    private readonly Dictionary<string, Stack<UIObject>> idle = [];

    /// <summary>An idle object of that address, or a new one; none if there is no such item.</summary>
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

    /// <summary>Takes an object off its parent and keeps it.</summary>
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

    /// <summary>Ends all idle ones.</summary>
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
