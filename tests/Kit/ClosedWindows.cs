namespace TestKit;

/// <summary>
/// Remembers the windows that close, and finds those that somebody keeps in memory with all their elements and pictures. The test itself
/// must not: a local variable keeps its window until the method ends.
/// </summary>
internal sealed class ClosedWindows : IDisposable
{
    /// <summary>Seconds in which a closed window's last timers and callbacks have run.</summary>
    private const double Farewell = 0.5;

    private readonly List<(WeakReference Window, double End)> closed = [];

    public ClosedWindows() => UIObject.Disposing += Note;

    /// <summary>The classes of the closed windows that are still in memory.</summary>
    public string Kept()
    {
        Living.CountPictures(); // collects the garbage
        return string.Join(", ", closed
            .Where(static window => window.End < Time.SinceStart - Farewell)
            .Select(static window => window.Window.Target?.GetType().Name).OfType<string>());
    }

    public void Dispose() => UIObject.Disposing -= Note;

    private void Note(UIObject ended)
    {
        if (ended is Window)
            closed.Add((new WeakReference(ended), Time.SinceStart));
    }
}
