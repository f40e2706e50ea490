/*
 * Lists the pools by name and takes in objects that were not created by them.
 */
namespace Game.App;

partial class SpawnCachePool
{
    /// <summary>
    /// Built anew on each read, so changing the result does not change the pools. Nameless pools
    /// are left out; two with the same name would make ToDictionary throw.
    /// </summary>
    public Dictionary<string, CachePool> cachePools =>
        _cachePools.Where(static pool => pool.name != null).ToDictionary(static pool => pool.name!);

    /// <summary>Adds an object that was created elsewhere, with its users.</summary>
    public void Add(ICacheObject instance, string cacheName, bool despawn)
    {
        if (GetCachePool(cacheName) is not { } pool)
        {
            Log.Error($"CacheSpawnPool {poolName}: there is no CachePool {cacheName}");
            return;
        }

        pool.AddUnpooled(instance, despawn);
        Say($"Adding previously unpooled instance {instance.Name}");
        // _spawned lists objects in use, so a despawned one is handed to its CachePool only.
        if (!despawn)
            _spawned.Add(instance);
    }

    public void CopyTo(ICacheObject[] array, int index) => _spawned.CopyTo(array, index);
}
