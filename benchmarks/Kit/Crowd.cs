/*
 * Measures how long the game server takes to answer, with 100 players and then with 1,000. For
 * each size, Of starts a server in a throwaway folder, founds the clans, lets Play run the calls
 * and closes the connections. Play plans the calls beforehand as tasks, and CallAt waits for the
 * due time of each, whether or not earlier ones have been answered. The tasks of a crowd share one
 * clock, one bag of times and one count of failures, and Measure turns these into the reported
 * figures.
 */
using System.Collections.Concurrent;
using System.Diagnostics;
using Engine.Assets;
using Game.Social;
using Messages;
using Server;

namespace Benchmarks;

/// <summary>
/// Players in clans of ten, each with a connection of his own, who call at the game's pace. A call is timed from the moment when it is due,
/// so a server that falls behind can't hide it.
/// </summary>
internal sealed class Crowd
{
    /// <summary>
    /// Of divides the players by this in whole numbers, so a crowd that is no multiple of ten would
    /// lose the rest.
    /// </summary>
    private const int ClanSize = 10;
    private const double Seconds = 20;

    /// <summary>
    /// Seconds between two calls of a kind. The first five are what a late player's game sends by itself; the others stand for a player
    /// who also looks at the boards and talks.
    /// </summary>
    private static readonly (double Every, Func<Member, Task> Call)[] Mix =
    [
        (15, member => member.Player.Send("pack/update", member.Save)),
        (5, member => member.Player.Send("heart/beat", [])),
        (60, member => member.Player.Send("rewardChannel/get", [])),
        (120, member => member.Player.Send("friend/get", [])),
        (180, member => member.Player.Send("clan/get", [])),
        (300, member => member.Player.Send("rank/set", member.Player.Score(1000 + member.Clan))),
        (300, member => member.Player.Send("rank/get", new RankGetReq { Types_ = { 1 } })),
        (120, member => member.Player.Chat(ChatHttp.Send, member.Clan, """{"t":0,"txt":"有人打首領嗎"}""")),
    ];

    /// <summary>An open hall keeps its clan fresh.</summary>
    private static readonly (double Every, Func<Member, Task> Call) HallFetch = (5, member => member.Player.Send("clan/get", []));

    /// <summary>
    /// Milliseconds for calls that succeeded. Failed ones are only counted in failures and don't
    /// shift the percentiles.
    /// </summary>
    private readonly ConcurrentBag<double> taken = [];
    private readonly Stopwatch watch = new();
    private int failures;

    public static async Task Measure(Action<string, double> report)
    {
        // The small crowd is finished, its server closed, before the large one starts, so they
        // don't slow each other.
        var (few, many) = (await Of(100), await Of(1000));
        report("crowd-calls", many.taken.Count);
        report("crowd-median-ms", many.Percentile(0.5));
        report("crowd-p99-ms", many.Percentile(0.99));
        report("crowd-failures", few.failures + many.failures);
        report("crowd-100-median-ms", few.Percentile(0.5));
        report("crowd-100-p99-ms", few.Percentile(0.99));
        report("crowd-median-growth", many.Percentile(0.5) / few.Percentile(0.5));
    }

    private static async Task<Crowd> Of(int players)
    {
        using var scratch = new ThrowAwayFolder();
        await using var server = await GameServer.Start(scratch.Folder("server"), 0, GameTables.Load());
        var members = new ConcurrentBag<Member>();
        // Clans are founded side by side, but the seats within one follow in order, because later
        // ones need the leader and the clan's id.
        await Parallel.ForAsync(0, players / ClanSize, async (index, _) => await Found(server.Address, index, members));
        var crowd = new Crowd();
        await crowd.Play([.. members]);
        // Closing the lines is what ends the long polls in Listen. It must wait until Play is
        // over, or calls still under way would fail.
        foreach (var member in members)
            member.Line.Dispose();
        return crowd;
    }

    private static async Task Found(string server, int index, ConcurrentBag<Member> members)
    {
        ServerPlayer? leader = null;
        var clan = 0;
        for (var seat = 0; seat < ClanSize; seat++)
        {
            var line = new HttpClient();
            var player = new ServerPlayer(line, server, "", $"device-{index}-{seat}");
            await player.Login();
            // Gives scores that differ across the crowd: seat 4 of clan 3 gets 35.
            await player.Send("rank/set", player.Score(index * ClanSize + seat + 1));
            if (leader == null)
            {
                await player.Send("clan/create", new ClanCreateReq { Data = new() { Name = $"門派{index}" } });
                (leader, clan) = (player, ClanGetResp.Parser.ParseFrom(await player.Send("clan/get", [])).Data.Id);
            }
            else
            {
                await player.Send("clan/applyJoin", new ClanApplyJoinReq { Data = new() { Id = clan } });
                await leader.Send(
                    "clan/replyJoin",
                    new ClanReplyJoinReq { Data = new() { Id = clan }, ReplyJoin = new() { UserId = player.Id, Reply = true } });
            }

            members.Add(new Member(player, line, clan, player.Upload(11 << 10), IsInHall: seat < 2));
        }
    }

    private async Task Play(List<Member> members)
    {
        // The seed fixes the row of random numbers, but not who gets which, as members come from a
        // bag filled in parallel.
        var random = new Random(1);
        var calls = new List<Task>();
        watch.Start();
        foreach (var member in members)
        {
            // Not added to calls: a poll ends only by failure, so waiting for it here would never
            // finish.
            if (member.IsInHall)
                _ = Listen(member);
            foreach (var (every, call) in member.IsInHall ? [.. Mix, HallFetch] : Mix)
            {
                // A random first time keeps players from calling all at once. A call every 15
                // seconds that starts at 4 comes again at 19; one every 300 seconds falls within
                // the 20 for about one member in 15.
                for (var due = random.NextDouble() * every; due < Seconds; due += every)
                    calls.Add(CallAt(TimeSpan.FromSeconds(1 + due), () => call(member)));
            }
        }

        await Task.WhenAll(calls);
    }

    /// <summary>Holds the chat's long poll open until the line is closed.</summary>
    private async Task Listen(Member member)
    {
        try
        {
            for (long last = 0; ;)
            {
                var news = ChatResp.Parser.ParseFrom(await member.Player.Chat(ChatHttp.Listen, member.Clan, line: last));
                // An empty answer keeps the last id, so the next poll asks from the same line.
                last = news.Lines.FirstOrDefault()?.Id ?? last;
            }
        }
        catch (Exception failure) when (failure is HttpRequestException or InvalidOperationException or OperationCanceledException)
        {
            // Before the time is up a broken poll is a failure; later it is the expected end, when
            // Of closes the line.
            if (watch.Elapsed.TotalSeconds < Seconds)
                Interlocked.Increment(ref failures);
        }
    }

    private async Task CallAt(TimeSpan due, Func<Task> call)
    {
        // Checks the clock again after the delay, in case the timer wakes early. A call already
        // due goes out at once.
        while (due - watch.Elapsed is { Ticks: > 0 } wait)
            await Task.Delay(wait + TimeSpan.FromMilliseconds(1));
        try
        {
            await call();
            // Counted from the due time: due at 5.0, sent at 5.2 and answered at 5.3 makes 300 ms.
            taken.Add((watch.Elapsed - due).TotalMilliseconds);
        }
        catch (Exception failure) when (failure is HttpRequestException or InvalidOperationException or OperationCanceledException)
        {
            Console.Error.WriteLine(failure.Message);
            Interlocked.Increment(ref failures);
        }
    }

    /// <summary>
    /// Takes the value at that place in sorted order: of 200 times, a share of 0.5 gives the 101st.
    /// The share must be below 1, and an empty bag throws.
    /// </summary>
    private double Percentile(double share) => taken.Order().ElementAt((int)(taken.Count * share));

    private sealed record Member(ServerPlayer Player, HttpClient Line, int Clan, byte[] Save, bool IsInHall);
}
