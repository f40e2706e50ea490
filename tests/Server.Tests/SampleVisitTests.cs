using EducationUI;
using Engine;
using Engine.Assets;
using Engine.Scenes;
using Engine.Window;
using Game.App;
using Game.Net;
using Game.Samples;
using Microsoft.Data.Sqlite;

namespace Server.Tests;

/// <summary>Sample players on a real server.</summary>
public sealed class SampleVisitTests : IDisposable
{
    private readonly ThrowAwayFolder scratch = new();

    public void Dispose()
    {
        GameLoop.Reset();
        Folders.Use(null, null);
        scratch.Dispose();
    }

    [Fact]
    public async Task The_server_keeps_a_game_for_each_and_the_next_launch_grows_nobody_again()
    {
        GameLoop.Reset();
        Folders.Use(scratch.Folder("tables"), packaged: null);
        await using var world = await TestServer.Start(tables: GameTables.Load());
        HttpConfig.UseServer(world.Running.Address);
        Assert.True(SampleVisit.BringOthers(scratch.Folder, DateTimeOffset.UtcNow, TimeZoneInfo.Utc));

        Launch();
        SampleVisit.Begin(SamplePlayer.Mid).PlayUntilArrived();
        var grown = Summary();
        Assert.Equal(0, Log.ErrorCount);
        Global.Instance.quitApplication();
        GameLoop.Reset();
        Launch();
        Assert.True(Capture.PlayUntil(() => SamplePlayer.IsOnMainScreen));

        Assert.Equal((SamplePlayer.Mid.Name, 100), (grown.Name, grown.Stage));
        Assert.Equal(grown, Summary());
        await using var database = new SqliteConnection($"Data Source={Path.Join(world.Folder, "games.db")};Mode=ReadOnly;Pooling=False");
        database.Open();
        await using var count = new SqliteCommand("SELECT count(DISTINCT user) FROM saves WHERE name = 'equipment'", database);
        Assert.Equal(SamplePlayer.Others.Count + 1L, count.ExecuteScalar());
    }

    private static (string Name, int Stage, double Gems, double Attack, int Resets) Summary()
    {
        var hub = EducationNode.Instance!.mainData;
        return (hub.playerData.showName, hub.chapterData!.stage, hub.totalShowGem, hub.heroData.weaponInstance!.currentAttack, hub.resetCount);
    }

    private void Launch()
    {
        Folders.Use(scratch.Folder("player"), packaged: null);
        Time.LetFramesDriveTheClock(DateTimeOffset.UtcNow);
        LoadingController.Register();
        EducationController.Register();
        SceneLoader.Load(nameof(SceneName.Loading));
    }
}
