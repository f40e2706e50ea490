using System.Diagnostics;
using Engine.Assets;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Server;

namespace Benchmarks;

/// <summary>
/// The game server under load, beside a bare endpoint that writes the bytes it gets to a file of each client, on the disk before it
/// answers, as the saved games are.
/// </summary>
public sealed class ServerBenchmark : IBenchmark
{
    private const int Clients = 50;

    /// <summary>Rounds in which the server and the bare endpoint take turns, since a disk is quick in one second and slow in the next.</summary>
    private const int Rounds = 7;

    public string Name => "server";

    public void Run(Action<string, double> report) => Task.Run(async () =>
    {
        await Measure(report);
        await Crowd.Measure(report);
    }).GetAwaiter().GetResult();

    private static async Task Measure(Action<string, double> report)
    {
        using var scratch = new ThrowAwayFolder();
        await using var server = await GameServer.Start(
            scratch.Folder("server"), 0, new GameTables(new HashSet<string> { "chapter", "equipment" }, new Dictionary<int, Game.Events.OpenSchedule>()));
        await using var bare = await StartBare(scratch.Folder("bare"));
        using var http = new HttpClient(new SocketsHttpHandler { MaxConnectionsPerServer = Clients });

        var players = new List<ServerPlayer>();
        for (var i = 0; i < Clients; i++)
            players.Add(new ServerPlayer(http, server.Address, bare.Urls.First(), $"device-{i}"));
        report("login-ms", await Median(20, () => players[0].Login()));
        report("login-bare-ms", await Median(20, () => players[0].SendBare(players[0].LoginRequest())));
        await Task.WhenAll(players.Select(player => player.Login()));

        var large = players[0].Upload(1 << 20);
        // At most 20 ms: a player uploads once a minute, so no less is worth code that is harder to read.
        report("pack-update-ms", await Median(20, () => players[0].Send("pack/update", large)));
        report("pack-update-bare-ms", await Median(20, () => players[0].SendBare(large)));

        // A small upload each, the call that has to be on the disk.
        var small = players.Select(player => player.Upload(4 << 10)).ToArray();
        var (rates, bareRates) = (new List<double>(), new List<double>());
        for (var round = 0; round < Rounds; round++)
        {
            bareRates.Add(await Rate(players, (player, i) => player.SendBare(small[i])));
            rates.Add(await Rate(players, (player, i) => player.Send("pack/update", small[i])));
        }

        report("calls-per-second", FrameCost.Median(rates));
        report("calls-per-second-bare", FrameCost.Median(bareRates));
        report("calls-ratio", FrameCost.Median([.. rates.Zip(bareRates, (rate, bare) => rate / bare)]));
    }

    private static async Task<double> Median(int times, Func<Task> work)
    {
        var taken = new double[times];
        await work();
        for (var i = 0; i < times; i++)
        {
            var start = Stopwatch.GetTimestamp();
            await work();
            taken[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }

        Array.Sort(taken);
        return taken[times / 2];
    }

    private static async Task<double> Rate(List<ServerPlayer> players, Func<ServerPlayer, int, Task> call)
    {
        var count = 0;
        var watch = Stopwatch.StartNew();
        await Task.WhenAll(players.Select(async (player, i) =>
        {
            while (watch.Elapsed.TotalSeconds < 1)
            {
                await call(player, i);
                Interlocked.Increment(ref count);
            }
        }));
        return count / watch.Elapsed.TotalSeconds;
    }

    private static async Task<WebApplication> StartBare(string folder)
    {
        var builder = WebApplication.CreateEmptyBuilder(new WebApplicationOptions());
        builder.WebHost.UseKestrelCore().ConfigureKestrel(kestrel => kestrel.Listen(System.Net.IPAddress.Loopback, 0));
        var app = builder.Build();
        app.Run(async context =>
        {
            using var body = new MemoryStream();
            await context.Request.Body.CopyToAsync(body);
            var file = Path.Combine(folder, Path.GetFileName(context.Request.Path));
            await using (var save = new FileStream(file, FileMode.Create, FileAccess.Write))
            {
                body.WriteTo(save);
                save.Flush(flushToDisk: true);
            }

            await context.Response.Body.WriteAsync(new byte[8]);
        });
        await app.StartAsync();
        return app;
    }
}
