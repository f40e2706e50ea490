using Game.App;

namespace Server;

/// <summary>
/// The published versions of the content, each complete in a folder named by its number. The newest is offered; older ones stay for players
/// who are still downloading them.
/// </summary>
public sealed class PublishedUpdates(string dataFolder)
{
    /// <summary>Each form of the content has its own, so a program with another form goes on with what it has.</summary>
    public string Folder { get; } = Path.GetFullPath(Path.Join(dataFolder, $"updates{PatchDefine.ContentForm}"));

    /// <summary>0 if nothing is published.</summary>
    public int Newest => Directory.Exists(Folder)
        ? Directory.GetDirectories(Folder).Select(folder => int.TryParse(Path.GetFileName(folder), out var version) ? version : 0).Append(0).Max()
        : 0;

    public string FolderOf(int version) => Path.Join(Folder, $"{version}");

    /// <summary>Publishes baked content. A running server offers it to the next player who starts.</summary>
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
