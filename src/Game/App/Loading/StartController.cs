using System.Collections;
using StartUI;

namespace Game.App;

/// <summary>The start scene: shows the game's name for a second while the program loads.</summary>
public sealed class StartController : Component
{
    public const string PackageName = "StartUI";

    private const float Duration = 1;

    /// <summary>Length of the opening animation in seconds. Work that would delay frames waits until it has ended.</summary>
    private const float MovingTime = 0.45f;

    private UIComponent? screen;
    private Func<PendingResult<ServerStart>> startServer = null!;

    /// <param name="startServer">Gives the game the server's address. Called again after a failure.</param>
    public static void Register(Func<PendingResult<ServerStart>> startServer) => SceneLoader.Register(
        (int)SceneName.Start, nameof(SceneName.Start),
        () => new SceneObject(nameof(StartController)).Add<StartController>().startServer = startServer);

    protected override void OnStarted()
    {
        if (PackageCheck.FindDamage(Folders.PackagedPath) is { } file)
        {
            Log.Error($"{file} is missing or damaged; the game has to be installed again");
            UIRoot.Instance.AddChild(CannotStartScreen.ForContent(file));
            return;
        }

        CacheManager.AddPackage(PackageName);
        StartUIBinder.BindAll();
        screen = UIRoot.Instance.ShowScreen(PackageName, nameof(StartNode));
        CoroutineUtils.Instance.StartRoutine(Prepare());
        StartRoutine(AwaitServer());
    }

    protected override void OnDestroyed()
    {
        screen?.Dispose();
        CacheManager.RemovePackage(PackageName);
    }

    private static IEnumerator Prepare()
    {
        yield return Wait.Real(MovingTime);
        Engine.Window.Screen.IsHurried = true;
        FirstMoment.Begin();
        yield return ConfigLoading.Run();
        Engine.Window.Screen.IsHurried = false;
    }

    private static void Leave() => SceneLoader.Load(nameof(SceneName.Loading));

    private IEnumerator AwaitServer()
    {
        yield return null; // until the end of this frame
        yield return null; // the first picture comes first
        var attempt = startServer();
        yield return Wait.Real(Duration);
        attempt.WhenDone(GoOn);
    }

    private void GoOn(ServerStart? server)
    {
        server ??= new ServerStart(false, ServerStart.UnknownTrouble);
        if (server.Trouble == null)
        {
            Leave();
            return;
        }

        SettingManager.Instance.Initialize();
        SettingManager.Instance.AddCommonPackage();
        var title = LocalizedUtils.StringForKey("提示");
        var text = $"{LocalizedUtils.StringForKey(server.Trouble)}\n{Markup.Escape(server.Place)}";
        PopupManager.Instance.ShowWindow(server.IsRunning
            ? new SimpleAlertWindow(title, text, Leave)
            : new SimpleAlertWindow(
                title, text, SimpleAlertWindowType.ConfirmBtn, () => startServer().WhenDone(GoOn),
                Global.Instance.quitApplication, LocalizedUtils.StringForKey("重试"), LocalizedUtils.StringForKey("退出游戏")));
    }
}
