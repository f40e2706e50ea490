using System.Text;

namespace TestKit;

/// <summary>
/// The driver of the game's tests: a fresh program without a window, with a folder of its own and a clock that only frames move.
/// This file starts and ends the program; the other files enter the game, play it and read the screen. See docs/tests.md.
/// </summary>
public abstract partial class GameTest : IDisposable
{
    /// <summary>The date on which tests begin by default: a Monday morning.</summary>
    protected static readonly DateTimeOffset FirstDay = new(2027, 2, 1, 9, 0, 0, TimeSpan.Zero);

    private readonly Stack<Action> endings = [];
    private string? ownContent;

    protected GameTest()
    {
        TakeErrors(); // of a test that broke before it began
        FollowsGuides = false;
        Game.Store.TillRation.IsSwitchedOff = true;
        Folder = Directory.CreateTempSubdirectory("game-test-").FullName;
        StartProgram("store", FirstDay);
        RandomSync._randomSharedInstance = new Random(7);
    }

    /// <summary>The folder in which the test's programs save everything.</summary>
    protected string Folder { get; }

    /// <summary>The date on the player's clock, in his zone.</summary>
    protected static DateTimeOffset Now => Time.Clock.GetLocalNow();

    public virtual void Dispose()
    {
        try
        {
            CheckThatHeMayQuit();
        }
        finally
        {
            ReadsPrompts = false;
            EndProgram();
            while (endings.TryPop(out var end))
                end();
            Folders.Use(null, null);
            Directory.Delete(Folder, recursive: true);
            GC.SuppressFinalize(this);
        }

        FailIfAny();
    }

    /// <summary>
    /// Sets the clock, and the zone to that of the date. Call it before the game is entered; later, use <see cref="Skip"/>.
    /// </summary>
    protected static void SetDate(DateTimeOffset date) =>
        Time.LetFramesDriveTheClock(date, TimeZoneInfo.CreateCustomTimeZone("home", date.Offset, null, null));

    /// <summary>Runs an action after the test's last program has ended.</summary>
    protected void AtEnd(Action end) => endings.Push(end);

    /// <summary>Kills the program and starts a fresh one with this player's saved game. The clock goes on.</summary>
    protected void Restart(string user = "u7")
    {
        StartProgram("store", Now);
        DatabaseManager.Instance.setSecretSourceKey(user);
    }

    /// <summary>
    /// Restarts without any of the game's files, for tests that use their own tables or <see cref="Pack"/> their own files.
    /// </summary>
    protected void WithoutContent()
    {
        ownContent = Path.Join(Folder, "content");
        Restart();
    }

    /// <summary>Restarts with these files only, packed as the build does it.</summary>
    protected void Pack(params (string Name, string Text)[] files)
    {
        var content = Directory.CreateDirectory(Path.Join(Folder, "content")).FullName;
        var container = new AssetFileWriter();
        foreach (var (name, text) in files)
            container.Add(name, "text", Encoding.UTF8.GetBytes(text));
        container.Save(Path.Join(content, "all.resource"));

        var index = new AssetFileWriter();
        index.Add(PathTool.GetEditorBundleRelationAsset(), BundleRelation.Kind, new BundleRelation
        {
            Bundles = [new BundleInfo("all.resource", [], "", EBundleEncryptMethod.None)],
            AssetRefs = [.. files.Select(file => new AssetRef(file.Name, 0, 0))],
            Reses = [.. files.Select(file => new ResInfo(file.Name, ResPathType.BundleAssets, file.Name, EAssetEncryptMethod.None))],
        }.ToBytes());
        var indexName = PathTool.GetBundleRelationName();
        index.Save(Path.Join(content, indexName), (int)BundleCrypto.GetQuickDecryptOffset(indexName));
        WithoutContent();
    }

    /// <summary>Ends the running program and starts a new one.</summary>
    /// <param name="profile">Stands for a machine: programs with the same profile share their saved game.</param>
    protected void StartProgram(string profile, DateTimeOffset date)
    {
        EndProgram();
        Folders.Use(Directory.CreateDirectory(Path.Join(Folder, profile)).FullName, ownContent);
        SetDate(date);
        HttpConfig.userId = HttpConfig.userToken = HttpConfig.userName = "";
        LoadingUI.LoadingNode.LoadingLoginType = LoadingLoginType.None;
    }

    private static void EndProgram()
    {
        (AfterEachFrame, bareMain) = (null, null);
        GameLoop.Reset();
    }
}
