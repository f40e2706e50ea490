/*
 * Checks the server's side of mail and profiles by direct calls, without a running game. Each test
 * starts its own TestServer, logs players in through Join and reads what they receive through
 * Names, which asks for mail in the general "get all" call. Operator mail comes in as JSON files
 * in the outbox folder, player mail through the mail/set call. The profile test uploads a table
 * and reads it back from the database with Profiles.
 */
using Microsoft.Data.Sqlite;
using Messages;

namespace Server.Tests;

public sealed class MailServerTests
{
    [Fact]
    public async Task The_operators_files_reach_only_their_addressees_once_and_only_while_they_run()
    {
        var clock = new SetClock(new DateTimeOffset(2026, 3, 28, 12, 0, 0, TimeSpan.Zero), TimeZoneInfo.Utc);
        await using var server = await TestServer.Start(clock); // a mail begins in the second of the call that sends it
        var (ada, bo) = (await Join(server, "ada"), await Join(server, "bo"));
        var outbox = Directory.CreateDirectory(Path.Join(server.Folder, "outbox")).FullName;
        // The first two files are deliverable. "over" and "later" are valid but outside their
        // time; 2100000000 is still ahead of the clock after the 60 days added below. The last
        // three are refused: user ids without a range, an unknown reward and JSON that breaks off.
        // That gives the 3 files in "refused".
        string[] files =
        [
            """{"name": "all", "range": "all", "rewards": {"gem": 5, "equipmentChip2600": 1}}""",
            $$"""{"name": "hers", "range": "crowd", "userIds": ["{{ada.Id}}"]}""",
            """{"name": "over", "range": "all", "beginTime": 1, "endTime": 2}""",
            """{"name": "later", "range": "all", "beginTime": 2100000000}""",
            $$"""{"name": "range forgotten", "userIds": ["{{ada.Id}}"]}""",
            """{"name": "slip", "range": "all", "rewards": {"equipmentx": 1}}""",
            """{"name": """,
        ];
        for (var i = 0; i < files.Length; i++)
            await File.WriteAllTextAsync(Path.Join(outbox, $"{i}.json"), files[i]);

        // Both players ask at the same time, so two calls can meet over the same new files. Asking
        // again after the restart shows that neither the race nor a second start doubles a mail.
        var atOnce = await Task.WhenAll(Names(ada), Names(bo));
        await server.Restart();

        Assert.Equal(["all hers", "all"], atOnce);
        Assert.Equal("all hers", await Names(ada));
        Assert.Equal(3, Directory.GetFiles(Path.Join(outbox, "refused")).Length);

        clock.Now += TimeSpan.FromDays(60);
        // The broadcast names no end and is still gone after 60 days, while the addressed letter
        // remains.
        Assert.Equal(["hers", ""], await Task.WhenAll(Names(ada), Names(bo))); // a letter to somebody waits until he comes
    }

    [Theory]
    [InlineData(false, "")]
    [InlineData(true, "gift")]
    public async Task A_player_can_send_mail_only_on_the_consoles_server(bool hasConsole, string arrived)
    {
        await using var server = await TestServer.Start(mode: new ServerMode(hasConsole));
        var ada = await Join(server, "ada");

        var answer = await ada.Call(
            "logic/api/v1/mail/set", new MailSetReq { Data = new MailSetQuery { Name = "gift", Range = "all" } }, MailSetResp.Parser);

        // The mail list is compared along with the status, so a refusal that stored the mail
        // anyway would fail.
        Assert.Equal((hasConsole, arrived), (answer.Baseinfo.Status == 0, await Names(ada)));
    }

    [Theory]
    [InlineData("""{"showName": "Ada", "avId": 3, "tltId": 7, "tlt": {"7": {"tt": -1}}}""", "Ada", 3, -1)]
    [InlineData("""{"showName": "\ud800", "avId": "x", "tltId": 1e99, "tlt": []}""", null, 0, 0)]
    [InlineData("""{"showName": "\u200b\u3164 \u2800", "avId": 3}""", null, 3, 0)]
    public async Task A_profile_follows_the_upload_whatever_it_holds(string table, string? name, int avatar, int titleEnds)
    {
        await using var server = await TestServer.Start();
        var ada = await Join(server, "ada");
        // An earlier good name shows that an unusable one does not leave the old value standing:
        // the expected name is then the user's number, not "before".
        await ada.Save("player", """{"showName": "before"}""");
        await ada.Save("player", table);

        using var database = new SqliteConnection($"Data Source={Path.Join(server.Folder, "games.db")};Pooling=False");
        database.Open();
        var profile = new Profiles(new SaveStore(), new Sessions(null!)).Of(database, ada.Id)!;

        Assert.Equal((name ?? database.Value<string>("SELECT number FROM users WHERE id = ?1", ada.Id), avatar, titleEnds, 0), (profile.Name, profile.Avatar, profile.TitleEnds, profile.MaxStage));
    }

    private static async Task<Player> Join(TestServer server, string device)
    {
        var player = server.NewPlayer(device);
        await player.Login(0);
        return player;
    }

    private static async Task<string> Names(Player player)
    {
        var request = new AllGetReq { Baseinfo = player.Header, Data = new AllGetQuery { Keys = { "GetMail" } } };
        var answer = await player.Call("logic/api/v1/all/get", request, AllGetResp.Parser);
        // An empty string means no mail. Names are joined in the order of the answer, so "all
        // hers" also fixes that order.
        return string.Join(' ', answer.MailDatas.Select(mail => mail.Name));
    }
}
