using Engine;
using Game.Core;
using Game.Data.Tables;
using Game.Net;
using Game.Net.Calls;

namespace Server.Tests;

/// <summary>The game's own side of the talk, with the real server at the other end.</summary>
public sealed class ClientTests : IAsyncLifetime
{
    private readonly string folder = Directory.CreateTempSubdirectory("player-test-").FullName;
    private TestServer server = null!;

    public async Task InitializeAsync()
    {
        server = await TestServer.Start();
        GameLoop.Reset();
        Engine.Assets.Folders.Use(folder, packaged: null);
        DeviceUtils.InitInfo();
        HttpConfig.userId = HttpConfig.userToken = "";
        HttpConfig.UseServer(server.Running.Address);
    }

    public async Task DisposeAsync()
    {
        GameLoop.Reset();
        await server.DisposeAsync();
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void A_new_player_gets_in_saves_and_finds_his_game_again()
    {
        var http = HttpUtils.Instance;
        SysConfig? told = null;
        http.sysConfigRequestSuccEvent += config => told = config;
        http.sysConfigRequest.request();
        PlayUntil(() => told != null);
        Assert.Equal($"{server.Running.Address}/logic/api/v1/", told!.curUrl!.logicUrl);

        NTPManager.Instance.canRetry = true;
        PlayUntil(() => NTPManager.Instance.isEffective);
        Assert.InRange(NTPManager.Instance.time, DateTimeOffset.UtcNow.ToUnixTimeSeconds() - 2, DateTimeOffset.UtcNow.ToUnixTimeSeconds() + 2);

        var account = new AccountData();
        account.reloadByConfig(new AccountConfig());
        account.Listen();
        var entered = 0;
        account.loginFinishAction += (_, _, _) => entered++;
        account.loginStart();
        PlayUntil(() => entered == 1);
        Assert.Equal(24, account.userId!.Length);
        Assert.InRange(account.orderId, 100_000_000, 999_999_999);

        DatabaseManager.Instance.setSecretSourceKey(account.userId);
        Send(http.userGetRequest, http.userGetRequest.request);
        Assert.Equal((HttpStatus.Fail, -99), (http.userGetRequest.status, http.userGetRequest.responseParam.status));

        var table = DatabaseManager.Instance.getEncryptValue("""{"stage":4}""", "");
        Send(http.packUpdateRequest, () => http.packUpdateRequest.request(new Dictionary<string, string> { ["chapter"] = table }, 50));
        Assert.Equal(HttpStatus.Succ, http.packUpdateRequest.status);

        account.loginStart(); // as at the next start of the program
        PlayUntil(() => entered == 2);
        Send(http.userGetRequest, http.userGetRequest.request);
        Assert.Contains("\"stage\":4", StringConvert.GZipDecompressString(http.userGetRequest.answer.Data.Json));

        Send(http.accountBlockRequest, http.accountBlockRequest.request);
        Assert.Equal(HttpStatus.Succ, http.accountBlockRequest.status); // its signature fits
    }

    [Fact]
    public async Task A_server_that_is_gone_is_asked_again_as_often_as_the_call_allows()
    {
        var request = new FriendGetHttpRequest();
        request.initialize();
        request.retryCount = 3;
        var failures = 0;
        request.requestFailEvent += _ => failures++;
        await server.Running.DisposeAsync();
        request.request();
        PlayUntil(() => request.status == HttpStatus.Fail);
        Assert.Equal((1, HttpErrorNo.StatusError), (failures, request.responseParam.errno));
        await server.Restart();
    }

    private static void Send(HttpRequest request, Action send)
    {
        send();
        PlayUntil(() => request.status is HttpStatus.Succ or HttpStatus.Fail);
    }

    private static void PlayUntil(Func<bool> done)
    {
        for (var i = 0; !done(); i++)
        {
            Assert.True(i < 2000, "the game waits for ever");
            GameLoop.Frame(Time.FixedStep);
            Thread.Sleep(5);
        }
    }
}
