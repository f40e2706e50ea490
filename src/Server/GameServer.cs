/*
 * Hosts the game's calls over HTTP with Kestrel, on the loopback address. The constructor opens
 * the database, builds the parts, lets each feature register its calls and sets up the web
 * application; Start then listens and fills in Address. A request passes the gate first, then the
 * files under /cdn, then Answer, which looks up the session, has the CallBook run the call and
 * writes a protobuf message or a bare HTTP status. DisposeAsync stops the web application before
 * it closes the database, which running calls still use.
 */
using Engine;
using Engine.Assets;
using Google.Protobuf;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Connections;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Hosting.Server;
using Microsoft.AspNetCore.Hosting.Server.Features;
using Microsoft.AspNetCore.Http;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.FileProviders;
using Microsoft.Extensions.Hosting;
using Microsoft.Extensions.Logging;

namespace Server;

/// <summary>
/// The game's server. It runs on the player's own machine, answers every call of the game and keeps the saved games. Other machines reach it
/// only through a proxy on this one.
/// </summary>
public sealed class GameServer : IAsyncDisposable
{
    private readonly DatabaseFile file;
    private readonly ServerDatabase database;
    private readonly WebApplication app;
    private readonly CallBook calls = new();
    private readonly Gate gate;
    private readonly Sessions sessions;
    private readonly TimeProvider clock;

    private GameServer(string dataFolder, int port, GameTables tables, TimeProvider clock, ServerMode mode)
    {
        this.clock = clock;
        gate = new Gate(mode);
        database = new ServerDatabase(file = new DatabaseFile(dataFolder, clock));
        var updates = new PublishedUpdates(dataFolder);
        // The parts receive this server before app and Address are set, so none may use those
        // while it is being constructed.
        var parts = new ServerParts().With(this).With(database).With(tables).With(updates).With(clock).With(clock.LocalTimeZone);
        sessions = parts.With(mode).With(new ServerFolder(dataFolder)).Get<Sessions>();
        foreach (var feature in parts.All<IServerFeature>())
            feature.AddTo(calls);

        var builder = WebApplication.CreateEmptyBuilder(new WebApplicationOptions());
        builder.WebHost.UseKestrelCore().ConfigureKestrel(kestrel =>
        {
            kestrel.Listen(System.Net.IPAddress.Loopback, port);
            kestrel.Limits.MaxRequestBodySize = Gate.LargestBody;
            kestrel.AddServerHeader = false;
        });
        builder.Services.AddSingleton<IMemoryPoolFactory<byte>>(new LargeBlocks());
        builder.Services.AddSingleton<IHostLifetime, NoSignalHandling>();
        builder.Services.AddLogging(logging => logging.ClearProviders());
        app = builder.Build();
        // The order counts: the gate comes first, so it also sees requests for files.
        app.Use(gate.RefuseWebPages);
        app.UseStaticFiles(new StaticFileOptions
        {
            RequestPath = "/cdn",
            FileProvider = new PhysicalFileProvider(Path.GetFullPath(PrivateFiles.Folder(updates.Folder))),
            ServeUnknownFileTypes = true,
        });
        // Takes what the static files did not answer. A missing file ends up here too, and its
        // path normally gets a 404.
        app.Run(Answer);
    }

    /// <summary>Without a slash at the end.</summary>
    public string Address { get; private set; } = "";

    /// <summary>
    /// Works only after Start has set Address, as an empty one is no valid Uri. Gives the real port
    /// even if 0 was asked for.
    /// </summary>
    public int Port => new Uri(Address).Port;

    internal IReadOnlyCollection<string> Calls => calls.Paths;

    /// <summary>Whether the database was damaged and has been replaced at the start.</summary>
    public bool FoundDamage => file.WasDamaged;

    /// <param name="port">0 for any free one.</param>
    /// <exception cref="IOException">The port is in use.</exception>
    public static async Task<GameServer> Start(
        string dataFolder, int port, GameTables tables, TimeProvider? clock = null, ServerMode? mode = null)
    {
        var server = new GameServer(dataFolder, port, tables, clock ?? TimeProvider.System, mode ?? new ServerMode());
        try
        {
            await server.app.StartAsync();
        }
        catch
        {
            // The caller gets no server that he could dispose, so the application and the database
            // are closed here.
            await server.app.DisposeAsync();
            server.database.Dispose();
            throw;
        }

        // Read after the start, since for port 0 the system picks the port while binding.
        server.Address = server.app.Services.GetRequiredService<IServer>().Features.Get<IServerAddressesFeature>()!.Addresses.First();
        return server;
    }

    /// <summary>Refuses new calls, finishes the running ones, then closes the database.</summary>
    public async ValueTask DisposeAsync()
    {
        // Running calls have five seconds to finish. Each Call also carries ServerStops, which is
        // signalled when the stop begins.
        using var patience = new CancellationTokenSource(TimeSpan.FromSeconds(5));
        await app.StopAsync(patience.Token);
        await app.DisposeAsync();
        database.Dispose();
        gate.Dispose();
    }

    private async Task Answer(HttpContext context)
    {
        var answer = context.Response;
        // "/logic/api/v1/user/get": the role, and the call.
        var parts = (context.Request.Path.Value ?? "").Split('/', 5);
        // The limit of 5 in the split keeps the rest of the path whole: "/logic/api/v1/user/get"
        // gives the role "logic" and the path "user/get". Without it there would be six parts and
        // the pattern would not match.
        if (parts is not ["", var role, "api", "v1", var path])
        {
            answer.StatusCode = StatusCodes.Status404NotFound;
            return;
        }

        try
        {
            var token = context.Request.Headers.Authorization.ToString() is var header
                && header.StartsWith("Bearer ", StringComparison.Ordinal)
                ? header[7..].Trim()
                : null;
            // One moment serves the whole call, so both session lookups and the Call itself use
            // the same time, however long the body takes.
            var now = clock.GetUtcNow();
            var seconds = (int)now.ToUnixTimeSeconds();
            var body = await gate.ReadCall(context.Request, path, hasSession: sessions.Find(token, seconds) != null);
            // Read again, since another login may have come while the body was read.
            var message = calls.Answer(role, path, body, caller =>
                new Call(caller, sessions.Find(token, seconds), now) { ServerStops = app.Lifetime.ApplicationStopping });
            // The buffer goes back before the message is awaited, so calls.Answer must be done
            // with the bytes when it returns its task; a call must not keep them.
            Gate.Return(body);
            if (message == null)
                Log.Warning($"nobody answers the call '{new string([.. path.Take(60).Where(char.IsAscii)])}'");

            // An unknown call still gets HTTP 200, with -404 inside the message, while a path of
            // another form gets an HTTP 404 above.
            var result = message == null ? new BasicResp { Baseinfo = new BaseResp { Status = -404 } } : await message;
            answer.ContentType = Gate.Protobuf;
            // Serialized in full before anything is sent, so the length is known and a failure
            // here can still become a status 500.
            var bytes = result.ToByteArray();
            answer.ContentLength = bytes.Length;
            await answer.Body.WriteAsync(bytes);
        }
        catch (InvalidProtocolBufferException)
        {
            answer.StatusCode = StatusCodes.Status400BadRequest;
        }
        catch (BadHttpRequestException refused)
        {
            answer.StatusCode = refused.StatusCode;
        }
        catch (UnauthorizedAccessException)
        {
            answer.StatusCode = StatusCodes.Status401Unauthorized;
        }
        catch (Exception trouble) when (!context.RequestAborted.IsCancellationRequested)
        {
            // No verdict: the game would act on it. Without one it repeats the call or asks the player.
            Log.Warning($"the call '{path}' failed: {trouble.GetType().Name}: {trouble.Message}");
            // Once the headers are out the status can't change, and setting it would throw.
            if (!answer.HasStarted)
                answer.StatusCode = StatusCodes.Status500InternalServerError;
        }
    }
}
