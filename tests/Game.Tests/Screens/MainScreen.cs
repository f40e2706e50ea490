/*
 * Builds the real main screen for a test and gives it simulated frames, touches and keys. The
 * constructor sets up a fresh loop, folder and clock, loads the configuration, and then loads the
 * scene that Main and Fight read from. Time passes only through Play and PlayUntil, so an input
 * has no effect until frames are played. Errors from the log are collected and left for the test
 * to check. Dispose undoes the shared state, which would otherwise reach the next test.
 */
using System.Runtime.CompilerServices;
using EducationUI;
using Engine.Window;

namespace Game.Tests.Screens;

/// <summary>The whole main screen with the game's own content, as a new player sees it. Fingers and keys act as they do in the window.</summary>
public abstract class MainScreen : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("main").FullName;
    private readonly List<string> errors = [];

    protected MainScreen()
    {
        GameLoop.Reset();
        Folders.Use(folder, null);
        Time.LetFramesDriveTheClock(DateTimeOffset.UnixEpoch);
        // Listens before anything is loaded, so that errors during the setup are collected too.
        Log.Written += Listen;
        PackageBinders.BindAll();
        DatabaseManager.Instance.setSecretSourceKey("player");
        NTPManager.Instance.UseOwnClock();
        var modules = ModuleManager.Instance;
        // This has to come first, as the loop below goes through the handlers in moduleConfigs.
        Load(modules);
        foreach (var handler in modules.moduleConfigs.Values)
            Load(handler);
        modules.ReloadGameData(null);
        EducationController.Register();
        SceneLoader.LoadAsync((int)SceneName.Education);
        Play(0.1);
    }

    protected static EducationNode Main => EducationNode.Instance!;

    protected static BattleObject Fight => Main.battleObject;

    protected IReadOnlyList<string> Errors => errors;

    /// <summary>What the player was told last.</summary>
    protected static string? Told => Global.Instance.noticeInfoNode?.infoNode.titleLabel.Text;

    public void Dispose()
    {
        // The event is static and would keep this instance alive and listening.
        Log.Written -= Listen;
        GameLoop.Reset();
        // The game lets go of the folder before it is deleted.
        Folders.Use(null, null);
        Directory.Delete(folder, recursive: true);
        GC.SuppressFinalize(this);
    }

    protected static void Play(double seconds)
    {
        // Rounds to whole frames at sixty per second: 0.05 seconds are 3 frames, and less than
        // half a frame plays none.
        for (var frames = Math.Round(seconds * 60); frames > 0; frames--)
            GameLoop.Frame(Time.FixedStep);
    }

    /// <summary>
    /// The compiler passes the text of the condition as the second argument, and a failure then
    /// names what never came true.
    /// </summary>
    protected static void PlayUntil(Func<bool> isSo, [CallerArgumentExpression(nameof(isSo))] string what = "")
    {
        for (var frames = 0; !isSo(); frames++)
        {
            // 6000 frames are 100 seconds of game time. The condition is tested before the first
            // frame, so one that already holds plays none.
            Assert.True(frames < 6000, $"never: {what}");
            GameLoop.Frame(Time.FixedStep);
        }
    }

    /// <summary>Touches the middle of an element, whatever may lie over it.</summary>
    protected static void Tap(UIObject target)
    {
        var place = target.ToScreen(target.Size / 2);
        Input.Add(new InputEvent(InputKind.TouchBegan) { Position = place });
        // The finger stays down for three frames, so the game sees the touch begin before it ends.
        Play(0.05);
        Input.Add(new InputEvent(InputKind.TouchEnded) { Position = place });
        Play(0.05);
    }

    protected static void PressBack()
    {
        Input.Add(new InputEvent(InputKind.KeyDown) { Key = Key.Escape });
        Play(0.05);
    }

    private static void Load(IConfigHandler handler)
    {
        // Loading must be finished when LoadConfig returns, since the next step of the setup uses
        // the result.
        handler.loadAsync = false;
        handler.LoadConfig();
    }

    private void Listen(LogLevel level, string text)
    {
        if (level == LogLevel.Error)
            errors.Add(text);
    }
}
