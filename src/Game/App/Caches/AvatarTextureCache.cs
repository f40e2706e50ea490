namespace Game.App;

public record struct AvatarTextureCacheParam(string Name, LoaderCallback? Callback = null) : ICacheParam;

public sealed class AvatarTextureCachePool(string name) : CachePool<AvatarTextureCacheObject>(name);

/// <summary>The cached portrait of a player. The first user loads it from the web.</summary>
public sealed partial class AvatarTextureCacheObject : CacheObject<AvatarTextureCacheParam>
{
    public Texture? Texture { get; private set; }

    public override void OnSpawn(ICacheParam param) { }

    public override void OnDespawn() => Unload();

    public override void Unload() => Texture = null;

    protected override void Fetch() => Texture = null;
}
