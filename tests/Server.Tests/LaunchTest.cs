using System.Diagnostics;
using System.Text;
using Engine;
using Engine.Assets;
using Engine.Scenes;
using Engine.UI;
using Game.App;
using Game.Battle;
using Game.Net;
using Game.UI;
using LoadingUI;

namespace Server.Tests;

/// <summary>A file of the baked content with one text in it replaced by another of the same length.</summary>
public sealed record Change(string File, string From, string To, EBundlePos Position = EBundlePos.buildin);

/// <summary>A player who starts the game again and again, with the real server behind one that can go wrong.</summary>
public abstract class LaunchTest : IAsyncLifetime
{
    protected const string HeroFile = "config/hero.resource";

    protected static readonly Change StrongerHero = new(HeroFile, "\"health\":400", "\"health\":900");

    private static SimpleAlertWindow? answered;

    protected readonly string folder = Directory.CreateTempSubdirectory("player-test-").FullName;
    protected TestServer server = null!;
    private protected FaultyServer way = null!;

    protected static bool IsThere => SceneLoader.Active?.Index == (int)SceneName.Education;

    protected static LoadingNode? Loading => UIRoot.Instance.Children.OfType<LoadingWindow>().FirstOrDefault()?.Content as LoadingNode;

    protected static string Label => Loading?.adapterNode.loadingProgressLabel.Text ?? "";

    /// <summary>One that waits for the player.</summary>
    protected static SimpleAlertWindow? Alert =>
        PopupManager.Instance.GetTopWindow() is SimpleAlertWindow { OnShowWindow: true } alert && alert != answered ? alert : null;

    /// <summary>What the player is told, or else the step.</summary>
    protected static string? Where => Alert?.mainNode?.adapterNode.contentNode.contentLabel.Text ?? Loading?.loadingStep.ToString();

    protected static double HeroHealth => HeroDataHandler.Instance.configRoot.configs[1].basic.health;

    public async Task InitializeAsync()
    {
        server = await TestServer.Start();
        way = new FaultyServer(server.Running.Address);
    }

    public async Task DisposeAsync()
    {
        way.FaultyCall = null;
        BePatient(true);
        GameLoop.Reset();
        way.Dispose();
        await server.DisposeAsync();
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>Without patience the game gives up on silence after a second.</summary>
    protected static void BePatient(bool patient) => (HttpConfig.timeOut, WebTransfer.Silence) = patient ? (60, TimeSpan.FromSeconds(15)) : (1, TimeSpan.FromSeconds(1));

    protected static void PlayUntil(Func<bool> done)
    {
        for (var waited = Stopwatch.StartNew(); !done();)
        {
            Assert.True(waited.Elapsed.TotalSeconds < 50, $"the game waits for ever at {Where}");
            GameLoop.Frame(Time.FixedStep);
            Thread.Sleep(3);
        }
    }

    protected static void TryAgain()
    {
        answered = Alert!;
        answered.ConfirmButton.Clicked.Raise();
    }

    /// <summary>A busy machine may add failures of its own.</summary>
    protected static void TryAgainUntil(Func<bool> done) => PlayUntil(() =>
    {
        if (done())
            return true;

        if (Alert != null)
            TryAgain();
        return false;
    });

    /// <summary>Ends the program and starts it again; the configuration is read first, as behind the splash.</summary>
    protected void Launch(string? address = null, bool withMainScreen = false)
    {
        GameLoop.Reset();
        Folders.Use(folder, packaged: null);
        way.Asked.Clear();
        address ??= way.Address;
        HttpConfig.userId = HttpConfig.userToken = "";
        HttpConfig.UseServer(address);
        HttpUtils.changeUrlEvent += () => // the server names itself, and nobody between
        {
            var content = HttpConfig.BaseCDNUrl.Replace(server.Running.Address, address);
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

    /// <summary>The package with some changes. The server gets only the changed files: a game that asks for others fails.</summary>
    /// <returns>The version's folder.</returns>
    protected string Publish(int version, params Change[] changes)
    {
        Folders.Use(folder, packaged: null);
        var published = new PublishedUpdates(server.Folder).FolderOf(version);
        var manifest = PatchManifest.Of(Folders.PackagedPath);
        manifest.Version = version;
        var index = PathTool.GetBundleRelationName();
        foreach (var change in changes.Append(new Change(index, "", "")))
        {
            var bytes = File.ReadAllBytes(Path.Join(Folders.PackagedPath, change.File));
            Encoding.UTF8.GetBytes(change.To).CopyTo(bytes, bytes.AsSpan().IndexOf(Encoding.UTF8.GetBytes(change.From)));
            PathTool.CreateFileDirectory(Path.Join(published, change.File));
            File.WriteAllBytes(Path.Join(published, change.File), bytes);
            manifest.Elements[change.File] = new PatchElement(change.File, HashUtility.BytesMD5(bytes), version, bytes.Length, $"{change.Position}");
        }

        File.WriteAllBytes(Path.Join(published, PatchDefine.PatchManifestFileName), manifest.ToBytes());
        return published;
    }
}
