using System.Runtime.CompilerServices;
using EducationUI;
using Engine;
using Engine.Assets;
using Engine.Scenes;
using Engine.UI;
using Engine.Window;
using Game.App;
using Game.Net;
using Game.UI;
using LoadingUI;

namespace Server.Tests;

/// <summary>The whole game with the real server, played with fingers and keys. Profiles stand for machines; one of them runs at a time.</summary>
public abstract class RunningGame : IAsyncLifetime
{
    private readonly string profiles = Directory.CreateTempSubdirectory("profiles-").FullName;
    private readonly List<(LogLevel Level, string Text)> log = [];

    protected TestServer World { get; private set; } = null!;

    protected static EducationNode Main => EducationNode.Instance!;

    protected static AccountData Account => AccountDataHandler.Instance.dataRoot;

    protected static bool IsOnMainScreen => EducationNode.Instance is { hadStartBattleOver: true } && UIRoot.Instance.TopWindow == null;

    public async Task InitializeAsync()
    {
        GameLoop.Reset();
        Folders.Use(profiles, packaged: null);
        World = await TestServer.Start(tables: GameTables.Load());
        Log.Written += Listen;
    }

    public async Task DisposeAsync()
    {
        GameLoop.Reset();
        Log.Written -= Listen;
        Folders.Use(null, null);
        await World.DisposeAsync();
        Directory.Delete(profiles, recursive: true);
        Assert.DoesNotContain(log, static line => line.Level == LogLevel.Error);
    }

    /// <summary>Ends the game that runs, as the player would, and starts it with a profile.</summary>
    protected void Launch(string profile, bool asksForName = false)
    {
        if (EducationNode.Instance != null)
            Global.Instance.quitApplication();
        GameLoop.Reset();
        Folders.Use(Directory.CreateDirectory(Path.Combine(profiles, profile)).FullName, packaged: null);
        HttpConfig.userId = HttpConfig.userToken = "";
        LoadingNode.LoadingLoginType = LoadingLoginType.None;
        HttpConfig.UseServer(World.Running.Address);
        if (asksForName)
            HttpUtils.Instance.sysConfigRequestSuccEvent += static sys => sys.initialize(new() { ["loginWindow"] = true });
        LoadingController.Register();
        EducationController.Register();
        SceneLoader.Load(nameof(SceneName.Loading));
        if (!asksForName)
            PlayUntil(() => IsOnMainScreen);
    }

    /// <summary>It is in no line of the log, and in no file of any profile or of the server.</summary>
    protected void AssertNowhereKept(string secret)
    {
        Assert.DoesNotContain(log, line => line.Text.Contains(secret));
        Assert.DoesNotContain(secret, AccountDataHandler.Instance.GetUserDataTable()); // its file is enciphered
        Global.Instance.quitApplication();
        GameLoop.Reset();
        Folders.Use(null, null);
        foreach (var file in new[] { profiles, World.Folder }.SelectMany(static folder => Directory.GetFiles(folder, "*", SearchOption.AllDirectories)))
        {
            using var open = new StreamReader(new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite), System.Text.Encoding.Latin1);
            Assert.DoesNotContain(secret, open.ReadToEnd());
        }
    }

    protected static void PlayUntil(Func<bool> isSo, [CallerArgumentExpression(nameof(isSo))] string what = "")
    {
        for (var frames = 0; !isSo(); frames++)
        {
            Assert.True(frames < 20_000, $"never: {what}; on top is {UIRoot.Instance.TopWindow?.Name}");
            GameLoop.Frame(Time.FixedStep);
            Thread.Sleep(frames < 60 ? 0 : 2); // then it is the server that takes its time
        }
    }

    /// <summary>Waits until it is on top and answers.</summary>
    protected static T Open<T>() where T : Window
    {
        PlayUntil(() => UIRoot.Instance.TopWindow is T { Touchable: true } and IPopupWindow { OnShowWindow: true }, $"{typeof(T).Name} is open");
        return (T)UIRoot.Instance.TopWindow!;
    }

    /// <summary>Waits until the main screen has gone and come anew.</summary>
    protected static void Reloads(Action cause)
    {
        var before = EducationNode.Instance;
        cause();
        PlayUntil(() => EducationNode.Instance != before && IsOnMainScreen);
    }

    /// <summary>Touches what has this name in the top window, or on the main screen.</summary>
    protected static void Tap(string name)
    {
        PlayUntil(() => UIRoot.Instance.TopWindow is null or { Touchable: true });
        Tap(UIRoot.Instance.FindVisible(name) ?? throw new InvalidOperationException($"{name} is not on the screen"));
    }

    protected static void Tap(UIObject target)
    {
        var place = target.ToScreen(target.Size / 2);
        Act(new InputEvent(InputKind.TouchBegan) { Position = place });
        Act(new InputEvent(InputKind.TouchEnded) { Position = place });
    }

    protected static void Type(string text) => Act(new InputEvent(InputKind.Text) { Text = text });

    protected static void Press(Key key, KeyModifiers modifiers = default) => Act(new InputEvent(InputKind.KeyDown) { Key = key, Modifiers = modifiers });

    /// <summary>Types over what a field holds.</summary>
    protected static void Fill(string field, string text)
    {
        Tap(field);
        Press(Key.A, KeyModifiers.Control);
        Press(Key.Backspace);
        Type(text);
    }

    /// <summary>Waits for a toast that the action brings.</summary>
    protected static void Tells(string toast, Action cause)
    {
        Global.Instance.noticeInfoNode?.Dispose();
        cause();
        PlayUntil(() => Global.Instance.noticeInfoNode is { IsDisposed: false });
        var shown = Global.Instance.noticeInfoNode!;
        Assert.Equal(toast, shown.infoNode.titleLabel.Text);
        Assert.InRange(shown.Position.X, 0, UIRoot.Instance.Width);
    }

    /// <summary>Reads an alert and confirms it.</summary>
    protected static void Confirm(string partOfText)
    {
        var alert = Open<SimpleAlertWindow>();
        Assert.Contains(partOfText, alert.mainNode!.adapterNode.contentNode.contentLabel.Text);
        Tap(alert.ConfirmButton);
        PlayUntil(() => alert.IsDisposed);
    }

    private static void Act(InputEvent happened)
    {
        Input.Add(happened);
        GameLoop.Frame(Time.FixedStep);
    }

    private void Listen(LogLevel level, string text)
    {
        lock (log)
            log.Add((level, text));
    }
}
