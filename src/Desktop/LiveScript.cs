using System.Numerics;
using EducationUI;
using Engine.UI;
using Engine.Window;
using Game.Samples;

namespace Desktop;

/// <summary>A script that is entered step by step, with a look at each picture in between: `--script -`.</summary>
internal static class LiveScript
{
    /// <summary>
    /// Reads steps until the input ends. After each step it prints the topmost window and how the fight goes. `look` lists what can be tapped,
    /// `look 750 1500` what is drawn at that place.
    /// </summary>
    public static IEnumerable<CaptureStep> Steps(Func<string, Func<bool>?> own, BattleRecord course)
    {
        Say(course);
        while (Console.ReadLine() is { } line)
        {
            var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (words is ["look"])
                Look();
            else if (words is ["look", var x, var y] && float.TryParse(x, out var left) && float.TryParse(y, out var top))
                LookAt(new Vector2(left, top));
            else
            {
                foreach (var step in Read(line, own))
                    yield return step;
            }

            Say(course);
        }
    }

    private static List<CaptureStep> Read(string line, Func<string, Func<bool>?> own)
    {
        try
        {
            return CaptureStep.ReadAll([line], "input", own, DevSteps.Forms);
        }
        catch (FormatException problem)
        {
            Console.WriteLine(problem.Message);
            return [];
        }
    }

    private static void Say(BattleRecord course) => Console.WriteLine(
        $"> {UIRoot.Instance.TopWindow?.GetType().Name ?? "no window"}, stage {EducationNode.Instance?.curStage + 1}, {course.Kills} foes beaten");

    private static void Look()
    {
        foreach (var thing in UIRoot.VisibleIn(UIRoot.Instance.TopWindow ?? (UIComponent)UIRoot.Instance))
        {
            if (thing is not Button && !thing.Clicked.HasHandlers || !UIRoot.Instance.IsInReach(thing))
                continue;

            var place = thing.ToScreen(thing.Size / 2);
            Console.WriteLine($"{place.X:0} {place.Y:0} {thing.Name} {thing.GetType().Name} {thing.Text}");
        }
    }

    /// <summary>Lists the pictures and texts at a place, the topmost first, each with the layout item in which it is written.</summary>
    private static void LookAt(Vector2 place)
    {
        foreach (var thing in UIRoot.VisibleIn(UIRoot.Instance))
        {
            var (from, to) = (thing.ToScreen(Vector2.Zero), thing.ToScreen(thing.Size));
            if (thing is UIComponent || thing.Parent is { Alpha: 0 } || place.X < from.X || place.Y < from.Y || place.X > to.X || place.Y > to.Y)
                continue;

            // A layout's class has the name of its item, its namespace that of the package.
            var item = thing.Parent;
            while (item != null && item.GetType().Assembly == typeof(UIObject).Assembly)
                item = item.Parent;
            Console.WriteLine($"{thing.GetType().Name} {thing.Name} {thing.Text}{thing.Icon} in content/ui/{item?.GetType().FullName?.Replace('.', '/')}");
        }
    }
}
