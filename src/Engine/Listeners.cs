namespace Engine;

/// <summary>
/// Those who want to hear of something that happens in every frame. Unlike an event it costs nothing when hundreds of them come
/// and go: they may do so while they are being told.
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

    /// <summary>Who joins meanwhile is told the next time, who leaves is not told any more.</summary>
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
