using EducationUI;
using Engine.UI;
using Engine.Window;
using Game.Samples;

namespace Desktop;

/// <summary>A script that is entered step by step, with a look at each picture in between: `--script -`.</summary>
internal static class LiveScript
{
    /// <summary>Reads steps until the input ends. After each step it prints the topmost window and how the fight goes; `look` lists what can be tapped.</summary>
    public static IEnumerable<CaptureStep> Steps(Func<string, Func<bool>?> own, BattleRecord course)
    {
        Say(course);
        while (Console.ReadLine() is { } line)
        {
            if (line == "look")
                Look();
            foreach (var step in line == "look" ? [] : Read(line, own))
                yield return step;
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
}
