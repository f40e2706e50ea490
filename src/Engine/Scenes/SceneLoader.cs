namespace Engine.Scenes;

/// <summary>One of the scenes that replace each other as a whole: start, loading, game.</summary>
public sealed record Scene(int Index, string Name, Action Build);

/// <summary>
/// Knows the scenes and changes between them. A change takes effect at the start of the next frame, never inside a callback.
/// </summary>
public static class SceneLoader
{
    private static readonly SortedList<int, Scene> Known = [];
    private static (Scene Scene, PendingOperation Operation)? pending;

    /// <summary>Raised when the old scene's objects are gone and before the new ones exist.</summary>
    public static event Action<Scene>? SceneUnloaded;

    /// <summary>Raised when the new scene's objects exist.</summary>
    public static event Action<Scene>? ActiveSceneChanged;

    /// <summary>Raised after <see cref="ActiveSceneChanged"/> and before the new components' <c>OnStarted</c>.</summary>
    public static event Action<Scene>? SceneLoaded;

    /// <summary>The current scene, or the one that is being built.</summary>
    public static Scene? Active { get; private set; }

    public static void Register(int index, string name, Action build) => Known[index] = new Scene(index, name, build);

    public static PendingOperation Load(string name) => Request(Known.Values.FirstOrDefault(scene => scene.Name == name), name);

    public static PendingOperation LoadAsync(int index) => Request(Known.GetValueOrDefault(index), index.ToString());

    /// <summary>Frees unused assets; ends one frame later.</summary>
    public static PendingOperation UnloadUnusedAssets()
    {
        var operation = new PendingOperation();
        MainThread.Post(operation.Finish);
        return operation;
    }

    internal static void ReplacePending()
    {
        if (pending is not var (scene, operation))
            return;

        pending = null;
        var old = Active;
        foreach (var root in SceneObject.RootsNow())
        {
            if (!root.Persistent)
                root.DestroyNow();
        }

        if (old != null)
            Raise(SceneUnloaded, old);
        Active = scene;
        Time.Scale = 1; // a paused battle must not freeze the scene that follows it
        Guard.Run(scene.Build, $"building the scene '{scene.Name}'");
        Raise(ActiveSceneChanged, scene);
        Raise(SceneLoaded, scene);
        operation.Finish();
    }

    internal static void DestroyEverything()
    {
        foreach (var root in SceneObject.RootsNow())
            root.DestroyNow();
        SceneObject.DestroyMarked();
    }

    internal static void Reset()
    {
        DestroyEverything();
        Known.Clear();
        pending = null;
        Active = null;
        SceneUnloaded = ActiveSceneChanged = SceneLoaded = null;
    }

    private static PendingOperation Request(Scene? scene, string asked)
    {
        var operation = new PendingOperation();
        if (scene == null)
        {
            Log.Error($"there is no scene '{asked}'");
            operation.Finish();
            return operation;
        }

        pending?.Operation.Finish();
        pending = (scene, operation);
        return operation;
    }

    private static void Raise(Action<Scene>? news, Scene scene)
    {
        foreach (var listener in news?.GetInvocationList() ?? [])
            Guard.Run((Action<Scene>)listener, scene, $"news of the scene '{scene.Name}'");
    }
}
