/*
 * Fills and empties draw boards made from a small configuration of its own, with no game content
 * loaded. Load builds a board from that configuration and an optional save; the tests then open
 * slots and call NextRound, which deals the next board and moves the milestones on. What was
 * dealt, paid and saved is compared by gem counts, which tell the prizes apart.
 */
namespace Game.Tests.Events.DrawBoard;

/// <summary>How the boxes are filled, what emptied boards pay, and what the save holds of it.</summary>
public sealed class SummerHDDrawTests : GameTest
{
    /// <summary>
    /// Each prize's gems equal its id, so a count of 4 means prize 4 even where its id has changed.
    /// </summary>
    private const string Prizes = """
        "1": {"type": "A", "reward": {"gem": 1}}, "2": {"type": "A", "reward": {"gem": 2}}, "3": {"type": "A", "reward": {"gem": 3}},
        "4": {"type": "B", "reward": {"gem": 4}}
        """;

    /// <summary>
    /// Two A and 14 B fill the 16 slots. The milestones stand out of order, the later one first.
    /// </summary>
    private const string Rest = """
        "pool": {"B": {"count": 14}, "A": {"count": 2}},
        "stack": {"1": {"stackCount": 5, "reward": {"gem": 5}}, "2": {"stackCount": 3, "reward": {"gem": 3}}}
        """;

    public SummerHDDrawTests()
    {
        WithoutContent();
        EmptyTables.Load();
    }

    [Fact]
    public void No_prize_comes_again_before_every_other_of_its_kind_and_the_last_milestone_comes_every_second_board()
    {
        var board = Load(null, Prizes);
        List<int> dealt = [];
        List<string> reached = [];
        for (var round = 1; round <= 9; round++)
        {
            // Nine boards deal 18 A prizes, six full cycles of three. A cycle runs on across
            // boards: the third prize of the first one lies on the second board.
            dealt.AddRange(board.slotRewardData[..2]);
            Assert.All(board.slotRewardData[2..], id => Assert.Equal(4, id));
            foreach (var slot in Enumerable.Range(0, SummerHDDrawData.SlotNum))
                board.Open(slot);
            board.NextRound();
            reached.AddRange(board.Milestones.Where(static one => one.claim()).Select(one => $"{round}: {one.reward[0].count}"));
        }

        Assert.All(dealt.Chunk(3), cycle => Assert.Equal([1, 2, 3], cycle.Order()));
        // The milestone at 3 pays once; the last one pays at 5 and then moves on by two boards, so
        // after 9 it asks for 11.
        Assert.Equal(["3: 3", "5: 5", "7: 5", "9: 5"], reached);
        Assert.Equal((11, MilestoneState.Unclaimable), (board.Milestones[^1].requireCount, board.Milestones[^1].state));
        Assert.All(board.Milestones, static one => Assert.False(one.claim()));
    }

    [Fact]
    public void A_board_is_saved_as_it_lies_and_a_prize_that_the_configuration_has_lost_is_replaced()
    {
        var before = Load(null, Prizes);
        before.Open(7);
        before.NextRound();
        before.Open(0);
        before.skipAnimation = true;
        // Goes through text, so that the board is loaded from parsed values as from a real save.
        var saved = JsonParse.DeserializeObject(JsonParse.SerializeObject(before.toCacheData()));

        var after = Load(saved, Prizes);
        Assert.Equal(before.slotRewardData, after.slotRewardData);
        // Only slot 0 is drawn: the mark on slot 7 went with the board before.
        Assert.Equal((1, true, 1, true), (after.totalDrawRounds, after.Drawn[0], after.Drawn.Count(static isDrawn => isDrawn), after.skipAnimation));

        // Prize 4 now has the id 5, so the saved slots 2 to 15 name a prize that is gone and must
        // get the one B prize left.
        var changed = Load(saved, Prizes.Replace("\"4\": {", "\"5\": {"));
        Assert.All(Enumerable.Range(2, 14), slot => Assert.Equal(4, changed.PrizeOf(slot)[0].count));

        for (var slot = 0; slot < SummerHDDrawData.SlotNum; slot++)
            after.Open(slot);
        Assert.DoesNotContain(true, Load(after.toCacheData(), Prizes).Drawn); // or the player could never draw again
    }

    private static SummerHDDrawData Load(Dictionary<string, object?>? saved, string prizes)
    {
        var config = new SummerHDDrawConfig();
        // In this raw string three braces are one literal brace around a two-brace insertion.
        config.initialize((Dictionary<string, object?>)JsonParse.DeserializeObject($$"""{"reward": {{{prizes}}}, {{Rest}}}""")!);
        var board = new SummerHDDrawData();
        board.reloadData(saved, config);
        return board;
    }
}
