using Engine;
using Engine.Assets;
using Engine.Scenes;
using Engine.UI;
using Game.App;
using Game.Battle.Stages;
using Game.Data.Tables;
using Game.Net;
using Game.UI;
using Game.UI.Common;
using LoadingUI;

namespace Server.Tests;

/// <summary>From the loading screen to the main scene, with the real server behind one that can go wrong.</summary>
public sealed class LaunchTests : IAsyncLifetime
{
    private readonly string folder = Directory.CreateTempSubdirectory("player-test-").FullName;
    private TestServer server = null!;
    private FaultyServer way = null!;

    private static bool IsThere => SceneLoader.Active?.Index == (int)SceneName.Education;

    private static string? Where => PopupManager.Instance.GetTopWindow() is SimpleAlertWindow alert
        ? alert.mainNode?.adapterNode.contentNode.contentLabel.Text
        : (UIRoot.Instance.TopWindow?.Content as LoadingNode)?.loadingStep.ToString();

    public async Task InitializeAsync()
    {
        server = await TestServer.Start();
        way = new FaultyServer(server.Running.Address);
    }

    public async Task DisposeAsync()
    {
        GameLoop.Reset();
        way.Dispose();
        await server.DisposeAsync();
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void The_saved_game_comes_back_after_a_restart()
    {
        Launch();
        PlayUntil(() => IsThere);
        var user = AccountDataHandler.Instance.dataRoot.userId;
        var table = DatabaseManager.Instance.getEncryptValue("""{"needAutoAttack":true}""", "");
        var upload = HttpUtils.Instance.packUpdateRequest;
        upload.request(new Dictionary<string, string> { ["chapter"] = table }, 50);
        PlayUntil(() => upload.status == HttpStatus.Succ);

        Launch();
        PlayUntil(() => IsThere);
        Assert.Equal(user, AccountDataHandler.Instance.dataRoot.userId);
        Assert.True(ChapterDataHandler.Instance.dataRoot.needAutoAttack);
    }

    [Theory]
    [InlineData("cloud/sysconfig/get", Fault.Refuse)]
    [InlineData("cloud/sysconfig/get", Fault.Break)]
    [InlineData("cloud/notice/notice", Fault.Refuse)]
    [InlineData("logic/account/login", Fault.Refuse)]
    [InlineData("logic/account/login", Fault.Break)]
    [InlineData("logic/user/get", Fault.Refuse)]
    [InlineData("logic/user/get", Fault.Break)]
    [InlineData("cloud/user/get", Fault.Refuse)]
    [InlineData("logic/account/block", Fault.Refuse)]
    [InlineData("logic/rewardChannel/get", Fault.Break)]
    public void Whatever_goes_wrong_the_player_hears_of_it_and_tries_again(string call, Fault fault)
    {
        (way.FaultyCall, way.Fault) = (call, fault);
        Launch();
        PlayUntil(() => PopupManager.Instance.GetTopWindow() is SimpleAlertWindow { OnShowWindow: true });
        Assert.False(IsThere);

        way.FaultyCall = null;
        ((SimpleAlertWindow)PopupManager.Instance.GetTopWindow()!).ConfirmButton.Clicked.Raise();
        PlayUntil(() => IsThere);
    }

    [Fact]
    public void A_silent_server_is_named_while_the_player_waits()
    {
        (way.FaultyCall, way.Fault) = ("logic/user/get", Fault.Silence);
        Launch();
        PlayUntil(() => Where == nameof(LoadingStep.StepUserGetByServer));
        var label = ((LoadingNode)UIRoot.Instance.TopWindow!.Content!).adapterNode.loadingProgressLabel;
        PlayUntil(() => label.Text.StartsWith("正在載入存檔", StringComparison.Ordinal));
        way.FaultyCall = null;
        PlayUntil(() => IsThere);
    }

    private void Launch()
    {
        GameLoop.Reset();
        Folders.Use(folder, packaged: null);
        HttpConfig.userId = HttpConfig.userToken = "";
        HttpConfig.UseServer(way.Address);
        HttpUtils.changeUrlEvent += () => HttpConfig.UseServer(way.Address); // the server names itself, and nobody between
        LoadingController.Register();
        SceneLoader.Register((int)SceneName.Education, nameof(SceneName.Education), static () => { });
        SceneLoader.Load(nameof(SceneName.Loading));
    }

    private static void PlayUntil(Func<bool> done)
    {
        for (var i = 0; !done(); i++)
        {
            Assert.True(i < 4000, $"the game waits for ever at {Where}");
            GameLoop.Frame(Time.FixedStep);
            Thread.Sleep(3);
        }
    }
}
