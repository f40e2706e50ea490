/*
 * Puts clan calls through the inherited HappensOnce, to show that one act takes effect once both
 * in the game and at the server. A test hands over the act, a pair of numbers, a look that brings
 * fresh state and, where a round needs it, a prepare step. The first number is read from the
 * running game and the second from the server, and both are signed or scaled so that one effect
 * adds one. The list of other players grows by one in the rounds that need a new partner, and the
 * act then works on the last of them.
 */
using Messages;

namespace Server.Tests;

/// <summary>The calls of a clan on a bad line.</summary>
public sealed class ClanCallTests : ClanMemberTest
{
    /// <summary>
    /// The lambdas read others[^1] when they run, so they meet the player whom prepare has just
    /// added. xUnit builds a new object for each test case, so the list starts empty.
    /// </summary>
    private readonly List<ClanCaller> others = [];

    /// <summary>The clan as the server describes it to the player.</summary>
    private ClanModel Record => TestServer.Wait(() => Self.Call("logic/api/v1/clan/get", new ClanGetReq(), ClanGetResp.Parser)).Data;

    /// <summary>
    /// Speaks to the server with the game's own id and token, so the answer is what the server
    /// holds for this player, whatever the game believes.
    /// </summary>
    private Player Self => new(World.Running.Address, "") { Id = UserId, Token = HttpConfig.userToken! };

    [Theory, Call("clan/create")]
    public void A_clan_that_he_founds(string call)
    {
        LaunchAs(SamplePlayer.Mid);
        var (founded, gems, price) = (0, 0.0, Own.config.create.count);
        // The gems spent are divided by the price: one payment gives 1, a second one would give 2.
        // The server's side gives 1 if the clan has the name of this round, so a clan left from an
        // earlier round doesn't count.
        HappensOnce(
            call, () =>
            {
                // Once the founding has come through, a repeated act sends nothing.
                if (!Own.hasClan)
                    Hub.FoundClan($"Tea {founded}");
            },
            () => ((gems - Hub.totalGem) / price, Record.Name == $"Tea {founded}" ? 1 : 0),
            prepare: () =>
            {
                founded++;
                // Adds just the price and notes the sum afterwards, so the gift itself is not
                // counted as a change.
                Hub.addResource(Resource.Gem, price);
                gems = Hub.totalGem;
                // He must be out of the last round's clan, or the guard in the act would skip the
                // founding.
                if (Own.hasClan)
                    Http.clanQuitRequest.request(Own.clanId, UserId);
                PlayUntil(() => !Own.hasClan);
            },
            look: Look, byHand: true);
    }

    [Theory, Call("clan/applyJoin")]
    public void An_application(string call)
    {
        LaunchAs(SamplePlayer.Mid);
        var clan = 0;
        // The server's side sums over all clans founded so far: after two rounds two clans hold
        // one application each, and the game's own list has to grow in step.
        HappensOnce(
            call, () => Hub.addApplyJoinRequest(clan), () => (Hub.applyClanRequest.Count, others.Sum(static one => one.Get().ApplyJoins.Count)),
            prepare: () =>
            {
                others.Add(new ClanCaller(World));
                clan = others[^1].Found($"Tea {others.Count}");
            },
            look: static () => Http.clanSearchRequest.request(ClanSearchType.Recommend, -1, ""), byHand: true);
    }

    [Theory, Call("clan/replyJoin")]
    public void An_applicant_whom_he_accepts(string call)
    {
        Lead();
        // The game counts the leader too, so the two numbers are one apart: the first acceptance
        // makes them 2 and 1.
        HappensOnce(
            call, () => Http.clanReplyJoinRequest.request(Own.clanId, others[^1].Id, true),
            () => (Own.mems.Count, others.Count(static one => one.Get().Id != 0)),
            prepare: () =>
            {
                others.Add(new ClanCaller(World));
                // A refused application would leave nothing to accept, so it fails here and not
                // later in the count.
                Assert.Equal(0, others[^1].Apply(Own.clanId));
            },
            look: Look, byHand: true);
    }

    [Theory, Call("clan/quit")]
    public void A_member_whom_he_expels(string call)
    {
        Lead();
        // The members are counted negatively so that an expulsion raises the number: with one
        // recruit it goes from -2 to -1, while the callers without a clan, whose Get has the id 0,
        // go from 0 to 1.
        HappensOnce(
            call, () => Http.clanQuitRequest.request(Own.clanId, others[^1].Id),
            () => (-Own.mems.Count, others.Count(static one => one.Get().Id == 0)), prepare: Recruit, look: Look, byHand: true);
    }

    [Theory, Call("clan/updateRole")]
    public void An_elder_whom_he_appoints(string call)
    {
        Lead();
        // A new recruit for each round is needed because appointing the same elder again would
        // leave both counts as they are.
        HappensOnce(
            call, () => Http.clanUpdateRoleRequest.request(others[^1].Id, UserClanRole.GM),
            () => (Own.mems.Values.Count(static one => one.Role == UserClanRole.GM), others.Count(static one => one.Get().Player.Role == UserClanRole.GM)),
            prepare: Recruit, look: Look, byHand: true);
    }

    [Theory, Call("clan/update")]
    public void A_contribution(string call)
    {
        var leader = Join();
        HappensOnce(
            call, static () => Hub.addClanExp(1), () => (Own.exp, leader.Get().Exp), look: static () => Hub.addClanExp(0)); // else it waits for a minute
    }

    [Theory, Call("clan/startTrial")]
    public void The_start_of_a_fight_with_the_boss(string call)
    {
        var leader = Join();
        HappensOnce(
            call, () => Http.clanStartTrialRequest.request(),
            () => (Own.trial.model?.UserId == UserId ? 1 : 0, leader.Get().Trial.UserId == UserId ? 1 : 0),
            prepare: () =>
            {
                Skip(TimeSpan.FromDays(1)); // a day has a few locks
                // The leader takes the boss over and lets it go with no damage, so that nobody
                // holds it when the act begins. The game has to learn this before the round goes
                // on.
                leader.Start();
                leader.Stop(0);
                Look();
                PlayUntil(() => Own.trial.model is { UserId: "" });
            },
            look: Look, byHand: true);
    }

    /// <summary>He was away for so long that the leader has begun.</summary>
    [Theory, Call("clan/stopTrial")]
    public void The_damage_of_a_fight_with_the_boss(string call)
    {
        // A 32nd is exact in binary, so sums of it divide without rounding: two turns are 0.0625 /
        // 0.03125 = 2.
        const double Share = 0.03125;
        var leader = Join();
        HappensOnce(
            call, () => Hub.ReportClanTurn(new ClanTurn(Share, 0, Own.period)),
            () => ((Own.trial.model?.Count ?? -1) / Share, leader.Get().Trial.Forms.Sum(static form => form.Score) / Share),
            prepare: () =>
            {
                Skip(TimeSpan.FromDays(1)); // a day has two fights
                Http.clanStartTrialRequest.request();
                PlayUntil(() => Own.trial.model?.UserId == UserId);
                // The clock moves on far enough for the leader to be let in, which the next line
                // proves. His turn is then reported while she holds the boss.
                Time.MoveClock(TimeSpan.FromSeconds(301));
                Assert.True(leader.Start().CanStart);
            },
            look: Look);
    }

    [Theory, Call("clan/trialGetRewardAck")]
    public void The_reward_of_a_week(string call)
    {
        Join();
        // The prize starts at 1 because the numbers may be read before the first claim: 0 / 1 is
        // 0, while 0 / 0 would be NaN.
        var (gems, prize) = (0.0, 1.0);
        HappensOnce(
            call, () =>
            {
                Tap(Open<ClanTrialGetRewardWindow>().viewNode.btn);
                // Measures the prize instead of stating it, so a change of the reward table
                // doesn't break the test.
                prize = Hub.totalGem - gems;
            },
            () => ((Hub.totalGem - gems) / prize, AtServer("SELECT count(*) FROM clanDamage WHERE isPaid")),
            prepare: () =>
            {
                Http.clanStartTrialRequest.request();
                PlayUntil(() => Own.trial.model?.UserId == UserId);
                Hub.ReportClanTurn(new ClanTurn(0.03125, 0, Own.period));
                // The turn must have reached the server before the week is skipped, since the
                // reward is for that week's damage.
                PlayUntil(() => Own.trial.Unreported == null);
                Skip(TimeSpan.FromDays(7));
                Look();
                // The condition also acts: each time it is checked it closes another window that
                // lies on top, until the reward's window is there.
                PlayUntil(() =>
                {
                    if (Top is { } other and not ClanTrialGetRewardWindow)
                        other.HideImmediately();
                    return Top is ClanTrialGetRewardWindow;
                });
                // Taken last, so gems that came while the week passed don't count as prize.
                gems = Hub.totalGem;
            },
            look: Look);
    }

    [Theory, Call("clan/addDonate")]
    public void A_request_for_chips(string call)
    {
        var (leader, armour) = (Join(), GameTables.Load().Donatable.Min());
        // Every round starts four days later, when the request of the round before has ended and
        // he may ask again.
        HappensOnce(
            call, () => Http.clanAddDonateRequest.request(armour),
            () => (Own.donate.addDatas.Count, leader.Get().Donates.Values.Count(static one => one.UserId == UserId)),
            prepare: static () => Skip(TimeSpan.FromDays(4)), look: Look, byHand: true);
    }

    [Theory, Call("clan/updateDonate")]
    public void A_chip_that_he_gives(string call)
    {
        Lead();
        var armour = GameTables.Load().Donatable.Min();
        // An empty request until prepare puts the real one in its place; the act captures the
        // variable and so sees the new value.
        var request = new ClanDonateModel();
        HappensOnce(
            call, () => Hub.GiveChip(request),
            () => (-Hub.equipmentDataRoot.getData(armour)!.chipCnt, Record.Donates.Values.Sum(static one => one.Count)),
            prepare: () =>
            {
                Recruit();
                request = others[^1].Ask(armour).Data;
                // Two chips for one gift leave one over, so a second payment would show in the
                // count.
                Hub.addEquipmentChip(armour, 2);
            },
            look: Look);
    }

    /// <summary>
    /// Has the game fetch its clan again; the answer arrives while frames are played, not when this
    /// returns.
    /// </summary>
    private static void Look() => Http.clanGetRequest.request();

    private void Lead()
    {
        LaunchAs(SamplePlayer.Mid);
        Http.clanCreateRequest.request("Tea House");
        PlayUntil(() => Own.hasClan);
    }

    /// <summary>
    /// Needs a clan that the player leads. The recruit applies directly at the server, the
    /// acceptance goes through the game, and the wait makes sure that the game knows the new member
    /// before the act names him.
    /// </summary>
    private void Recruit()
    {
        others.Add(new ClanCaller(World));
        others[^1].Apply(Own.clanId);
        Http.clanReplyJoinRequest.request(Own.clanId, others[^1].Id, true);
        PlayUntil(() => Own.mems.ContainsKey(others[^1].Id));
    }
}
