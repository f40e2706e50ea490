namespace Game.App;

/// <param name="Callback">With a callback, the package is loaded in the background; without, at once.</param>
public record struct UIPackageCacheParam(string Name, LoaderCallback? Callback = null) : ICacheParam;

public sealed class UIPackageCachePool(string name) : CachePool(name)
{
    protected override ICacheObject CreateCacheObject(ICacheParam? param) => new UIPackageCacheObject(param?.Name ?? "");
}

/// <summary>A cached UI package. It is loaded for its first user and unloaded with its last one, without waiting to be culled.</summary>
public sealed class UIPackageCacheObject(string name) : ICacheObject
{
    /// <summary>Its name in <see cref="UIPackages"/>; null unless this object has added it there.</summary>
    private string? _package;

    private bool wanted;
    private bool underWay;

    public override ICacheParam Param => new UIPackageCacheParam(name);

    public override string Name => name;

    private string FileName => $"{name}_fui.bytes";

    public override void OnSpawn(ICacheParam param) => Load(param);

    public override void OnDespawn() => Unload();

    public override void AddParam(ICacheParam param)
    {
        if (!Loaded && param.Callback == null)
            Load(param); // without a callback the caller needs the package at once
        else
            base.AddParam(param);
    }

    public override void Load(ICacheParam? param)
    {
        wanted = true;
        var callback = param?.Callback;
        if (UIPackages.IsLoaded(name)) // another pool or a preview has loaded it
        {
            Arrive(null, callback);
        }
        else if (callback == null)
        {
            Arrive(FileUtils.Instance.LoadBundleFromFile(FileName), null);
        }
        else if (underWay)
        {
            base.AddParam(param!);
        }
        else
        {
            underWay = true;
            FileUtils.Instance.LoadBundleFromFileAsync(FileName, bundle =>
            {
                underWay = false;
                Arrive(bundle, callback);
            });
        }
    }

    public override void Unload()
    {
        Loaded = wanted = false;
        if (_package == null)
            return;

        CacheUtils.Instance.removePackageSprite(_package);
        UIPackages.Remove(_package);
        _package = null;
    }

    /// <summary>The callbacks are called even if the package can't be opened: their windows would hang otherwise.</summary>
    private void Arrive(AssetFile? bundle, LoaderCallback? callback)
    {
        // The requesting user may have gone meanwhile, and somebody else may have loaded the package.
        if (bundle != null && wanted && !UIPackages.IsLoaded(name) && UIPackages.Add(bundle) is { } package)
            _package = package;
        else
            bundle?.Close();

        Loaded = wanted;
        ExecuteCallback();
        callback?.Invoke(null);
    }
}
