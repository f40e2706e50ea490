using System.Collections;
using System.Text;

namespace Game.App;

/// <summary>
/// The cached assets of one kind: those in use, and those without users, which are kept for a while in case they are needed again.
/// </summary>
public abstract partial class CachePool(string name)
{
    private List<ICacheObject> _spawned = [];

    /// <summary>The oldest first.</summary>
    private List<ICacheObject> _despawned = [];

    private bool _logMessages;

    public string? name { get; private set; } = name;

    /// <summary>Number of objects that are created ahead of their use.</summary>
    public int preloadAmount { get; set; }

    /// <summary>Whether they are created gradually, in <see cref="preloadFrames"/> batches after <see cref="preloadDelay"/> seconds.</summary>
    public bool preloadTime { get; set; }

    public int preloadFrames { get; set; } = 2;

    public float preloadDelay { get; set; }

    public bool preloaded { get; set; }

    /// <summary>Whether unused objects are unloaded while the pool holds more than <see cref="cullAbove"/>.</summary>
    public bool cullDespawned { get; set; }

    public int cullAbove { get; set; }

    /// <summary>Real seconds between two passes.</summary>
    public int cullDelay { get; set; } = 30;

    public int cullMaxPerPass { get; set; } = 30;

    public bool cullingActive { get; private set; }

    public bool forceLoggingSilent { get; set; }

    public bool logMessages
    {
        get => !forceLoggingSilent && (_logMessages || cacheSpawnPool is { logMessages: true });
        set => _logMessages = value;
    }

    public SpawnCachePool? cacheSpawnPool { get; internal set; }

    public List<ICacheObject> spawned => [.. _spawned];

    public List<ICacheObject> despawned => [.. _despawned];

    public int totalCount => _spawned.Count + _despawned.Count;

    private string Title => $"CacheSpawnPool {cacheSpawnPool?.poolName} ({name})";

    /// <param name="taken">Gets the object before the object gets its user.</param>
    public ICacheObject SpawnInstance(ICacheParam param, Action<ICacheObject>? taken = null)
    {
        if (Named(_despawned, param.Name) is { } inst)
        {
            _despawned.Remove(inst);
            _spawned.Add(inst);
            Say($"respawning '{inst.Name}'.");
        }
        else
        {
            inst = SpawnNew(param);
        }

        taken?.Invoke(inst);
        inst.OnSpawn(param);
        return inst;
    }

    public ICacheObject SpawnNew(ICacheParam? param)
    {
        var inst = CreateCacheObject(param);
        _spawned.Add(inst);
        Say($"Spawned new instance '{param?.Name}'.");
        return inst;
    }

    public bool DespawnInstance(ICacheObject inst)
    {
        Say($"Despawning '{inst.Name}'");
        _spawned.Remove(inst);
        _despawned.Add(inst);
        inst.OnDespawn();
        if (cullDespawned && !cullingActive && totalCount > cullAbove && cacheSpawnPool != null)
        {
            cullingActive = true;
            cacheSpawnPool.StartRoutine(CullDespawned());
        }

        return true;
    }

    public bool Contains(ICacheObject inst) => _spawned.Contains(inst) || _despawned.Contains(inst);

    /// <summary>Unloads all unused objects at once.</summary>
    public void CleanDespawn()
    {
        while (_despawned.Count > 0)
            UnloadOldest();
    }

    /// <summary>Unloads everything, in use or not.</summary>
    public void SelfDestruct()
    {
        (name, cacheSpawnPool) = (null, null);
        CleanDespawn();
        foreach (var inst in spawned)
            inst.Unload();
        inspectorInstanceConstructor();
    }

    /// <summary>Drops all objects without unloading them.</summary>
    public void inspectorInstanceConstructor() => (_spawned, _despawned) = ([], []);

    public void PreloadInstances()
    {
        if (preloaded)
        {
            Log.Info($"{Title}: already preloaded, it must not be preloaded twice.");
            return;
        }

        if (name == null)
        {
            Log.Error($"{Title}: name cannot be null.");
            return;
        }

        if (cullDespawned && cullAbove < preloadAmount)
            Log.Warning($"{Title}: cullAbove is below preloadAmount, so culling will start at once.");
        if (!preloadTime)
        {
            while (totalCount < preloadAmount)
                MakeAhead();
            return;
        }

        if (preloadAmount < preloadFrames)
        {
            Log.Warning($"{Title}: there are more preloadFrames than objects to preload.");
            preloadFrames = preloadAmount;
        }

        cacheSpawnPool?.StartRoutine(PreloadOverTime());
    }

    public IEnumerator PreloadOverTime()
    {
        yield return Wait.Real(preloadDelay);
        var amount = preloadAmount - totalCount;
        for (var batch = 1; batch <= preloadFrames && totalCount <= preloadAmount; batch++)
        {
            for (var left = amount / preloadFrames + (batch == preloadFrames ? amount % preloadFrames : 0); left > 0; left--)
            {
                MakeAhead();
                yield return null;
            }
        }
    }

    public IEnumerator CullDespawned()
    {
        try
        {
            Say($"CULLING TRIGGERED! Waiting {cullDelay}sec to begin checking for despawns...");
            yield return Wait.Real(cullDelay);
            while (totalCount > cullAbove)
            {
                yield return CullOnce();
                yield return Wait.Real(cullDelay);
            }

            Say("CULLING FINISHED! Stopping");
        }
        finally
        {
            cullingActive = false; // also when it is stopped, or nothing would ever be culled again
        }
    }

    public override string ToString()
    {
        var text = new StringBuilder().AppendLine($"CachePool name: {name}, totalCount: {totalCount}");
        foreach (var inst in _spawned)
            text.AppendLine($"spawned cacheObject name: {inst.Name}, retainCount: {inst.RetainCount}");
        foreach (var inst in _despawned)
            text.AppendLine($"despawned cacheObject name: {inst.Name}, retainCount: {inst.RetainCount}");
        return text.ToString();
    }

    internal static ICacheObject? Named(List<ICacheObject> objects, string name)
    {
        foreach (var inst in objects)
        {
            if (inst.Name == name)
                return inst;
        }

        return null;
    }

    internal bool IsSpawned(ICacheObject inst) => _spawned.Contains(inst);

    /// <param name="param">Null for an object that is created ahead of its use.</param>
    protected abstract ICacheObject CreateCacheObject(ICacheParam? param);

    /// <summary>Unloads one in each frame: to free the pictures of many figures at once would hold it for 5 to 10 ms.</summary>
    private IEnumerator CullOnce()
    {
        for (var i = 0; i < cullMaxPerPass && totalCount > cullAbove; i++)
        {
            if (_despawned.Count == 0)
            {
                Say($"CULLING waiting for despawn. Checking again in {cullDelay}sec");
                yield break;
            }

            UnloadOldest();
            Say($"CULLING to {cullAbove} instances. Now at {totalCount}.");
            yield return null;
        }
    }

    private void UnloadOldest()
    {
        var oldest = _despawned[0];
        _despawned.RemoveAt(0);
        oldest.Unload();
    }

    private void MakeAhead()
    {
        var wasSilent = forceLoggingSilent;
        forceLoggingSilent = true;
        DespawnInstance(SpawnNew(null));
        forceLoggingSilent = wasSilent;
    }

    private void Say(string step)
    {
        if (logMessages)
            Log.Info($"{Title}: {step}");
    }
}

/// <summary>A pool whose objects load their asset as soon as they are created.</summary>
public abstract class CachePool<TObject>(string name) : CachePool(name) where TObject : ICacheObject, new()
{
    protected override ICacheObject CreateCacheObject(ICacheParam? param)
    {
        var made = new TObject();
        made.Load(param);
        return made;
    }
}
