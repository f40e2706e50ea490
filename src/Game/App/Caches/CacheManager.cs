namespace Game.App;

/// <summary>
/// Loads assets once for all their users. Every call that adds one needs a call that removes it; some time after the last user has
/// gone, the asset is unloaded.
/// </summary>
public sealed partial class CacheManager : SingletonData<CacheManager>
{
    public const string ConstUIPackagePool = "ConstUIPackage", ConstUIPackageCache = "ConstUIPackageCache";
    public const string AssetBundlePool = "AssetBundle", AssetBundleCache = "AssetBundleCache";
    public const string AvatarTexturePool = "AvatarTexture", AvatarTextureCache = "AvatarTextureCache";
    public const string TexturePool = "Texture", TextureCache = "TextureCache";
    public const string UIPackagePool = "UIPackage", UIPackageCache = "UIPackageCache";
    public const string SkeletonDataAssetPool = "SkeletonDataAsset", SkeletonDataAssetCache = "SkeletonDataAssetCache";

    /// <summary>Texts that were read ahead, by file name, until the configuration is loaded.</summary>
    public Dictionary<string, TextAsset> cacheTextAssets { get; } = [];

    internal static int PackageUserCount =>
        Pools.ContainsKey(UIPackagePool) ? Pools[UIPackagePool].Sum(static package => package.RetainCount) : 0;

    internal static IEnumerable<string> FiguresInUse =>
        Pools.ContainsKey(SkeletonDataAssetPool) ? Pools[SkeletonDataAssetPool].Select(static figure => figure.Name) : [];

    private static SpawnPoolsDict Pools => CachePoolManager.Pools;

    /// <summary>Loads a package of screens and pictures, and counts its users.</summary>
    /// <param name="callback">
    /// Called when the package is loaded, or missing for good. With a callback it is loaded in the background; without, before the call
    /// returns.
    /// </param>
    public static void AddPackage(string name, Action? callback = null) =>
        Instance.AddCache(UIPackagePool, UIPackageCache, Package(name, callback));

    /// <summary>Releases a package. It is unloaded when its last user has gone.</summary>
    public static void RemovePackage(string name) => Release(UIPackagePool, new UIPackageCacheParam(name));

    public static SkeletonData? AddSkeletonDataAsset(string name) =>
        (Instance.AddCache(SkeletonDataAssetPool, SkeletonDataAssetCache, new SkeletonDataAssetCacheParam(name)) as SkeletonDataAssetCacheObject)
        ?.SkeletonDataAsset;

    public static void RemoveSkeletonDataAsset(string name) => Release(SkeletonDataAssetPool, new SkeletonDataAssetCacheParam(name));

    public static Texture? AddTexture(string name, string? bundleName) =>
        (Instance.AddCache(TexturePool, TextureCache, new TextureCacheParam(name, bundleName)) as TextureCacheObject)?.Texture;

    public static void RemoveTexture(string name) => Release(TexturePool, new TextureCacheParam(name));

    public static AssetFile? AddAssetBundle(string name) =>
        (Instance.AddCache(AssetBundlePool, AssetBundleCache, new AssetBundleCacheParam(name)) as AssetBundleCacheObject)?.AssetBundle;

    public static AssetFile? GetAssetBundle(string name) =>
        (Instance.GetCache(AssetBundlePool, name) as AssetBundleCacheObject)?.AssetBundle;

    public static void RemoveAssetBundle(string name) => Release(AssetBundlePool, new AssetBundleCacheParam(name));

    /// <summary>Null unless it is in use.</summary>
    public ICacheObject? GetCache(string poolName, string name) => Pool(poolName)?.GetCache(name);

    public ICacheObject? AddCache(string poolName, string cacheName, ICacheParam param) =>
        Pool(poolName)?.Spawn(cacheName, param);

    /// <summary>Unloads everything without users at once.</summary>
    public void CleanCache(string poolName) => Pool(poolName)?.CleanDespawn();

    public void CleanCaches()
    {
        CleanCache(TexturePool);
        CleanCache(UIPackagePool);
        CleanCache(SkeletonDataAssetPool);
    }

    /// <summary>Called when the player has chosen another language.</summary>
    public void CleanLanguageCaches() => CleanCache(ConstUIPackagePool);

    protected override void OnInit()
    {
        InitConstCaches();
        InitCaches();
    }

    private static void InitConstCaches()
    {
        Create(ConstUIPackagePool, new UIPackageCachePool(ConstUIPackageCache));
        Create(AssetBundlePool, new AssetBundleCachePool(AssetBundleCache));
        Create(AvatarTexturePool, new AvatarTextureCachePool(AvatarTextureCache));
    }

    private static void InitCaches()
    {
        Create(TexturePool, new TextureCachePool(TextureCache));
        Create(UIPackagePool, new UIPackageCachePool(UIPackageCache));
        Create(SkeletonDataAssetPool, new SkeletonDataAssetCachePool(SkeletonDataAssetCache));
    }

    private static void Create(string poolName, CachePool cachePool)
    {
        cachePool.cullDespawned = true;
        Pools.Create(poolName).CreateCachePool(cachePool);
    }

    /// <summary>Null at the program's end, when the pools may be gone before their users.</summary>
    private static SpawnCachePool? Pool(string poolName) => Pools.ContainsKey(poolName) ? Pools[poolName] : null;

    private static void Release(string poolName, ICacheParam param) => Pool(poolName)?.Despawn(param);

    private static UIPackageCacheParam Package(string name, Action? callback) => new(name, callback == null ? null : _ => callback());
}
