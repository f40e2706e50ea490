namespace Game.Battle;

/// <summary>The two ways in which foes go through a list of their configuration.</summary>
internal static class FoeLists
{
    /// <summary>After the last entry comes the first one again.</summary>
    /// <param name="none">For an empty list.</param>
    public static T Cycled<T>(this IReadOnlyList<T> values, int turn, T none = default!) =>
        values.Count == 0 ? none : values[turn % values.Count];

    /// <summary>The last entry stays.</summary>
    /// <param name="none">For an empty list.</param>
    public static T AtOrLast<T>(this IReadOnlyList<T> values, int turn, T none = default!) =>
        values.Count == 0 ? none : values[Math.Min(turn, values.Count - 1)];
}
