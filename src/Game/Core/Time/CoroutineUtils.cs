namespace Game.Core;

/// <summary>Runs routines for objects that are no components. It survives all scene changes.</summary>
public sealed class CoroutineUtils : Component
{
    private static readonly Lock syncRoot = new();
    private static CoroutineUtils? _instance;

    public static CoroutineUtils Instance
    {
        get
        {
            lock (syncRoot)
            {
                if (!_instance.IsAlive())
                    _instance = new SceneObject("[FileUtils]") { Persistent = true }.Add<CoroutineUtils>();
                return _instance;
            }
        }
    }
}
