using Engine;

namespace Bake.Configs;

/// <summary>
/// Configuration: `content/config/foe.json`, or the folder `content/config/foe/` whose files are joined table by table. Modules that the game
/// reads as messages become `.bytes`.
/// </summary>
internal sealed class ConfigKind : IContentKind
{
    private const string Folder = "config";

    public int Version => 3;

    public IEnumerable<string> Things(ContentFolder content) =>
        content.Files(Folder, "*.json").ConvertAll(file => Path.GetFileNameWithoutExtension(file)).Union(content.Folders(Folder))
            .Select(module => $"{Folder}/{module}");

    public void Make(string thing, BakeJob job)
    {
        var module = Path.GetFileName(thing);
        var tables = Read(thing, job);
        if (ConfigMessages.Has(module))
            job.Add($"{module}.bytes", "text", ConfigMessages.Bake(module, tables));
        else
            job.Add($"{module}.json", "text", tables.ToBytes());
    }

    /// <summary>The joined content of a module's files.</summary>
    public static PlacedJson Read(string thing, BakeJob job) =>
        ReadIfThere(thing, job, job.Report) ?? throw new ContentException(job.NameOf($"{thing}.json"), 1, "there is no such file");

    /// <returns>Null if there is no such module.</returns>
    public static PlacedJson? ReadIfThere(string thing, BakeJob job, Action<ContentException> report)
    {
        var files = job.Files(thing, "*.json");
        if (job.Has($"{thing}.json"))
            files.Insert(0, $"{thing}.json");
        if (files.Count == 0)
            return null;

        var tables = JoinedTables.Join(files.ConvertAll(job.Json), report);
        if (thing == $"{Folder}/object")
            OwnObjects.AddTo(tables, job);
        return tables;
    }
}
