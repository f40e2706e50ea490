using EducationUI;
using Engine.UI;
using Engine.Window;

namespace Desktop;

/// <summary>A script that is entered step by step, with a look at each picture in between: `--script -`.</summary>
internal static class LiveScript
{
    /// <summary>Reads steps until the input ends. After each step it prints the topmost window and how the fight goes.</summary>
    public static IEnumerable<CaptureStep> Steps(Func<string, Func<bool>?> own, BattleRecord course)
    {
        Say(course);
        while (Console.ReadLine() is { } line)
        {
            foreach (var step in Read(line, own))
                yield return step;
            Say(course);
        }
    }

    private static List<CaptureStep> Read(string line, Func<string, Func<bool>?> own)
    {
        try
        {
            return CaptureStep.ReadAll([line], "input", own, CapturedGame.StepForms);
        }
        catch (FormatException problem)
        {
            Console.WriteLine(problem.Message);
            return [];
        }
    }

    private static void Say(BattleRecord course) => Console.WriteLine(
        $"> {UIRoot.Instance.TopWindow?.GetType().Name ?? "no window"}, stage {EducationNode.Instance?.curStage + 1}, {course.Kills} foes beaten");
}
