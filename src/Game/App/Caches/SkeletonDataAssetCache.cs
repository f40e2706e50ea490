/*
 * Loads skeleton data by name through CacheUtils, which keeps and disposes it; the cache object
 * only refers to it between Fetch and Unload.
 */
namespace Game.App;

public record struct SkeletonDataAssetCacheParam(string Name, LoaderCallback? Callback = null) : ICacheParam;

public sealed class SkeletonDataAssetCachePool(string name) : CachePool<SkeletonDataAssetCacheObject>(name);

/// <summary>The cached bones, animations and pictures of all figures of one key.</summary>
public sealed class SkeletonDataAssetCacheObject : CacheObject<SkeletonDataAssetCacheParam>
{
    public SkeletonData? SkeletonDataAsset { get; private set; }

    public override void Unload()
    {
        // This also disposes the data, so no figure may still use it.
        CacheUtils.Instance.removeSkeletonDataAsset(Name);
        SkeletonDataAsset = null;
    }

    protected override void Fetch()
    {
        if (FileUtils.Instance.LoadBundleFromFile(FileUtils.skeletonDataFileName(Name)) is { } bundle)
        {
            SkeletonDataAsset = CacheUtils.Instance.addSkeletonDataAssetFromAssetBundle(bundle, Name);
            bundle.Close();
        }

        // Set even if no file was found and the asset is null, because AddParam holds callbacks
        // back until then.
        Loaded = true;
    }
}
