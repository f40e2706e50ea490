using Engine;

namespace Bake.Configs;

/// <summary>
/// Configuration: a module is the file `hero.json`, or a folder `foe/` whose files are joined table by table. It lies in `content/config`, or there
/// in the folder of its area, whose name begins with a capital. Modules that the game reads as messages become `.bytes`.
/// A module that says `"like": "trial11"` begins as a copy of that one; each table that it has itself takes the place of the copied one.
/// </summary>
internal sealed class ConfigKind : IContentKind
{
    private const string Folder = "config";
    private const string Like = "like";

    public string[] Code => ["Bake/Configs/*.cs", "Game/*.proto"];

    public IEnumerable<string> Things(ContentFolder content) =>
        Modules(content).Select(module => $"{Folder}/{module}");

    /// <summary>The names of all modules.</summary>
    public static IEnumerable<string> Modules(ContentFolder content) => content.Files(Folder, "*.json", deep: true)
        .Select(file => file.Split('/')).Select(path => Path.GetFileNameWithoutExtension(path[path.Length > 2 && IsArea(path[1]) ? 2 : 1]))
        .Distinct();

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
        var own = ReadOwn(thing, job, report);
        if (own?[Like] is not { } like)
            return own;

        if (ReadOwn($"{Folder}/{like.AsText()}", job, report) is not { } whole || whole[Like] != null)
            throw like.Mistake($"'{like.AsText()}' must be a module that isn't like another one itself");

        foreach (var (name, table) in own.Fields)
        {
            if (name != Like)
                whole.Set(name, table);
        }

        return whole;
    }

    private static PlacedJson? ReadOwn(string thing, BakeJob job, Action<ContentException> report)
    {
        var files = new List<string>();
        foreach (var area in job.Folders(Folder).Where(IsArea).Select(area => $"{Folder}/{area}").Prepend(Folder))
        {
            var place = area + thing[Folder.Length..];
            if (job.Has($"{place}.json"))
                files.Add($"{place}.json");
            files.AddRange(job.Files(place, "*.json"));
        }

        if (files.Count == 0)
            return null;

        var tables = JoinedTables.Join(files.ConvertAll(job.Json), report);
        if (thing == $"{Folder}/object")
            OwnObjects.AddTo(tables, job);
        return tables;
    }

    private static bool IsArea(string folder) => char.IsAsciiLetterUpper(folder[0]);
}
