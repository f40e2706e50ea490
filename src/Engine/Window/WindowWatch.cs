using Engine.UI;

namespace Engine.Window;

/// <summary>Measures the windows of a long capture: how many kinds were opened, and which ones stayed on top for longest.</summary>
internal sealed class WindowWatch
{
    /// <summary>Seconds after which one asks whether the player can see how to leave the window.</summary>
    private const float Long = 120;

    private readonly Dictionary<string, float> longest = [];
    private UI.Window? top;
    private long since;

    /// <summary>Called once a frame. True in the one frame in which a window has stayed on top for two minutes.</summary>
    public bool Look()
    {
        var now = UIRoot.Instance.TopWindow;
        if (now != top)
            (top, since) = (now, Time.FrameCount);
        if (now == null)
            return false;

        var name = now.GetType().Name;
        var frames = Time.FrameCount - since;
        longest[name] = Math.Max(longest.GetValueOrDefault(name), frames * Time.FixedStep);
        return frames == (long)(Long / Time.FixedStep);
    }

    /// <summary>Writes rows `name: value`.</summary>
    public void Report(TextWriter output)
    {
        output.WriteLine($"windows: {longest.Count}");
        var ranking = longest.OrderByDescending(static it => it.Value).Take(3)
            .Select(static it => FormattableString.Invariant($"{it.Value:0} ({it.Key})"));
        output.WriteLine($"longest-in-window-s: {string.Join(", ", ranking)}");
    }
}
