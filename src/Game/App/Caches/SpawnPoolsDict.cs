namespace Game.App;

public static class CachePoolManager
{
    public static readonly SpawnPoolsDict Pools = new();
}

/// <summary>All pools of assets by name. A pool is added when it is created and removed when it is destroyed.</summary>
public sealed partial class SpawnPoolsDict
{
    /// <summary>The suffix of a pool's scene object.</summary>
    internal const string Ending = "Pool";

    private readonly Dictionary<string, Action<SpawnCachePool>> onCreatedDelegates = [];
    private readonly Dictionary<string, SpawnCachePool> _pools = [];

    /// <exception cref="KeyNotFoundException">Lists the existing pools.</exception>
    public SpawnCachePool this[string poolName] => _pools.GetValueOrDefault(poolName)
        ?? throw new KeyNotFoundException($"A Pool with the name '{poolName}' not found. {Environment.NewLine}Pools={this}");

    public SpawnCachePool Create(string poolName) => new SceneObject(poolName + Ending).Add<SpawnCachePool>();

    public bool ContainsKey(string poolName) => _pools.ContainsKey(poolName);

    public void Add(SpawnCachePool spawnPool)
    {
        if (_pools.TryAdd(spawnPool.poolName, spawnPool))
            onCreatedDelegates.GetValueOrDefault(spawnPool.poolName)?.Invoke(spawnPool);
        else
            Log.Error($"A pool with the name '{spawnPool.poolName}' already exists.");
    }

    public bool Remove(SpawnCachePool spawnPool)
    {
        if (_pools.GetValueOrDefault(spawnPool.poolName) == spawnPool)
            return _pools.Remove(spawnPool.poolName);

        Log.Error($"The pool '{spawnPool.poolName}' cannot be removed: it is not registered.");
        return false;
    }

    public override string ToString() => string.Concat(_pools.Values.Select(static pool => pool + Environment.NewLine));
}
