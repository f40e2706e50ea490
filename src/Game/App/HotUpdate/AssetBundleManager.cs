namespace Game.App;

/// <summary>Switches to a version of the content: that of the package or of an update.</summary>
public sealed partial class AssetBundleManager : Singleton<AssetBundleManager>
{
    public BundleRelationManager bundleRelationManager { get; private set; } = new();

    public int streamingPatchVersion { get; private set; }

    public PatchManifest currentUseManifest { get; private set; } = new();

    public void SetPatchInfo(PatchManifest curPatchManifest, int streamingVersion) =>
        (currentUseManifest, streamingPatchVersion) = (curPatchManifest, streamingVersion);

    /// <exception cref="InvalidDataException">There is no index; the previous one stays in use.</exception>
    public void LoadBundleRelation(bool isPersistant)
    {
        var relation = BundleRelation.Of(isPersistant ? PathTool.PersistentFolder : Folders.PackagedPath)
            ?? throw new InvalidDataException("Cannot load BundleRelation bundle");
        bundleRelationManager = new BundleRelationManager();
        bundleRelationManager.SetBundleRelation(relation);
        FileUtils.Instance.SetBundleRelation(relation);
    }
}
