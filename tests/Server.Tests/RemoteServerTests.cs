using System.Net;
using System.Net.Security;
using System.Net.Sockets;
using System.Security.Authentication;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;

namespace Server.Tests;

/// <summary>Playing on another machine's server.</summary>
public sealed class RemoteServerTests : LaunchTest
{
    [Theory]
    [InlineData("https://Play.Example/", "https://play.example")]
    [InlineData("https://play.example:8443", "https://play.example:8443")]
    [InlineData("http://127.0.0.1:5000", "http://127.0.0.1:5000")]
    [InlineData("http://play.example", null)]
    [InlineData("http://localhost.evil.example", null)]
    [InlineData("https://ann:secret@play.example", null)]
    [InlineData("play.example", null)]
    [InlineData("/etc/passwd", null)]
    public void An_address_is_encrypted_or_on_this_machine(string text, string? url)
    {
        if (url == null)
            Assert.Throws<FormatException>(() => ServerAddress.Parse(text));
        else
            Assert.Equal(url, ServerAddress.Parse(text).Url);
    }

    [Theory]
    [InlineData(null, "play.example", HttpStatusCode.Forbidden)]
    [InlineData("https://play.example:8443", "play.example:8443", HttpStatusCode.OK)]
    [InlineData("https://play.example", "other.example", HttpStatusCode.Forbidden)]
    public async Task A_public_server_accepts_its_own_host_only(string? url, string host, HttpStatusCode status)
    {
        await using var server = await TestServer.Start(mode: new ServerMode(Public: url == null ? null : ServerAddress.Parse(url)));
        using var client = new HttpClient { DefaultRequestHeaders = { Host = host } };
        using var answer = await client.GetAsync($"{server.Running.Address}/logic/api/v1/ntp/time");
        Assert.Equal(status, answer.StatusCode);
    }

    [Fact]
    public void The_game_keeps_the_players_address_and_takes_no_content_from_it()
    {
        Publish(2, StrongerHero);
        StartLoading(remote: true);
        PlayUntil(() => IsThere);
        Assert.StartsWith(way.Address, HttpConfig.BaseLogicUrl);
        Assert.DoesNotContain(way.Asked, asked => asked.StartsWith("GET /cdn/", StringComparison.Ordinal));
    }

    [Fact]
    public void Only_a_server_that_answers_is_remembered()
    {
        var profile = Folders.PersistentPath;
        Assert.Equal(RemoteServer.Silent, Knock("http://127.0.0.1:9").Trouble);
        Assert.Null(RemoteServer.RememberedIn(profile));

        Assert.True(Knock(World.Running.Address).IsRunning);
        Assert.Equal(World.Running.Address, RemoteServer.RememberedIn(profile)!.Address.Url);
        RemoteServer.Forget(profile);
        Assert.Null(RemoteServer.RememberedIn(profile));
    }

    [Theory]
    [InlineData("99.0", "这个服务器的游戏版本较新，请先更新您的游戏。")]
    [InlineData("0.9", "这个服务器的游戏版本较旧，请等它的主人更新。")]
    public void Who_has_another_version_than_a_friends_server_is_told_who_must_update(string version, string sentence)
    {
        var mode = new ServerMode(Public: ServerAddress.Parse("https://play.example")) { Version = version };
        var outcome = Knock(StartServer(TestServer.Tables, mode: mode).Running.Address);
        Assert.Equal((false, sentence), (outcome.IsRunning, outcome.Trouble));
        Assert.Null(RemoteServer.RememberedIn(Folders.PersistentPath));
    }

    [Fact]
    public void A_certificate_that_nobody_vouches_for_is_refused()
    {
        using var key = ECDsa.Create();
        using var certificate = new CertificateRequest("CN=localhost", key, HashAlgorithmName.SHA256)
            .CreateSelfSigned(DateTimeOffset.UtcNow.AddDays(-1), DateTimeOffset.UtcNow.AddDays(1));
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        _ = Task.Run(async () =>
        {
            using var caller = await listener.AcceptTcpClientAsync();
            await using var line = new SslStream(caller.GetStream());
            await Record.ExceptionAsync(() => line.AuthenticateAsServerAsync(certificate, false, SslProtocols.None, false));
        });

        var outcome = Knock($"https://localhost:{((IPEndPoint)listener.LocalEndpoint).Port}");
        Assert.Equal((false, RemoteServer.WrongCertificate), (outcome.IsRunning, outcome.Trouble));
    }

    private static ServerStart Knock(string url)
    {
        var attempt = new RemoteServer(ServerAddress.Parse(url)).Start();
        PlayUntil(() => attempt.IsDone);
        return attempt.Result!;
    }
}
