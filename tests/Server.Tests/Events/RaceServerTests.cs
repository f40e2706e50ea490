/*
 * Players call the server's create, get and set calls for the race directly, and the tests check
 * the group, places and scores in the answers. Join has to come first, because Get and Set take
 * the RankId from the race that it returned. Data is null when the server gives no race, which the
 * tests use as the sign of a refusal. The constructor sets the clock to week 2 and the tests move
 * it forward from there.
 */
using Messages;

namespace Server.Tests;

/// <summary>The race's groups, by their calls, with the real robots.</summary>
public sealed class RaceServerTests : GameTest
{
    private const int Race = 1, Start = 100;

    public RaceServerTests() => SetWeek(2);

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void A_lone_player_meets_nineteen_robots_whom_ten_stages_hold_off_and_sixty_beat(int robots)
    {
        var player = World.LoggedInPlayer();
        var begin = Join(player, Start, robots);
        // The lone player and nineteen robots make 20, and the group's own score is the one that
        // he joined with.
        Assert.Equal((20, Start), (begin.List.List.Count, begin.List.Score));
        Assert.InRange(begin.List.No, 2, 15);
        Assert.Equal(20, begin.List.List.Select(it => it.Player.UserName).Distinct().Count());
        Assert.Equal(Enumerable.Range(1, 20), begin.List.List.Select(it => it.No));

        // The scores of one day are the floor for the next, so a robot may stand still but not
        // drop.
        var scores = ScoresById(begin);
        for (var day = 1; day < 7; day++)
        {
            Time.MoveClock(TimeSpan.FromDays(1));
            var now = ScoresById(Get(player, begin));
            Assert.All(scores, racer => Assert.True(now[racer.Key] >= racer.Value));
            scores = now;
        }

        // With the six days of the loop this is 6 days and 14.9 hours, still inside the week that
        // the race runs.
        Time.MoveClock(TimeSpan.FromHours(14.9));
        Assert.InRange(Set(player, begin, Start + 10).List.No, 8, 13);
        Assert.Equal(1, Set(player, begin, Start + 60).List.No);
        Assert.Equal(Start + 60, Set(player, begin, Start + 5).List.Score); // it never falls

        // Now more than nine days have passed, so the race is over: the 190 sent here is not
        // taken, and 160 stays.
        Time.MoveClock(TimeSpan.FromDays(3));
        var end = Set(player, begin, Start + 90);
        Assert.Equal((1, Start + 60), (end.List.No, end.List.Score));
        Time.MoveClock(TimeSpan.FromDays(30));
        // Messages compare by value, so a month later the whole group must still be as it was.
        Assert.Equal(end, Get(player, begin));
    }

    [Fact]
    public void Players_of_one_height_meet_within_a_day_and_each_takes_the_place_of_a_robot()
    {
        var (first, second, higher, late, stranger) = (World.LoggedInPlayer(), World.LoggedInPlayer(), World.LoggedInPlayer(), World.LoggedInPlayer(), World.LoggedInPlayer());
        var race = Join(first, Start);
        // A second create from the same player, even with 107 instead of 100, leads back to the
        // race he is in.
        Assert.Equal(race.Info.RankId, Join(first, Start + 7).Info.RankId);
        var shared = Join(second, Start + 8);
        Assert.Equal((race.Info.RankId, 20), (shared.Info.RankId, shared.List.List.Count));
        Assert.Contains(shared.List.List, racer => racer.Player.UserId == first.Id);
        Assert.NotEqual(race.Info.RankId, Join(higher, Start + 150).Info.RankId);

        Time.MoveClock(TimeSpan.FromHours(25));
        Assert.NotEqual(race.Info.RankId, Join(late, Start).Info.RankId);
        Assert.Null(Get(stranger, race)); // nobody reads a race that is not his
    }

    [Fact]
    public void Nobody_joins_a_race_that_does_not_run()
    {
        var player = World.LoggedInPlayer();
        Assert.Null(Join(player, Start, period: 2));
        Time.MoveClock(TimeSpan.FromDays(7));
        Assert.Null(Join(player, Start));
    }

    /// <summary>
    /// ToDictionary throws on a repeated key, so this also fails if two racers share a user id.
    /// </summary>
    private static Dictionary<string, int> ScoresById(RaceHDRankModel race) =>
        race.List.List.ToDictionary(racer => racer.Player.UserId, racer => racer.Score);

    private static RaceHDRankModel Join(Player player, int score, int robot = 1, int period = 1) => TestServer.Wait(() => player.Call(
        "logic/api/v1/raceHDRank/create",
        new RaceHDRankCreateReq
        {
            Baseinfo = player.Header, Data = new() { Id = Race, Period = period, Score = score, MaxStage = score, Robot = robot },
        }, RaceHDRankCreateResp.Parser)).Data;

    private static RaceHDRankModel Get(Player player, RaceHDRankModel race) => TestServer.Wait(() => player.Call(
        "logic/api/v1/raceHDRank/get",
        new RaceHDRankGetReq { Baseinfo = player.Header, Data = new() { Id = Race, RankId = race.Info.RankId, Period = 1 } },
        RaceHDRankGetResp.Parser)).Data;

    private static RaceHDRankModel Set(Player player, RaceHDRankModel race, int score) => TestServer.Wait(() => player.Call(
        "logic/api/v1/raceHDRank/set",
        new RaceHDRankSetReq { Baseinfo = player.Header, Data = new() { Id = Race, RankId = race.Info.RankId, Period = 1, Score = score } },
        RaceHDRankSetResp.Parser)).Data;
}
