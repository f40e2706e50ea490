namespace TestKit;

/// <summary>
/// What the game showed or did when somebody last looked, in a file beside the tests: headings, and lines below them. A test fails if its
/// headings have other lines now. When that is meant, <c>ACCEPT=1 ./test WORD</c> writes them anew, and the commit shows what changes for the player.
/// </summary>
/// <param name="file">Its path within <c>tests</c>. Only one test class may use it.</param>
internal sealed class Ledger(string file)
{
    private const string Mark = "# ";
    private const int ShownChanges = 12;

    private readonly string path = Path.GetFullPath(Path.Join(AppContext.BaseDirectory, "../../../..", file));
    private readonly OrderedDictionary<string, List<string>> seen = [];
    private HashSet<string> before = [];

    /// <summary>Notes what a view tells the player, without the lines that it had the last time.</summary>
    public void Look(string heading, UIComponent view)
    {
        var lines = Reading.Of(view);
        Note(heading, lines.Where(line => !before.Contains(line)));
        before = [.. lines];
    }

    public void Note(string heading, IEnumerable<string> lines)
    {
        seen.TryAdd(heading, []);
        seen[heading].AddRange(lines);
    }

    /// <param name="isAll">False if the file also has headings of the test's other cases.</param>
    public void Compare(bool isAll = true)
    {
        var kept = Read();
        var changes = (isAll ? kept.Keys.Union(seen.Keys) : seen.Keys)
            .SelectMany(heading => Changes(heading, kept.GetValueOrDefault(heading) ?? [], seen.GetValueOrDefault(heading) ?? [])).ToList();
        if (changes.Count == 0)
            return;

        if (Environment.GetEnvironmentVariable("ACCEPT") == "1")
        {
            if (isAll)
                kept.Clear();
            foreach (var (heading, lines) in seen)
                kept[heading] = lines;
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            var sections = isAll ? kept.AsEnumerable() : kept.OrderBy(static section => section.Key, StringComparer.Ordinal); // cases end in any order
            File.WriteAllLines(path, sections.SelectMany(static section => section.Value.Prepend(Mark + section.Key)));
            return;
        }

        Assert.Fail($"{changes.Count} lines differ from tests/{file}:\n{string.Join('\n', changes.Take(ShownChanges))}\n"
            + "If all of it is meant: ACCEPT=1 ./test with the name of this test.");
    }

    private static List<string> Changes(string heading, List<string> old, List<string> now)
    {
        List<string> changes =
        [
            .. old.Except(now).Select(line => $"{heading}: no longer '{line}'"),
            .. now.Except(old).Select(line => $"{heading}: now '{line}'"),
        ];
        return changes.Count > 0 || old.SequenceEqual(now) ? changes : [$"{heading}: the same lines, but {now.Count} instead of {old.Count}, or in another order"];
    }

    private OrderedDictionary<string, List<string>> Read()
    {
        var sections = new OrderedDictionary<string, List<string>>();
        List<string> section = [];
        foreach (var line in File.Exists(path) ? File.ReadLines(path) : [])
        {
            if (line.StartsWith(Mark, StringComparison.Ordinal))
                sections[line[Mark.Length..]] = section = [];
            else
                section.Add(line);
        }

        return sections;
    }
}
