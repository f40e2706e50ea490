/*
 * Launches sample players against a real server and checks that the next launch finds their games
 * as they were. Summary reduces a player to a few values that can be compared before and after a
 * launch, while the number of saved games is read from the server's database itself.
 */
using EducationUI;
using Microsoft.Data.Sqlite;

namespace Server.Tests;

/// <summary>Sample players on a real server.</summary>
public sealed class SampleVisitTests : GameTest
{
    [Fact]
    public async Task The_server_keeps_a_game_for_each_and_the_next_launch_grows_nobody_again()
    {
        HttpConfig.UseServer(World.Running.Address);
        Assert.True(SampleVisit.BringOthers(key => Directory.CreateDirectory(Path.Join(Folder, key)).FullName, FirstDay, TimeZoneInfo.Utc));

        SetDate(FirstDay);
        LaunchAs(SamplePlayer.Mid);
        var grown = Summary();
        // The same profile is launched a second time. Had the player been grown again, his summary
        // would differ from the first.
        Launch(SamplePlayer.Mid.Key);

        Assert.Equal((SamplePlayer.Mid.Name, 100), (grown.Name, grown.Stage));
        Assert.Equal(grown, Summary());
        // Reads beside the running server without writing. With no pooling, the file is let go
        // together with the connection.
        await using var database = new SqliteConnection($"Data Source={Path.Join(World.Folder, "games.db")};Mode=ReadOnly;Pooling=False");
        database.Open();
        await using var count = new SqliteCommand("SELECT count(DISTINCT user) FROM saves WHERE name = 'equipment'", database);
        // SQLite returns a count as a long, so the expected number must be a long too. The one
        // added is the player launched above.
        Assert.Equal(SamplePlayer.Others.Count + 1L, count.ExecuteScalar());
    }

    [Fact]
    public void A_player_comes_back_a_day_later_to_what_he_had()
    {
        LaunchAs(SamplePlayer.Mid);
        Give("gem", 123);
        Open(new SettingWindow());
        Press(Key.Escape);
        PlayUntil(() => IsOnMainScreen);
        var (gems, left) = (Hub.resourceCount(Resource.Gem), NTPManager.Instance.time);

        ComeBack(after: TimeSpan.FromDays(1));

        Assert.Equal(gems, Hub.resourceCount(Resource.Gem));
        // A day has 86,400 seconds; the other 30 leave room for the launch.
        Assert.InRange(NTPManager.Instance.time - left, 86_400, 86_430);
    }

    private static (string Name, int Stage, double Gems, double Attack, int Resets) Summary()
    {
        var hub = EducationNode.Instance!.mainData;
        return (hub.playerData.showName, hub.chapterData!.stage, hub.totalShowGem, hub.heroData.weaponInstance!.currentAttack, hub.resetCount);
    }
}
