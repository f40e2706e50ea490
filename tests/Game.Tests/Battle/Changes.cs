using System.Globalization;
using System.Text.RegularExpressions;

namespace Game.Tests.Battle;

/// <summary>The difference between two fights as a line of a <see cref="Ledger"/>.</summary>
internal static partial class Changes
{
    /// <summary>A description as the player reads it, without its colours and pictures: it stands beside what really changes.</summary>
    public static string Plain(string description) => Marks().Replace(description, "").Replace('\n', ' ');

    /// <summary>The sums of all that differ, by name: "strike 8 → 9.6, Dodge 0 → 0.05".</summary>
    public static string Between(IEnumerable<(string What, double Value)> before, IEnumerable<(string What, double Value)> after)
    {
        var (old, now) = (Sums(before), Sums(after));
        var changes = old.Keys.Union(now.Keys)
            .Select(what => (What: what, Old: Round(old.GetValueOrDefault(what)), Now: Round(now.GetValueOrDefault(what))))
            .Where(static change => change.Old != change.Now)
            .Select(static change => string.Create(CultureInfo.InvariantCulture, $"{change.What} {change.Old} → {change.Now}"));
        return string.Join(", ", changes);
    }

    private static Dictionary<string, double> Sums(IEnumerable<(string What, double Value)> values) =>
        values.GroupBy(static value => value.What).ToDictionary(static same => same.Key, static same => same.Sum(static value => value.Value));

    /// <summary>Three figures, so that the line only changes when the player could notice it.</summary>
    private static double Round(double value) =>
        value == 0 ? 0 : Math.Round(value, (int)Math.Clamp(2 - Math.Floor(Math.Log10(Math.Abs(value))), 0, 3));

    [GeneratedRegex(@"\[/?color[^\]]*\]|<[^>]*>")]
    private static partial Regex Marks();
}
