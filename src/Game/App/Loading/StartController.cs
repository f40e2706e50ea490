using System.Collections;
using StartUI;

namespace Game.App;

/// <summary>
/// The start scene: shows the game's name for a second. Behind it the program loads, and goes on to the next scenes as soon as it can.
/// </summary>
public sealed class StartController : Component
{
    public const string PackageName = "StartUI";

    private const float Duration = 1;

    /// <summary>
    /// Seconds for which the name stays longer if nothing else wants to be seen. The main screen often comes by then, and the loading window would
    /// only flash up.
    /// </summary>
    private const float Grace = 0.5f;

    /// <summary>Length of the opening animation in seconds. Work that would delay frames waits until it has ended.</summary>
    private const float MovingTime = 0.45f;

    /// <summary>Puts the name above the loading window.</summary>
    private const int NameOrder = 1;

    private UIComponent? screen;
    private Func<PendingResult<ServerStart>> startServer = null!;
    private bool isPrepared;

    /// <summary>Whether the name's second has not passed yet. The main screen waits for it.</summary>
    public static bool IsNameDue { get; private set; }

    private static bool IsIn(SceneName scene) => SceneLoader.Active?.Index == (int)scene;

    /// <param name="startServer">Gives the game the server's address. Called again after a failure.</param>
    public static void Register(Func<PendingResult<ServerStart>> startServer) => SceneLoader.Register(
        (int)SceneName.Start, nameof(SceneName.Start),
        () => new SceneObject(nameof(StartController)) { Persistent = true }.Add<StartController>().startServer = startServer);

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
        IsNameDue = true;
        StartRoutine(Show());
    }

    protected override void OnDestroyed()
    {
        IsNameDue = false;
        screen?.Dispose();
        CacheManager.RemovePackage(PackageName);
    }

    private static void Leave() => SceneLoader.Load(nameof(SceneName.Loading));

    private IEnumerator Prepare()
    {
        var config = ConfigLoading.RunBeside();
        config.WhenDone(static () => CodeAhead.Begin("main-screen"));
        yield return Wait.Real(MovingTime);
        Engine.Window.Screen.IsHurried = true;
        FirstMoment.Begin();
        yield return config;
        Engine.Window.Screen.IsHurried = false;
        isPrepared = true;
    }

    private IEnumerator Show()
    {
        yield return null; // until the end of this frame
        yield return null; // the first picture comes first
        var end = Time.SinceStart + Duration;
        GarbagePause.Begin();
        var attempt = startServer();
        CoroutineUtils.Instance.StartRoutine(Prepare()); // may take longer than the name stands
        while (!isPrepared)
            yield return null;
        attempt.WhenDone(GoOn);
        while (Time.SinceStart < end || IsIn(SceneName.Start))
            yield return null;

        IsNameDue = false;
        while ((Time.SinceStart < end + Grace || IsIn(SceneName.Education)) && UIRoot.Instance.TopWindow is LoadingWindow)
            yield return null;
        Owner.Destroy();
    }

    private void GoOn(ServerStart? server)
    {
        server ??= new ServerStart(false, ServerStart.UnknownTrouble);
        if (server.Trouble == null)
        {
            screen?.SortingOrder = NameOrder;
            Leave();
            return;
        }

        SettingManager.Instance.Initialize();
        SettingManager.Instance.StartServices();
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
