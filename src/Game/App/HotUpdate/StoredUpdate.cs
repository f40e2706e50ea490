namespace Game.App;

/// <summary>
/// The installed update. It changes completely or not at all: checked files are collected in one folder, and the update counts from the moment
/// when that folder is renamed. Moving the files to their places may be interrupted; the next start finishes it.
/// </summary>
public sealed class StoredUpdate : SingletonData<StoredUpdate>
{
    /// <summary>Whether cached content may be out of date. Reset it after reloading.</summary>
    public bool HasChanged { get; set; }

    public static bool Exists => File.Exists(ManifestFile) || Directory.Exists(DeployFolder);

    internal static string DeployFolder => $"{Folders.PersistentPath}/Deploy";

    private static string ManifestFile => $"{PathTool.PersistentFolder}/{PatchDefine.PatchManifestFileName}";

    /// <summary>
    /// The update's manifest; null without an update. One that is not newer than the package, or has lost files, is deleted.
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

    /// <summary>Whether the game would read the right content under this name. Reads a downloaded file completely.</summary>
    public static bool IsInPlace(PatchElement element, PatchManifest package) =>
        PathTool.Below(PathTool.PersistentFolder, element.Name) is var file && File.Exists(file)
            ? HashUtility.FileMD5(file) == element.MD5
            : package.Holds(element);

    /// <summary>Adds these files of the download folder to the update. The folder is deleted afterwards.</summary>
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

    /// <summary>Returns to the content of the package.</summary>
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

    /// <summary>Checked for every file at every start, so only the length is compared.</summary>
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
            BusyFiles.Replace(PathTool.MakePersistentLoadPath(PathTool.GetRegularPath(Path.GetRelativePath(DeployFolder, file))), file);
        Directory.Delete(DeployFolder, recursive: true);
    }
}
