namespace TestKit;

/// <summary>
/// What the game showed or did when somebody last looked, in a file beside the tests: headings, and lines below them. A test fails if its
/// headings have other lines now. When that is meant, <c>ACCEPT=1 ./test WORD</c> writes them anew, and the commit shows what changes for the player.
/// </summary>
/// <param name="file">Its path within <c>tests</c>. Only one test class may use it.</param>
internal sealed class Ledger(string file)
{
    private const string Mark = "# ";
    private const int ShownChanges = 20;
    private const int Around = 20;

    /// <summary>By file, what the tests of the present class have written into those that they share.</summary>
    private static readonly Dictionary<string, SortedDictionary<string, List<string>>> shared = [];

    private readonly string path = PathOf(file);
    private readonly OrderedDictionary<string, List<string>> seen = [];
    private HashSet<string> before = [];

    /// <summary>When all tests of a class have passed, a heading that none of them has written is one too many.</summary>
    static Ledger() => TestRunner.ClassEnded += static hasPassed =>
    {
        var files = hasPassed ? shared.ToList() : [];
        shared.Clear();
        foreach (var (file, sections) in files)
        {
            var whole = new Ledger(file);
            foreach (var (heading, lines) in sections)
                whole.Note(heading, lines);
            whole.Compare();
        }
    };

    public static bool IsAccepted => Environment.GetEnvironmentVariable("ACCEPT") == "1";

    /// <param name="file">A path within <c>tests</c>.</param>
    public static string PathOf(string file) => Path.GetFullPath(Path.Join(AppContext.BaseDirectory, "../../../..", file));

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

    /// <param name="isAll">False if the file also has headings of other tests of the class.</param>
    /// <param name="runsAll">False if somebody has chosen a few of the cases, so that the others' headings stay.</param>
    public void Compare(bool isAll = true, bool runsAll = true)
    {
        if (!isAll && runsAll)
            Share();
        Judge(Settle(isAll), $"tests/{file}");
    }

    /// <summary>Fails if something has changed.</summary>
    public static void Judge(IReadOnlyCollection<string> changes, string place) => Assert.True(changes.Count == 0,
        $"{changes.Count} changes in {place}:\n{string.Join('\n', changes.Take(ShownChanges))}\n"
        + "If all of it is meant: ACCEPT=1 ./test with the name of this test.");

    /// <summary>Writes the file anew if that is wanted.</summary>
    /// <returns>What differs from it otherwise.</returns>
    public List<string> Settle(bool isAll = true)
    {
        var kept = Read();
        var changes = (isAll ? kept.Keys.Union(seen.Keys) : seen.Keys)
            .SelectMany(heading => (seen.TryGetValue(heading, out var now) ? Changes(kept.GetValueOrDefault(heading) ?? [], now) : ["is gone"])
                .Select(change => $"{heading}: {change}")).ToList();
        if (changes.Count == 0 || !IsAccepted)
            return changes;

        if (isAll)
            kept.Clear();
        foreach (var (heading, lines) in seen)
            kept[heading] = lines;
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var sections = isAll ? kept.AsEnumerable() : kept.OrderBy(static section => section.Key, StringComparer.Ordinal); // cases end in any order
        File.WriteAllLines(path, sections.SelectMany(static section => section.Value.Prepend(Mark + section.Key)));
        return [];
    }

    private void Share()
    {
        if (!shared.TryGetValue(file, out var sections))
            shared[file] = sections = new(StringComparer.Ordinal);
        foreach (var (heading, lines) in seen)
            sections[heading] = lines;
    }

    /// <summary>What differs between two readings, as a player would tell it.</summary>
    public static IEnumerable<string> Changes(List<string> old, List<string> now)
    {
        var (gone, added) = (Without(old, now), Without(now, old));
        var isEven = gone.Count == added.Count;
        foreach (var line in gone)
        {
            var subject = line.Split(": ")[0]; // such as a button, whose answer follows
            if ((added.Find(it => it.Split(": ")[0] == subject) ?? (isEven ? added[0] : null)) is not { } other)
            {
                yield return $"no longer '{line}'";
                continue;
            }

            added.Remove(other);
            var shared = line != subject && other.StartsWith($"{subject}: ", StringComparison.Ordinal) ? subject.Length + 2 : 0;
            yield return $"{line[..shared]}now {Difference(line[shared..], other[shared..])} instead of {Difference(other[shared..], line[shared..])}";
        }

        foreach (var line in added)
            yield return $"now also '{line}'";
        if (gone.Count + added.Count == 0 && old.Zip(now).FirstOrDefault(static pair => pair.First != pair.Second) is { First: { } first, Second: { } second })
            yield return $"'{second}' now stands where '{first}' was";

        // A line that stands there twice may be one too many.
        static List<string> Without(List<string> lines, List<string> others)
        {
            var rest = lines.ToList();
            others.ForEach(line => rest.Remove(line));
            return rest;
        }
    }

    /// <summary>The lines of a view that are new, or what is new in them. If there are none, the first that has gone.</summary>
    public static IEnumerable<string> News(List<string> old, List<string> now)
    {
        var (gone, added) = (old.Except(now).ToList(), now.Except(old).ToList());
        return gone.Count == added.Count ? added.Select((line, i) => Difference(gone[i], line))
            : added.Count > 0 ? added : gone.Take(1).Select(static line => $"no longer '{line}'");
    }

    /// <summary>What the second line has from the first to the last letter that differs, with a little around it.</summary>
    private static string Difference(string from, string to)
    {
        var (start, end) = (0, 0);
        while (start < Math.Min(from.Length, to.Length) && from[start] == to[start])
            start++;
        while (end < Math.Min(from.Length, to.Length) - start && from[^(end + 1)] == to[^(end + 1)])
            end++;
        return $"'{to[Math.Max(0, start - Around)..Math.Min(to.Length, to.Length - end + Around)]}'";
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
