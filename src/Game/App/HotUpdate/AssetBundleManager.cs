namespace Game.App;

/// <summary>Puts a version of the content in force: the package's, or that of an update.</summary>
public sealed class AssetBundleManager : Singleton<AssetBundleManager>
{
    public BundleRelationManager bundleRelationManager { get; private set; } = new();

    public int streamingPatchVersion { get; private set; }

    public PatchManifest currentUseManifest { get; private set; } = new();

    public void SetPatchInfo(PatchManifest curPatchManifest, int streamingVersion) =>
        (currentUseManifest, streamingPatchVersion) = (curPatchManifest, streamingVersion);

    /// <exception cref="InvalidDataException">There is no index; the one before stays in force.</exception>
    public void LoadBundleRelation(bool isPersistant)
    {
        var relation = BundleRelation.Of(isPersistant ? PathTool.PersistentFolder : Folders.PackagedPath)
            ?? throw new InvalidDataException("Cannot load BundleRelation bundle");
        bundleRelationManager = new BundleRelationManager();
        bundleRelationManager.SetBundleRelation(relation);
        FileUtils.Instance.SetBundleRelation(relation);
    }

    /// <summary>Empty for a container that the version in force does not have.</summary>
    public string GetBundleLoadPath(string path)
    {
        if (!currentUseManifest.Elements.TryGetValue(path, out var element))
        {
            Log.Error("Manifest Not Exist Key: " + path);
            return "";
        }

        // A newer file was not fetched if the package has the same bytes.
        return element.Version > streamingPatchVersion && PathTool.MakePersistentLoadPath(path) is var fetched && File.Exists(fetched)
            ? fetched
            : PathTool.MakeStreamingLoadPath(path);
    }

    public string[] GetBundleDepends(string path) => bundleRelationManager.GetDependsByPath(path);
}
