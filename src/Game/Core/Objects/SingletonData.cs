namespace Game.Core;

/// <summary>
/// A service that exists once: created on first use and kept for the whole run. <see cref="OnInit"/> may use other services,
/// but not its own <see cref="Instance"/>, which does not exist yet.
/// </summary>
public abstract class SingletonData<T> where T : SingletonData<T>, new()
{
    private static readonly Lock syncRoot = new();
    private static T? _instance;
    private static int run;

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
            {
                if (_instance == null || run != GameLoop.Run)
                {
                    _instance = new T();
                    run = GameLoop.Run;
                }

                return _instance;
            }
        }
    }

    protected abstract void OnInit();
}
