using System.Numerics;
using Engine.Tweens;
using Engine.Window;

namespace Engine.UI;

/// <summary>
/// How something comes onto the screen that a tap has brought: a tab's page rises into its place, a badge pops up. Only the drawing
/// changes. Layout, touches and code find the element in its place at once.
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

    /// <summary>What the current change has hidden. If it is shown again, it isn't new.</summary>
    private static readonly HashSet<UIObject> Hidden = [];

    private static double last = double.NegativeInfinity;
    private static bool isWanted;

    /// <summary>Off for single pictures, which show the final state.</summary>
    internal static bool IsDrawn { get; set; }

    internal static bool IsRunning => IsDrawn && Time.SinceStart < last + Seconds;

    /// <summary>Lets everything come in that this change makes visible. Every click does so.</summary>
    public static void Of(Action change)
    {
        var isInner = isWanted;
        isWanted = true;
        try
        {
            change();
        }
        finally
        {
            isWanted = isInner;
            if (!isInner)
                Hidden.Clear();
        }
    }

    /// <summary>Called when an element has been hidden or shown.</summary>
    internal static void Note(UIObject thing)
    {
        if (!isWanted)
            return;

        if (!thing.IsShown)
            Hidden.Add(thing);
        else if (!Hidden.Contains(thing))
            thing.CameIn = last = Time.SinceStart;
    }

    /// <summary>How far something has come since it began, from above 0 to 1.</summary>
    internal static float Share(double begin) => (float)Math.Min(1, (Time.SinceStart - begin + Time.FixedStep) / Seconds);

    internal static bool IsGround(UIObject thing) => thing.Width * thing.Height > SmallestGround;

    /// <summary>The element's offset, scale and opacity at this moment.</summary>
    internal static (Matrix3x2 Place, float Alpha) Look(UIObject thing, float share)
    {
        if (Math.Max(thing.Width, thing.Height) <= LargestBadge)
            return (Matrix3x2.CreateScale(FirstScale + (1 - FirstScale) * Ease.OutBack(share), thing.Size / 2), 1);

        var way = Ease.OutQuad(share);
        return (Matrix3x2.CreateTranslation(0, Rise * (1 - way)), FirstAlpha + (1 - FirstAlpha) * way);
    }
}
