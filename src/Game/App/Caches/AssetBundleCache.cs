namespace Game.App;

public record struct AssetBundleCacheParam(string Name, LoaderCallback? Callback = null) : ICacheParam;

public sealed class AssetBundleCachePool(string name) : CachePool<AssetBundleCacheObject>(name);

/// <summary>A container that stays open for those who take one thing after the other from it.</summary>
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
