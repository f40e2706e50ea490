using System.Net;
using Messages;

namespace Server.Tests;

public class AccountTests
{
    [Fact]
    public async Task A_player_is_the_same_after_the_server_has_ended()
    {
        await using var server = await TestServer.Start();
        var player = server.NewPlayer();
        Assert.True((await player.Login(0)).Data.Register);
        Assert.Equal("-99", await player.Load());
        Assert.Equal(0, (await player.Save("chapter", """{"stage":7}""")).Baseinfo.Status);

        await server.Restart();
        Assert.Equal("""{"packTimestamp":99,"chapter":{"stage":7}}""", await player.Load());

        var again = server.NewPlayer();
        again.Id = player.Id;
        var answer = await again.Login(1);
        Assert.Equal((player.Id, false), (answer.Data.UserId, answer.Data.Register));
        Assert.Contains("\"stage\":7", await again.Load());
    }

    [Fact]
    public async Task Only_the_own_device_or_session_opens_a_game()
    {
        await using var server = await TestServer.Start();
        var owner = server.NewPlayer();
        await owner.Login(0);
        var thief = server.NewPlayer("device-2");
        thief.Id = owner.Id;
        Assert.NotEqual(0, (await thief.Login(1)).Baseinfo.Status);

        thief.Token = owner.Token; // he holds the session, so it is the owner on a new machine
        Assert.Equal(0, (await thief.Login(1)).Baseinfo.Status);
        Assert.Equal(-104, (await owner.Save("chapter", "{}")).Baseinfo.Status);
    }

    /// <summary>Without this answer, the game there would log in again, and save over the one with which he has gone on.</summary>
    [Fact]
    public async Task Each_machine_that_he_has_left_hears_so_however_often_he_logs_in()
    {
        await using var server = await TestServer.Start();
        var machines = new List<Player> { server.NewPlayer() };
        await machines[0].Login(0);
        for (var login = 0; login < 60; login++)
        {
            machines.Add(server.NewPlayer());
            machines[^1].Id = machines[0].Id;
            await machines[^1].Login(1);
        }

        foreach (var left in machines.SkipLast(1))
            Assert.Equal(-104, (await left.Save("chapter", "{}")).Baseinfo.Status);
        Assert.Equal(0, (await machines[^1].Save("chapter", "{}")).Baseinfo.Status);
    }

    [Fact]
    public async Task An_id_that_a_new_database_does_not_know_is_taken_over()
    {
        await using var server = await TestServer.Start();
        var player = server.NewPlayer();
        player.Id = "abc123";
        var answer = await player.Login(1);
        Assert.Equal(("abc123", true), (answer.Data.UserId, answer.Data.Register));
    }

    [Fact]
    public async Task A_name_is_taken_in_any_spelling_its_password_is_kept_nowhere_and_guessing_is_stopped()
    {
        await using var server = await TestServer.Start();
        var player = server.NewPlayer();
        Assert.Equal(0, (await player.Login(3, "Xiao", "secret")).Baseinfo.Status);
        Assert.NotEqual(0, (await server.NewPlayer("other").Login(3, "xiao", "another")).Baseinfo.Status);
        Assert.NotEqual(0, (await server.NewPlayer("other").Login(3, "", "another")).Baseinfo.Status);

        var elsewhere = server.NewPlayer("other");
        Assert.NotEqual(0, (await elsewhere.Login(2, "xiao", "wrong")).Baseinfo.Status);
        Assert.Equal(player.Id, (await elsewhere.Login(2, "XIAO", "secret")).Data.UserId);

        for (var i = 0; i < 5; i++)
            await elsewhere.Login(2, "xiao", "wrong");
        Assert.NotEqual(0, (await elsewhere.Login(2, "xiao", "secret")).Baseinfo.Status);

        var kept = string.Concat(Directory.GetFiles(server.Folder).Select(file =>
        {
            using var open = new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
            return new StreamReader(open, System.Text.Encoding.Latin1).ReadToEnd();
        }));
        Assert.DoesNotContain("secret", kept);
        Assert.DoesNotContain(elsewhere.Token, kept);
    }

    [Fact]
    public async Task A_name_needs_something_to_see()
    {
        await using var server = await TestServer.Start();
        foreach (var (name, isSeen) in new[]
        {
            ("", false), (" \u3000", false), ("\u200b\u2060", false), ("\u3164", false), ("\u2800\u00ad", false), ("\u0301", false),
            ("e\u0301", true), ("👍🏽", true), ("·", true), ("\u200b小", true),
        })
            Assert.Equal((name, isSeen), (name, (await server.NewPlayer().Login(3, name, "secret")).Baseinfo.Status == 0));
    }

    [Fact]
    public async Task An_unproven_outside_account_is_refused()
    {
        await using var server = await TestServer.Start();
        Assert.NotEqual(0, (await server.NewPlayer().Login(4)).Baseinfo.Status);
        Assert.NotEqual(0, (await server.NewPlayer().Login(5)).Baseinfo.Status);
    }

    [Fact]
    public async Task An_account_is_taken_from_a_game_only_with_its_password_and_only_from_the_game_that_was_shown()
    {
        await using var server = await TestServer.Start();
        var (owner, other) = (server.NewPlayer(), server.NewPlayer("device-2"));
        await owner.Login(0);
        await other.Login(0);
        Assert.Equal(0, await owner.Bind("name", "Lin", "secret"));
        Assert.Equal(-1, await owner.Bind("name", "second", "secret"));

        Assert.Equal(-1, await other.Bind("name", "lin", "secret"));
        Assert.Equal(-1, await other.Bind("name", "lin", "guess", takeFrom: owner.Id));
        Assert.Equal(-1, await other.Bind("fb", "lin", "secret"));
        Assert.Equal(-1028, await other.Bind("name", "lin", "secret", takeFrom: "somebody"));
        var removal = new AccountRemoveBindReq { Baseinfo = other.Header, Data = new AccountRemoveBindQuery { ThirdParty = "name", OpenId = "Lin" } };
        await other.Call("logic/api/v1/account/removeBind", removal, AccountRemoveBindResp.Parser);
        Assert.Equal(owner.Id, (await server.NewPlayer("device-3").Login(2, "lin", "secret")).Data.UserId);

        Assert.Equal(0, await other.Bind("name", "lin", "secret", takeFrom: owner.Id));
        Assert.Equal(other.Id, (await server.NewPlayer("device-3").Login(2, "lin", "secret")).Data.UserId);
    }

    [Fact]
    public async Task An_account_fetches_its_game_three_times_a_day()
    {
        var clock = new SetClock(new DateTimeOffset(2026, 5, 1, 12, 0, 0, TimeSpan.Zero), TimeZoneInfo.Utc);
        await using var server = await TestServer.Start(clock);
        var owner = server.NewPlayer();
        await owner.Login(3, "Mei", "secret");
        await owner.LoginThrough("name", "Mei", "secret"); // he is in already: it doesn't count, and his session goes on
        Assert.Equal(0, (await owner.Save("chapter", "{}")).Baseinfo.Status);

        foreach (var spelling in new[] { "Mei", "mei", "MEI" })
            Assert.Equal(owner.Id, (await server.NewPlayer(spelling).LoginThrough("name", spelling, "secret")).Data.UserId);
        Assert.Equal("今日登录次数已用完，明日再来尝试吧", (await server.NewPlayer("fourth").LoginThrough("name", "Mei", "secret")).Baseinfo.Message);

        clock.Now += TimeSpan.FromDays(1);
        Assert.Equal(owner.Id, (await server.NewPlayer("fourth").LoginThrough("name", "Mei", "secret")).Data.UserId);
    }

    [Fact]
    public async Task Without_a_session_nothing_is_read_or_changed()
    {
        await using var server = await TestServer.Start();
        var owner = server.NewPlayer();
        await owner.Login(0);
        await owner.Save("chapter", """{"stage":7}""");

        var stranger = server.NewPlayer("device-2");
        stranger.Id = owner.Id;
        stranger.Token = new string('a', 64);
        Assert.Equal(-107, (await stranger.Save("chapter", "{}")).Baseinfo.Status);
        using var load = await stranger.Post("logic/api/v1/user/get", []);
        Assert.Equal(HttpStatusCode.Unauthorized, load.StatusCode);
        Assert.Contains("\"stage\":7", await owner.Load());
    }
}
