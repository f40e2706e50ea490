using System.Globalization;
using System.Net.Sockets;
using Engine;
using Game.Core;
using Microsoft.AspNetCore.Connections;

namespace Server;

/// <summary>
/// One server for all copies of the game that share a data folder. Whoever comes first runs it; the others join, and when its program
/// ends, one of them takes over on the same port, so that nobody has to start again.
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

    /// <summary>Where the saved games of this machine's user lie.</summary>
    public static string UsualFolder => Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "game", "server");

    /// <summary>Does this program run the server itself?</summary>
    public bool IsHost => server != null;

    /// <summary>Stays the same as long as anybody plays.</summary>
    public string Address { get; private set; } = "";

    private string PortFile => Path.Combine(folder, "port");

    /// <param name="port">The preferred one; another is taken if it is not free.</param>
    /// <param name="clock">The time that players get; the machine's own if none is given.</param>
    public static async Task<SharedServer> Join(string folder, GameTables tables, int port, TimeProvider? clock = null)
    {
        Directory.CreateDirectory(folder);
        var shared = new SharedServer(folder, tables, clock);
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
            taken = new FileStream(Path.Combine(folder, "lock"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException)
        {
            return false;
        }

        try
        {
            server = await StartOn(port);
        }
        catch
        {
            await taken.DisposeAsync();
            throw;
        }

        turn = taken;
        Address = server.Address;
        await File.WriteAllTextAsync(PortFile, server.Port.ToString(CultureInfo.InvariantCulture));
        return true;
    }

    private async Task<GameServer> StartOn(int port)
    {
        try
        {
            return await GameServer.Start(folder, port, tables, clock);
        }
        catch (IOException inUse) when (port != 0 && inUse.InnerException is AddressInUseException or SocketException)
        {
            return await GameServer.Start(folder, 0, tables, clock);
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

    /// <summary>Until this program ends or runs the server itself.</summary>
    private async Task Watch()
    {
        var port = new Uri(Address).Port;
        try
        {
            while (!IsHost)
            {
                await Task.Delay(LookAfter, closing.Token);
                if (!await Answers(port) && await TryHost(port))
                    Log.Info("this copy of the game runs the server now");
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
}
