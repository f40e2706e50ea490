namespace Game.Core;

/// <summary>
/// A service as a component that exists once: found in the scene, or created on first use on an object of its
/// own that survives all scene changes.
/// </summary>
public abstract class Singleton<T> : Component where T : Singleton<T>, new()
{
    private static readonly Lock syncRoot = new();
    private static T? instance;
    private static bool isShuttingDown;
    private static int run;

    /// <summary>Null once the program is quitting.</summary>
    public static T Instance
    {
        get
        {
            ForgetEarlierRun();
            if (isShuttingDown || GameLoop.HasQuit && !instance.IsAlive())
            {
                Log.Info($"[Singleton] Instance '{typeof(T).FullName}' already destroyed. Returning null."); // usual while the program ends
                return null!;
            }

            lock (syncRoot)
            {
                if (!instance.IsAlive())
                    instance = SceneObject.FindFirst<T>() ?? new SceneObject(typeof(T).Name).Add<T>();
                return instance;
            }
        }
    }

    protected override void OnCreated()
    {
        ForgetEarlierRun();
        if (instance.IsAlive())
        {
            Owner.Destroy();
            return;
        }

        instance = (T)this;
        Owner.Persistent = true;
    }

    protected override void OnAppQuit() => isShuttingDown = true;

    protected override void OnDestroyed()
    {
        if (instance == this) // the end of a second copy is not the end of the service
            isShuttingDown = true;
    }

    private static void ForgetEarlierRun()
    {
        if (run == GameLoop.Run)
            return;

        run = GameLoop.Run;
        instance = null;
        isShuttingDown = false;
    }
}
