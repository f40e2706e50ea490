using System.Collections;
using LoadingUI;
using Screen = Engine.Window.Screen;

namespace Game.App;

/// <summary>
/// The start, from the first frame to the main screen. <see cref="GoThroughPhases"/> tells it from top to bottom: what happens, and what is switched
/// so that the player waits less. A figure says how many milliseconds longer he would wait without that line; with all of them he waits two seconds.
/// </summary>
public sealed class StartController : Component
{
    /// <summary>Length of the opening animation in seconds.</summary>
    private const float MovingTime = 0.45f;

    private Func<PendingResult<ServerStart>> startServer = null!;

    private Func<PendingResult<ServerStart>>? startOwn;

    /// <summary>The loading's current step; null while there is no loading window.</summary>
    private static LoadingStep? Step =>
        (UIRoot.Instance.Children.OfType<LoadingWindow>().FirstOrDefault()?.Content as LoadingNode)?.loadingStep;

    /// <param name="startServer">Gives the game the server's address. Called again after a failure.</param>
    /// <param name="startOwn">The same for this machine's server, if the first is another's: that one may be switched off for days.</param>
    public static void Register(Func<PendingResult<ServerStart>> startServer, Func<PendingResult<ServerStart>>? startOwn = null) =>
        SceneLoader.Register((int)SceneName.Start, nameof(SceneName.Start), () =>
        {
            var start = new SceneObject(nameof(StartController)) { Persistent = true }.Add<StartController>();
            (start.startServer, start.startOwn) = (startServer, startOwn);
        });

    protected override void OnStarted()
    {
        if (PackageCheck.FindDamage(Folders.PackagedPath) is { } file)
        {
            Log.Error($"{file} is missing or damaged; the game has to be installed again");
            UIRoot.Instance.AddChild(CannotStartScreen.ForContent(file));
            return;
        }

        // An older game would drop what it doesn't know of a newer one's save.
        if (UserDefaults.StringFromUserDefaults(CommonConfig.AppVersionKey) is { } version && VersionUtils.CompareAppVersion(version))
        {
            Log.Warning($"version {version} has written the saved game in {Folders.PersistentPath}, and this is {Device.AppVersion}");
            UIRoot.Instance.AddChild(CannotStartScreen.ForNewerSave(Folders.PersistentPath, version));
            return;
        }

        StartRoutine(GoThroughPhases());
    }

    private IEnumerator GoThroughPhases()
    {
        // 1. The window opens. Beside it, another thread makes the first frame, with the game's name in it.
        CodeAhead.Begin("window"); // 170, together with the other two
        Owner.Add<GameName>();
        yield return null; // until the end of this frame
        yield return null; // the next one begins when the picture is shown

        // 2. The player sees the name, which moves. Other threads start the server and read the configuration.
        CodeAhead.Begin("name");
        GarbagePause.Begin(); // 115
        var shownFirst = FirstMoment.Note;
        var server = startServer();
        var config = ConfigLoading.RunBeside(); // 275
        MainThread.InBackground(PackUpload.Rehearse); // the first upload would hold a frame of the fight
        yield return Wait.Real(MovingTime);

        // 3. The name stands still, so nobody notices long frames. What the main screen shows first is read.
        Screen.IsHurried = true; // 135
        FirstMoment.Begin(shownFirst); // 175
        yield return config;
        CodeAhead.Begin("main-screen");
        yield return AwaitServer(server);

        // 4. Behind the name, the loading goes from step to step: see LoadingNode.
        SceneLoader.Load(nameof(SceneName.Loading));
        while (Step != LoadingStep.StepReplaceScene)
            yield return null;

        // 5. The main scene comes a tenth of a second later. What is collected until then won't hold up its building.
        GarbagePause.End();
        GarbagePause.Begin();
        while (Step != null)
            yield return null;

        // 6. The main screen has taken the place of the loading window, and is seen as soon as its pictures are there.
        Screen.IsHurried = false;
        do
            yield return null;
        while (UIPackages.MissedPicture);
        GarbagePause.End();
        CodeAhead.End();
        Owner.Destroy();
    }

    /// <summary>Ends when the server runs. If it can't start, the player reads why and may try again.</summary>
    private IEnumerator AwaitServer(PendingResult<ServerStart> attempt)
    {
        yield return attempt;
        var server = attempt.Result ?? new ServerStart(false, ServerStart.UnknownTrouble);
        if (server.Trouble == null)
            yield break;

        var answer = new PendingOperation();
        Tell(server, answer.Finish);
        yield return answer;
        if (!server.IsRunning)
            yield return AwaitServer(startServer());
    }

    private void Tell(ServerStart server, Action goOn)
    {
        SettingManager.Instance.Initialize();
        SettingManager.Instance.StartServices();
        SettingManager.Instance.AddCommonPackage();
        var title = LocalizedUtils.StringForKey("提示");
        var text = $"{LocalizedUtils.StringForKey(server.Trouble)}\n{Markup.Escape(server.Place)}";
        var (otherWay, itsName) = startOwn == null ? (Global.Instance.quitApplication, "退出游戏") : ((Action)PlayHere, "先在本机玩");
        PopupManager.Instance.ShowWindow(server.IsRunning
            ? new SimpleAlertWindow(title, text, goOn)
            : new SimpleAlertWindow(
                title, text, SimpleAlertWindowType.ConfirmBtn, goOn, otherWay, LocalizedUtils.StringForKey("重试"), LocalizedUtils.StringForKey(itsName)));

        void PlayHere()
        {
            (startServer, startOwn) = (startOwn, null);
            goOn();
        }
    }
}
