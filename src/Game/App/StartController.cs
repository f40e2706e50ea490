/*
 * Runs the start scene. Register ties the scene to a factory that builds the component and gives
 * it the pending operation. The component loads its UI package, shows the screen, and moves on to
 * the loading scene when both the delay and the operation are over.
 */
using Engine;
using Engine.Scenes;
using Engine.UI;
using Game.UI;
using StartUI;

namespace Game.App;

/// <summary>The start scene: the game's name for a second, while the program gets ready behind it.</summary>
public sealed class StartController : Component
{
    public const string PackageName = "StartUI";

    private const float Duration = 1;

    private UIComponent? screen;
    /// <summary>
    /// Assigned by the factory once Add has returned.
    /// </summary>
    private PendingOperation ready = null!;

    /// <param name="ready">What the loading needs: the server's address.</param>
    public static void Register(PendingOperation ready) => SceneLoader.Register(
        (int)SceneName.Start, nameof(SceneName.Start), () => new SceneObject(nameof(StartController)).Add<StartController>().ready = ready);

    protected override void OnCreated() => CacheManager.AddPackage(PackageName);

    protected override void OnStarted()
    {
        StartUIBinder.BindAll();
        screen = UIRoot.Instance.ShowScreen(PackageName, nameof(StartNode));
        // The delay runs on the screen, so without one only the operation is awaited. Otherwise
        // the wait for it begins after the second: an operation of 3 seconds leaves after 3, one
        // of 0.2 after 1.
        if (screen == null)
            ready.WhenDone(Leave);
        else
            UIAction.runDelayAction(screen, Duration, () => ready.WhenDone(Leave));
    }

    protected override void OnDestroyed()
    {
        // The screen goes before the package that it was made from.
        screen?.Dispose();
        CacheManager.RemovePackage(PackageName);
    }

    private static void Leave() => SceneLoader.Load(nameof(SceneName.Loading));
}
