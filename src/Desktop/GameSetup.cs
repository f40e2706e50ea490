using Engine;
using Engine.Assets;
using Engine.Scenes;
using Engine.UI;
using Engine.Window;
using Game.App;
using Game.Core;
using Game.Data;
using Game.Samples;
using Game.Sdk;
using Server;

namespace Desktop;

/// <summary>What every run needs before its first frame: options, saved game, server, links and scenes.</summary>
internal sealed class GameSetup(string[] words) : IAsyncDisposable
{
    private ThrowAwayFolder? scratch;
    private string profile = "";
    private DateTimeOffset? date;
    private Func<PendingResult<ServerStart>> startServer = null!;

    /// <summary>Null unless the first is another machine's.</summary>
    private Func<PendingResult<ServerStart>>? startOwn;

    private LocalServer? server;
    private LinkPipe? links;

    public LaunchOptions Options { get; private set; } = new();

    /// <summary>What a capture does, if a file tells it.</summary>
    public List<CaptureStep> Script { get; private set; } = [];

    /// <summary>Brings the sample player to the main screen; null for any other player.</summary>
    public SampleVisit? Visit { get; private set; }

    /// <summary>Tells a player who has no terminal why the game can't run.</summary>
    public UIComponent? Obstacle { get; private set; }

    /// <summary>When the clock of the run starts.</summary>
    public DateTimeOffset Date => date ??= Options.Date ?? DateTimeOffset.Now;

    /// <summary>Each step returns the program's exit code if the game can't run, or needn't; then the next ones are left out.</summary>
    public int? Prepare() => ReadOptions() ?? OpenProfile() ?? ChooseServer() ?? BringOthers() ?? LoadFirstScene();

    public async ValueTask DisposeAsync()
    {
        links?.Dispose();
        if (server != null)
            await server.DisposeAsync();
        DeleteScratch();
    }

    /// <summary>Deletes the saved games of a run that leaves none.</summary>
    public void DeleteScratch() => scratch?.Dispose();

    private static DiskTrouble? TryOpenProfile(out string cause)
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
                _ => problem.Message.TrimEnd('.'),
            };
            return trouble;
        }
    }

    private int? ReadOptions()
    {
        try
        {
            Options = LaunchOptions.Parse(words);
            Script = CapturedGame.ReadScript(Options);
            return null;
        }
        catch (Exception problem) when (problem is FormatException or IOException or UnauthorizedAccessException)
        {
            Log.Tell($"{problem.Message}\n./play --help tells the options.");
            return 2;
        }
    }

    private int? OpenProfile()
    {
        scratch = Options.IsThrowAway ? new ThrowAwayFolder() : null;
        profile = Options.Profile ?? scratch?.Folder("player") ?? UsualFolders.OfUser.Profile();
        Folders.Use(profile, packaged: null);
        if (!Options.IsThrowAway)
            ShareUtil.PictureFolder = Environment.GetFolderPath(Environment.SpecialFolder.MyPictures, Environment.SpecialFolderOption.DoNotVerify);
        var trouble = TryOpenProfile(out var cause);
        if (trouble == DiskTrouble.InUse)
        {
            // The running game takes the link and comes to the front. If none answers, it was just ending, and its saved game is free by now.
            if ((Options.IsPlayed || Options.Link != null) && LinkPipe.HandOver(Folders.PersistentPath, Options.Link ?? ""))
                return 0;

            trouble = TryOpenProfile(out cause);
        }

        if (trouble != null)
        {
            Log.Tell($"The saved game in {Folders.PersistentPath} can't be opened: {cause}.");
            if (Options.IsPlayed)
                Obstacle = CannotStartScreen.ForProfile(Folders.PersistentPath, trouble.Value);
            return 1;
        }

        return null;
    }

    private int? ChooseServer()
    {
        if (Options.IsLocalAgain)
            RemoteServer.Forget(profile);
        RemoteServer? remote;
        try
        {
            // A database that was named on the command line is for the server within the program.
            remote = Options.Server != null ? new RemoteServer(Options.Server) : Options.Data == null ? RemoteServer.RememberedIn(profile) : null;
        }
        catch (FormatException problem)
        {
            Log.Tell($"The profile's server: {problem.Message}. --server {RemoteServer.None} goes back to this machine's.");
            return 2;
        }

        if (Options.Server != null && VersionUtils.CompareAppVersionMore(UserDefaults.StringFromUserDefaults(CommonConfig.AppVersionKey), "1.1.0"))
        {
            // Since then a save holds its server's numbers of seasons and events, by which those of another one are known again.
            Log.Tell("This saved game is from an older version. Start it once without --server, so that it takes pass, tasks and events along.");
            return 2;
        }

        CrashReports.Start();
        var port = Options.IsThrowAway || Options.HasConsole ? 0 : Settings.Number("serverPort");
        server = new LocalServer(Options.Data ?? scratch?.Folder("server"), port, new ServerMode(Options.HasConsole))
        {
            Luck = Options.Capture == null ? null : new Random(1),
        };
        startServer = remote == null ? server.Start : remote.Start;
        startOwn = remote == null ? null : server.Start;
        return null;
    }

    /// <summary>A sample player meets a few others.</summary>
    private int? BringOthers()
    {
        if (Options.Capture != null)
            RandomSync._randomSharedInstance = new Random(1); // a script always takes the same course
        if (Options.Player == null)
            return null;

        Time.LetFramesDriveTheClock(Date, TimeZoneInfo.Local);
        var attempt = startServer();
        var allWell = Capture.PlayUntil(() => attempt.IsDone) && SampleVisit.BringOthers(scratch!.Folder, Date, TimeZoneInfo.Local);
        Folders.Use(profile, packaged: null);
        return allWell ? null : 1;
    }

    private int? LoadFirstScene()
    {
        Failures.Set(Options.Failing);
        if (Options.HasConsole)
            DebugConsole.Enable();
        if (Options.Link != null)
            DeepLinkSDKManager.Receive(Options.Link);
        links = new LinkPipe(Folders.PersistentPath, link =>
        {
            if (link.Length > 0)
                DeepLinkSDKManager.Receive(link);
            Device.Services.ComeToFront();
        });

        Visit = Options.Player == null ? null : SampleVisit.Begin(Options.Player);
        StartController.Register(startServer, startOwn);
        LoadingController.Register();
        EducationController.Register();
        TransitionController.Register();
        SceneLoader.Load(nameof(SceneName.Start));
        return null;
    }
}
