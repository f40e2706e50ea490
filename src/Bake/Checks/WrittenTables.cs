using System.Xml.Linq;
using Bake.Configs;
using Engine;

namespace Bake.Checks;

/// <summary>
/// The configuration with the file and line of each value. A path such as "foe.config.*.attack" begins with the module; "*" stands for
/// every entry, and a last "?" for the names of the entries themselves.
/// </summary>
internal sealed class WrittenTables(ContentFolder content)
{
    private readonly BakeJob job = new(content);
    private readonly Dictionary<string, PlacedJson> modules = [];

    /// <summary>The addresses of all drawings, and of all items of layouts: a banner may be made of several drawings.</summary>
    private readonly Lazy<HashSet<string>> pictures = new(() =>
    [
        .. content.Files("art", "*.svg", deep: true).Select(file => AddressOf(file, Path.GetFileNameWithoutExtension(file))),
        .. content.Files("ui", "*.xml", deep: true).Where(static file => file.Count(static letter => letter == '/') > 1).SelectMany(file =>
            XElement.Load(Path.Join(content.Root, file)).Elements().Select(item => AddressOf(file, item.Attribute("name")?.Value))),
    ]);

    public ContentFolder Folder => content;

    public IEnumerable<string> Modules => ConfigKind.Modules(content);

    /// <summary>Whether this is the game's own content and not the few files of a test.</summary>
    public bool AreWhole => job.Has("settings.json");

    public bool HasPicture(string address) => pictures.Value.Contains(address);

    /// <summary>Every value of every file, with its key.</summary>
    public IEnumerable<(string Name, PlacedJson At)> Everything =>
        content.Files("config", "*.json", deep: true).SelectMany(file => Below(job.Json(file)));

    public static IEnumerable<(string Name, PlacedJson At)> Entries(PlacedJson json) =>
        json.Fields.Select(field => (field.Key, field.Value)).Concat(json.Items.Select((item, index) => ($"{index}", item)));

    /// <summary>The values at a path.</summary>
    public List<PlacedJson> At(string path)
    {
        var keys = path.Split('.');
        var found = new List<PlacedJson>();
        if (Module(keys[0]) is { } module)
            found.Add(module);
        foreach (var key in keys.Skip(1))
            found = found.SelectMany(Entries).Where(entry => key == "*" || entry.Name == key).Select(entry => entry.At).ToList();
        return found;
    }

    /// <summary>The entries of the tables at a path, each with its key.</summary>
    public IEnumerable<(string Name, PlacedJson At)> Rows(string path) => At(path).SelectMany(Entries);

    /// <summary>The names and ids at a path. An empty text, 0 and -1 refer to nothing.</summary>
    public IEnumerable<(string Name, PlacedJson At)> Named(string path) => path.EndsWith(".?")
        ? Rows(path[..^2])
        : At(path).Where(at => at.IsText || at.IsNumber).Select(at => (Name: at.IsText ? at.AsText() : $"{at.AsDouble()}", at))
            .Where(named => named.Name is not ("" or "0" or "-1"));

    /// <summary>Every value within another one, at any depth, with its key.</summary>
    public static IEnumerable<(string Name, PlacedJson At)> Below(PlacedJson json) =>
        Entries(json).SelectMany(entry => Below(entry.At).Prepend(entry));

    private static string AddressOf(string file, string? item) => $"ui://{file.Split('/')[1]}/{item}";

    private PlacedJson? Module(string name)
    {
        if (!modules.TryGetValue(name, out var module) && ConfigKind.ReadIfThere($"config/{name}", job, job.Report) is { } read)
            modules[name] = module = read;
        return module;
    }
}
