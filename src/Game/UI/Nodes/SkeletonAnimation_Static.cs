namespace Game.UI;

/// <summary>Loads what figures are made from. Whoever needs it for longer asks <see cref="CacheManager"/>.</summary>
public static class SkeletonAnimation_Static
{
    public static SkeletonData? getSkeletonDataAsset(string key) =>
        FileUtils.Instance.LoadFromFile<SkeletonData>(FileUtils.skeletonDataFileName(key));

    public static SkeletonData? getBundleSkeletonDataAsset(string? key, AssetFile bundle) =>
        key == null ? null : bundle.Load<SkeletonData>(FileUtils.skeletonDataFileName(key));
}
