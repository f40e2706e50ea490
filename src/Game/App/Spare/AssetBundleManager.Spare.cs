namespace Game.App;

partial class AssetBundleManager
{
    /// <summary>Empty for a container that the current version lacks.</summary>
    public string GetBundleLoadPath(string path)
    {
        if (!currentUseManifest.Elements.TryGetValue(path, out var element))
        {
            Log.Error("Manifest Not Exist Key: " + path);
            return "";
        }

        // A newer file was not downloaded if the package has the same content.
        return element.Version > streamingPatchVersion && PathTool.MakePersistentLoadPath(path) is var fetched && File.Exists(fetched)
            ? fetched
            : PathTool.MakeStreamingLoadPath(path);
    }

    public string[] GetBundleDepends(string path) => bundleRelationManager.GetDependsByPath(path);
}
