using System.Collections;
using StartUI;

namespace Game.App;

/// <summary>The start scene: the game's name for a second, while the program gets ready behind it.</summary>
public sealed class StartController : Component
{
    public const string PackageName = "StartUI";

    private const float Duration = 1;

    /// <summary>Seconds until the picture stands still. Then nobody sees that the program works.</summary>
    private const float MovingTime = 0.45f;

    private UIComponent? screen;
    private PendingOperation ready = null!;

    /// <param name="ready">What the loading needs: the server's address.</param>
    public static void Register(PendingOperation ready) => SceneLoader.Register(
        (int)SceneName.Start, nameof(SceneName.Start), () => new SceneObject(nameof(StartController)).Add<StartController>().ready = ready);

    protected override void OnCreated() => CacheManager.AddPackage(PackageName);

    protected override void OnStarted()
    {
        CoroutineUtils.Instance.StartRoutine(Prepare());
        StartUIBinder.BindAll();
        screen = UIRoot.Instance.ShowScreen(PackageName, nameof(StartNode));
        if (screen == null)
            ready.WhenDone(Leave);
        else
            UIAction.runDelayAction(screen, Duration, () => ready.WhenDone(Leave));
    }

    protected override void OnDestroyed()
    {
        screen?.Dispose();
        CacheManager.RemovePackage(PackageName);
    }

    private static IEnumerator Prepare()
    {
        yield return Wait.Real(MovingTime);
        yield return ConfigLoading.Run();
    }

    private static void Leave() => SceneLoader.Load(nameof(SceneName.Loading));
}
