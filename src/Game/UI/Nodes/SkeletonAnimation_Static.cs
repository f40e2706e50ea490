namespace Game.UI;

/// <summary>Loads the data of figures. To keep it loaded, use <see cref="CacheManager"/>.</summary>
public static class SkeletonAnimation_Static
{
    public static SkeletonData? getSkeletonDataAsset(string key) =>
        FileUtils.Instance.LoadFromFile<SkeletonData>(FileUtils.skeletonDataFileName(key));

    public static SkeletonData? getBundleSkeletonDataAsset(string? key, AssetFile bundle) =>
        key == null ? null : bundle.Load<SkeletonData>(FileUtils.skeletonDataFileName(key));
}
