/*
 * Sends the calls of the live events' boards straight to the server, without a game, and checks
 * places, deadlines and rewards against the real calendar. SetWeek starts a run, MoveClock takes
 * it past its end or into the next one, and small helpers wrap one call each. A run lasts 7 days
 * and the next begins 35 days after that, so the tests move the clock in these steps. A reward
 * waits, whatever comes after it, until it is acknowledged.
 */
using Messages;

namespace Server.Tests;

/// <summary>The boards of live events, by their calls, with the real calendar and rewards.</summary>
public sealed class EventBoardServerTests : GameTest
{
    [Fact]
    public void A_run_of_the_event_is_a_period_of_its_board_and_pays_each_place_once()
    {
        SetWeek(1);
        var (winner, second, guest) = (World.LoggedInPlayer(), World.LoggedInPlayer(), World.LoggedInPlayer());
        Set(second, 30, "second");
        Set(winner, 20);
        var board = Set(winner, 45, "winner");
        // Sent after the board was read, so it shows only in the reward, which must still be for
        // 45.
        Set(winner, 10);

        // The deadline lies nine hours before midnight UTC of the next Monday.
        var monday = (int)new DateTimeOffset(EventCalendar.Monday(2), TimeSpan.Zero).AddHours(-9).ToUnixTimeSeconds();
        Assert.Equal((1, monday, 1, 45.0), (board.Period, board.Rank.Deadline, board.Rank.Data.No, board.Rank.Data.Count));
        Assert.Equal([(winner.Id, 1, 45.0), (second.Id, 2, 30)], board.List.Select(it => (it.UserId, it.Data.No, it.Data.Count)));
        Assert.Equal("winner", JsonParse.DeserializeObject(StringConvert.GZipDecompressString(board.Text))![winner.Id]);
        // While the run is still on, the call is answered with a status instead of a reward.
        Assert.Equal(-2023, Rewards(winner).Baseinfo.Status);

        Time.MoveClock(TimeSpan.FromDays(7));
        // The upload is evaluated before the two reads, so they show that a late score brings
        // neither a place nor a list.
        Assert.Equal((1, 0, 0), (Set(guest, 99).Period, Get(guest).Rank.Data.No, Get(guest).List.Count)); // too late
        var (won, none) = (Rewards(winner).Datas["ylxx"], Rewards(guest).Datas["ylxx"]);
        Assert.Equal((1, 45.0, 1, 120), (won.No, won.Count, won.Period, won.Rewards["gem"]));
        Assert.Equal((0, 1), (none.No, none.Period));

        Acknowledge(winner, 1);
        Assert.Equal(0, Rewards(winner).Datas["ylxx"].No);

        // The second player comes back five weeks later, in the next run.
        Time.MoveClock(TimeSpan.FromDays(35));
        Assert.Equal((2, 0), (Get(second).Period, Get(second).Rank.Data.No));
        // The board has moved to period 2, yet his reward is still the one for second place in
        // period 1.
        Assert.Equal((2, 1), (Rewards(second).Datas["ylxx"].No, Rewards(second).Datas["ylxx"].Period));
    }

    [Fact]
    public void For_an_hour_after_the_end_a_score_raises_a_reward_that_is_not_taken()
    {
        SetWeek(1);
        var (first, late, guest) = (World.LoggedInPlayer(), World.LoggedInPlayer(), World.LoggedInPlayer());
        Set(first, 45);
        Set(late, 10);
        // The run ends 9 hours before the 7 days are over, so 8.5 hours before is half an hour
        // into the hour of grace. The further half hour below uses it up.
        Time.MoveClock(TimeSpan.FromDays(7) - TimeSpan.FromHours(8.5));
        Assert.Equal(2, Rewards(late).Datas["ylxx"].No);

        Set(late, 50);
        Set(guest, 20);
        // Late goes from second to first with 50, but the first player keeps his place although he
        // is now beaten. The guest with 20 has two above him and gets third.
        Assert.Equal([(1, 45.0), (1, 50), (3, 20)], new[] { first, late, guest }.Select(Won));
        Acknowledge(late, 1);
        // His reward is taken, so a better score within the hour must not bring him another.
        Set(late, 99);
        Assert.Equal((0, 0.0), Won(late));
        Time.MoveClock(TimeSpan.FromHours(0.5));
        Set(first, 100);
        Assert.Equal((1, 45.0), Won(first));

        static (int, double) Won(Player player) => (Rewards(player).Datas["ylxx"].No, Rewards(player).Datas["ylxx"].Count);
    }

    [Fact]
    public void Each_trial_event_has_a_board_of_its_own_and_an_old_word_of_payment_leaves_a_later_reward()
    {
        SetWeek(3);
        var (player, rival) = (World.LoggedInPlayer(), World.LoggedInPlayer());
        var answer = SetTrial(player, (1, 500), (2, 700), (9, 1));
        // Each event answers for itself: 1 gives him first place, 2 gives no place, and the
        // unknown 9 is left out of the answer.
        Assert.Equal([(1, 1), (2, 0)], answer.Datas.OrderBy(it => it.Key).Select(it => (it.Key, it.Value.Rank.Data.No)));

        Time.MoveClock(TimeSpan.FromDays(7));
        Assert.Equal((1, 60480), (TrialRewards(player)[1].No, TrialRewards(player)[1].Rewards["title21"]));

        Time.MoveClock(TimeSpan.FromDays(35));
        SetTrial(rival, (1, 800));
        // He is put second this time, so that the two waiting rewards can be told apart by their
        // place.
        SetTrial(player, (1, 600));
        Time.MoveClock(TimeSpan.FromDays(7));
        Assert.Equal(1, TrialRewards(player)[1].No); // the one that he never took
        AcknowledgeTrial(player, 1);
        Assert.Equal(2, TrialRewards(player)[1].No);
        // A repeated word about first place must not clear the reward for second place, which has
        // come up since.
        AcknowledgeTrial(player, 1);
        Assert.Equal(2, TrialRewards(player)[1].No);
        AcknowledgeTrial(player, 2);
        Assert.Equal(0, TrialRewards(player)[1].No);

        // Nobody plays against him in these two runs, so he is first in both and the place no
        // longer tells the rewards apart. The number of the run has to do it.
        for (var run = 3; run <= 4; run++)
        {
            Time.MoveClock(TimeSpan.FromDays(35));
            SetTrial(player, (1, 500));
            Time.MoveClock(TimeSpan.FromDays(7));
        }

        Assert.Equal((1, 3), (TrialRewards(player)[1].No, TrialRewards(player)[1].Period));
        AcknowledgeTrial(player, 1, run: 3);
        AcknowledgeTrial(player, 1, run: 3); // the answer was lost, and he has the same place in both runs
        Assert.Equal((1, 4), (TrialRewards(player)[1].No, TrialRewards(player)[1].Period));
    }

    private static T Call<T>(Player player, string path, Google.Protobuf.IMessage request, Google.Protobuf.MessageParser<T> parser)
        where T : Google.Protobuf.IMessage<T> => TestServer.Wait(() => player.Call($"logic/api/v1/{path}", request, parser));

    private static ScoreRankGetModel Set(Player player, double score, string text = "") => Call(player, "scoreRank/set",
        new ScoreRankSetReq { Baseinfo = player.Header, Datas = { ["ylxx"] = new() { Count = score, Text = text } } }, ScoreRankSetResp.Parser)
        .Datas["ylxx"];

    /// <summary>
    /// A key that no board has is asked for as well, and must not spoil the answer for the real
    /// one.
    /// </summary>
    private static ScoreRankGetModel Get(Player player) => Call(player, "scoreRank/get",
        new ScoreRankGetReq { Baseinfo = player.Header, Keys = { "ylxx", "nothing" } }, ScoreRankGetResp.Parser).Datas["ylxx"];

    /// <summary>
    /// Returns the whole answer, because during a run the test reads its status and not an entry.
    /// </summary>
    private static ScoreRankGetRewardResp Rewards(Player player) => Call(player, "scoreRank/getReward",
        new ScoreRankGetRewardReq { Baseinfo = player.Header, Keys = { "ylxx" } }, ScoreRankGetRewardResp.Parser);

    private static void Acknowledge(Player player, int period) => Call(player, "scoreRank/getRewardAck",
        new ScoreRankGetRewardAckReq { Baseinfo = player.Header, Datas = { ["ylxx"] = period } }, ScoreRankGetRewardAckResp.Parser);

    private static TrialHDRankSetResp SetTrial(Player player, params (int Id, double Score)[] scores) => Call(player, "trialHDRank/set",
        new TrialHDRankSetReq
        {
            Baseinfo = player.Header, Datas = { scores.ToDictionary(it => it.Id, it => new RankSetQuery { Count = it.Score }) },
        }, TrialHDRankSetResp.Parser);

    private static IDictionary<int, TrialHDRankGetRewardModel> TrialRewards(Player player) => Call(player, "trialHDRank/getReward",
        new TrialHDRankGetRewardReq { Baseinfo = player.Header }, TrialHDRankGetRewardResp.Parser).Datas;

    /// <param name="run">0 as from an older game.</param>
    private static void AcknowledgeTrial(Player player, int place, int run = 0) => Call(player, "trialHDRank/getRewardAck",
        new TrialHDRankGetRewardAckReq { Baseinfo = player.Header, Datas = { [1] = place }, Periods = { [1] = run } },
        TrialHDRankGetRewardAckResp.Parser);
}
