namespace Bake.Configs;

/// <summary>
/// The player's texts: `FEATURE.json`, anywhere in `content/texts`, holds the Traditional text for each source sentence. All files become
/// one table.
/// </summary>
internal sealed class TextKind : IContentKind
{
    private const string Folder = "texts";

    public string[] Code => ["Bake/Configs/*.cs"];

    public IEnumerable<string> Things(ContentFolder content) => content.Files(Folder, "*.json", deep: true).Count > 0 ? [Folder] : [];

    public void Make(string thing, BakeJob job)
    {
        var files = job.Files(Folder, "*.json", deep: true).ConvertAll(job.Json);
        foreach (var (_, text) in files.SelectMany(file => file.Fields))
        {
            if (!text.IsText)
                job.Report(text.Mistake("a text stands here: \"source sentence\": \"what the player reads\""));
        }

        job.Add("Localizable-zh_Hant.json", "text", JoinedTables.Join(files, job.Report).ToBytes());
    }
}
