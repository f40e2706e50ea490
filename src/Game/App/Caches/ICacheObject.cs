namespace Game.App;

/// <summary>Called when an asset is loaded. The asset itself is not passed: its user gets it by name.</summary>
public delegate void LoaderCallback(object? loaded);

/// <summary>A request for an asset. Only the name distinguishes two assets; the other values are taken from the first request.</summary>
public interface ICacheParam
{
    string Name { get; set; }

    LoaderCallback? Callback { get; set; }
}

/// <summary>An asset in a cache, with the number of its users and the callbacks that wait for it.</summary>
public abstract class ICacheObject
{
    private readonly List<LoaderCallback> _callbacks = [];

    public bool Loaded { get; protected set; }

    public int RetainCount { get; set; }

    public abstract ICacheParam Param { get; }

    /// <summary>A member of its own, because pools search by it all the time and <see cref="Param"/> creates a copy.</summary>
    public abstract string Name { get; }

    /// <param name="param">Null for an object that is created ahead of its use.</param>
    public abstract void Load(ICacheParam? param);

    public abstract void Unload();

    /// <summary>Adds a user. His callback is called when the asset is loaded, at once if it already is.</summary>
    public virtual void AddParam(ICacheParam param)
    {
        if (param.Callback is { } callback)
            _callbacks.Add(callback);
        if (Loaded)
            ExecuteCallback();
    }

    /// <summary>Called for the first user, or the first after a time without any.</summary>
    public virtual void OnSpawn(ICacheParam param) => AddParam(param);

    /// <summary>Called when the last user has gone.</summary>
    public virtual void OnDespawn() { }

    public void ExecuteCallback()
    {
        // A callback may request this asset again.
        while (_callbacks is [var first, ..])
        {
            _callbacks.RemoveAt(0);
            Guard.Run(() => first(null), "waiting for an asset");
        }
    }
}

/// <summary>An asset that stores its request.</summary>
public abstract class CacheObject<TParam> : ICacheObject where TParam : struct, ICacheParam
{
    protected TParam _param;

    public sealed override ICacheParam Param => _param;

    public sealed override string Name => _param.Name ?? "";

    public sealed override void Load(ICacheParam? param)
    {
        if (param is not TParam asked)
            return;

        _param = asked;
        _param.Callback = null; // it is called once, and must not keep its owner alive
        Fetch();
    }

    /// <summary>Loads the asset of <see cref="_param"/>.</summary>
    protected abstract void Fetch();
}
