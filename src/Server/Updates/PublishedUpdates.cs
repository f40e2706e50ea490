using Game.App;

namespace Server;

/// <summary>
/// The versions of the content that players can fetch, each whole in a folder named by its number. The newest is offered; whoever is
/// fetching an older one can finish.
/// </summary>
public sealed class PublishedUpdates(string dataFolder)
{
    public string Folder { get; } = Path.GetFullPath(Path.Join(dataFolder, "updates"));

    /// <summary>0 when nothing is published.</summary>
    public int Newest => Directory.Exists(Folder)
        ? Directory.GetDirectories(Folder).Select(folder => int.TryParse(Path.GetFileName(folder), out var version) ? version : 0).Append(0).Max()
        : 0;

    public string FolderOf(int version) => Path.Join(Folder, $"{version}");

    /// <summary>Offers what a build has baked. A server that runs notices it with the next player who starts.</summary>
    /// <exception cref="InvalidDataException">Its version is not new, or it is being baked right now.</exception>
    public PatchManifest Publish(string contentFolder, CollectionSetting rules)
    {
        var manifest = PatchManifest.Of(contentFolder);
        var newest = Newest;
        if (manifest.Version <= newest)
            throw new InvalidDataException(
                $"Version {newest} is published already: raise \"contentVersion\" in content/settings.json above it.");

        var before = newest > 0 ? PatchManifest.Of(FolderOf(newest)) : new PatchManifest();
        var unfinished = Path.Join(Folder, ".new");
        PathTool.ClearFolder(unfinished + "/");
        foreach (var element in manifest.Elements.Values)
        {
            var copy = Path.Join(unfinished, element.Name);
            PathTool.CreateFileDirectory(copy);
            File.Copy(Path.Join(contentFolder, element.Name), copy);
            if (HashUtility.FileMD5(copy) != element.MD5)
                throw new InvalidDataException($"'{element.Name}' is not what its manifest says: build again.");

            element.Version = before.Holds(element) ? before.Elements[element.Name].Version : manifest.Version;
            element.Tag = rules.PositionOf(element.Name).ToString();
        }

        File.WriteAllBytes(Path.Join(unfinished, PatchDefine.PatchManifestFileName), manifest.ToBytes());
        Directory.Move(unfinished, FolderOf(manifest.Version));
        return manifest;
    }
}
