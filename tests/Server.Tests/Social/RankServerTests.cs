/*
 * Exercises the rank calls for board 1: setting a score, reading the board, fetching a period's
 * reward and acknowledging it. Set, Get, Reward and Acknowledge wrap one call each and block until
 * the answer is there. Moving the shared world clock by a fortnight ends the running period, after
 * which its reward can be fetched and scores start from nothing. The last test reads the same
 * scores through the clan's member list instead of the board.
 */
using Messages;

namespace Server.Tests;

/// <summary>The arena's board, by its calls, with the real tiers (0, 1000, 3000, 6000 ...) and rewards.</summary>
public sealed class RankServerTests : GameTest
{
    /// <summary>
    /// The length of one period: moving the clock by this much takes the board from period 1 to
    /// period 2.
    /// </summary>
    private static readonly TimeSpan Fortnight = TimeSpan.FromDays(14);

    [Fact]
    public void Players_stand_by_score_then_by_time_and_a_worse_score_lowers_nothing()
    {
        var (first, second, third, guest) = (World.LoggedInPlayer(), World.LoggedInPlayer(), World.LoggedInPlayer(), World.LoggedInPlayer());
        // The order of these calls matters. Second reaches 3000 before third and so stands ahead;
        // sending 3000 again changes his text but not his place. First keeps 6500 and "best"
        // although 1200 comes later.
        Set(second, 3000);
        Set(third, 3000);
        Set(first, 999);
        Set(first, 6500, text: "best");
        Set(first, 1200, text: "worse");
        Set(second, 3000, text: "again");
        Set(guest, 0);

        var board = Get(third);

        // The board lists its 12 tiers even when nobody stands in them.
        Assert.Equal(Enumerable.Range(0, 12), board.List.Select(tier => tier.Tier));
        // Tiers come lowest first, so the places read 2, 3, 1. A score on a boundary belongs to
        // the upper tier: 3000 is in tier 2, and 6500 is past 6000 and in tier 3.
        Assert.Equal(
            [(second.Id, 2, 2, 3000, "again"), (third.Id, 3, 2, 3000, ""), (first.Id, 1, 3, 6500.0, "best")],
            board.List.SelectMany(tier => tier.List)
                .Select(it => (it.UserId, it.Data.No, it.Data.Tier, it.Data.Count, it.Data.Text)));
        // First is only two places away but in another tier, so neighbours come from the player's
        // own tier. The guest's score of 0 gives him no place, shown as No 0.
        Assert.Equal([second.Id, third.Id], board.NearList.Select(it => it.UserId));
        Assert.Equal((3, 0), (board.Rank.Data.No, Get(guest).Rank.Data.No));
    }

    [Fact]
    public void A_full_tier_lists_its_best_twenty_and_five_neighbours_each_way()
    {
        var all = Enumerable.Range(0, 22).Select(_ => World.LoggedInPlayer()).ToList();
        // The scores run from 900 down to 879, which keeps all 22 players in tier 0, and index n
        // stands at place n + 1.
        foreach (var (place, player) in all.Index())
            Set(player, 900 - place);

        Assert.Equal(Enumerable.Range(1, 20), Get(all[21]).List[0].List.Select(it => it.Data.No));
        // Index 9 is place 10, so five each way gives places 5 to 15, himself included: 11
        // numbers.
        Assert.Equal(Enumerable.Range(5, 11), Get(all[9]).NearList.Select(it => it.Data.No));
    }

    [Fact]
    public void Impossible_stale_and_unsigned_scores_are_refused()
    {
        var player = World.LoggedInPlayer();

        Assert.All([double.NaN, double.PositiveInfinity, -1], score => Assert.Equal(-2020, Set(player, score)));
        // Period 1 is running, so a score for period 2 is refused with the same status as an
        // impossible number. A missing signature has its own, -1.
        Assert.Equal(-2020, Set(player, 500, period: 2));
        Assert.Equal(-1, Set(player, 500, isSigned: false));
        Assert.Equal(0, Get(player).Rank.Data.No);
    }

    [Fact]
    public void A_period_is_settled_once_and_its_reward_waits_until_it_is_acknowledged()
    {
        var (winner, second, guest) = (World.LoggedInPlayer(), World.LoggedInPlayer(), World.LoggedInPlayer());
        Set(winner, 3500);
        Set(second, 200);
        Time.MoveClock(Fortnight);

        // The new period starts empty: yesterday's winner has no place in it until he scores
        // again.
        var next = Get(winner);
        Assert.Equal((2, 2, 0), (next.Rank.Period, next.Rank.Ptt.PttId, next.Rank.Data.No));
        var (won, placed, none) = (Reward(winner), Reward(second), Reward(guest));
        Assert.Equal((1, 1, 3500.0, 20, 1),
            (won.Period, won.No, won.Count, won.Rewards["Q2FistChip"], won.Rewards1["rankTitle11"]));
        Assert.Equal((2, 50, 120), (placed.No, placed.Rewards["gem"], placed.Rewards1["gem"]));
        // A player without a score still gets an answer for the ended period, with place 0.
        Assert.Equal((1, 0), (none.Period, none.No));

        Acknowledge(winner, 1);
        // After the acknowledgement the winner has nothing to fetch, while the second player's
        // reward is untouched.
        Assert.Equal((0, 2), (Reward(winner).No, Reward(second).No));

        // An acknowledgement that comes a fortnight late leaves the newer reward alone.
        Set(winner, 100);
        Set(second, 50);
        Time.MoveClock(Fortnight);
        Assert.Equal(2, Reward(winner).Period);
        Acknowledge(winner, 1);
        Assert.Equal(1, Reward(winner).No);

        // Whoever has taken none gets the oldest first. An older game can only take the latest.
        Assert.Equal((1, 2), (Reward(second).Period, Reward(second, inOrder: false).Period));
        // Acknowledging period 1 moves him on to period 2, where his score was 50.
        Acknowledge(second, 1);
        Assert.Equal((2, 50.0), (Reward(second).Period, Reward(second).Count));
    }

    [Fact]
    public void A_members_card_keeps_his_numbers_and_tier_from_an_ended_period_until_he_scores_again()
    {
        var (member, other) = (World.LoggedInPlayer(), World.LoggedInPlayer());
        TestServer.Wait(() => member.Call(
            "logic/api/v1/clan/create", new ClanCreateReq { Baseinfo = member.Header, Data = new() { Name = "Tea House" } },
            ClanCreateResp.Parser));
        Set(member, 3500, text: "strong");
        Time.MoveClock(Fortnight);
        // Somebody else scores in the new period, so it is under way while the member himself has
        // no score in it.
        Set(other, 10);
        // 3500 lies in tier 2, and the score is exactly one fortnight old. After his 20 below, the
        // card shows tier 0 and an age of 0 days.
        Assert.Equal(("strong", "2", 14), Shown());

        Set(member, 20, text: "stronger");
        Assert.Equal(("stronger", "0", 0), Shown());

        (string Text, string Tier, long DaysOld) Shown()
        {
            var infos = TestServer.Wait(() => member.Call("logic/api/v1/clan/get", new ClanGetReq { Baseinfo = member.Header },
                ClanGetResp.Parser)).Data.Mems.Single().Infos;
            // "tm" holds the score's time in Unix seconds, and integer division turns the
            // difference into whole days. It is required, as Parse throws without it, whereas text
            // and tier may be absent.
            return (infos.GetValueOrDefault("text", ""), infos.GetValueOrDefault("tier", ""),
                (Time.Clock.GetUtcNow().ToUnixTimeSeconds() - long.Parse(infos["tm"])) / IC.OneDay);
        }
    }

    /// <summary>
    /// Returns the server's status, 0 when the score is accepted. The default period of -1 is
    /// accepted in period 1 as well as in later ones.
    /// </summary>
    private static int Set(Player player, double score, int period = -1, string text = "", bool isSigned = true)
    {
        var header = player.Header;
        var upload =
            new RankSetReq { Baseinfo = header, Datas = { [1] = new() { Type = 1, Count = score, Period = period, Text = text } } };
        // The signature covers a digest of the upload, so the upload must be complete before this
        // line. The token can be set afterwards because the upload refers to this same header
        // object.
        string[] signed = [header.DeviceId, header.Os, header.Version, header.Userid, RankSetHttpRequest.Digest(upload)];
        header.Token = isSigned ? Signature.Of(Settings.Text("requestKey"), signed) : "";
        return TestServer.Wait(() => player.Call("logic/api/v1/rank/set", upload, RankSetResp.Parser)).Baseinfo.Status;
    }

    private static RankGetModel Get(Player player) => TestServer.Wait(() =>
        player.Call("logic/api/v1/rank/get", new RankGetReq { Baseinfo = player.Header, Types_ = { 1 } },
            RankGetResp.Parser)).Datas[1];

    /// <summary>
    /// With inOrder the oldest unacknowledged reward comes back, without it the latest one.
    /// </summary>
    private static RankGetRewardModel Reward(Player player, bool inOrder = true) => TestServer.Wait(() =>
        player.Call("logic/api/v1/rank/getReward", new RankGetRewardReq { Baseinfo = player.Header, InOrder = inOrder },
            RankGetRewardResp.Parser)).Datas[1];

    private static void Acknowledge(Player player, int period)
    {
        // Board 99 does not exist. The answer may confirm only board 1, so an unknown key is left
        // out and does not fail the call.
        var word = new RankGetRewardAckReq { Baseinfo = player.Header, Datas = { [1] = period, [99] = period } };
        Assert.Equal([1], TestServer.Wait(() =>
            player.Call("logic/api/v1/rank/getRewardAck", word, RankGetRewardAckResp.Parser)).Datas.Keys);
    }
}
