/*
 * Gathers texts from layouts, configuration and the assembly that holds ModuleManager, then keeps
 * those that look Simplified and have no row in the text files. One set of known keys both filters
 * out translated texts and drops repeats, so the order of the sources decides which position is
 * reported. The assembly's texts are walked backwards, since a text may learn its called method
 * only from the one after it.
 */
using System.Text.Encodings.Web;
using System.Text.Json;
using Bake.Pictures;
using Bake.Screens;
using Engine;
using Engine.UI.Layouts;
using Game.Data;

namespace Bake.Texts;

/// <summary>
/// Finds sentences in code, layouts and configuration that the player would see in their Simplified source form,
/// because no file in `content/texts` translates them.
/// </summary>
internal sealed class TextCheck(ContentFolder content)
{
    // Calls whose texts only developers read.
    private static readonly HashSet<string> ToldToDevelopers =
    [
        "Info", "Warning", "WarnOnce", "Error", "Log", "Report", "ReportChange", "Append", "AppendLiteral", "Concat",
    ];

    private readonly BakeJob job = new(content);

    /// <summary>Each missing sentence once, with its first position.</summary>
    public IReadOnlyList<Sentence> FindMissing()
    {
        var known = job.Files("texts", "*.json", deep: true).ConvertAll(job.Json).SelectMany(file => file.Fields).Select(row => row.Key).ToHashSet();
        // The set changes as the query runs: known.Add stands last so that only a text that passed
        // the other tests enters, and its second occurrence then fails.
        return Layouts().Concat(Configuration()).Concat(Code())
            .Where(sentence => Writing.IsSimplified(sentence.Text) && !sentence.Text.StartsWith("ui://") && known.Add(sentence.Text))
            .ToList();
    }

    private List<Sentence> Code()
    {
        var repository = Path.GetDirectoryName(content.Root)!;
        using var code = new CodeWords(typeof(ModuleManager).Assembly.Location);
        var found = new List<Sentence>();
        var next = new CodeWord("", "", 0, 0, "", "");
        // If a method holds "a" without a call and then "b" with the call Log, the walk meets "b"
        // first and hands Log back to "a", so both are skipped.
        foreach (var each in code.Read().Reverse())
        {
            // Of several texts in one call, only the last one knows the called method.
            var word = each.Call == "" && each.Method == next.Method ? each with { Call = next.Call } : each;
            // Set before the skip below, so that a skipped text still passes its call on to the
            // one before it.
            next = word;
            var isForDevelopers = ToldToDevelopers.Contains(word.Call) || word.Call.StartsWith("gt_"); // those are the statistics
            if (isForDevelopers || word.File.Contains("/obj/") || word.File.EndsWith("Preview.cs"))
                continue;

            var file = word.File == "" ? "src/Game" : Path.GetRelativePath(repository, word.File).Replace('\\', '/');
            found.Add(new Sentence(word.Text, file, word.Line));
        }

        // Back in reading order, so that FindMissing keeps the first position of a repeated text.
        found.Reverse();
        return found;
    }

    private IEnumerable<Sentence> Configuration() =>
        content.Files("config", "*.json", deep: true).Select(job.Json).SelectMany(Texts);

    private static IEnumerable<Sentence> Texts(PlacedJson json)
    {
        if (json.IsText)
            return [new Sentence(json.AsText(), json.File, json.Line)];

        return json.Items.Concat(json.Fields.Select(field => field.Value)).SelectMany(Texts);
    }

    private IEnumerable<Sentence> Layouts()
    {
        foreach (var item in content.Folders("ui").SelectMany(package => PackageKind.ReadLayouts(package, job).Items))
        {
            foreach (var element in item.Elements.SelectMany(each => each.Cells.Append(each)))
            {
                var values = element.Settings.Select(setting => setting.Value)
                    .Concat(element.Bindings.SelectMany(binding => binding.Values).OfType<LayoutValue>());
                foreach (var value in values.Where(value => value.Text != null))
                    yield return new Sentence(value.Text!, item.File, element.Line);
            }
        }
    }
}

internal sealed record Sentence(string Text, string File, int Line)
{
    private static readonly JsonSerializerOptions Readable = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    /// <summary>The row that `content/texts` lacks, still without its translation.</summary>
    public string Row => $"  {JsonSerializer.Serialize(Text, Readable)}: \"\", // {File}({Line})";
}
