namespace Game.App;

/// <summary>Hears that something is there. What was loaded is not passed: its user asks for it by name.</summary>
public delegate void LoaderCallback(object? loaded);

/// <summary>What somebody asks a cache for. Only the name tells two things apart; for the rest, the first who asked decides.</summary>
public interface ICacheParam
{
    string Name { get; set; }

    LoaderCallback? Callback { get; set; }
}

/// <summary>One asset in a cache, with the number of its users and those who wait for it.</summary>
public abstract class ICacheObject
{
    private readonly List<LoaderCallback> _callbacks = [];

    public bool Loaded { get; protected set; }

    public int RetainCount { get; set; }

    public abstract ICacheParam Param { get; }

    /// <summary>Pools search by it all the time, and <see cref="Param"/> makes a copy.</summary>
    public abstract string Name { get; }

    /// <param name="param">None for an object that is made ahead of its use.</param>
    public abstract void Load(ICacheParam? param);

    public abstract void Unload();

    /// <summary>One more user. He is called when the asset is there, at once if it is already.</summary>
    public virtual void AddParam(ICacheParam param)
    {
        if (param.Callback is { } callback)
            _callbacks.Add(callback);
        if (Loaded)
            ExecuteCallback();
    }

    /// <summary>The first user, or the first after a time without any.</summary>
    public virtual void OnSpawn(ICacheParam param) => AddParam(param);

    /// <summary>The last user has gone.</summary>
    public virtual void OnDespawn() { }

    public void ExecuteCallback()
    {
        // Whoever is called may ask for this very asset again.
        while (_callbacks is [var first, ..])
        {
            _callbacks.RemoveAt(0);
            Guard.Run(() => first(null), "waiting for an asset");
        }
    }
}

/// <summary>An asset that remembers how it was asked for.</summary>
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

    /// <summary>Reads what <see cref="_param"/> names.</summary>
    protected abstract void Fetch();
}
