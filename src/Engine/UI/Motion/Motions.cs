/*
 * Moves the toolkit's running animations on once a frame and maps layout eases to functions. A
 * motion enters through Add and stays until its Advance returns false or throws, or until Reset.
 * Eases serves motions that blend between two layout values.
 */
using Engine.Tweens;
using Engine.UI.Layouts;

namespace Engine.UI;

/// <summary>An animation of the toolkit itself: a transition, a scrolling pane, a filling bar.</summary>
internal interface IMotion
{
    /// <summary>Advances the animation. False once it has ended.</summary>
    bool Advance(float realSeconds);
}

/// <summary>Updates all running animations once a frame.</summary>
internal static class Motions
{
    private static readonly List<IMotion> Running = [];
    private static readonly HashSet<IMotion> Listed = new(ReferenceEqualityComparer.Instance);

    public static void Add(IMotion motion)
    {
        // A transition adds itself on every Play, even while it is running; the set keeps it from
        // being advanced twice a frame.
        if (Listed.Add(motion))
            Running.Add(motion);
    }

    public static void Advance(float realSeconds)
    {
        var count = Running.Count; // what begins now moves from the next frame on
        var kept = 0;
        for (var i = 0; i < count; i++)
        {
            var motion = Running[i];
            var goesOn = false;
            try
            {
                goesOn = motion.Advance(realSeconds);
            }
            catch (Exception exception)
            {
                Log.Error(exception, $"{motion}, which ends here");
            }

            if (goesOn)
                Running[kept++] = motion;
            else
                Listed.Remove(motion);
        }

        // Closes the gap before motions that were added during the loop. With three running, of
        // which the second ends, and one added, kept is 2 and one entry is removed at index 2.
        Running.RemoveRange(kept, count - kept);
    }

    public static void Reset()
    {
        Running.Clear();
        Listed.Clear();
    }
}

internal static class Eases
{
    private static readonly Func<float, float>[] Functions = MakeFunctions();

    public static Func<float, float> Of(LayoutEase ease) => Functions[(int)ease];

    public static LayoutValue Between(in LayoutValue from, in LayoutValue to, float share) => to.Text != null ? to : new LayoutValue(
        from.X + (to.X - from.X) * share, from.Y + (to.Y - from.Y) * share, from.Z + (to.Z - from.Z) * share, from.W + (to.W - from.W) * share);

    /// <summary>
    /// The position of a name serves as the enum's number, so the values of LayoutEase must run
    /// from 0 without gaps, and each needs a method of the same name in Ease.
    /// </summary>
    private static Func<float, float>[] MakeFunctions()
    {
        var names = Enum.GetNames<LayoutEase>();
        return Array.ConvertAll(names, name => typeof(Ease).GetMethod(name)!.CreateDelegate<Func<float, float>>());
    }
}
