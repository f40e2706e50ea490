namespace Engine;

/// <summary>
/// The subscribers of something that happens in every frame. Unlike an event, it allocates nothing when hundreds of them are added and
/// removed. Both may happen while they are being called.
/// </summary>
internal sealed class Listeners(string news)
{
    private readonly List<Action?> all = [];
    private int telling;
    private bool hasGaps;

    public void Add(Action listener) => all.Add(listener);

    public void Remove(Action listener)
    {
        var at = all.LastIndexOf(listener);
        if (at < 0)
            return;

        if (telling == 0)
        {
            all.RemoveAt(at);
            return;
        }

        all[at] = null;
        hasGaps = true;
    }

    /// <summary>Calls all listeners. One that was added meanwhile is called from the next time on, a removed one no more.</summary>
    public void Tell()
    {
        var count = all.Count;
        telling++;
        for (var i = 0; i < count; i++)
        {
            if (all[i] is { } listener)
                Guard.Run(listener, news);
        }

        telling--;
        if (telling > 0 || !hasGaps)
            return;

        all.RemoveAll(static listener => listener == null);
        hasGaps = false;
    }
}
