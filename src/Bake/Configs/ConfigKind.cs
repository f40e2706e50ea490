using Engine;

namespace Bake.Configs;

/// <summary>
/// Configuration: `content/config/foe.json`, or the folder `content/config/foe/` whose files are joined table by table. Modules that the game
/// reads as messages become `.bytes`.
/// </summary>
internal sealed class ConfigKind : IContentKind
{
    private const string Folder = "config";

    public int Version => 2;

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
    public static PlacedJson Read(string thing, BakeJob job)
    {
        var files = job.Files(thing, "*.json");
        if (job.Has($"{thing}.json"))
            files.Insert(0, $"{thing}.json");
        return JoinedTables.Join(files.ConvertAll(job.Json), job.Report);
    }
}
