namespace Game.Core;

/// <summary>
/// A service that exists once: created on first use and kept for the whole run. <see cref="OnInit"/> may use other services,
/// but not its own <see cref="Instance"/>, which does not exist yet.
/// </summary>
public abstract class SingletonData<T> where T : SingletonData<T>, new()
{
    private static readonly Lock syncRoot = new();
    private static PerRun<T> instance;

    protected SingletonData()
    {
        Log.Info("init " + typeof(T).FullName);
        OnInit();
    }

    public static T Instance
    {
        get
        {
            lock (syncRoot)
                return instance.Value ??= new T();
        }
    }

    protected abstract void OnInit();
}
