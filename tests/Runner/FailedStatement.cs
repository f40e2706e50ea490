using System.Text.RegularExpressions;

/// <summary>
/// The source of the statement that failed, so that "Expected: True" and a row of numbers tell what they are about. Where it compares the
/// result of a local function or property, such as <c>State()</c>, that follows.
/// </summary>
internal static partial class FailedStatement
{
    private const int MostLines = 8;

    /// <param name="stack">Lines of a stack trace. The first one outside of the driver counts.</param>
    public static IEnumerable<string> Find(IReadOnlyList<string> stack)
    {
        var places = stack.Select(static line => Place().Match(line)).Where(static place => place.Success && File.Exists(place.Groups[1].Value));
        if (places.FirstOrDefault(static place => !place.Groups[1].Value.Contains("/Kit/", StringComparison.Ordinal)) is not { } found)
            return [];

        var source = File.ReadAllLines(found.Groups[1].Value);
        var statement = From(source, int.Parse(found.Groups[2].Value, System.Globalization.CultureInfo.InvariantCulture) - 1);
        var compared = Call().Matches(string.Concat(statement)).Select(static call => call.Value).Distinct()
            .Select(call => Array.FindIndex(source, line => line.Contains($" {call} =>", StringComparison.Ordinal)))
            .Where(static line => line >= 0);
        return statement.Concat(compared.SelectMany(line => From(source, line))).Select(static line => $"   > {line.Trim()}");
    }

    /// <summary>The lines from this one to the end of its statement.</summary>
    private static List<string> From(string[] source, int first)
    {
        var length = Array.FindIndex(source, first, static line => line.EndsWith(';')) - first + 1;
        return [.. source.Skip(first).Take(Math.Clamp(length, 1, MostLines))];
    }

    [GeneratedRegex(@" in (.+):line (\d+)")]
    private static partial Regex Place();

    [GeneratedRegex(@"\b[A-Z]\w*\(\)")]
    private static partial Regex Call();
}
