using System.Numerics;
using Engine.Tweens;
using Engine.Window;

namespace Engine.UI;

/// <summary>
/// How something comes onto the screen that a tap has brought: a tab's page rises into its place, a badge pops up. What the tap has hidden
/// fades. Only the drawing changes. Layout, touches and code find the final state at once.
/// </summary>
public static class Entrance
{
    private const double Seconds = 0.15;
    private const float Rise = 32;
    private const float FirstAlpha = 0.7f;
    private const float FirstScale = 0.4f;

    /// <summary>A smaller element pops up instead of rising.</summary>
    private const float LargestBadge = 110;

    /// <summary>A larger element is the ground of a page: it stands at once, and what lies on it comes in.</summary>
    private const float SmallestGround = Screen.Width * Screen.Height / 3f;

    /// <summary>Rows that stand one or two places higher than before glide there.</summary>
    private const float LongestGlide = 800;

    /// <summary>An element that was not drawn within so many frames had not been seen: it doesn't fade.</summary>
    private const int LatestLook = 12;

    /// <summary>What the current change has hidden. If it is shown again, it isn't new.</summary>
    private static readonly HashSet<UIObject> Hidden = [];

    /// <summary>Rows on their way to another place of their list: how far they had to go, and when they set out.</summary>
    private static readonly Dictionary<UIObject, (Vector2 Way, double Begin)> Gliding = [];

    private static double last = double.NegativeInfinity;
    private static double lastGround = double.NegativeInfinity;

    /// <summary>Off for single pictures, which show the final state.</summary>
    internal static bool IsDrawn { get; set; }

    /// <summary>Whether a change is being made whose results come in.</summary>
    internal static bool IsWanted { get; set; }

    internal static bool IsRunning => IsDrawn && Time.SinceStart < last + Seconds;

    /// <summary>Lets everything come in that this change makes visible. Every click does so.</summary>
    public static void Of(Action change)
    {
        var isInner = IsWanted;
        IsWanted = true;
        try
        {
            change();
        }
        finally
        {
            IsWanted = isInner;
            if (!isInner)
                Hidden.Clear();
        }
    }

    /// <summary>Called when an element has been hidden or shown.</summary>
    internal static void Note(UIObject thing)
    {
        if (!IsWanted)
        {
            thing.Turned = double.NegativeInfinity; // a row that is filled anew drops what the tap had begun on it
            return;
        }

        var isNews = thing.IsShown ? !Hidden.Contains(thing) : Hidden.Add(thing) && WasSeen(thing);
        thing.Turned = isNews ? last = Time.SinceStart : double.NegativeInfinity;
        if (isNews && thing.IsShown && IsGround(thing))
            lastGround = last;
    }

    /// <summary>Whether a hidden element is still fading. A page that makes room for another one is gone at once.</summary>
    internal static bool IsGoing(UIObject thing) =>
        Time.SinceStart < thing.Turned + Seconds && !(IsGround(thing) && Math.Abs(lastGround - thing.Turned) < Seconds);

    /// <summary>Lets a row that stood elsewhere before a change come from there. From far away it just appears.</summary>
    internal static void Glide(UIObject row, Vector2 from)
    {
        if (!IsRunning)
            Gliding.Clear();
        var way = from - row.Position;
        if (way == default || way.Length() > LongestGlide)
            Gliding.Remove(row);
        else
            Gliding[row] = (way, last = Time.SinceStart);
    }

    /// <summary>Called when a row leaves its list, which may use it again for something else.</summary>
    internal static void EndGlide(UIObject row) => Gliding.Remove(row);

    /// <summary>How far from its place a row is drawn at this moment.</summary>
    internal static Vector2 WayLeft(UIObject row) =>
        Gliding.Count > 0 && Gliding.TryGetValue(row, out var glide) ? glide.Way * (1 - Ease.OutQuad(Share(glide.Begin))) : default;

    internal static bool WasSeen(UIObject thing) =>
        thing is Group group ? group.Members.Any(WasSeen) : thing.LastDrawn > 0 && thing.LastDrawn >= Time.FrameCount - LatestLook;

    /// <summary>How far something has come since it began, from above 0 to 1.</summary>
    internal static float Share(double begin) => (float)Math.Min(1, (Time.SinceStart - begin + Time.FixedStep) / Seconds);

    internal static bool IsGround(UIObject thing) => thing.Width * thing.Height > SmallestGround;

    /// <summary>The element's offset, scale and opacity at this moment.</summary>
    internal static (Matrix3x2 Place, float Alpha) Look(UIObject thing, float share)
    {
        if (Math.Max(thing.Width, thing.Height) <= LargestBadge)
            return (Matrix3x2.CreateScale(FirstScale + (1 - FirstScale) * Ease.OutBack(share), thing.Size / 2), 1);

        var way = Ease.OutQuad(share);
        return (Matrix3x2.CreateTranslation(0, Math.Min(Rise, thing.Height / 12) * (1 - way)), FirstAlpha + (1 - FirstAlpha) * way);
    }
}
