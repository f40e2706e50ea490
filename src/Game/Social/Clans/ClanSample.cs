/*
 * Runs as a coroutine for each sample player: GoOnline founds or joins the clan over the network,
 * then adds contributions to it. The founder has to come first, because his session is kept in a
 * static field, and Join uses it to recognise his clan and to answer applications in his name.
 * Every request is awaited, since later ones build on its result. Pretend takes a separate path:
 * it fills a ClanModel in memory and sends nothing.
 */
using System.Collections;
using Messages;
using static Game.Samples.SampleCalls;

namespace Game.Social;

/// <summary>
/// Puts all sample players on a server into one clan. The first one founds it, the second is an elder,
/// and the late player becomes the leader. The others contribute to the tasks, damage the boss and request chips.
/// </summary>
public sealed class ClanSample : SampleShare
{
    /// <summary>
    /// Three characters of three bytes make 9 bytes of UTF-8, within the 20 of Clan.LongestName.
    /// Join also looks for this name among the clans it has found.
    /// </summary>
    public const string Name = "聽雨樓";

    /// <summary>The founder has left the game when the others apply, so his answers are sent with his stored session.</summary>
    private static SampleSession founder;

    private static SamplePlayer Founder => SamplePlayer.Others[0];

    private static HttpUtils Http => HttpUtils.Instance!;

    protected override SampleTurn Turn => SampleTurn.Last;

    /// <summary>A record of the same clan with the player as its admin, for previews and tests without a server.</summary>
    public static ClanModel Pretend(SamplePlayer player, EducationData hub)
    {
        var now = NTPManager.Instance.time;
        var clan = new ClanModel
        {
            Id = 100_200_300,
            Name = Name,
            Exp = 1800,
            Period = 1,
            PeriodTargetTime = now + 3 * IC.OneDay,
            Player = Member(player, hub.accountData?.userId ?? "", UserClanRole.Admin),
            Trial = new ClanTrialModel { BossId = 1, MaxHpRate = 700, HpRate = 490 },
        };
        // ClanData fills its member table from Mems alone but reads the player's role from Player,
        // so he has to be in both.
        clan.Mems.Add(clan.Player.Clone());
        // Needs a configured rule that covers clan level 1; without one RuleFor returns null and
        // this throws.
        clan.Trial.KillRewards.Add(hub.clanData.config.trial.RuleFor(1)!.KillReward);
        foreach (var (place, other) in SamplePlayer.Others.Index())
        {
            clan.Mems.Add(Member(other, other.Key, place == 0 ? UserClanRole.GM : UserClanRole.Normal));
            // Scores fall by 0.05 with each place: 0.15, 0.10, 0.05. Those three add up to 0.30,
            // the same share that HpRate lacks of MaxHpRate: (700 - 490) / 700.
            clan.Trial.Forms.Add(new ClanTrialFormModel { UserId = other.Key, Name = other.Name, Score = 0.15 - 0.05 * place });
        }

        // The integer division gives each task a different progress: a goal of 100 becomes 100 for
        // id 1, 50 for id 2 and 33 for id 3.
        foreach (var task in hub.clanData.memTaskList)
            clan.MemTasks[task.id] =
                new ClanMemTaskModel { Id = task.id, Count = task.config.maxLimit / task.id, UploadCount = 1 };
        return clan;

        ClanMemModel Member(SamplePlayer one, string userId, int role) => new()
        {
            UserId = userId,
            Name = one.Name,
            Role = role,
            Infos =
            {
                ["maxStage"] = $"{one.Stage}",
                ["lpt"] = $"{now - 2 * one.Stage}",
                ["exp"] = $"{2 * one.Stage}",
                ["weekExp"] = "60",
            },
        };
    }

    /// <summary>Adds nothing, since clans are stored on the server.</summary>
    public override void Grow(SamplePlayer player, EducationData hub) { }

    public override IEnumerator GoOnline(SamplePlayer player, EducationData hub)
    {
        if (player == Founder)
        {
            founder = SampleSession.Current;
            yield return Send(Http.clanCreateRequest, call => call.request(Name));
        }
        else
        {
            yield return Join(player, hub);
        }

        // Joining ends without a clan if the search doesn't return it, and the calls below need a
        // clan id.
        if (!hub.clanData.hasClan)
            yield break;

        // Taking the smallest id makes the choice independent of the list's order, so the chips
        // added below are of the kind that Contribute requests for the others.
        var armour = hub.equipmentDataRoot.dataList.Where(static kind => kind.config.type == Equipment.Armor)
            .MinBy(static kind => kind.id)!;
        if (SamplePlayer.Others.Contains(player))
        {
            yield return Contribute(player, hub.clanData, armour.id);
            yield break;
        }

        hub.addEquipmentChip(armour.id, 2);
        var points = new SimpleRewardConfig(SimpleRewardType.Resource, Resource.ClanPoint, player.Between(mid: 250, late: 900));
        hub.claimReward([points], Channel);

        // With his share the first task is complete, the second still open.
        var clan = hub.clanData;
        var own = clan.memTaskList.Take(2).Select(static (task, place) => (task.key, Count: place == 0 ? task.config.maxLimit : 1.0));
        yield return Send(Http.clanUpdateRequest, call => call.request(clan.clanId, own.ToDictionary(static one => one.key, static one => one.Count)));
    }

    private static IEnumerator Join(SamplePlayer player, EducationData hub)
    {
        yield return Send(Http.clanSearchRequest, static call => call.request(ClanSearchType.Recommend, -1, ""));
        // Another clan may bear the same name, so the founder must also be among its members.
        // After a failed search or without a match the coroutine ends here and nothing is applied
        // for.
        if (Http.clanSearchRequest is not { status: HttpStatus.Succ, answer.Datas: var found }
            || found.FirstOrDefault(static clan => clan.Name == Name && clan.Mems.Any(static one => one.UserId == founder.Id))
                is not { } clan)
            yield break;

        // Read before the calls in the founder's session, because his answer and the change of
        // role must name the applicant.
        var userId = HttpConfig.userId;
        yield return Send(Http.clanApplyJoinRequest, call => call.request(clan.Id));
        yield return SendAs(founder, new ClanReplyJoinHttpRequest(), call => call.request(clan.Id, userId, true));
        if (player == SamplePlayer.Late || player == SamplePlayer.Others[1])
        {
            var role = player == SamplePlayer.Late ? UserClanRole.Admin : UserClanRole.GM;
            yield return SendAs(founder, new ClanUpdateRoleHttpRequest(), call => call.request(userId, role));
        }

        // Fetched only after the change of role, so that the record can carry the new one. The
        // request is created here instead of taken from Http, so it is also initialized and
        // discarded here.
        var fetch = new ClanGetHttpRequest();
        fetch.initialize();
        yield return Send(fetch, static call => call.request());
        fetch.discard();
        fetch.answer.Data?.Msgs.Clear(); // no toast over the first picture
        hub.TakeClan(fetch.answer.Data);
    }

    private static IEnumerator Contribute(SamplePlayer player, ClanData clan, int armour)
    {
        // A quarter of one member's limit, rounded down: 50 gives 12, and a limit below 4 gives 0.
        var counts = clan.memTaskList.ToDictionary(static task => task.key, static task => Math.Floor(task.config.eachLimit / 4.0));
        // Experience travels in the same upload as the tasks, under its own key; a stage of 40
        // adds 120.
        counts[Clan.ExpKey] = 3 * player.Stage;
        yield return Send(Http.clanUpdateRequest, call => call.request(clan.clanId, counts));
        yield return Send(Http.clanStartTrialRequest, static call => call.request());
        // Has to follow the start of the trial above. A stage of 100 sends 0.05.
        yield return Send(Http.clanStopTrialRequest, call => call.request(player.Stage / 2000.0, 0, clan.period));
        if (player != Founder)
            yield return Send(Http.clanAddDonateRequest, call => call.request(armour));
    }
}
