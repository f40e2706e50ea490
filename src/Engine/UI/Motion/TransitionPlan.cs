using Engine.UI.Layouts;

namespace Engine.UI;

/// <summary>A timeline as shared by all instances of an item: its steps, with their beginnings and ends in the order of time.</summary>
internal sealed class TransitionPlan
{
    public TransitionPlan(LayoutTransition source)
    {
        Source = source;
        Steps = [.. source.Steps];
        var marks = new List<Mark>();
        for (var i = 0; i < Steps.Length; i++)
        {
            marks.Add(new Mark(Steps[i].At, i, false));
            if (Steps[i].Kind == LayoutStepKind.Tween)
                marks.Add(new Mark(Steps[i].At + Steps[i].Seconds, i, true));
            Duration = Math.Max(Duration, Steps[i].At + Steps[i].Seconds);
        }

        // Ends come before beginnings at the same time, so that a tween can continue another one.
        Marks = [.. marks.OrderBy(mark => mark.At).ThenBy(mark => mark.IsEnd && Steps[mark.Step].Seconds > 0 ? 0 : 1)];
    }

    public LayoutTransition Source { get; }

    public LayoutStep[] Steps { get; }

    public Mark[] Marks { get; }

    public float Duration { get; }

    public readonly record struct Mark(float At, int Step, bool IsEnd);
}
