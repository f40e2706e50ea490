/*
 * Sends the server requests that the game itself would not send, floods it with logins and takes
 * away its database, and checks that it answers or recovers as it should. Each test starts a
 * server of its own, so limits and files do not carry over. The first writes raw HTTP to the port,
 * which leaves each header in the test's hands, and the others use the player client.
 */
using System.Net.Sockets;
using System.Text;

namespace Server.Tests;

/// <summary>Requests to the server's port from web pages and other programs on the machine.</summary>
public class StrangerTests
{
    private const string Post = "POST /logic/api/v1/notice/notice", Home = "Host: 127.0.0.1";
    private const string Message = "Content-Type: application/x-protobuf", Empty = "Content-Length: 0";

    [Theory]
    [InlineData(200, Post, Home, Message, Empty)]
    [InlineData(200, "GET /cloud/api/v1/ntp/time", Home)]
    [InlineData(403, Post, Home, Message, Empty, "Origin: https://page.example")]
    [InlineData(403, Post, "Host: page.example", Message, Empty)]
    [InlineData(403, "GET /cdn/1/PatchManifest.bytes", "Host: page.example")]
    [InlineData(415, Post, Home, "Content-Type: text/plain", Empty)]
    [InlineData(405, "GET /logic/api/v1/notice/notice", Home)]
    [InlineData(413, Post, Home, Message, "Content-Length: 4000000")] // answered before any of it has come
    [InlineData(411, Post, Home, Message, "Transfer-Encoding: chunked")]
    public async Task Only_what_the_game_would_send_is_answered(int status, string request, params string[] headers)
    {
        await using var server = await TestServer.Start();
        using var client = new TcpClient("127.0.0.1", server.Running.Port);
        await client.GetStream().WriteAsync(
            Encoding.ASCII.GetBytes($"{request} HTTP/1.1\r\n{string.Join("\r\n", headers)}\r\n\r\n"));
        // The status line is enough, and reading no further means that the connection need not be
        // closed by the server.
        Assert.StartsWith($"HTTP/1.1 {status}", await new StreamReader(client.GetStream()).ReadLineAsync());
    }

    [Fact]
    public async Task Of_many_passwords_at_once_five_are_checked()
    {
        await using var server = await TestServer.Start();
        var answers = await Task.WhenAll(
            Enumerable.Range(0, 40).Select(i => server.NewPlayer().Login(2, "crowded", $"guess{i}")));
        // All forty passwords are wrong, but just five answers may say so; the rest are turned
        // away with another message.
        Assert.Equal(5, answers.Count(answer => answer.Baseinfo.Message == "用户名或密码错误"));
    }

    [Fact]
    public async Task A_lost_database_goes_on_from_the_newest_whole_copy_with_its_accounts()
    {
        var clock = new SetClock(new DateTimeOffset(2027, 2, 1, 9, 0, 0, TimeSpan.Zero), TimeZoneInfo.Utc);
        await using var server = await TestServer.Start(clock);
        var player = server.NewPlayer();
        await player.Login(3, "copied", "secret");
        for (var day = 1; day <= 9; day++)
        {
            // On the third day the clock falls back 400 days. The copies must still sort in the
            // order they were made, or an older one would be taken for the newest.
            clock.Now += TimeSpan.FromDays(day == 3 ? -400 : 1);
            await player.Save("chapter", $$"""{"day":{{day}}}""");
            await player.Save("player", "{}"); // waits for the day's copy
        }

        await server.Restart(() =>
        {
            var copies = Directory.GetFiles(Path.Join(server.Folder, "copies")).Order().ToArray();
            Assert.Equal(7, copies.Length);
            // With the database gone and the ninth day's copy unreadable, the eighth is the newest
            // whole one, hence the 8 at the end. Logging in from another device shows that the
            // account came back with it.
            File.WriteAllText(copies[^1], "spoilt as well");
            File.Delete(Path.Join(server.Folder, "games.db"));
        });
        var elsewhere = server.NewPlayer("device-2");
        await elsewhere.Login(2, "copied", "secret");
        Assert.Contains("\"day\":8", await elsewhere.Load());
    }
}
