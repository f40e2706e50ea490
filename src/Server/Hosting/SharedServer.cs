using System.Globalization;
using System.Net.Sockets;
using System.Text;
using Engine;
using Engine.Assets;

namespace Server;

/// <summary>
/// One server for all copies of the game that share a data folder. The first copy runs it and the others join. When the first one
/// ends, another takes over on the same port, so that nobody has to restart.
/// </summary>
public sealed class SharedServer : IAsyncDisposable
{
    private static readonly TimeSpan LookAfter = TimeSpan.FromSeconds(1);

    private readonly string folder;
    private readonly GameTables tables;
    private readonly TimeProvider? clock;
    private readonly CancellationTokenSource closing = new();
    private FileStream? turn;
    private GameServer? server;
    private Task watching = Task.CompletedTask;

    private SharedServer(string folder, GameTables tables, TimeProvider? clock)
    {
        this.folder = folder;
        this.tables = tables;
        this.clock = clock;
    }

    /// <summary>Whether this program runs the server itself.</summary>
    public bool IsHost => server != null;

    /// <inheritdoc cref="GameServer.FoundDamage"/>
    public bool FoundDamage => server is { FoundDamage: true };

    /// <summary>Stays the same as long as any copy is running.</summary>
    public string Address { get; private set; } = "";

    private ServerMode? Mode { get; init; }

    private string PortFile => Path.Combine(folder, "port");

    /// <summary>Whether <see cref="Join"/> has failed because of the folder: it can't be written, or holds a newer version's data.</summary>
    public static bool IsTroubleWithData(Exception trouble) =>
        trouble is IOException or UnauthorizedAccessException or SqliteException or InvalidDataException;

    /// <summary>One line for the operator.</summary>
    public static string Explain(Exception trouble, string folder) =>
        $"{folder} can't be used: {trouble.Message.TrimEnd('.')}."
        + (DiskTroubles.Of(trouble) == DiskTrouble.ReadOnly ? " docs/base/server.md tells how to make the folder." : "");

    /// <param name="port">The preferred port; another is taken if it is not free.</param>
    /// <param name="clock">The time that players get; the machine's own if null.</param>
    public static async Task<SharedServer> Join(
        string folder, GameTables tables, int port, TimeProvider? clock = null, ServerMode? mode = null)
    {
        PrivateFiles.Folder(folder);
        var shared = new SharedServer(folder, tables, clock) { Mode = mode };
        for (var tries = 0; ; tries++)
        {
            if (await shared.TryHost(port) || await shared.TryJoin())
                break;

            if (tries > 100)
                throw new IOException($"another program holds {folder}, but no server answers");

            await Task.Delay(100); // it is starting, or ending
        }

        if (!shared.IsHost)
            shared.watching = shared.Watch();
        return shared;
    }

    public async ValueTask DisposeAsync()
    {
        await closing.CancelAsync();
        await watching;
        if (server != null)
            await server.DisposeAsync();
        if (turn != null)
            await turn.DisposeAsync();
        closing.Dispose();
    }

    private async Task<bool> TryHost(int port)
    {
        FileStream taken;
        try
        {
            taken = PrivateFiles.Open(Path.Combine(folder, "lock"), FileMode.OpenOrCreate);
        }
        catch (IOException held) when (DiskTroubles.Of(held) == DiskTrouble.InUse)
        {
            return false;
        }

        GameServer? started = null;
        try
        {
            File.Delete(PortFile); // by now that port may be a stranger's
            started = await Start(IsFree(port) ? port : 0);
            PrivateFiles.Write(PortFile, Encoding.ASCII.GetBytes(started.Port.ToString(CultureInfo.InvariantCulture)));
        }
        catch
        {
            if (started != null)
                await started.DisposeAsync();
            await taken.DisposeAsync();
            throw;
        }

        (turn, Address, server) = (taken, started.Address, started);
        return true;
    }

    private async Task<GameServer> Start(int port)
    {
        try
        {
            return await GameServer.Start(folder, port, tables, clock, Mode);
        }
        catch (IOException) when (port != 0 && !IsFree(port))
        {
            return await GameServer.Start(folder, 0, tables, clock, Mode); // a game with another folder was a moment faster
        }
    }

    private static bool IsFree(int port)
    {
        try
        {
            using var listener = new TcpListener(System.Net.IPAddress.Loopback, port);
            listener.Start();
            return true;
        }
        catch (SocketException)
        {
            return false;
        }
    }

    private async Task<bool> TryJoin()
    {
        try
        {
            if (!int.TryParse(await File.ReadAllTextAsync(PortFile), CultureInfo.InvariantCulture, out var port) || !await Answers(port))
                return false;

            Address = $"http://127.0.0.1:{port}";
            return true;
        }
        catch (IOException)
        {
            return false;
        }
    }

    private static async Task<bool> Answers(int port)
    {
        try
        {
            using var client = new TcpClient();
            using var patience = new CancellationTokenSource(LookAfter);
            await client.ConnectAsync(System.Net.IPAddress.Loopback, port, patience.Token);
            return true;
        }
        catch (Exception silence) when (silence is SocketException or OperationCanceledException)
        {
            return false;
        }
    }

    /// <summary>Watches the other copy's server until this program ends or runs the server itself.</summary>
    private async Task Watch()
    {
        var port = new Uri(Address).Port;
        try
        {
            while (!IsHost)
            {
                await Task.Delay(LookAfter, closing.Token);
                await TakeOver(port);
            }
        }
        catch (OperationCanceledException)
        {
            // This program ends.
        }
        catch (Exception trouble)
        {
            Log.Error(trouble, "taking over the server");
        }
    }

    /// <summary>Runs the server if nobody does. On a disk that is full, a later try may succeed.</summary>
    private async Task TakeOver(int port)
    {
        try
        {
            if (!await Answers(port) && await TryHost(port))
                Log.Info("this copy of the game runs the server now");
        }
        catch (Exception trouble) when (IsTroubleWithData(trouble))
        {
            Log.WarnOnce($"server in {folder}", $"this copy can't run the server yet: {Explain(trouble, folder)}");
        }
    }
}
