namespace Game.App;

/// <param name="BundleName">Its container; without a name, the index is searched.</param>
public record struct TextureCacheParam(string Name, string? BundleName = null, LoaderCallback? Callback = null) : ICacheParam;

public sealed class TextureCachePool(string name) : CachePool<TextureCacheObject>(name);

/// <summary>A cached picture that belongs to no UI package.</summary>
public sealed class TextureCacheObject : CacheObject<TextureCacheParam>
{
    public Texture? Texture { get; private set; }

    public override void Unload()
    {
        CacheUtils.Instance.RemoveTexture(Name, _param.BundleName);
        Texture = null;
    }

    protected override void Fetch()
    {
        Texture = CacheUtils.Instance.AddTexture(Name, _param.BundleName);
        Loaded = true;
    }
}
