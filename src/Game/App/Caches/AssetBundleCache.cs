namespace Game.App;

public record struct AssetBundleCacheParam(string Name, LoaderCallback? Callback = null) : ICacheParam;

public sealed class AssetBundleCachePool(string name) : CachePool<AssetBundleCacheObject>(name);

/// <summary>A cached container that stays open for callers who load several assets from it.</summary>
public sealed class AssetBundleCacheObject : CacheObject<AssetBundleCacheParam>
{
    public AssetFile? AssetBundle { get; private set; }

    public override void Unload()
    {
        CacheUtils.Instance.RemoveAssetBundle(Name);
        AssetBundle = null;
    }

    protected override void Fetch()
    {
        AssetBundle = CacheUtils.Instance.AddAssetBundle(Name);
        Loaded = true;
    }
}
