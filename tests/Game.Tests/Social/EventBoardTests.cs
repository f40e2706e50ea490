/*
 * Feeds standings and settlements straight into the hub and checks how the event board moves a run
 * from curr to prev. Take stands for the server's standings answer, with a deadline given relative
 * to server time, so a negative number means the run is over. Won builds the settlement that
 * reloadByGetRewardModel receives. State puts the four values that matter in one tuple and reads
 * the board afresh at each use.
 */
using Messages;

namespace Game.Tests.Social;

/// <summary>The player's entries on the board of an event, without a server.</summary>
public sealed class EventBoardTests : GameTest
{
    private readonly EducationData hub;

    public EventBoardTests() => hub = SamplePlayer.Mid.LoadHub();

    private ScoreRankData Board => hub.getScoreRankDataByKey("ylxx")!;

    private (int, double, RankSelfDataStatus, int) State => (Board.curr.period, Board.curr.count, Board.prev.status, Board.prev.period);

    private static int ServerTime => NTPManager.Instance.time;

    [Fact]
    public void A_run_is_settled_once_and_the_next_one_frees_the_board()
    {
        Take(period: 1, ends: 1000);
        Board.curr.count = 70;
        // The deadline is one behind server time: the run is copied to prev to be settled, while
        // curr keeps its period and its 70 until a new period comes.
        Take(period: 1, ends: -1);
        Assert.Equal((1, 70, RankSelfDataStatus.PrepareClaimReward, 1), State);
        Assert.Equal(70, Board.prev.count);

        Assert.True(Board.reloadByGetRewardModel(Won(no: 2, period: 1)));
        Board.prev.status = RankSelfDataStatus.NeedAckReward;
        Assert.False(Board.reloadByGetRewardModel(Won(no: 2, period: 1))); // it was on its way while the first was paid
        Board.clearGetRewardModel();
        Take(period: 1, ends: -1);
        Assert.Equal((1, 70, RankSelfDataStatus.AckComplete, 1), State);

        Take(period: 2, ends: 1000);
        Assert.Equal((2, 0, RankSelfDataStatus.None, 1), State);
        Board.curr.count = 5;
        // Period 2 was never reported as ended, yet its entry still moves to prev for settlement
        // when period 3 arrives.
        Take(period: 3, ends: 1000);
        Assert.Equal((3, 0, RankSelfDataStatus.PrepareClaimReward, 2), State);
    }

    [Fact]
    public void A_settlement_that_was_asked_for_too_early_is_dropped_but_that_of_an_older_run_is_not()
    {
        Take(period: 1, ends: 1000);
        Take(period: 1, ends: -1);
        // The same period is running again, so the settlement pending for it is withdrawn.
        Take(period: 1, ends: 1000);
        Assert.Equal(RankSelfDataStatus.None, Board.prev.status);

        Take(period: 2, ends: 1000);
        // Here prev holds period 1 while period 2 runs, so a repeated answer for 2 leaves the
        // older settlement pending.
        Take(period: 2, ends: 1000);
        Assert.Equal((2, 0, RankSelfDataStatus.PrepareClaimReward, 1), State);
    }

    [Fact]
    public void Without_a_place_nothing_is_paid_and_the_run_is_not_asked_about_again()
    {
        Take(period: 1, ends: 1000);
        Board.curr.count = 3;
        Take(period: 1, ends: -1);
        Assert.False(Board.reloadByGetRewardModel(Won(no: 0, period: 1)));

        Assert.False(Board.IsOverdue);
        Take(period: 1, ends: -1);
        Assert.Equal(RankSelfDataStatus.None, Board.prev.status);
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(3, 100)]
    [InlineData(51, 30)]
    [InlineData(9999, 30)]
    public void Each_place_has_its_reward(int no, int gems)
    {
        Assert.Equal(gems, Board.config.getRewardByNo(no).Where(reward => reward.rewardId == Resource.Gem).Sum(reward => reward.count));
    }

    private static EventSettlement Won(int no, int period) => new(no, 70, new Dictionary<string, int> { ["gem"] = 5 }, period);

    private void Take(int period, int ends) => hub.scoreRankGetSuccByRequest(new Dictionary<string, ScoreRankGetModel>
    {
        ["ylxx"] = new() { Period = period, Rank = new() { Deadline = ServerTime + ends, Data = new() } },
    });
}
