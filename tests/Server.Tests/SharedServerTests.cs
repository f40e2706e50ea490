/*
 * Checks how copies of the program share one server, and how the windows of events follow the
 * days. Copies that join with the same folder use one address: the first is host, and when it is
 * disposed another takes over, which the tests await by polling IsHost. The last test moves a
 * SetClock by hand and asks for the windows after each move.
 */
using Messages;

namespace Server.Tests;

public class SharedServerTests
{
    [Fact]
    public async Task The_next_copy_takes_over_on_the_same_address()
    {
        using var scratch = new ThrowAwayFolder();
        var folder = scratch.Folder("server");
        var first = await SharedServer.Join(folder, TestServer.Tables, 0);
        await using var second = await SharedServer.Join(folder, TestServer.Tables, 0);
        Assert.Equal((true, false, first.Address), (first.IsHost, second.IsHost, second.Address));

        // Logs in through the second copy's address while the first is still host. The same player
        // and login must work after the change.
        var player = new Player(second.Address, "device-2");
        await player.Login(0);
        await player.Save("chapter", """{"stage":3}""");
        await first.DisposeAsync();

        // Taking over happens in the background, so this asks every 100 ms for up to a minute.
        for (var i = 0; !second.IsHost && i < 600; i++)
            await Task.Delay(100);
        Assert.True(second.IsHost);
        Assert.Equal(0, (await player.Save("player", "{}")).Baseinfo.Status);
        Assert.Contains("\"stage\":3", await player.Load());
    }

    [Fact]
    public async Task A_copy_that_could_not_take_over_tries_again()
    {
        using var scratch = new ThrowAwayFolder();
        var folder = scratch.Folder("server");
        var first = await SharedServer.Join(folder, TestServer.Tables, 0);
        await using var second = await SharedServer.Join(folder, TestServer.Tables, 0);
        // A folder in place of the port file keeps the next host from writing that file, so its
        // attempt fails until the folder is deleted.
        var obstacle = Path.Combine(folder, "port");
        File.Delete(obstacle);
        Directory.CreateDirectory(obstacle);
        var failed = new TaskCompletionSource();
        // Listening starts before the first copy goes, or the message about the failed attempt
        // could be missed.
        Log.Written += Listen;
        await first.DisposeAsync();
        await failed.Task.WaitAsync(TimeSpan.FromMinutes(1));
        Log.Written -= Listen;
        Assert.False(second.IsHost);

        Directory.Delete(obstacle);
        for (var i = 0; !second.IsHost && i < 600; i++)
            await Task.Delay(100);
        Assert.True(second.IsHost);

        void Listen(LogLevel level, string text)
        {
            // Other tests may write to the log too, so only text with this test's folder counts.
            // TrySetResult bears a second such message, where SetResult would throw.
            if (text.Contains(folder))
                failed.TrySetResult();
        }
    }

    [Fact]
    public async Task Windows_of_events_turn_with_the_players_days()
    {
        // One minute before midnight in Berlin, on the eve of the change to summer time.
        var clock = new SetClock(
            new DateTimeOffset(2026, 3, 28, 23, 59, 0, TimeSpan.FromHours(1)), Zones.Find("Europe/Berlin"));
        await using var server = await TestServer.Start(clock);
        var player = server.NewPlayer();
        await player.Login(0);

        var before = await Windows();
        Assert.Equal(86400, before[1].EndTime - before[1].BeginTime);
        clock.Now += TimeSpan.FromMinutes(2); // Sunday, whose night is an hour short
        var after = await Windows();
        // The new window begins exactly where the last one ended and lasts 23 hours, which is
        // 82,800 seconds.
        Assert.Equal((2, before[1].EndTime, 82800), (after[1].Period, after[1].BeginTime, after[1].EndTime - after[1].BeginTime));
        Assert.Equal((1, 1), (after[2].Period, after[3].Period));

        clock.Now += TimeSpan.FromDays(1);
        // On the third day window 1 is in its third period, window 2 has turned once and window 3
        // not yet.
        Assert.Equal((3, 2, 1), ((await Windows())[1].Period, (await Windows())[2].Period, (await Windows())[3].Period));
        clock.Now -= TimeSpan.FromDays(1); // set back a little: nothing can be taken again
        var yesterday = await Windows();
        // EndTime is the first second that no longer belongs to the window, hence the minus one.
        Assert.InRange(clock.Now.ToUnixTimeSeconds(), yesterday[1].BeginTime, yesterday[1].EndTime - 1);
        Assert.Equal((3, 2), (yesterday[1].Period, yesterday[2].Period));
        clock.Now += TimeSpan.FromDays(1);
        // Going forward again reaches a day already counted, so window 1 stays at 3 and does not
        // go to 4.
        Assert.Equal((3, 2), ((await Windows())[1].Period, (await Windows())[2].Period));

        clock.Now -= TimeSpan.FromDays(30); // set back a lot: windows hold the present, and nothing that he has reached in them ends
        var back = await Windows();
        Assert.All(back.Values, window => Assert.InRange(clock.Now.ToUnixTimeSeconds(), window.BeginTime, window.EndTime - 1));
        // The times have moved back by a month, but the periods keep the numbers reached before.
        Assert.Equal((3, 2, 1), (back[1].Period, back[2].Period, back[3].Period));

        async Task<IDictionary<int, OpenGetModel>> Windows() =>
            (await player.Call("logic/api/v1/open/get", new OpenGetReq { Baseinfo = player.Header }, OpenGetResp.Parser)).Datas;
    }
}
