using Engine;
using Engine.Assets;
using Game.App;
using Game.Core;
using Game.Data;
using Game.Net;

namespace Server;

/// <summary>
/// The game's server on this machine: started while the splash screen is shown, or joined if another copy of the game runs it.
/// </summary>
/// <param name="folder">Null for the usual one.</param>
public sealed class LocalServer(string? folder, int port, ServerMode? mode = null) : IAsyncDisposable
{
    private SharedServer? server;
    private PendingResult<ServerStart>? attempt;
    private Task<GameTables>? tables;

    /// <summary>The luck of those who open chests; null draws anew in each run.</summary>
    public Random? Luck { get; init; }

    /// <summary>Call it on the game's thread, which knows the address afterwards. A second call only tries again after a failure.</summary>
    public PendingResult<ServerStart> Start()
    {
        if (attempt is { IsDone: false } or { Result.IsRunning: true })
            return attempt;

        tables ??= ReadingThread.Run(LoadTables);
        var mine = attempt = new PendingResult<ServerStart>();
        MainThread.Await<ServerStart>(Task.Run(Join)!).WhenDone(outcome =>
        {
            if (server != null)
                HttpConfig.UseServer(server.Address);
            mine.Finish(outcome);
        });
        return mine;
    }

    public ValueTask DisposeAsync() => server?.DisposeAsync() ?? ValueTask.CompletedTask;

    private static string Explain(Exception trouble) => (trouble, DiskTroubles.Of(trouble)) switch
    {
        (SqliteException { SqliteErrorCode: SqliteError.Full }
            or SqliteException { SqliteExtendedErrorCode: SqliteError.NoRoomForIndex }, _)
            or (_, DiskTrouble.Full) => "磁盘空间不足，无法打开存档。请腾出一些空间后重试。",
        (SqliteException { SqliteErrorCode: SqliteError.ReadOnly or SqliteError.CannotOpen }, _)
            or (_, DiskTrouble.ReadOnly) => "存档文件夹无法写入。请检查它的权限后重试。",
        (InvalidDataException, _) => "存档来自更新的游戏版本，请先更新游戏。",
        _ => ServerStart.UnknownTrouble,
    };

    private GameTables LoadTables()
    {
        var read = GameTables.Load();
        if (Luck != null)
            read.Chests!.Chance = Luck;
        return read;
    }

    private async Task<ServerStart> Join()
    {
        var read = await tables!;
        var data = Path.GetFullPath(folder ?? UsualFolders.OfUser.Server());
        try
        {
            server = await SharedServer.Join(data, read, port, new GameClock(), mode);
            return new ServerStart(true, server.FoundDamage ? "存档数据库已损坏，已另行保留。游戏将从最近的备份和本机的进度继续。" : null, data);
        }
        catch (Exception trouble) when (SharedServer.IsTroubleWithData(trouble))
        {
            Log.Warning($"the server can't start in {data}: {trouble.Message}");
            return new ServerStart(false, Explain(trouble), data);
        }
    }

    /// <summary>Follows the game's clock, which may be replaced.</summary>
    private sealed class GameClock : TimeProvider
    {
        public override TimeZoneInfo LocalTimeZone => Time.Clock.LocalTimeZone;

        public override DateTimeOffset GetUtcNow() => Time.Clock.GetUtcNow();
    }
}
