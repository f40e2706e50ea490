namespace Game.App;

/// <summary>
/// The update that lies on the device. It changes whole or not at all: checked files are gathered in one folder, and renaming that folder
/// is the moment from which they count. Moving them to their places may be cut off anywhere; the next start does the rest.
/// </summary>
public sealed class StoredUpdate : SingletonData<StoredUpdate>
{
    /// <summary>Whatever was read before may be out of date. Whoever has read it anew says so.</summary>
    public bool HasChanged { get; set; }

    public static bool Exists => File.Exists(ManifestFile) || Directory.Exists(DeployFolder);

    internal static string DeployFolder => $"{Folders.PersistentPath}/Deploy";

    private static string ManifestFile => $"{PathTool.PersistentFolder}/{PatchDefine.PatchManifestFileName}";

    /// <summary>
    /// Its manifest; none without an update. One that the package has caught up with, or that has lost files, is deleted.
    /// </summary>
    public PatchManifest? Open()
    {
        try
        {
            FinishDeployment();
            if (!File.Exists(ManifestFile))
                return null;

            var stored = PatchManifest.Of(PathTool.PersistentFolder);
            var package = PatchManifest.Of(Folders.PackagedPath);
            if (stored.Version <= package.Version)
                Log.Info("本地版本大于热更版本，清空Persistant文件夹");
            else if (stored.Tagged(EBundlePos.buildin).FirstOrDefault(element => !IsThere(element, package)) is { } lost)
                Log.Warning($"the update has lost '{lost.Name}'");
            else
                return stored;
        }
        catch (Exception trouble) when (trouble is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            Log.Warning($"the update can't be used: {trouble.Message}");
        }

        Discard();
        return null;
    }

    /// <summary>The file that the game would read under this name has this digest. It reads all of a downloaded one.</summary>
    public static bool IsInPlace(PatchElement element, PatchManifest package) =>
        PathTool.Below(PathTool.PersistentFolder, element.Name) is var file && File.Exists(file)
            ? HashUtility.FileMD5(file) == element.MD5
            : package.Holds(element);

    /// <summary>These files of the download folder become part of the update. The folder is gone afterwards.</summary>
    public void Deploy(IEnumerable<string> names)
    {
        var wanted = names.Select(PathTool.MakeABDownloadPath).ToHashSet();
        foreach (var file in Directory.GetFiles(PathTool.MakeABDownloadPath(""), "*", SearchOption.AllDirectories))
        {
            if (!wanted.Contains(PathTool.GetRegularPath(file)))
            {
                File.Delete(file);
                continue;
            }

            using var written = new FileStream(file, FileMode.Open, FileAccess.Write);
            written.Flush(flushToDisk: true); // the power may fail, too
        }

        FinishDeployment();
        Directory.Move(PathTool.DownloadFolder, DeployFolder);
        FinishDeployment();
    }

    /// <summary>Back to what the package brought.</summary>
    public void Discard()
    {
        HasChanged |= Exists;
        try
        {
            PathTool.ClearFolder(DeployFolder + "/");
            PathTool.ClearPersistentPath();
        }
        catch (Exception trouble) when (trouble is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"the update can't be deleted: {trouble.Message}");
        }
    }

    protected override void OnInit() { }

    /// <summary>Asked for every file at every start, so it goes by the length.</summary>
    private static bool IsThere(PatchElement element, PatchManifest package) =>
        new FileInfo(PathTool.Below(PathTool.PersistentFolder, element.Name)) is { Exists: true } file
            ? file.Length == element.FileSize
            : package.Holds(element);

    private void FinishDeployment()
    {
        if (!Directory.Exists(DeployFolder))
            return;

        HasChanged = true;
        foreach (var file in Directory.GetFiles(DeployFolder, "*", SearchOption.AllDirectories))
            File.Move(
                file, PathTool.MakePersistentLoadPath(PathTool.GetRegularPath(Path.GetRelativePath(DeployFolder, file))), overwrite: true);
        Directory.Delete(DeployFolder, recursive: true);
    }
}
