namespace Game.Battle;

/// <summary>The ways in which foes go through a list of their configuration.</summary>
internal static class FoeLists
{
    /// <summary>The entry for a turn; after the last entry comes the first one again.</summary>
    /// <param name="none">The result for an empty list.</param>
    public static T Cycled<T>(this IReadOnlyList<T> values, int turn, T none = default!) =>
        values.Count == 0 ? none : values[turn % values.Count];

    /// <summary>The entry for a turn; the last entry serves all further turns.</summary>
    /// <param name="none">The result for an empty list.</param>
    public static T AtOrLast<T>(this IReadOnlyList<T> values, int turn, T none = default!) =>
        values.Count == 0 ? none : values[Math.Min(turn, values.Count - 1)];

    /// <param name="select">One of <see cref="FoeSelectAttackType"/>: "loop", "random", or else the last entry stays.</param>
    public static T Picked<T>(this IReadOnlyList<T> values, string select, int turn, T none = default!) => select switch
    {
        FoeSelectAttackType.loop => values.Cycled(turn, none),
        FoeSelectAttackType.random when values.Count > 0 => values[IntConvert.toCCRandomIndex(values.Count)],
        _ => values.AtOrLast(turn, none),
    };

    /// <summary>Draws one of the patterns, and returns the entries at its indexes.</summary>
    public static List<T> InDrawnOrder<T>(this IReadOnlyList<T> values, List<List<int>> patterns) =>
        patterns.getRandomOne()?.ConvertAll(index => values[index]) ?? [];
}
