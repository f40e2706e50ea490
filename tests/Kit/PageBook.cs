namespace TestKit;

/// <summary>
/// What the pages that a test has been to say and do, each in a file of its own (see <see cref="Ledger"/>), so that a change leads to the page.
/// </summary>
/// <param name="folder">Its path within <c>tests</c>. Only one test may use it.</param>
internal sealed class PageBook(string folder)
{
    /// <summary>Of each page, so that a failure names them all.</summary>
    private const int ShownChanges = 4;

    private readonly SortedDictionary<string, Ledger> pages = new(StringComparer.Ordinal);

    public Ledger this[string page] => pages.TryGetValue(page, out var known) ? known : pages[page] = new Ledger($"{folder}/{page}.txt");

    public void Compare()
    {
        var changes = new List<string>();
        foreach (var (page, ledger) in pages)
        {
            var found = ledger.Settle();
            changes.AddRange(found.Take(ShownChanges).Select(change => $"{page}: {change}"));
            if (found.Count > ShownChanges)
                changes.Add($"{page}: and {found.Count - ShownChanges} more");
        }

        var whole = Ledger.PathOf(folder);
        foreach (var file in Directory.Exists(whole) ? Directory.GetFiles(whole, "*.txt") : [])
        {
            if (pages.ContainsKey(Path.GetFileNameWithoutExtension(file)))
                continue;
            if (Ledger.IsAccepted)
                File.Delete(file);
            else
                changes.Add($"{Path.GetFileNameWithoutExtension(file)}: no button leads there any more");
        }

        Ledger.Judge(changes, $"tests/{folder}");
    }
}
