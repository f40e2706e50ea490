using System.Text.RegularExpressions;
using Game.UI;

namespace Bake.Tests;

/// <summary>
/// The pages for developers name only what exists and is used. A word between backticks, or within an example, has to stand in the project's
/// files. An example that begins with the name of a file is taken from there, line by line; "..." leaves lines out.
/// </summary>
public sealed partial class DocumentTests
{
    /// <summary>Names of other programs and systems, what a page says that there is not, and ends that several names have.</summary>
    private static readonly string[] Others =
        ["git", "LOCALAPPDATA", "SSL", "CERT", "pem", "NullReferenceException", "TODO", "hd14", "CheckTests", "circ", "quint"];

    private static readonly string Root = ContentExample.RepositoryRoot();

    /// <summary>All words of the project's files. `./preview` and `./test` take names without their endings.</summary>
    private static readonly HashSet<string> Known = ProjectFiles().Where(static file => !file.Contains("/Spare/")).SelectMany(WordsOf)
        .SelectMany(static word => (string[])[word, Ending().Replace(word, "")]).Concat(Others).ToHashSet(StringComparer.OrdinalIgnoreCase);

    [Fact]
    public void Every_code_word_exists()
    {
        var unknown =
            from page in Pages()
            let code = CodeOf(page).ToList()
            let declared = code.SelectMany(static line => Declaration().Matches(line.Text)).Select(static found => found.Groups["name"].Value).ToHashSet()
            from line in code
            from word in Word().Matches(line.Text).Select(static found => found.Value)
            where !Exists(word, page) && !declared.Contains(word)
            select $"{page}({line.Number}): nothing is named '{word}'";

        Tell(unknown.Distinct());
    }

    [Fact]
    public void Every_file_exists()
    {
        var files = ProjectFiles().Concat(Pages()).ToList();
        var missing =
            from page in Pages()
            from line in LinesOf(page)
            where line.Language == null
            from path in Quoted().Matches(line.Text).Select(static found => found.Groups[1].Value).Where(static text => FilePath().IsMatch(text))
            where !files.Exists(file => $"/{file}".EndsWith($"/{path}"))
            select $"{page}({line.Number}): there is no file {path}";

        Tell(missing);
    }

    [Fact]
    public void Examples_stand_in_the_files_that_they_name()
    {
        var wrong =
            from page in Pages()
            from example in ExamplesOf(page)
            from fault in FaultsOf(page, example)
            select fault;

        Tell(wrong);
    }

    [Fact]
    public void Every_window_has_its_way()
    {
        var ways = File.ReadAllText(Path.Join(Root, "docs/ways.md"));
        Tell(typeof(PopupManager).Assembly.GetTypes()
            .Where(static type => type.IsSubclassOf(typeof(Engine.UI.Window)) && type is { IsAbstract: false, IsNested: false })
            .Where(type => Known.Contains(type.Name) && !ways.Contains($"`{type.Name}`")).Select(static type => $"docs/ways.md has no row for {type.Name}"));
    }

    /// <summary>The glossary explains parts of names.</summary>
    private static bool Exists(string word, string page) => Known.Contains(word)
        || page.EndsWith("glossary.md") && Known.Any(name => name.Contains(word, StringComparison.OrdinalIgnoreCase));

    private static void Tell(IEnumerable<string> mistakes)
    {
        if (mistakes.ToList() is { Count: > 0 } found)
            Assert.Fail(string.Join('\n', found));
    }

    private static IEnumerable<string> FaultsOf(string page, List<Line> example)
    {
        var file = "";
        HashSet<string>? real = null;
        foreach (var line in example)
        {
            var text = line.Text.Trim();
            if (FileName().Match(text) is { Success: true } named)
            {
                file = named.Groups[1].Value;
                if (!File.Exists(Path.Join(Root, file)))
                {
                    yield return $"{page}({line.Number}): there is no file {file}";
                    yield break;
                }

                real = File.ReadLines(Path.Join(Root, file)).Select(static line => line.Trim()).ToHashSet();
            }
            else if (real != null && text is not ("" or "...") && !real.Contains(text) && !real.Contains(RemarkAtEnd().Replace(text, "")))
            {
                yield return $"{page}({line.Number}): {file} has no line '{text}'";
            }
        }
    }

    private static IEnumerable<string> Pages() => Directory.EnumerateFiles(Path.Join(Root, "docs"), "*.md", SearchOption.AllDirectories)
        .Append(Path.Join(Root, "README.md")).Select(static file => Path.GetRelativePath(Root, file)).Order();

    private static IEnumerable<string> ProjectFiles() =>
        ((string[])["src", "tests", "benchmarks", "tools", "content"])
        .SelectMany(static folder => Directory.EnumerateFiles(Path.Join(Root, folder), "*", SearchOption.AllDirectories))
        .Concat(Directory.EnumerateFiles(Root))
        .Select(static file => Path.GetRelativePath(Root, file))
        .Where(static file => !BuildOutput().IsMatch(file));

    /// <summary>The words of a file and of its path. Drawings and recordings only count by their names.</summary>
    private static IEnumerable<string> WordsOf(string file)
    {
        var text = Path.GetExtension(file) is ".cs" or ".proto" or ".xml" or ".json" or ".csproj" or ".props" or ".targets" or ".sh" or ""
            ? File.ReadAllText(Path.Join(Root, file)) : "";
        return Word().Matches(file + "\n" + text).Select(static found => found.Value);
    }

    /// <summary>What stands between backticks, and the lines of examples, without their texts: those are the writer's own.</summary>
    private static IEnumerable<Line> CodeOf(string page) => LinesOf(page).SelectMany(static line => line.Language switch
    {
        null => Quoted().Matches(line.Text).Select(found => line with { Text = found.Groups[1].Value }),
        "csharp" or "json" or "xml" or "" => [line],
        _ => [],
    }).Select(static line => line with { Text = OwnText().Replace(line.Text, "") });

    private static IEnumerable<List<Line>> ExamplesOf(string page)
    {
        var example = new List<Line>();
        foreach (var line in LinesOf(page).Append(new Line(0, "", null)))
        {
            if (line.Language == "csharp")
            {
                example.Add(line);
            }
            else if (example.Count > 0)
            {
                yield return example;
                example = [];
            }
        }
    }

    private static IEnumerable<Line> LinesOf(string page)
    {
        string? language = null;
        var number = 0;
        foreach (var text in File.ReadLines(Path.Join(Root, page)))
        {
            number++;
            if (text.TrimStart().StartsWith("```"))
                language = language == null ? text.Trim()[3..] : null;
            else
                yield return new Line(number, text, language);
        }
    }

    [GeneratedRegex("[A-Za-z][A-Za-z0-9]{2,}")]
    private static partial Regex Word();

    [GeneratedRegex("(Preview|Tests)$")]
    private static partial Regex Ending();

    [GeneratedRegex("`([^`]+)`")]
    private static partial Regex Quoted();

    [GeneratedRegex("\"[^\"]*\"")]
    private static partial Regex OwnText();

    /// <summary>A class, method, property or variable of an example. An X stands for the reader's own name, as in "VipXSkill".</summary>
    [GeneratedRegex(@"(?:\bclass|\bvar|\w>?\??) (?<name>\w+)(?= ?[(:=;{]|$)|(?<name>\w*X(?:xx)?[A-Z]\w*)")]
    private static partial Regex Declaration();

    [GeneratedRegex(@"^// ((?:src|tests)/\S+\.cs)")]
    private static partial Regex FileName();

    /// <summary>A file of code, or any file with its folder. Others may be the reader's own, or come of a command.</summary>
    [GeneratedRegex(@"^\w[\w./-]*(?<!\.X)\.cs$|^\w[\w.-]*/[\w./-]*\.(json|xml|svg|proto|md)$")]
    private static partial Regex FilePath();

    [GeneratedRegex(" *// .*$")]
    private static partial Regex RemarkAtEnd();

    [GeneratedRegex(@"(^|/)(bin|obj)/")]
    private static partial Regex BuildOutput();

    /// <param name="Language">That of the example around it; null outside examples.</param>
    private sealed record Line(int Number, string Text, string? Language);
}
