using System.Collections.Concurrent;
using Engine;

namespace Bake;

/// <summary>Builds one container: hands out the content files, and collects the assets and the mistakes.</summary>
internal sealed class BakeJob(ContentFolder content)
{
    private readonly ConcurrentDictionary<string, string> read = new();
    private readonly List<ContentException> mistakes = [];

    /// <summary>Every file that was asked for, with the digest of its content.</summary>
    public IReadOnlyDictionary<string, string> Read => read;

    public IReadOnlyList<ContentException> Mistakes => mistakes;

    public List<BakedAsset> Assets { get; } = [];

    public bool Has(string path) => Note(path) != "";

    public byte[] Bytes(string path)
    {
        Note(path);
        return File.ReadAllBytes(Path.Join(content.Root, path));
    }

    public string Text(string path) => new StreamReader(new MemoryStream(Bytes(path))).ReadToEnd();

    public PlacedJson Json(string path) => PlacedJson.Parse(Bytes(path), NameOf(path));

    /// <summary>Files of a folder. A new file among them counts as a change.</summary>
    public List<string> Files(string folder, string pattern, bool deep = false)
    {
        Note($"{folder}/{(deep ? "**/" : "")}{pattern}");
        return content.Files(folder, pattern, deep);
    }

    /// <summary>The names of the folders in a folder. A new one among them counts as a change.</summary>
    public List<string> Folders(string folder)
    {
        Note($"{folder}/");
        return content.Folders(folder);
    }

    /// <summary>The path of a file that may lie in any subfolder, so its name may stand only once; null if there is none.</summary>
    public string? Find(string folder, string name)
    {
        var found = Files(folder, name, deep: true);
        return found.Count < 2 ? found.FirstOrDefault()
            : throw new ContentException(NameOf(found[1]), 1, $"this name is taken by {NameOf(found[0])}");
    }

    /// <summary>The file's name for messages.</summary>
    public string NameOf(string path) => $"{Path.GetFileName(content.Root)}/{path}";

    /// <param name="name">The name by which the game asks for it: "foe.json".</param>
    /// <param name="kind">The word for its type, see <see cref="Engine.Assets.AssetTypes"/>.</param>
    public void Add(string name, string kind, byte[] bytes) => Assets.Add(new BakedAsset(name, kind, bytes, true));

    /// <summary>Adds a part that is only found within this container, not by its bare name.</summary>
    public void AddPart(string name, string kind, byte[] bytes) => Assets.Add(new BakedAsset(name, kind, bytes, false));

    /// <summary>Notes a mistake and goes on, to find the others as well.</summary>
    public void Report(ContentException mistake)
    {
        lock (mistakes)
            mistakes.Add(mistake);
    }

    private string Note(string path) => read.GetOrAdd(path, content.DigestOf);
}

internal sealed record BakedAsset(string Name, string Kind, byte[] Bytes, bool IsListed);
