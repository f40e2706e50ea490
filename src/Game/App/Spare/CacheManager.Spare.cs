/*
 * Offers shortcuts for lasting UI packages, skeleton data and avatar textures, each tied to its
 * own pool. Entries are added through AddCache and given back through Release, which gets a new
 * parameter object built from the name, so both calls must use the same name. AddNTexture goes
 * past the pools and loads from the file each time.
 */
namespace Game.App;

partial class CacheManager
{
    /// <summary>Loads a package that stays through all scenes.</summary>
    public static void AddConstPackage(string name, Action? callback = null) =>
        Instance.AddCache(ConstUIPackagePool, ConstUIPackageCache, Package(name, callback));

    public static void RemoveConstPackage(string name) => Release(ConstUIPackagePool, new UIPackageCacheParam(name));

    /// <summary>
    /// Only looks into the pool and loads nothing; null if the entry is missing or of another type.
    /// </summary>
    public static SkeletonData? GetSkeletonDataAsset(string name) =>
        (Instance.GetCache(SkeletonDataAssetPool, name) as SkeletonDataAssetCacheObject)?.SkeletonDataAsset;

    public static AvatarTextureCacheObject? AddAvatarTexture(string name) =>
        Instance.AddCache(AvatarTexturePool, AvatarTextureCache, new AvatarTextureCacheParam(name)) as AvatarTextureCacheObject;

    public static void RemoveAvatarTexture(string name) => Release(AvatarTexturePool, new AvatarTextureCacheParam(name));

    /// <summary>A picture that no other caller shares.</summary>
    public static Picture? AddNTexture(string name) =>
        FileUtils.Instance.LoadFromFile<Texture>(name) is { } texture ? new Picture(texture) : null;

    /// <summary>
    /// Does the same as the static Release, for callers that hold an instance.
    /// </summary>
    public void RemoveCache(string poolName, ICacheParam param) => Release(poolName, param);
}
