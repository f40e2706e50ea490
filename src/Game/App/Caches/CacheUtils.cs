using SpriteKey = (string Name, System.Numerics.Vector2 Pivot, float PixelsPerUnit);

namespace Game.App;

/// <summary>
/// Loaded assets by name, and the sprites that are cut from them. It counts no users: what is removed is gone for everybody, so the game
/// uses <see cref="CacheManager"/> instead.
/// </summary>
public sealed partial class CacheUtils : SingletonData<CacheUtils>
{
    private readonly Dictionary<string, AssetFile?> _assetBundles = [];
    private readonly Dictionary<string, SkeletonData> _skeletonCache = [];
    private readonly Dictionary<string, Texture> _imageTextures = [];
    private readonly Dictionary<string, Texture> _textures = [];
    private readonly Dictionary<SpriteKey, Sprite> _sprites = [];

    /// <summary>The container that is kept open for each texture.</summary>
    private readonly Dictionary<string, string> _abs = [];

    /// <summary>The sprites of each package that keep its atlases in memory.</summary>
    private readonly Dictionary<string, HashSet<SpriteKey>> _packageSpriteObjs = [];

    public AssetFile? AddAssetBundle(string name)
    {
        if (!_assetBundles.TryGetValue(name, out var bundle))
            _assetBundles[name] = bundle = FileUtils.Instance.LoadBundleFromFile(name.ToLowerInvariant());
        return bundle;
    }

    /// <summary>Assets that were loaded from it stay.</summary>
    public void RemoveAssetBundle(string name)
    {
        if (_assetBundles.Remove(name, out var bundle))
            bundle?.Close();
    }

    public SkeletonData? addSkeletonDataAssetFromAssetBundle(AssetFile ab, string name) =>
        Keep(_skeletonCache, name, () => SkeletonAnimation_Static.getBundleSkeletonDataAsset(name, ab));

    /// <summary>Loads a figure in the background, so that a later call need not wait.</summary>
    public PendingOperation ReadSkeletonAhead(string name)
    {
        var reading = new PendingResult<SkeletonData>();
        if (_skeletonCache.TryGetValue(name, out var known))
        {
            known.DecodeAhead();
            reading.Finish(known);
            return reading;
        }

        FileUtils.Instance.LoadFromFileAsync<SkeletonData>(FileUtils.skeletonDataFileName(name), read =>
        {
            var kept = Keep(_skeletonCache, name, () => read);
            if (kept != read)
                read?.Dispose();
            reading.Finish(kept);
        });
        return reading;
    }

    public void removeSkeletonDataAsset(string name) => Free(_skeletonCache, name);

    /// <summary>A picture from the container of the same name.</summary>
    public Texture? AddImageTexture(string name) =>
        Keep(_imageTextures, name, () => FileUtils.Instance.LoadFromFile<Texture>($"{name.ToLowerInvariant()}.resource"));

    /// <param name="bundleName">Its container; without a name, the index is searched.</param>
    public Texture? AddTexture(string name, string? bundleName) => Keep(_textures, name, () =>
    {
        Log.Info($"CacheUtils,AddTexture{name},{bundleName}");
        if (bundleName == null)
            return FileUtils.Instance.LoadFromFile<Texture>(name);

        if (_abs.TryAdd(name, bundleName))
            CacheManager.AddAssetBundle(bundleName);
        return CacheManager.GetAssetBundle(bundleName)?.Load<Texture>(name);
    });

    public void RemoveTexture(string name, string? bundleName)
    {
        Free(_textures, name);
        if (bundleName != null && _abs.Remove(name, out var held))
            CacheManager.RemoveAssetBundle(held);
    }

    /// <summary>Cuts a sprite from a cached texture. It counts as one of the texture's users until it is removed.</summary>
    /// <param name="name">Its address on a screen or the name of its texture.</param>
    /// <param name="scale9Grid">The middle that stretches, in pixels from the upper left corner.</param>
    public Sprite AddSprite(string name, Vector2 pivot, float pixelsPerUnit, Texture texture, Rect textureRect, Rect? scale9Grid)
    {
        SpriteKey key = (name, pivot, pixelsPerUnit);
        if (_sprites.TryGetValue(key, out var sprite) && !sprite.Texture.IsDisposed)
            return sprite;

        if (UIPackages.PackageOf(name) is { } package)
        {
            if (!_packageSpriteObjs.TryGetValue(package, out var keys))
                _packageSpriteObjs[package] = keys = [];
            keys.Add(key);
        }
        else if (IsCached(name, texture))
        {
            CacheManager.AddTexture(name, null);
        }

        var border = scale9Grid is { } grid
            ? new Border(grid.X, textureRect.Height - grid.FarY, textureRect.Width - grid.Right, grid.Y)
            : default;
        return _sprites[key] = new Sprite(texture, textureRect, pivot, pixelsPerUnit, border);
    }

    /// <summary>What shows the sprite keeps showing it.</summary>
    public void RemoveSprite(string name, Vector2 pivot, float pixelsPerUnit)
    {
        if (_sprites.Remove((name, pivot, pixelsPerUnit), out var sprite) && IsCached(name, sprite.Texture))
            CacheManager.RemoveTexture(name);
    }

    public void ClearSprites()
    {
        foreach (var (name, pivot, pixelsPerUnit) in _sprites.Keys.ToArray())
            RemoveSprite(name, pivot, pixelsPerUnit);
        _packageSpriteObjs.Clear();
    }

    public void removePackageSprite(string name)
    {
        if (!_packageSpriteObjs.Remove(name, out var keys))
            return;

        foreach (var key in keys)
            _sprites.Remove(key);
    }

    protected override void OnInit() { }

    /// <summary>A missing asset is not remembered, so the next call searches again.</summary>
    private static T? Keep<T>(Dictionary<string, T> known, string name, Func<T?> load) where T : class
    {
        if (!known.TryGetValue(name, out var asset) && (asset = load()) != null)
            known.Add(name, asset);
        return asset;
    }

    private static void Free<T>(Dictionary<string, T> known, string name) where T : IDisposable
    {
        if (known.Remove(name, out var asset))
            asset.Dispose();
    }

    private bool IsCached(string name, Texture texture) => _textures.GetValueOrDefault(name) == texture;
}
