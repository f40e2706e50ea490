/*
 * Checks the ranking from the standings that open a period to the settlement of the last one, and
 * the data that travels with an entry. Some tests load a hub alone and give it answers directly;
 * those that need windows enter the game first and use Board. A new period moves curr to prev,
 * whose status then decides whether a reward is offered. The last tests cover another player's
 * card and the packing of two numbers into one score.
 */
using Messages;

namespace Game.Tests.Social;

public sealed class RankTests : GameTest
{
    private static RankData Board => Hub.rankData;

    [Fact]
    public void A_new_period_moves_the_entry_back_unless_it_is_the_first_or_has_no_number()
    {
        var hub = SamplePlayer.Mid.LoadHub();
        var board = hub.rankData;
        hub.rankGetSuccByRequest(Standings(period: 5, theme: 4));
        Assert.Equal((5, RankSelfDataStatus.None, 4), (board.curr.period, board.prev.status, hub.pttDataRoot.currId));

        board.curr.count = 700;
        // Period 0 is no period: neither the entry nor the theme may change, or the 700 would be
        // lost.
        hub.rankGetSuccByRequest(Standings(period: 0, theme: 2));
        hub.rankGetSuccByRequest(Standings(period: 5, theme: 4));
        Assert.Equal((700.0, 4), (board.curr.count, hub.pttDataRoot.currId));

        // The theme after 4 is 1, so the themes go round. The entry in prev keeps the 4 it was
        // earned under.
        hub.rankGetSuccByRequest(Standings(period: 6, theme: hub.pttDataRoot.currData!.nextData!.id));
        Assert.Equal((0.0, 1), (board.curr.count, hub.pttDataRoot.currId));
        Assert.Equal((700.0, 5, 4), (board.prev.count, board.prev.period, board.prev.pttId));
        Assert.Equal(RankSelfDataStatus.PrepareClaimReward, board.prev.status);

        hub.rankGetSuccByRequest(Standings(period: 7, theme: 9));
        // An unknown theme is logged and the current one stays.
        ExpectError("setNextPeriod:9 not found");
        Assert.Equal(1, hub.pttDataRoot.currId);
    }

    [Theory]
    [InlineData(RankSelfDataStatus.PrepareClaimReward, 5, 2, RankSelfDataStatus.NeedClaimReward)]
    [InlineData(RankSelfDataStatus.PrepareClaimReward, 5, 0, RankSelfDataStatus.None)]
    [InlineData(RankSelfDataStatus.PrepareClaimReward, 4, 2, RankSelfDataStatus.NeedClaimReward)] // an older one that he never took
    [InlineData(RankSelfDataStatus.PrepareClaimReward, 3, 2, RankSelfDataStatus.NeedAckReward)] // the server never heard that he has it
    [InlineData(RankSelfDataStatus.AckComplete, 5, 2, RankSelfDataStatus.AckComplete)] // a late answer
    public void A_settlement_is_offered_only_with_a_place_and_only_once(RankSelfDataStatus before, int period, int no, RankSelfDataStatus status)
    {
        // 3 is the last period whose reward he has. A settlement for 4 or 5 is therefore new to
        // him, while one for 3 only needs to be acknowledged.
        var board = SamplePlayer.Mid.LoadHub().rankData;
        (board.prev.period, board.prev.status, board.prevRewardPeriod) = (5, before, 3);

        var isOffered = board.reloadByGetRewardModel(new RankGetRewardModel { Period = period, No = no });

        Assert.Equal((status == RankSelfDataStatus.NeedClaimReward, status), (isOffered, board.prev.status));
    }

    [Fact]
    public void A_failed_upload_stays_pending_and_can_be_sent_again()
    {
        ReadsPrompts = true;
        EnterAs(SamplePlayer.Mid); // no server answers
        Hub.rankSet(Board, 800, null, "");
        // 799 is lower than the 800 still waiting to be sent and must not replace it.
        Hub.rankSet(Board, 799, null, "");

        var first = Open<SimpleAlertWindow>();
        Tap(first.ConfirmButton);

        // A second alert, not the first one again, shows that the retry was really made and has
        // failed too.
        PlayUntil(() => Top is SimpleAlertWindow again && again != first);
        Assert.Equal((800.0, RankSelfDataStatus.Upload), (Board.curr.count, Board.curr.status));
    }

    [Theory]
    [InlineData("", false, 0)]
    [InlineData("not json", false, 0)]
    [InlineData("""{"atk": {"a": 1}, "equip": 5}""", false, 0)]
    [InlineData("""{"equip": [{}, {}, {}], "equipId": [2100, 987654], "vt": [987654]}""", true, 1)]
    public void A_card_opens_whatever_the_other_game_has_sent(string text, bool hasNumbers, int pieces)
    {
        EnterAs(SamplePlayer.Mid);
        var card = new RankPlayerWindow(new RankGetUserModel { UserId = "other", Data = new() { Tier = 99 } }, text);

        Open(card);

        Assert.Equal((hasNumbers, pieces), (card.Stats.hadExtraDesc, card.Stats.equipmentList.Count));
        Assert.Equal(("尚無資料", "未知段位"), (card.viewNode.dodgeLabel.Text, card.viewNode.tierLabel.Text));
    }

    /// <summary>
    /// The first digit after the point tells how many digits the second number has: 45 becomes 2
    /// and 45, so 123.245. For 100 it is 3 and 100, and the 7.3100 is the same number as 7.31; the
    /// length brings the lost zeros back. Zero has one digit and gives 7.10.
    /// </summary>
    [Theory]
    [InlineData(123, 45, 123.245)]
    [InlineData(7, 100, 7.31)]
    [InlineData(7, 0, 7.1)]
    public void Two_numbers_travel_as_one_score(int first, int second, double score)
    {
        Rank.DecryptCount(score, out var cnt1, out var cnt2);

        Assert.Equal((score, first, second), (Rank.EncryptCount(first, second), cnt1, cnt2));
    }

    private static Dictionary<int, RankGetModel> Standings(int period, int theme) =>
        new() { [1] = new() { Rank = new() { Period = period, Data = new(), Ptt = new() { PttId = theme, Period = period } } } };
}
