using Engine;
using Game.Core;
using Game.Net;
using Server;

namespace Desktop;

/// <summary>The game's server on this machine: started beside the first picture, or joined when another copy of the game runs it.</summary>
internal sealed class LocalServer(string? folder, int port) : IAsyncDisposable
{
    private SharedServer? server;

    /// <summary>The game knows its address.</summary>
    public PendingOperation Ready { get; } = new();

    /// <summary>On the game's thread. Does nothing once the server is there.</summary>
    public void Start()
    {
        if (Ready.IsDone)
            return;

        var tables = GameTables.Load();
        var clock = new GameClock();
        MainThread.InBackground(() => server = SharedServer.Join(folder ?? SharedServer.UsualFolder, tables, port, clock).GetAwaiter().GetResult())
            .WhenDone(joined =>
            {
                // Without a server the loading screen tells the player that nobody answers.
                if (joined != null)
                    HttpConfig.UseServer(joined.Address);
                Ready.Finish();
            });
    }

    public ValueTask DisposeAsync() => server?.DisposeAsync() ?? ValueTask.CompletedTask;

    /// <summary>Whichever clock the game has at the moment.</summary>
    private sealed class GameClock : TimeProvider
    {
        public override TimeZoneInfo LocalTimeZone => Time.Clock.LocalTimeZone;

        public override DateTimeOffset GetUtcNow() => Time.Clock.GetUtcNow();
    }
}
