using System.Text;
using EducationUI;
using Server;
using Server.Tests;

namespace TestKit;

// The whole game with the real server, which uses the test's clock. Profiles stand for machines; only one of them runs at a time.
public abstract partial class GameTest
{
    private TestServer? world;

    /// <summary>The server, with the game's own tables. It starts at its first use.</summary>
    protected TestServer World => world ?? StartServer(GameTables.Load());

    protected static AccountData Account => AccountDataHandler.Instance.dataRoot;

    /// <summary>Starts the <see cref="World"/> with other tables, or with a clock that differs from the player's.</summary>
    protected TestServer StartServer(GameTables tables, TimeProvider? clock = null, ServerMode? mode = null)
    {
        var started = TestServer.Wait(() => TestServer.Start(clock ?? new GameClock(), tables, mode));
        AtEnd(() => TestServer.Wait(async () => await started.DisposeAsync()));
        return world = started;
    }

    /// <summary>Closes the game, and starts it again with another server.</summary>
    protected void MoveTo(TestServer server)
    {
        Global.Instance.quitApplication();
        world = server;
        ComeBack();
    }

    /// <summary>
    /// Closes the running game as the player would, and starts it with a profile. Plays until the main screen is shown.
    /// </summary>
    protected void Launch(string profile)
    {
        BeginLaunch(profile);
        PlayUntil(() => IsOnMainScreen);
    }

    /// <summary>
    /// Does the same with a new profile, named by the player's key. Plays until he has grown and the server has his game.
    /// </summary>
    protected void LaunchAs(SamplePlayer player)
    {
        BeginLaunch(player.Key);
        var visit = SampleVisit.Begin(player);
        PlayUntil(() => visit.HasArrived && IsOnMainScreen);
    }

    /// <summary>Starts the game as the mid player, with a friend who only calls the server.</summary>
    protected FriendCaller LaunchWithFriend()
    {
        LaunchAs(SamplePlayer.Mid);
        var friend = new FriendCaller(World);
        friend.Ask(Account.userId!);
        HttpUtils.Instance!.friendApplyAddRequest.request(friend.Id);
        PlayUntil(() => Hub.friendData.Friends.Count == 1);
        return friend;
    }

    /// <summary>Kills the program. Of its profile, only what is on the disk at this moment survives.</summary>
    protected void Kill()
    {
        var (profile, onDisk) = (Folders.PersistentPath, KeyValueStore.Player.WrittenBytes());
        StartProgram(Path.GetFileName(profile), Now); // in a test, the end of a program writes the rest
        File.WriteAllBytes(Path.Join(profile, "player.store"), onDisk);
    }

    /// <summary>Kills the program, and starts it again.</summary>
    protected void KillAndComeBack()
    {
        Kill();
        BeginLaunch(Path.GetFileName(Folders.PersistentPath));
        PlayUntil(() => SamplePlayer.IsOnMainScreen && Top?.Content is not LoadingUI.LoadingNode);
    }

    /// <summary>Closes the game, lets time pass, and starts it again on the same machine.</summary>
    protected void ComeBack(TimeSpan after = default)
    {
        var profile = Path.GetFileName(Folders.PersistentPath);
        Global.Instance.quitApplication();
        Time.MoveClock(after);
        BeginLaunch(profile);
        PlayUntil(() => SamplePlayer.IsOnMainScreen && Top?.Content is not LoadingUI.LoadingNode); // a window may greet him
    }

    /// <summary>Closes the running game as the player would, and opens the loading screen. No frame has passed yet.</summary>
    protected void BeginLaunch(string profile)
    {
        var address = World.Running.Address;
        if (EducationNode.Instance != null && !GameLoop.HasQuit)
            Global.Instance.quitApplication();
        StartProgram(profile, Now);
        HttpConfig.UseServer(address);
        LoadingController.Register();
        EducationController.Register();
        SceneLoader.ActiveSceneChanged += static scene =>
        {
            if (scene.Index == (int)SceneName.Education)
                RandomSync._randomSharedInstance = new Random(7); // so that nothing depends on how many frames the loading has taken
        };
        SceneLoader.Load(nameof(SceneName.Loading));
    }

    /// <summary>A server connection on which only this call fails.</summary>
    private protected FaultyServer LineFor(HttpRequest call, Fault fault)
    {
        var line = new FaultyServer(World.Running.Address) { FaultyCall = $"logic/{call.path}", Fault = fault };
        HttpConfig.UseServer(line.Address);
        call.initialize();
        HttpConfig.UseServer(World.Running.Address);
        return line;
    }

    /// <summary>Adds every further line of the log to the list that is returned.</summary>
    protected IReadOnlyCollection<string> RecordLog()
    {
        var lines = new System.Collections.Concurrent.ConcurrentQueue<string>();
        Log.Written += Keep;
        AtEnd(() => Log.Written -= Keep);
        return lines;

        void Keep(LogLevel level, string text) => lines.Enqueue(text);
    }

    /// <summary>
    /// Checks that a secret is in no line of the log, and in no file of any profile or of the server. Ends the game.
    /// </summary>
    protected void AssertNowhereKept(string secret, IReadOnlyCollection<string> log)
    {
        Assert.DoesNotContain(log, line => line.Contains(secret));
        Assert.DoesNotContain(secret, AccountDataHandler.Instance.GetUserDataTable()); // its file is enciphered
        Global.Instance.quitApplication();
        EndProgram();
        string[] folders = [Folder, World.Folder];
        foreach (var file in folders.SelectMany(static folder => Directory.GetFiles(folder, "*", SearchOption.AllDirectories)))
        {
            using var open = new StreamReader(new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite), Encoding.Latin1);
            Assert.DoesNotContain(secret, open.ReadToEnd());
        }
    }

    /// <summary>The game's current clock.</summary>
    private sealed class GameClock : TimeProvider
    {
        public override TimeZoneInfo LocalTimeZone => Time.Clock.LocalTimeZone;

        public override DateTimeOffset GetUtcNow() => Time.Clock.GetUtcNow();
    }
}
