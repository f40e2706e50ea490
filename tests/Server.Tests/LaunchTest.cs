using System.Text;
using LoadingUI;

namespace Server.Tests;

/// <summary>A file of the baked content with one text in it replaced by another of the same length.</summary>
public sealed record Change(string File, string From, string To, EBundlePos Position = EBundlePos.buildin);

/// <summary>
/// The test driver with methods for loading and updates. A <see cref="FaultyServer"/> stands before the real server.
/// </summary>
public abstract class LaunchTest : GameTest
{
    protected const string HeroFile = "config/hero.resource";

    protected static readonly Change StrongerHero = new(HeroFile, "\"health\":400", "\"health\":900");

    private static SimpleAlertWindow? answered;

    private protected readonly FaultyServer way;

    protected LaunchTest()
    {
        way = new FaultyServer(StartServer(TestServer.Tables).Running.Address);
        AtEnd(way.Dispose);
    }

    protected static bool IsThere => SceneLoader.Active?.Index == (int)SceneName.Education;

    protected static LoadingNode? Loading => UIRoot.Instance.Children.OfType<LoadingWindow>().FirstOrDefault()?.Content as LoadingNode;

    protected static string Label => Loading?.adapterNode.loadingProgressLabel.Text ?? "";

    /// <summary>The alert that waits for the player.</summary>
    protected static SimpleAlertWindow? Alert =>
        PopupManager.Instance.GetTopWindow() is SimpleAlertWindow { OnShowWindow: true } alert && alert != answered ? alert : null;

    /// <summary>The alert's text, or the current loading step.</summary>
    protected static string? Where => Alert?.mainNode?.adapterNode.contentNode.contentLabel.Text ?? Loading?.loadingStep.ToString();

    protected static double HeroHealth => HeroDataHandler.Instance.configRoot.configs[1].basic.health;

    public override void Dispose()
    {
        way.FaultyCall = null;
        BePatient(true);
        base.Dispose();
    }

    /// <summary>Sets how long the game waits for an answer: without patience, one second.</summary>
    protected static void BePatient(bool patient) =>
        (HttpConfig.timeOut, WebTransfer.Silence) = patient ? (60, TimeSpan.FromSeconds(15)) : (1, TimeSpan.FromSeconds(1));

    /// <summary>Checks that only steps of the update have logged errors.</summary>
    protected static void ExpectUpdateErrors()
    {
        Assert.NotEmpty(Errors);
        Assert.All(TakeErrors(), error => Assert.StartsWith("Hotfix_Step", error));
    }

    protected static void TryAgain()
    {
        answered = Alert!;
        answered.ConfirmButton.Clicked.Raise();
    }

    /// <summary>Confirms every alert until the condition is true.</summary>
    protected static void TryAgainUntil(Func<bool> done) => PlayUntil(() =>
    {
        if (done())
            return true;

        if (Alert != null)
            TryAgain();
        return false;
    });

    /// <summary>
    /// Restarts the program and its loading screen. The configuration is read first, as behind the splash screen.
    /// </summary>
    protected void StartLoading(string? address = null, bool withMainScreen = false, bool remote = false)
    {
        StartProgram("store", Now);
        way.Asked.Clear();
        address ??= way.Address;
        HttpConfig.UseServer(address, remote);
        HttpUtils.changeUrlEvent += () => // the server names itself, and nobody between
        {
            var content = HttpConfig.BaseCDNUrl.Replace(World.Running.Address, address);
            HttpConfig.UseServer(address);
            HttpConfig.BaseCDNUrl = content;
        };
        for (var reading = ConfigLoading.Run(); reading.MoveNext();) { }
        LoadingController.Register();
        TransitionController.Register();
        if (withMainScreen)
            EducationController.Register();
        else
            SceneLoader.Register((int)SceneName.Education, nameof(SceneName.Education), static () => { });
        SceneLoader.Load(nameof(SceneName.Loading));
    }

    /// <summary>
    /// Publishes the content with some changes. The server gets only the changed files: a game that requests others fails.
    /// </summary>
    /// <returns>The version's folder.</returns>
    protected string Publish(int version, params Change[] changes)
    {
        var published = new PublishedUpdates(World.Folder).FolderOf(version);
        var manifest = PatchManifest.Of(Folders.PackagedPath);
        manifest.Version = version;
        var index = PathTool.GetBundleRelationName();
        foreach (var change in changes.Append(new Change(index, "", "")))
        {
            var bytes = File.ReadAllBytes(Path.Join(Folders.PackagedPath, change.File));
            Encoding.UTF8.GetBytes(change.To).CopyTo(bytes, bytes.AsSpan().IndexOf(Encoding.UTF8.GetBytes(change.From)));
            PathTool.CreateFileDirectory(Path.Join(published, change.File));
            File.WriteAllBytes(Path.Join(published, change.File), bytes);
            manifest.Elements[change.File] = new PatchElement(
                change.File, HashUtility.BytesMD5(bytes), version, bytes.Length, $"{change.Position}");
        }

        File.WriteAllBytes(Path.Join(published, PatchDefine.PatchManifestFileName), manifest.ToBytes());
        return published;
    }
}
