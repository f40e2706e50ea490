using System.Reflection;

namespace Engine.UI.Previews;

/// <summary>Goes through previews without a window, as somebody would who looks at the screen after each step.</summary>
public static class PreviewWalk
{
    /// <summary>Windows have opened and counters have rolled by then.</summary>
    private const float SecondsAfterStep = 1;

    private const float SecondsToExpect = 5;

    /// <summary>All previews, by the names that `./preview` takes: "Rewards" for the class RewardsPreview.</summary>
    public static SortedDictionary<string, Type> Find(Assembly game) => new(
        game.GetTypes().Where(static type => type.IsSubclassOf(typeof(Preview)) && !type.IsAbstract)
            .ToDictionary(static type => type.Name.Replace(nameof(Preview), "", StringComparison.Ordinal)),
        StringComparer.Ordinal);

    /// <summary>Does what the step does, and plays frames until the screen has settled or the expectation is met.</summary>
    /// <param name="seconds">So long instead, after a step that does something.</param>
    /// <returns>False if what it expects has not come.</returns>
    public static bool Take(PreviewStep step, float? seconds = null)
    {
        step.Act?.Invoke();
        var frames = MathF.Round((step.IsSo == null ? seconds ?? SecondsAfterStep : SecondsToExpect) / Time.FixedStep);
        while (frames-- > 0 && step.IsSo?.Invoke() != true)
            GameLoop.Frame(Time.FixedStep);
        return step.IsSo?.Invoke() ?? true;
    }
}
