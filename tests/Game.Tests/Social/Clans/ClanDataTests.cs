/*
 * Tests the clan data without a game screen, on the small configuration in Numbers. The
 * constructor loads empty tables, then that configuration, and gives the clan its first record.
 * Record builds what the server would send, and Reload saves the clan to JSON and reads it into a
 * new object, as a restart does. Times are mostly passed in by hand as offsets from the current
 * time.
 */
using Messages;

namespace Game.Tests.Social;

/// <summary>The player's side of a clan, on small numbers of its own.</summary>
public sealed class ClanDataTests : GameTest
{
    /// <summary>
    /// The expected values in the tests are worked out from these numbers, so a change here moves
    /// them too.
    /// </summary>
    private const string Numbers = """
        {"startLevel": 1, "maxLevel": 3, "exp": {"baseValue2": 100},
         "perTask": {"1": {"cooldown": 60, "claimCount": 2, "refreshTime": 600,
                           "reward": {"gold": 12345, "iron": [{"lv": 0, "cnt": 5}, {"lv": 10, "cnt": 8}], "gem": 3}}},
         "memTask": {"2": {"type": "FB", "maxLimit": 100, "eachLimit": 5}},
         "trial": {"count": 2}, "donate": {"maxCount": 5},
         "store": {"storeModules": {"0": {"storeItems": {"0": {"maxCount": 1}}}}}}
        """;

    private ClanData clan;

    public ClanDataTests()
    {
        WithoutContent();
        EmptyTables.Load();
        // Comes after the general Load, so that these numbers replace the empty table. The root is
        // fetched only then.
        EmptyTables.Load(ClanDataHandler.Instance, Numbers);
        clan = ClanDataHandler.Instance.dataRoot;
        clan.reloadByModel(Record());
    }

    /// <summary>
    /// Level n takes n × 100. So 350 pays 100 and 200 and leaves 50 of 300 in level 3. Of 1000, 700
    /// would be left, but level 3 is the last and holds no more than its 300.
    /// </summary>
    [Theory]
    [InlineData(50, 1, 50, 100)]
    [InlineData(100, 2, 0, 200)]
    [InlineData(350, 3, 50, 300)]
    [InlineData(1000, 3, 300, 300)]
    public void Experience_fills_level_after_level(double exp, int level, double inside, double need) =>
        Assert.Equal(new ClanExpObject(inside, need, level), clan.getExpObjByExp(exp));

    /// <summary>
    /// Gold grows with the stage: 12,345 × 3 = 37,035 is expected as 40,000, and 12,345 × 11 =
    /// 135,795 as 140,000. Iron goes by steps, 5 from level 0 and 8 from level 10. The 3 gems are
    /// the same in both cases.
    /// </summary>
    [Theory]
    [InlineData(3, 40_000, 5)]
    [InlineData(11, 140_000, 8)]
    public void A_task_pays_by_stage(int stage, double gold, double iron) => Assert.Equal(
        [(Resource.Gold, gold), (Resource.Iron, iron), (Resource.Gem, 3)],
        clan.perTasks[1].config.reward.getReward(stage).Select(one => (one.rewardId, one.count)));

    [Theory]
    [InlineData(599, ClanPerTaskStatus.Refresh, 600)]
    [InlineData(630, ClanPerTaskStatus.Cooldown, 660)]
    [InlineData(700, ClanPerTaskStatus.CanClaim, null)]
    public void A_personal_task_rests_after_its_last_claim_and_then_starts_by_itself(int later, ClanPerTaskStatus status, int? until)
    {
        var (task, now) = (clan.perTasks[1], NTPManager.Instance.time);
        for (var claim = 0; claim < 2; claim++)
        {
            // A claim is refused until the 60 seconds of cooldown are over. Two rounds use up the
            // claimCount of 2, which starts the rest of 600 seconds.
            task.setCooldown();
            Assert.False(task.setClaim());
            task.updateByNtpTime(now + 60);
            Assert.True(task.setClaim());
        }

        task.updateByNtpTime(now + later);
        // The rest lasts until 600, then a cooldown of 60 runs by itself until 660, and after that
        // the task can be claimed. The sum binds tighter than ??, so a null until gives a target
        // time of 0.
        Assert.Equal((status, now + until ?? 0), (task.status, task.targetTime));
    }

    [Fact]
    public void A_member_task_pays_who_helped_once_a_week_even_if_he_leaves_and_comes_back()
    {
        var task = clan.memTasks[2];
        clan.reloadByModel(Record(count: 99, own: 3));
        // 7 are reported, but only 1 counts: the clan lacks 1 of its 100, although the player
        // could still add 2 of his 5.
        Assert.Equal(1, task.statCount(new TaskParameters(7) { type = TaskType.FB }));
        clan.reloadByModel(Record(count: 100, own: 4));
        Assert.True(task.setClaim());
        clan.NoteClaim(task);

        // An empty record means that he is out of the clan. The claim must survive both this and
        // the restart, so the same period shows it as made when he is back.
        Assert.Equal(ClanGetResult.Quit, clan.reloadByModel(new ClanModel(), byTicked: false));
        Reload();
        clan.reloadByModel(Record(count: 100, own: 4));
        Assert.Equal(ClanMemTaskStatus.Claim, clan.memTasks[2].status);
        // In the new period the task is full but he has added nothing, so there is nothing for him
        // to claim.
        clan.reloadByModel(Record(period: 2, count: 100));
        Assert.Equal(ClanMemTaskStatus.Over, clan.memTasks[2].status);
    }

    [Fact]
    public void A_restart_keeps_counts_in_flight_requests_and_a_reward_that_replaced_the_last()
    {
        // Too large for an int, so an id that was cut to 32 bits on its way through the save would
        // not be found again.
        const long Request = 1L << 40;
        (clan.datas["exp"], clan.tmpDatas["exp"], clan.tmpDatas["memTask2"]) = (5, 7, 1);
        clan.donate.addDonate(new ClanDonateModel { DonateId = Request, EndTime = 9 });
        clan.donate.addDatas[Request].count = 2;
        clan.reloadByGetRewardModel(new() { Period = 4, No = 1, Rewards = { ["gem"] = 50, ["iron"] = 9 } });
        clan.reloadByGetRewardModel(new() { Period = 5, No = 2, Rewards = { ["gem"] = 40 } });
        // A reward older than the one held is turned down. The second had replaced the first
        // outright, so only its 40 gems are left after the restart.
        Assert.False(clan.reloadByGetRewardModel(new() { Period = 4, No = 1 }));

        Reload();

        // Counts that were still on their way are added to the settled ones: 5 + 7 = 12 and 0 + 1
        // = 1. Nothing is left in tmpDatas.
        Assert.Equal((12, 1, 0), (clan.datas["exp"], clan.datas["memTask2"], clan.tmpDatas.Count));
        Assert.Equal((2, false), (clan.donate.addDatas[Request].count, clan.donate.canDonate));
        Assert.Equal((ClanTrialSelfDataStatus.NeedClaimReward, 40), (clan.curr.status, clan.curr.rewards.Single().count));
    }

    [Fact]
    public void Midnight_and_no_other_clan_gives_back_entries_borrowings_gifts_and_the_daily_shelf()
    {
        clan.updateByNtpTime(NTPManager.Instance.time);
        // 5 entries against the 2 allowed: what remains is expected to be 0, not -3.
        clan.trial.addCount(5);
        clan.setSuitUse("ann", Clan.SuitUseLimitCount);
        clan.donate.donateCount = 3;
        clan.store.storeModules[0].storeItems[0].addCount(1);
        Reload();
        // Leaving and joining again on the same day must not refill anything, and neither must the
        // restart before it.
        clan.quitClan();
        clan.reloadByModel(Record());
        clan.updateByNtpTime(NTPManager.Instance.time);
        Assert.Equal((0, false, 3, false), Left());

        // Only the new day does: 2 entries again, borrowing allowed, no gifts counted and the
        // shelf item for sale.
        Time.MoveClock(TimeSpan.FromDays(1));
        Assert.True(clan.updateByNtpTime(NTPManager.Instance.time));
        Assert.Equal((2, true, 0, true), Left());

        (int, bool, int, bool) Left() => (clan.trial.remainCount, clan.checkCanSuitUseTotalCount(), clan.donate.donateCount,
            clan.store.storeModules[0].storeItems[0].canPurchase);
    }

    [Fact]
    public void The_next_request_for_chips_waits_until_the_last_one_has_ended()
    {
        var end = NTPManager.Instance.time + 60;
        clan.donate.addDonate(new ClanDonateModel { DonateId = 1, EndTime = end, ExpiredTime = end + 60 });
        Reload();
        // Tuples are evaluated from left to right, so canDonate is read after the update beside
        // it. The end itself already frees the next request, without waiting for ExpiredTime.
        Assert.Equal((false, false), (clan.donate.updateByNtpTime(end - 1), clan.donate.canDonate));
        Assert.Equal((true, true), (clan.donate.updateByNtpTime(end), clan.donate.canDonate));
    }

    /// <summary>The next record may come days later, and tells nothing of requests that have long ended.</summary>
    [Fact]
    public void A_request_is_offered_until_it_ends()
    {
        var end = NTPManager.Instance.time + 60;
        clan.reloadDonateModels(new Dictionary<long, ClanDonateModel> { [1] = new() { EndTime = end } });
        // At the very end the request is still offered, and one second later it is gone.
        clan.updateByNtpTime(end);
        Assert.Single(clan.donateModels);
        clan.updateByNtpTime(end + 1);
        Assert.Empty(clan.donateModels);
    }

    /// <summary>
    /// The clan id is the same throughout, so records differ only in period and in member task 2:
    /// count is what the clan has, own is the player's part of it.
    /// </summary>
    private static ClanModel Record(int period = 1, int count = 0, int own = 0) =>
        new() { Id = 7, Period = period, MemTasks = { [2] = new ClanMemTaskModel { Count = count, UploadCount = own } } };

    private void Reload()
    {
        var (saved, config) = (JsonParse.SerializeObject(clan.toCacheData()), clan.config);
        // The field gets a new object, so a task taken from clan before this call still belongs to
        // the old one and must be fetched again.
        clan = new ClanData();
        clan.reloadData(JsonParse.DeserializeObject<Dictionary<string, object?>>(saved), config);
    }
}
