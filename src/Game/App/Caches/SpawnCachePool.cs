using System.Collections;

namespace Game.App;

/// <summary>Provides the assets of its pools by name and counts their users. As a list it contains the assets in use.</summary>
public sealed partial class SpawnCachePool : Component, IReadOnlyList<ICacheObject>
{
    private readonly List<CachePool> _cachePools = [];
    private readonly List<ICacheObject> _spawned = [];

    /// <summary>The name of its scene object without "Pool".</summary>
    public string poolName { get; private set; } = "";

    public bool logMessages { get; set; } = true;

    public int Count => _spawned.Count;

    public ICacheObject this[int index] => _spawned[index];

    /// <summary>A second pool of the same name is ignored.</summary>
    public void CreateCachePool(CachePool cachePool)
    {
        if (GetCachePool(cachePool.name) == null)
        {
            cachePool.cacheSpawnPool = this;
            _cachePools.Add(cachePool);
        }

        if (cachePool.preloaded)
            return;

        Say($"Preloading {cachePool.preloadAmount} {cachePool.name}");
        cachePool.PreloadInstances();
    }

    public CachePool? GetCachePool(string? name)
    {
        foreach (var pool in _cachePools)
        {
            if (pool.name == null)
                Log.Error($"CacheSpawnPool {poolName}: CachePool.name is null");
            else if (pool.name == name)
                return pool;
        }

        return null;
    }

    /// <summary>Returns the object of that name and counts one more user. Null if there is no such pool.</summary>
    public ICacheObject? Spawn(string cacheName, ICacheParam param)
    {
        if (GetCache(param.Name) is { } instance)
        {
            instance.RetainCount++;
            instance.AddParam(param);
            return instance;
        }

        return GetCachePool(cacheName)?.SpawnInstance(param, Enlist);
    }

    /// <summary>Removes one user. A name that is not in use is ignored.</summary>
    public void Despawn(ICacheParam param)
    {
        if (GetCache(param.Name) is not { } instance || --instance.RetainCount > 0)
            return;

        if (_cachePools.Find(pool => pool.Contains(instance)) is not { } home)
        {
            Log.Error($"CacheSpawnPool {poolName}: {param.Name} not found in CacheSpawnPool");
        }
        else if (!home.IsSpawned(instance))
        {
            Log.Error($"CacheSpawnPool {poolName}: {param.Name} has already been despawned. You cannot despawn something more than once!");
        }
        else
        {
            _spawned.Remove(instance);
            home.DespawnInstance(instance);
        }
    }

    public void Despawn(ICacheObject instance, float seconds) => StartRoutine(DespawnAfter(instance, seconds));

    /// <summary>Removes one user from each object.</summary>
    public void DespawnAll()
    {
        foreach (var instance in _spawned.ToArray())
            Despawn(instance.Param);
    }

    public bool IsSpawned(ICacheObject instance) => _spawned.Contains(instance);

    /// <summary>Null unless it is in use.</summary>
    public ICacheObject? GetCache(string name) => CachePool.Named(_spawned, name);

    /// <summary>Unloads everything without users at once, and stops planned unloading.</summary>
    public void CleanDespawn()
    {
        StopRoutines();
        foreach (var pool in _cachePools)
            pool.CleanDespawn();
    }

    public IEnumerator<ICacheObject> GetEnumerator() => _spawned.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public override string ToString() => string.Concat(_cachePools.Select(static pool => pool + Environment.NewLine));

    protected override void OnCreated()
    {
        Owner.Persistent = true;
        poolName = Owner.Name.EndsWith(SpawnPoolsDict.Ending, StringComparison.Ordinal)
            ? Owner.Name[..^SpawnPoolsDict.Ending.Length]
            : Owner.Name;
        Say("Initializing..");
        CachePoolManager.Pools.Add(this);
    }

    protected override void OnDestroyed()
    {
        Say("Destroying...");
        CachePoolManager.Pools.Remove(this);
        StopRoutines();
        _spawned.Clear();
        foreach (var pool in _cachePools)
            pool.SelfDestruct();
        _cachePools.Clear();
    }

    /// <summary>Counts the first user before his callback is called, which may release the object or request it again.</summary>
    private void Enlist(ICacheObject instance)
    {
        _spawned.Add(instance);
        instance.RetainCount = 1;
    }

    private IEnumerator DespawnAfter(ICacheObject instance, float seconds)
    {
        if (seconds > 0)
            yield return new Wait(seconds);
        Despawn(instance.Param);
    }

    private void Say(string step)
    {
        if (logMessages)
            Log.Info($"CacheSpawnPool {poolName}: {step}");
    }
}
