using Engine.UI;

namespace Engine.Window;

/// <summary>Measures the windows of a long capture: how many kinds were opened, and which one was on top for the longest time.</summary>
internal sealed class WindowWatch
{
    private readonly HashSet<Type> kinds = [];
    private UI.Window? top;
    private long since, longest;
    private string longestName = "none";

    /// <summary>Called once a frame.</summary>
    public void Look()
    {
        var now = UIRoot.Instance.TopWindow;
        if (now != top)
            (top, since) = (now, Time.FrameCount);
        if (now == null)
            return;

        kinds.Add(now.GetType());
        if (Time.FrameCount - since > longest)
            (longest, longestName) = (Time.FrameCount - since, now.GetType().Name);
    }

    /// <summary>Writes rows `name: value`.</summary>
    public void Report(TextWriter output)
    {
        output.WriteLine($"windows: {kinds.Count}");
        output.WriteLine(FormattableString.Invariant($"longest-in-window-s: {longest * Time.FixedStep:0} ({longestName})"));
    }
}
