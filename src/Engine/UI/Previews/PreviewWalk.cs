using System.Reflection;

namespace Engine.UI.Previews;

/// <summary>Runs previews without a window, with a pause after each step as a person would make.</summary>
public static class PreviewWalk
{
    /// <summary>Long enough for windows to open and counters to roll.</summary>
    public const float SecondsAfterStep = 1;

    public const float SecondsToExpect = 5;

    /// <summary>All previews, by the names that `./preview` takes: "Rewards" for the class RewardsPreview.</summary>
    public static SortedDictionary<string, Type> Find(Assembly game) => new(
        game.GetTypes().Where(static type => type.IsSubclassOf(typeof(Preview)) && !type.IsAbstract)
            .ToDictionary(static type => type.Name.Replace(nameof(Preview), "", StringComparison.Ordinal)),
        StringComparer.Ordinal);

    /// <summary>Carries out a step, and plays frames until the screen has settled or the expectation is met.</summary>
    /// <param name="seconds">Seconds to play after an action instead of the usual time.</param>
    /// <returns>False if the expectation was not met.</returns>
    public static bool Take(PreviewStep step, float? seconds = null)
    {
        step.Act?.Invoke();
        var frames = MathF.Round((step.IsSo == null ? seconds ?? SecondsAfterStep : SecondsToExpect) / Time.FixedStep);
        while (frames-- > 0 && step.IsSo?.Invoke() != true)
            GameLoop.Frame(Time.FixedStep);
        return step.IsSo?.Invoke() ?? true;
    }
}
