namespace Game.App;

partial class CacheUtils
{
    /// <summary>Drops all containers. Those that are in use stay open for their users.</summary>
    public void assetBundleClear() => _assetBundles.Clear();

    public SkeletonData? addSkeletonDataAsset(string name) =>
        Keep(_skeletonCache, name, () => SkeletonAnimation_Static.getSkeletonDataAsset(name));

    /// <summary>Only logs their number: figures may still be playing them.</summary>
    public void skeletonClear() => Log.Info($"skeletonClear {_skeletonCache.Count}");

    public void RemoveImageTexture(string name) => Free(_imageTextures, name);
}
