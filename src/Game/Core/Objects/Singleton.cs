namespace Game.Core;

/// <summary>
/// A service as a component that exists once: found in the scene, or created on first use on an object of its
/// own that survives all scene changes.
/// </summary>
public abstract class Singleton<T> : Component where T : Singleton<T>, new()
{
    private static readonly Lock syncRoot = new();
    private static PerRun<T> instance;
    private static PerRun<bool> isShuttingDown;

    /// <summary>Null once the program is quitting.</summary>
    public static T Instance
    {
        get
        {
            if (isShuttingDown.Value || GameLoop.HasQuit && !instance.Value.IsAlive())
            {
                Log.Info($"[Singleton] Instance '{typeof(T).FullName}' already destroyed. Returning null."); // usual while the program ends
                return null!;
            }

            lock (syncRoot)
            {
                if (!instance.Value.IsAlive())
                    instance.Value = SceneObject.FindFirst<T>() ?? new SceneObject(typeof(T).Name).Add<T>();
                return instance.Value!;
            }
        }
    }

    protected override void OnCreated()
    {
        if (instance.Value.IsAlive())
        {
            Owner.Destroy();
            return;
        }

        instance.Value = (T)this;
        Owner.Persistent = true;
    }

    protected override void OnAppQuit() => isShuttingDown.Value = true;

    protected override void OnDestroyed()
    {
        if (instance.Value == this) // the end of a second copy is not the end of the service
            isShuttingDown.Value = true;
    }
}
