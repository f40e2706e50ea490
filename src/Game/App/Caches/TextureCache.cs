namespace Game.App;

/// <param name="BundleName">The container that it lies in; without one the index knows.</param>
public record struct TextureCacheParam(string Name, string? BundleName = null, LoaderCallback? Callback = null) : ICacheParam;

public sealed class TextureCachePool(string name) : CachePool<TextureCacheObject>(name);

/// <summary>A picture that belongs to no package of screens.</summary>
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
