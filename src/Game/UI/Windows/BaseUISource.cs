namespace Game.UI;

/// <summary>The packages of a window: loaded when it opens, and released when it has closed.</summary>
public sealed class BaseUISource : IPackageSource
{
    private readonly bool _synced;
    private readonly string[] _packages;
    private Action? _callback;
    private int _packageLoadedCount;
    private bool holdsPackages;

    public BaseUISource(params string[] packages) : this(true, packages) { }

    /// <param name="synced">Loads at once; otherwise in the background, and the window opens a little later.</param>
    public BaseUISource(bool synced, params string[] packages)
    {
        _synced = synced;
        _packages = packages;
    }

    public string fileName { get; set; } = "";

    public bool loaded { get; private set; }

    public void Load(Action callback)
    {
        _callback = callback;
        loaded = false;
        _packageLoadedCount = 0;
        holdsPackages = true;
        foreach (var package in _packages)
            CacheManager.AddPackage(package, _synced ? null : PackageLoadCallback);
        if (_synced)
            Finish();
    }

    public void Cancel() { }

    /// <summary>Does nothing for a window that was never opened.</summary>
    public void RemovePackage()
    {
        if (!holdsPackages)
            return;

        loaded = holdsPackages = false;
        foreach (var package in _packages)
            CacheManager.RemovePackage(package);
    }

    private void PackageLoadCallback()
    {
        if (++_packageLoadedCount == _packages.Length)
            Finish();
    }

    private void Finish()
    {
        loaded = holdsPackages;
        _callback?.Invoke();
    }
}
