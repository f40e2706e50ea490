using System.Runtime.InteropServices;
using Desktop;
using Engine;
using Engine.Assets;
using Engine.Scenes;
using Engine.UI;
using Engine.Window;
using Game.App;
using Game.Core;
using Game.Samples;
using Game.Sdk;
using Server;

WindowsConsole.Join();
if (args is ["--help"] or ["-h"])
{
    Console.WriteLine(LaunchOptions.Usage);
    return 0;
}

NativeHeap.KeepPicturesApart();
LaunchOptions options;
List<CaptureStep> script;
try
{
    options = LaunchOptions.Parse(args);
    script = CapturedGame.ReadScript(options);
}
catch (Exception problem) when (problem is FormatException or IOException or UnauthorizedAccessException)
{
    Console.Error.WriteLine($"{problem.Message}\n./play --help tells the options.");
    return 2;
}

using var scratch = options.IsThrowAway ? new ThrowAwayFolder() : null;
var profile = options.Profile ?? scratch?.Folder("player") ?? UsualFolders.OfUser.Profile();
Folders.Use(profile, packaged: null);
var trouble = OpenProfile(out var cause);
if (trouble == DiskTrouble.InUse)
{
    // The running game takes the link and comes to the front. If none answers, it was just ending, and its saved game is free by now.
    if ((options.IsPlayed || options.Link != null) && LinkPipe.HandOver(Folders.PersistentPath, options.Link ?? ""))
        return 0;

    trouble = OpenProfile(out cause);
}

if (trouble != null)
{
    Console.Error.WriteLine($"The saved game in {Folders.PersistentPath} can't be opened: {cause}.");
    if (options.IsPlayed)
        WindowedGame.ShowAlone(CannotStartScreen.ForProfile(Folders.PersistentPath, trouble.Value));
    return 1;
}

if (options.Capture == null)
{
    CodeAhead.Use(Path.Join(Folders.PersistentPath, "code"));
    CodeAhead.Begin("window");
}

RemoteServer? remote;
try
{
    remote = ChooseServer();
}
catch (FormatException problem)
{
    Console.Error.WriteLine($"The profile's server: {problem.Message}. --server {RemoteServer.None} goes back to this machine's.");
    return 2;
}

CrashReports.Start();
var port = options.IsThrowAway || options.HasConsole ? 0 : Settings.Number("serverPort");
await using var server = new LocalServer(options.Data ?? scratch?.Folder("server"), port, new ServerMode(options.HasConsole))
{
    Luck = options.Capture == null ? null : new Random(1),
};
if (options.Capture != null)
    RandomSync._randomSharedInstance = new Random(1); // a script always takes the same course

var date = options.Date ?? DateTimeOffset.Now;
if (options.Player != null && !BringOthers())
    return 1;

Failures.Set(options.Failing);
if (options.HasConsole)
    DebugConsole.Enable();
if (options.Link != null)
    DeepLinkSDKManager.Receive(options.Link);
using var links = new LinkPipe(Folders.PersistentPath, link =>
{
    if (link.Length > 0)
        DeepLinkSDKManager.Receive(link);
    Device.Services.ComeToFront();
});

var visit = options.Player == null ? null : SampleVisit.Begin(options.Player);
StartController.Register(remote == null ? server.Start : remote.Start);
LoadingController.Register();
EducationController.Register();
TransitionController.Register();
SceneLoader.Load(nameof(SceneName.Start));
if (options.Capture == null)
    return WindowedGame.Play(options, remote == null ? server.ReadTables : static () => { });

// Otherwise the server within the program would handle the signal alone.
using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, _ =>
{
    scratch?.Dispose();
    Environment.Exit(1);
});
Time.LetFramesDriveTheClock(date, TimeZoneInfo.Local);
return CapturedGame.Play(options, script, visit);

static DiskTrouble? OpenProfile(out string cause)
{
    cause = "";
    try
    {
        _ = KeyValueStore.Player;
        return null;
    }
    catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
    {
        var trouble = DiskTroubles.Of(problem);
        cause = trouble switch
        {
            DiskTrouble.InUse => "the game is running already",
            DiskTrouble.ReadOnly => "the folder or its files are read-only",
            DiskTrouble.Full => "the disk is full",
            _ => problem.Message,
        };
        return trouble;
    }
}

// A database was named on the command line, so the server within the program is used.
RemoteServer? ChooseServer()
{
    if (options.IsLocalAgain)
        RemoteServer.Forget(profile);
    return options.Server != null ? new RemoteServer(options.Server) : options.Data == null ? RemoteServer.RememberedIn(profile) : null;
}

bool BringOthers()
{
    Time.LetFramesDriveTheClock(date, TimeZoneInfo.Local);
    var attempt = server.Start();
    var allWell = Capture.PlayUntil(() => attempt.IsDone) && SampleVisit.BringOthers(scratch!.Folder, date, TimeZoneInfo.Local);
    Folders.Use(profile, packaged: null);
    return allWell;
}
