/*
 * Checks the rules of the dice board on its data, without opening a window, against small tables
 * with two maps. Board builds a fresh one at stage 30, and the tests move the piece with addStep
 * and read its place, pay and effects. A map has 16 tiles, so a move beyond tile 15 goes on to the
 * next map, and from map 2 back to map 1.
 */
namespace Game.Tests.Events;

public sealed class DiceRulesTests : GameTest
{
    /// <summary>
    /// Exactly the start of the middle row, so featured gold pays 2 × 50 = 100: the row from 31
    /// does not count yet.
    /// </summary>
    private const int Stage = 30;

    /// <summary>Two maps. Plain tiles pay 1 gem, the featured ones 6 and 11 gold by stage; 5, 9 and 12 are adventures.</summary>
    private const string Tables = """
        {"diceMap": {"1": {"eventCount": 3, "rewardPool": 2, "rewardCount": 2, "defaultPool": 1}, "2": {"defaultPool": 1}},
         "diceRewardPool": {"1": {"list": [1]}, "2": {"list": [2]}},
         "diceReward": {"1": {"reward": {"gem": 1}}, "2": {"reward": {"gold": 2, "iron": 5}}},
         "diceRewardByStage": {"1": {"key": "gold",
           "rewards": [{"count": 10}, {"startWave": 30, "count": 50}, {"startWave": 31, "count": 99}]}},
         "finishReward": {"1": {"reward": {"iron": 7}}},
         "loopReward": {"1": {"reward": {"iron": 1}, "disable": true}, "2": {"reward": {"iron": 2}}},
         "eventEffect": {"1": {"type": "reward", "rate": 0.5, "time": 1}, "2": {"type": "stop", "map": 2}, "3": {}},
         "eventEffectPool": {"1": {"list": [1, 2, 3]}}}
        """;

    [Fact]
    public void A_map_spreads_its_tiles_and_scales_what_grows_with_the_stage()
    {
        var tiles = Board().curDiceMap!.instanceDatas;

        Assert.Equal([5, 9, 12], tiles.Where(tile => tile.type == HDDiceRewardType.Event).Select(tile => tile.index));
        Assert.Equal([6, 11], tiles.Where(tile => tile.high).Select(tile => tile.index));
        Assert.Equal(100, Assert.Single(tiles[6].rewardList!).count);
    }

    /// <summary>
    /// With passReward the tiles on the way pay too: from 1 by 3 gives 1 gem each on 2, 3 and 4.
    /// From 14 by 3 passes 15 and the start, which pays nothing, and ends on tile 1 of map 2: 2
    /// gems, or 1 when just the last tile pays.
    /// </summary>
    [Theory]
    [InlineData(3, -5, true, 1, 1, 2)] // back, but never onto the start
    [InlineData(1, 3, true, 1, 4, 3)]
    [InlineData(14, 3, false, 2, 1, 1)]
    [InlineData(13, 3, false, 2, 0, 0)]
    [InlineData(14, 3, true, 2, 1, 2)]
    [InlineData(15, 17, false, 1, 0, 0)] // ends exactly on the start after next
    public void A_move_ends_and_pays(int from, int step, bool passReward, int map, int index, int gems)
    {
        var board = Board();
        board.addStep(from, Stage);

        var result = board.addStep(step, Stage, passReward)!;

        Assert.Equal((map, index, HDDiceMapStatus.Unlock), (board.curDiceMap!.id, board.curDiceMap.index, board.curDiceMap.status));
        Assert.Equal(gems, result.reward?.Sum(one => one.count) ?? 0);
    }

    [Fact]
    public void A_boost_waits_for_a_tile_that_pays_and_an_effect_by_maps_for_its_laps()
    {
        var board = Board();
        var (boost, lasting) = (board.addEffect(1), board.addEffect(2));
        // With the first finish reward taken, a lap pays from the loop table. Its row 1 is
        // disabled, so the 2 iron checked below come from row 2.
        board.finishReward[1].claim();

        board.addStep(5, Stage);
        Assert.False(boost.over);
        // Tile 5 was an adventure and left the boost alone. Tile 7 pays 1 gem; half more is 1.5,
        // which comes out as 2 and uses the boost up.
        Assert.Equal((2, true), (board.addStep(2, Stage)!.reward![0].count, boost.over));
        board.addStep(16, Stage);
        Assert.False(lasting.over);
        board.addStep(16, Stage);

        Assert.Equal((true, 3, 2), (lasting.over, board.curDiceMap!.Lap, board.LapRewardOf(board.curDiceMap)![0].count));
    }

    [Fact]
    public void A_board_comes_back_from_its_save_and_is_fresh_in_the_next_run()
    {
        var before = Board();
        before.addEffect(2);
        before.addEffect(1);
        before.addStep(6, Stage);
        var drawn = before.eventEffectPool[1].getRandomListConfigOneByRemove()!.id;
        (before.ThrownStep, before.IsAdventureDue) = (4, true);

        var board = new HDContentData();
        board.reloadData(Parse(JsonParse.SerializeObject(before.toCacheData())), before.config);
        board.reloadContent(maxStage: 99);

        var map = board.curDiceMap!;
        // Stage 99 reaches the third row: 2 × 99 = 198 comes out as 200, where stage 30 gave 100.
        Assert.Equal((6, 200, 4, true), (map.index, map.instanceDatas[6].rewardList![0].count, board.ThrownStep, board.IsAdventureDue));
        Assert.Equal([(1, true), (2, false)], board.eventEffectInstList.Select(one => (one.config.id, one.over)));
        Assert.Equal(((int[])[1, 2, 3]).Except([drawn]), board.eventEffectPool[1].randomList);

        board.reset(Stage);
        Assert.Equal((0, 1, 0, 0), (map.index, map.Lap, board.ThrownStep, board.eventEffectInstList.Count));
    }

    /// <summary>
    /// 20 is halfway from 10 to 30, so 16 is the middle between the marks of those two; the last
    /// milestone fills the bar.
    /// </summary>
    [Theory]
    [InlineData(20, 16)]
    [InlineData(0, 0)]
    [InlineData(60, 100)]
    public void The_bar_runs_evenly_between_two_milestones(int total, double percent) =>
        Assert.Equal(percent, ZQHDUI.ZQHDDiceNode.BarValue([10, 30, 60], total), precision: 6);

    private static Dictionary<string, object?> Parse(string json) => JsonParse.DeserializeObject(json)!;

    /// <summary>
    /// Order matters: the tables first, then the board's content from them, then the reset, which
    /// takes the stage and puts the piece on the start.
    /// </summary>
    private static HDContentData Board()
    {
        var (config, board) = (new HDContentConfig(), new HDContentData());
        config.initialize(Parse(Tables));
        board.reloadByConfig(config);
        board.reset(Stage);
        return board;
    }
}
