using Desktop;
using Engine;
using Engine.Assets;
using Engine.Scenes;
using Engine.Window;
using Game.App;
using Game.Core;

if (args is ["--help"] or ["-h"])
{
    Console.WriteLine(LaunchOptions.Usage);
    return 0;
}

LaunchOptions options;
List<CaptureStep> script;
try
{
    options = LaunchOptions.Parse(args);
    script = options.Script == null ? [] : CaptureStep.ReadAll(File.ReadLines(options.Script), options.Script);
}
catch (Exception problem) when (problem is FormatException or IOException or UnauthorizedAccessException)
{
    Console.Error.WriteLine(problem.Message);
    Console.Error.WriteLine();
    Console.Error.WriteLine(LaunchOptions.Usage);
    return 2;
}

Folders.Use(options.Profile ?? (options.Capture == null ? null : Directory.CreateTempSubdirectory("player-").FullName), packaged: null);
try
{
    _ = KeyValueStore.Player;
}
catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
{
    Console.Error.WriteLine($"The saved game in {Folders.PersistentPath} can't be opened; is the game running already? {problem.Message}");
    return 1;
}

// A capture has a world of its own: its clock runs faster than that of other players.
var captureData = options.Capture == null || options.Data != null ? null : Directory.CreateTempSubdirectory("server-").FullName;
await using var server = new LocalServer(options.Data ?? captureData, options.Capture == null ? Settings.Number("serverPort") : 0);
StartController.Register(server.Ready);
LoadingController.Register();
EducationController.Register();
TransitionController.Register();
SceneLoader.Load(nameof(SceneName.Start));
if (options.Capture == null)
    return PlayInWindow();

Time.LetFramesDriveTheClock(DateTimeOffset.Now, TimeZoneInfo.Local);
server.Start();
using var capture = new Capture(options.Capture);
var course = BattleRecord.Begin();
capture.Run(script, options.Seconds ?? (script.Count == 0 ? 10 : 0));
capture.Report(Console.Out);
course.Report(Console.Out);
return Log.ErrorCount == 0 ? 0 : 1;

int PlayInWindow()
{
    // The game makes its first frame while the machine opens the window: neither needs the other.
    var firstFrame = Task.Run(() => GameLoop.Frame(Time.FixedStep));
    try
    {
        using var window = new GameWindow(CommonConfig.AppName);
        firstFrame.Wait();
        window.Draw();
        if (options.OnlyFirstFrame)
        {
            Console.WriteLine("first frame");
            return 0;
        }

        if (options.OnlyMainScreen)
            LaunchRecord.Begin();
        server.Start();
        window.Run();
        return 0;
    }
    catch (NotSupportedException lack)
    {
        Console.Error.WriteLine(lack.Message);
        return 1;
    }
}
