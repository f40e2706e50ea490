/*
 * Follows the clan's state in a running game while other members, played by ClanCaller, change it
 * at the server. Most tests join a clan, let one side act, and play frames until the game has
 * caught up. They cover membership, tasks, gifts of chips, the boss's weekly reward and moves
 * between servers. A repeated theme is that something is paid or counted once although an answer
 * was lost, the game was closed or a week went by. ComeBack starts the game again after a time
 * away, while Skip lets time pass.
 */
using Messages;

namespace Server.Tests;

/// <summary>The effects of the clan's calls on the running game.</summary>
public sealed class ClanGameTests : ClanMemberTest
{
    /// <summary>
    /// The length of one period of the clan: skipping it raises Own.period by one.
    /// </summary>
    private static readonly TimeSpan Week = TimeSpan.FromDays(7);

    [Fact]
    public void An_applicant_learns_without_a_restart_that_he_is_in_then_promoted_then_out()
    {
        var leader = Join();
        Assert.Equal((2, UserClanRole.Normal, true), (Own.mems.Count, Own.Role, Own.trial.model != null));
        Assert.All(Own.perTaskList, task => Assert.Equal(ClanPerTaskStatus.Start, task.status));

        using var page = new Scope();
        // From here the game looks for changes by itself until the scope is disposed. The test
        // asks for nothing, so promotion and expulsion can reach it only this way.
        Hub.WatchClan(page);
        leader.Appoint(UserId, UserClanRole.GM);
        Tells(new ClanMessageModel { MId = 7 }.getMsg()!, () => Play(6.5f));
        // A message that has been shown is gone from the list, so it won't be shown again.
        Assert.Empty(Own.model!.Msgs);

        leader.Remove(Own.clanId, UserId);
        Play(6);
        Assert.False(Own.hasClan);
    }

    [Fact]
    public void A_leader_who_deletes_his_game_hands_on_the_clan()
    {
        var other = Join();
        // The founder gives up the lead to the player, so that the deletion hits a clan with a
        // leader and one member left.
        Assert.Equal(0, other.Appoint(UserId, UserClanRole.Admin));
        // Has to start before the deletion, or the lines written during it would be missed.
        var log = RecordLog();
        Reloads(static () => Account.cleanup());
        // The lead has gone back to the remaining member, who is now alone in the clan.
        Assert.Equal((UserClanRole.Admin, 1), (other.Get().Player.Role, other.Get().Mems.Count));
        Assert.False(Own.hasClan);
        Assert.DoesNotContain(log, static line => line.StartsWith("quitTIMGroupResult", StringComparison.Ordinal));
    }

    [Fact]
    public void Two_members_finish_a_task_and_each_contribution_earns_experience()
    {
        var leader = Join();
        var task = Own.memTasks[5];
        leader.Count(Own.clanId, task.key, 2);

        // Chest 1 doesn't belong to this task and chest 12 does: his two and the leader's two make
        // 4, of which he has uploaded 2.
        Hub.statCQBX(new TaskParameters(1) { chestId = 1 });
        Hub.statCQBX(new TaskParameters(1) { chestId = 12 });
        Hub.statCQBX(new TaskParameters(1) { chestId = 12 });
        Open<RewardWindow>();
        PlayUntil(() => task.status == ClanMemTaskStatus.Unlock);

        Assert.Equal((4, 2, 48), (task.count, task.hadUploadCount, Own.exp));
        // The second claim of the same task is refused, so the reward is paid once.
        Assert.Equal((true, false), (Hub.claimClanMemTask(task), Hub.claimClanMemTask(task)));
    }

    [Fact]
    public void What_the_others_have_finished_without_him_comes_by_mail_when_the_week_is_over()
    {
        var leader = Join();
        var (taken, left) = (Own.memTasks[4], Own.memTasks[5]);
        // He fills the first task alone and takes its reward, and gives 1 to the second. The
        // leader's 3 complete that one at 4, but the game isn't told before the week ends.
        Hub.statCQBX(new TaskParameters(taken.config.maxLimit) { chestId = 2 });
        Hub.statCQBX(new TaskParameters(1) { chestId = 12 });
        PlayUntil(() => (taken.status, left.hadUploadCount) == (ClanMemTaskStatus.Unlock, 1));
        Hub.claimClanMemTask(taken);
        // Sent after the last wait, so he has no chance to claim this task in the game.
        leader.Count(Own.clanId, left.key, 3);

        foreach (var period in (int[])[2, 3])
        {
            Skip(Week);
            Http.clanGetRequest.request();
            PlayUntil(() => Own.period == period);
            // Single checks both rounds: in week 2 the letter has come, and in week 3 there is
            // still just the one. It holds the reward of the second task alone, because he had
            // claimed the first.
            var letter = Assert.Single(Hub.rewardMailData.instanceDatas, static mail => mail.name == "門派任務補發");
            Assert.Equal(new() { ["gem"] = 80, ["clanPoint"] = 100 }, letter.rewards);
        }
    }

    [Fact]
    public void Whoever_is_expelled_gets_by_mail_what_he_had_finished_and_only_once()
    {
        var leader = Join();
        // Takes one task of the whole clan and one of his own, and holds on to both objects, since
        // their state is compared after he is out.
        var (clan, shared, own) = (Own.clanId, Own.memTasks[4], Own.perTasks[203]);
        Hub.statCQBX(new TaskParameters(shared.config.maxLimit) { chestId = 2 });
        PlayUntil(() => shared.status == ClanMemTaskStatus.Unlock);
        own.setCanClaim();

        leader.Remove(clan, UserId);
        using var page = new Scope();
        Hub.WatchClan(page);
        PlayUntil(() => !Own.hasClan);
        var letter = Assert.Single(Hub.rewardMailData.instanceDatas, static mail => mail.name == "門派任務補發");
        // One letter carries the points of both tasks, added up.
        Assert.Equal(PointsOf(shared.config) + PointsOf(own.config), letter.rewards["clanPoint"]);
        Assert.Equal((ClanMemTaskStatus.None, ClanPerTaskStatus.None), (shared.status, own.status));

        JoinClan(leader, clan);
        // After he has joined the same clan again, the shared task counts as claimed, so the
        // reward from the letter can't be taken a second time.
        PlayUntil(() => shared.status == ClanMemTaskStatus.Claim);

        // Single also makes sure that a task has exactly one entry of clan points; none or two
        // would throw.
        static double PointsOf(ClanTaskConfig task) => task.reward.getReward(0).Single(static one => one.rewardId == Resource.ClanPoint).count;
    }

    [Fact]
    public void Whoever_left_the_clan_before_the_notice_still_reads_what_he_had_contributed()
    {
        var leader = Join();
        // With this window open the notice of his contribution has to wait. He is expelled
        // meanwhile, and Escape then lets the notice come up without a clan to read from.
        Open(new SettingWindow());
        Hub.statCQBX(new TaskParameters(1) { chestId = 12 });
        leader.Remove(Own.clanId, UserId);
        using var page = new Scope();
        Hub.WatchClan(page);
        PlayUntil(() => !Own.hasClan);
        Press(Key.Escape);
        Assert.StartsWith("本週已貢獻1次", Open<RewardWindow>().extraDesc);
    }

    [Fact]
    public void A_contribution_whose_upload_fails_is_sent_again()
    {
        Join();
        using var line = LineFor(Http.clanUpdateRequest, Fault.Refuse);
        var exp = Own.exp;
        Hub.addClanExp(30);
        PlayUntil(() => Http.clanUpdateRequest.status == HttpStatus.Fail);
        // The line is whole again, but nothing here repeats the request: the game has to send the
        // 30 anew by itself. The exact sum below would also miss its mark if they were counted
        // twice.
        line.FaultyCall = null;
        PlayUntil(() => Own.exp == exp + 30);
    }

    [Fact]
    public void Chips_move_once_also_if_the_request_filled_while_the_asker_was_away()
    {
        var leader = Join();
        var armour = GameTables.Load().Donatable.Min();
        Hub.addEquipmentChip(armour, 1);
        // Counted after the added chip, so he has one to give and the later sums start from here.
        var before = Chips();
        Http.clanUpdateDonateRequest.request(leader.Ask(armour).Data.DonateId, armour);
        PlayUntil(() => Own.donate.donateCount == 1);
        Http.clanAddDonateRequest.request(armour);
        PlayUntil(() => !Own.donate.canDonate);
        // Giving has cost one chip, and asking for some costs nothing.
        Assert.Equal(before - 1, Chips());

        // Both are read while the game runs, because the gifts below go straight to the server
        // without it.
        var (clan, request) = (Own.clanId, Own.donateModels.Values.Single(one => one.UserId == UserId));
        // Each giver has to be a member before he may give, and the tuple keeps that order. Five
        // of them give one chip each.
        foreach (var giver in Enumerable.Range(0, 5).Select(_ => new ClanCaller(World)))
            Assert.Equal((0, 0, 0), (giver.Apply(clan), leader.Reply(clan, giver.Id), giver.Give(request)));

        // The first return brings the five chips: before - 1 + 5 = before + 4. The second, with no
        // time in between, must not bring them again.
        foreach (var days in (int[])[4, 0])
        {
            ComeBack(TimeSpan.FromDays(days));
            PlayUntil(() => Own.model != null);
            Assert.Equal(before + 4, Chips());
        }

        int Chips() => Hub.equipmentDataRoot.getData(armour)!.chipCnt;
    }

    /// <summary>Requests there may have the numbers of those that he has made at home.</summary>
    [Fact]
    public void A_chip_that_he_is_given_on_another_server_arrives()
    {
        LaunchAs(SamplePlayer.Mid);
        var armour = GameTables.Load().Donatable.Min();
        var before = Hub.equipmentDataRoot.getData(armour)!.chipCnt;
        // The first round is played at home and the second on a fresh server, where numbers start
        // over. A request there must not be taken for one whose chip he already has.
        foreach (var arrived in (int[])[1, 2])
        {
            var leader = JoinClan();
            Http.clanAddDonateRequest.request(armour);
            PlayUntil(() => !Own.donate.canDonate);
            Assert.Equal(0, leader.Give(leader.Get().Donates.Values.Single()));
            Http.clanGetRequest.request();
            PlayUntil(() => Hub.equipmentDataRoot.getData(armour)!.chipCnt == before + arrived);
            Skip(TimeSpan.FromHours(25));
            MoveTo(StartServer(GameTables.Load()));
        }
    }

    [Fact]
    public void A_gift_whose_answer_was_lost_costs_its_chip_when_he_tries_again()
    {
        var leader = Join();
        var armour = GameTables.Load().Donatable.Min();
        var (request, piece, gift) = (leader.Ask(armour).Data, Hub.equipmentDataRoot.getData(armour)!, Http.clanUpdateDonateRequest);
        Hub.addEquipmentChip(armour, 3);
        var before = piece.chipCnt;
        using var line = LineFor(gift, Fault.Cut);

        // The number is what he has paid after each try. First the server has the gift, but the
        // answer is lost and he keeps his chip; the second try takes it, and the third takes
        // nothing more.
        foreach (var paid in (int[])[0, 1, 1])
        {
            gift.request(request.DonateId, armour);
            // Waits for Fail in the later rounds too: the line is whole by then, but the server
            // doesn't take the same gift twice, and its Count stays 1.
            PlayUntil(() => gift.status == HttpStatus.Fail);
            Assert.Equal((before - paid, 1), (piece.chipCnt, leader.Get().Donates[request.DonateId].Count));
            line.FaultyCall = null;
        }
    }

    [Fact]
    public void An_unanswered_gift_is_paid_before_the_next_one_and_after_its_request_has_ended()
    {
        var (leader, other) = (Join(), new ClanCaller(World));
        Assert.Equal((0, 0), (other.Apply(Own.clanId), leader.Reply(Own.clanId, other.Id)));
        var armour = GameTables.Load().Donatable.Min();
        // Two members ask, so that a second gift can be tried while the first is still unsettled.
        var (first, second, gift) = (leader.Ask(armour).Data, other.Ask(armour).Data, Http.clanUpdateDonateRequest);
        Hub.addEquipmentChip(armour, 3);
        var before = Chips();
        using var line = LineFor(gift, Fault.Cut);
        Give(first);
        line.FaultyCall = null;
        Give(second);
        // The tap for the second request has settled the first: its chip is paid, and the server
        // still has one gift.
        Assert.Equal((1, before - 1), (Given(), Chips()));

        // Now the second gift reaches the server and its answer is lost, which leaves one chip
        // owed.
        line.FaultyCall = "logic/clan/updateDonate";
        Give(second);
        Assert.Equal((2, before - 1), (Given(), Chips()));
        ComeBack(TimeSpan.FromHours(25));
        // By now the request has ended and he can't try again, so the game has to settle the debt
        // when it starts.
        PlayUntil(() => Chips() == before - 2);

        int Chips() => Hub.equipmentDataRoot.getData(armour)!.chipCnt;

        int Given() => leader.Get().Donates.Values.Sum(static one => one.Count);

        void Give(ClanDonateModel request)
        {
            Hub.GiveChip(request);
            // Waits for any end of the call, because some of these gifts are meant to fail.
            PlayUntil(() => gift.status != HttpStatus.Send);
        }
    }

    /// <summary>He asks again at once, or comes back when the request has long ended.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    public void A_chip_that_came_before_the_answer_to_his_request_is_his(int daysAway)
    {
        var leader = Join();
        var (armour, call) = (GameTables.Load().Donatable.Min(), Http.clanAddDonateRequest);
        var before = Hub.equipmentDataRoot.getData(armour)!.chipCnt;
        // Cutting the line lets the request reach the server and loses the answer, so the game
        // doesn't know that it has asked.
        using var line = LineFor(call, Fault.Cut);
        call.request(armour);
        PlayUntil(() => call.status == HttpStatus.Fail);
        // Single proves that the request did arrive, once, before the leader fills it.
        Assert.Equal(0, leader.Give(leader.Get().Donates.Values.Single()));
        line.FaultyCall = null;
        if (daysAway > 0)
        {
            ComeBack(TimeSpan.FromDays(daysAway));
        }
        else
        {
            // The repeated request has to succeed and lead the game to the chip that is already
            // there; the clan is then fetched to bring it in.
            call.request(armour);
            PlayUntil(() => call.status == HttpStatus.Succ);
            Http.clanGetRequest.request();
        }

        PlayUntil(() => Hub.equipmentDataRoot.getData(armour)!.chipCnt == before + 1);
    }

    [Theory]
    [InlineData(Fault.Gone)]
    [InlineData(Fault.Cut)]
    public void A_turn_counts_once_although_the_line_was_cut_and_the_game_ended(Fault fault)
    {
        var leader = Join();
        Http.clanStartTrialRequest.request();
        PlayUntil(() => Own.trial.model!.UserId == UserId);
        // The faulty line ends with this block, so the report that is sent after his return gets
        // through.
        using (LineFor(Http.clanStopTrialRequest, fault))
        {
            Hub.ReportClanTurn(new ClanTurn(0.25, 0, Own.period));
            PlayUntil(() => Http.clanStopTrialRequest.status == HttpStatus.Fail);
        }

        ComeBack(TimeSpan.FromMinutes(10));
        // Waits for the clan as well, since nothing can be reported before the game knows it
        // again.
        PlayUntil(() => Own.model != null && Own.trial.Unreported == null);
        // With a cut line the server may have the first report already, so a second must not add
        // to it. Single allows one entry, and its score must be 0.25 and not 0.5.
        Assert.Equal(0.25, leader.Get().Trial.Forms.Single().Score);
    }

    [Fact]
    public void Each_week_offers_its_own_reward_until_it_is_taken_and_never_again()
    {
        var leader = Join();
        Fight(0.25);
        ComeBack(Week);
        // Makes sure that the first week's reward is on offer, and then leaves it untaken while he
        // fights in the second week.
        PlayUntil(() => Own.curr.status == ClanTrialSelfDataStatus.NeedClaimReward);
        Fight(0.125);
        leader.Start();
        // The leader's 0.5 beats his 0.125, which puts him second in week 2. The period is named
        // because the default is the first week.
        leader.Stop(0.5, period: 2);

        ComeBack(Week);
        PlayUntil(() => Own.period == 3);
        // Two rewards are waiting and the older comes first: week 1, first place, 0.25. Taking it
        // brings up week 2, with second place and fewer gems.
        Assert.Equal((1, 1, 0.25, 50), Offer());
        Hub.clanTrialGetRewardAck(Own);
        PlayUntil(() => Own.curr.status == ClanTrialSelfDataStatus.NeedClaimReward);
        Assert.Equal((2, 2, 0.125, 40), Offer());

        Hub.clanTrialGetRewardAck(Own);
        // A new start asks the server again, so the state after it shows that the claim was stored
        // and neither week is offered once more.
        ComeBack();
        PlayUntil(() => Own.curr.status == ClanTrialSelfDataStatus.AckComplete);

        static (int, int, double, double) Offer() =>
            (Own.curr.period, Own.curr.no, Own.curr.count, Own.curr.rewards.Single(one => one.rewardId == Resource.Gem).count);

        void Fight(double share)
        {
            Http.clanStartTrialRequest.request();
            PlayUntil(() => Own.trial.model!.UserId == UserId);
            Http.clanStopTrialRequest.request(share, 0, Own.period);
            // Waits for his own share to come back, so the damage is at the server before the test
            // moves on in time.
            PlayUntil(() => Own.trial.model!.Count == share);
        }
    }

    [Fact]
    public void Reward_and_job_wait_for_him_while_he_plays_on_another_server()
    {
        Join();
        var there = World;
        // Starts one of his own jobs, which goes on while he is away and has to be ready to claim
        // at the end.
        Hub.setCooldownClanPerTask(Own.perTaskList[0]);
        Http.clanStartTrialRequest.request();
        PlayUntil(() => Own.trial.model!.UserId == UserId);
        Hub.ReportClanTurn(new ClanTurn(0.25, 0, Own.period));
        // The server must have the damage before he leaves, because the reward is worked out
        // there.
        PlayUntil(() => Own.trial.Unreported == null);

        MoveTo(StartServer(GameTables.Load()));
        PlayUntil(() => !Own.hasClan);
        // Two weeks pass while the game is on the other server. The reward must still be that of
        // period 1 after he moves back.
        ComeBack(2 * Week);
        MoveTo(there);
        PlayUntil(() => Own.curr.status == ClanTrialSelfDataStatus.NeedClaimReward);
        Assert.Equal((1, 1, 0.25), (Own.curr.period, Own.curr.no, Own.curr.count));
        Assert.Equal(ClanPerTaskStatus.CanClaim, Own.perTaskList[0].status);
    }

    [Fact]
    public void The_late_sample_player_leads_the_others_and_can_read_their_suits()
    {
        // The address has to be set before the other players are brought, because they save their
        // games to this server.
        HttpConfig.UseServer(World.Running.Address);
        Assert.True(SampleVisit.BringOthers(
            key => Directory.CreateDirectory(Path.Join(Folder, key)).FullName, FirstDay, TimeZoneInfo.Utc));
        // The game starts on the day on which the others were brought, so their fights and
        // requests still belong to the running week.
        SetDate(FirstDay);
        LaunchAs(SamplePlayer.Late);

        Assert.Equal((ClanSample.Name, UserClanRole.Admin, 4), (Own.model!.Name, Own.Role, Own.mems.Count));
        Assert.Equal((3, 2), (Own.trial.model!.Forms.Count, Own.donateModels.Count));
        Own.getSuitUseDataRoots(UserId, isInClan: false);
        // He is left out because the comparison is about the suits of the other three, which the
        // game has to build from what the server sends.
        Assert.All(Own.mems.Values.Where(member => member.UserId != UserId), member =>
        {
            var weapon = member.suitDataRoot!.finalSuitData!.instances[Equipment.Weapon];
            Assert.Equal((member.Equipments[0].Id, member.Equipments[0].Level), (weapon.config.id, weapon.level));
            Assert.Contains("text", member.Infos.Keys);
        });
    }
}
