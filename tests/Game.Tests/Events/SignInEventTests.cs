/*
 * Plays a test game through days and weeks and compares the hub's data, gems, red dots and mails
 * with what each event owes by then. Most tests enter on a chosen day, move the clock with Pass or
 * Skip, then tap through a window or call the hub directly. They keep the event's data object from
 * before the jump and read it again afterwards, so they also require that a new run refills the
 * same object. Two tests of the login bonus load a hub or a bare save instead, to reach states
 * that play would not bring quickly.
 */
using CommonUI;
using GQHDUI;
using SignInHDUI;

namespace Game.Tests.Events;

/// <summary>The sign-in events, the login bonus and the daily lots, from their first day into their next run.</summary>
public sealed class SignInEventTests : GameTest
{
    private static double Gems => Hub.resourceCount(Resource.Gem);

    /// <summary>
    /// Both players are there on the first day and again three days later. Event 1 then stands at
    /// day 4, while event 2 counts just the two days played and stands at 2.
    /// </summary>
    [Theory]
    [InlineData(1, 1, 4)] // counts the days away, too
    [InlineData(2, 3, 2)]
    public void A_track_bought_late_opens_the_days_reached_and_claim_all_pays_once(int id, int week, int reached)
    {
        EnterInWeek(week);
        var data = Hub.signInHDDataRoot!.datas[id];
        Pass(days: 3);
        Assert.True(HasDot(data.redPointKey));
        Hub.paidSignInHD(id);
        Open<RewardWindow>().CloseBtnEvent(); // a late payment shows its goods, though the event's window is closed
        Play(2);
        // The gems are read after the purchase has been closed and before the page opens, so the
        // difference below holds nothing but the claim.
        var (gems, page) = (Gems, OpenFromList<SignInHDWindow>(data).Page<SignInHDNode>()!);

        Tap(page.days.claimAllButton.button);
        Play(1);

        Assert.Equal((reached, id == 1 ? 90 : 40), (data.signInDay, Gems - gems));
        Assert.False(data.hasClaimableReward() || HasDot(data.redPointKey));
    }

    [Theory]
    [InlineData(1, 3, 7)] // his days away count, too
    [InlineData(3, 2, 5)]
    [InlineData(3, 3, 4)]
    [InlineData(4, 3, 4)]
    [InlineData(4, 6, 1)]
    public void A_latecomer_is_offered_the_days_that_he_can_still_reach(int week, int missed, int rows)
    {
        // The run lasts seven days from Monday. With 3 days missed in week 3, 7 - 3 = 4 rows
        // remain, while event 1 in week 1 still offers 7.
        SetDate(new DateTimeOffset(EventCalendar.Monday(week), TimeSpan.Zero).AddDays(missed));
        EnterAs(SamplePlayer.Late);
        Play(1);
        IDayTable days = week == 4 ? Hub.weekHDData3!.curBPData! : Hub.signInHDDataRoot!.datas[week == 1 ? 1 : 2];

        var page = DayTableNode.CreateInstance()!;
        page.reload(Main, days, (_, _) => { });

        Assert.Equal((rows, days.Rows[rows - 1]), (page.rewardList.rewardList.ItemCount, days.Rows.Last(days.CanReach)));
        // The total promised to a buyer must cover the offered rows alone, or he would pay for
        // days that he can no longer reach.
        Assert.Equal(days.Rows.Take(rows).Sum(row => GemsOf(row.RewardOn(RewardTrack.Paid))), GemsOf(days.SumOf(RewardTrack.Paid)));
        Assert.EndsWith($"/{rows}", page.dayLabel.Text);

        static double GemsOf(SimpleRewardListConfig rewards) =>
            rewards.Where(static one => one is { rewardType: SimpleRewardType.Resource, rewardId: Resource.Gem }).Sum(static one => one.count);
    }

    [Fact]
    public void A_page_that_stays_open_while_the_machine_sleeps_drops_the_day_that_was_missed()
    {
        // He signs in on day 1 and the clock jumps to day 5. Days 2 to 4 are lost, so 2 days are
        // signed and 7 - 3 = 4 can still be had. TurnCalendar is not called here: the open page
        // has to follow from the skip and a second of play.
        EnterInWeek(3);
        var page = OpenFromList<SignInHDWindow>(Hub.signInHDDataRoot!.datas[2]).Page<SignInHDNode>()!.days;
        Skip(TimeSpan.FromDays(4));
        Play(1);
        Assert.Equal(("2/4", 4), (page.dayLabel.Text, page.rewardList.rewardList.ItemCount));
    }

    [Theory]
    [InlineData(1, 1, "七日點卯", 145)] // all seven days have opened without him
    [InlineData(2, 3, "書院點名", 20)]
    public void A_buyer_gets_what_he_left_when_a_sign_in_event_ends_and_finds_the_next_run_fresh(int id, int week, string title, int gems)
    {
        EnterInWeek(week);
        var data = Hub.signInHDDataRoot!.datas[id];
        Play(1);
        Hub.paidSignInHD(id);
        var mails = new List<MailInstance>();
        // Listening starts after the purchase, so the list holds the mails that come later, and
        // Single can prove that the leftovers are sent once.
        Hub.addMailEvent += mails.Add;

        Pass(days: 7);
        var mail = Assert.Single(mails, mail => mail.name == title);
        Assert.Equal(gems, mail.rewardList.Single(one => one is { rewardType: SimpleRewardType.Resource, rewardId: Resource.Gem }).count);

        // 7 + 35 = 42 days bring the event round again. The old mail must not be repeated, and the
        // purchase must not carry over into the new run.
        Pass(days: 35);
        Assert.Single(mails, mail => mail.name == title);
        Assert.Equal((1, false), (data.signInDay, data.paid));
        Assert.True(HasDot(data.redPointKey));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_login_bonus_counts_days_played_and_mails_only_a_buyer(bool buys)
    {
        EnterInWeek(1);
        var bonus = Hub.loginBonusDataRoot!;
        Pass(days: 3);
        // Pass has already turned the calendar on this day. Turning it again must not count the
        // day twice, so the bonus stays at 2: the first day and today.
        TurnCalendar();
        Assert.Equal(2, bonus.loginDays);
        if (buys)
        {
            Hub.paidLoginBonus();
            Open<RewardWindow>().CloseBtnEvent();
            Play(1);
        }

        var gems = Gems;

        Tap(Open(new LoginBonusWindow()).viewNode.claimAllButton.button);
        Play(1);
        Assert.Equal((buys ? 30 : 10, false), (Gems - gems, HasDot(RedPointKey.LoginBonusSideBtn)));
        // A second root is filled from the saved form, which proves that the days, the purchase
        // and the claims are all written out and read back.
        var loaded = new LoginBonusDataRoot();
        loaded.reloadByData(bonus.toCacheData(), bonus.config);
        Assert.Equal((2, buys, false), (loaded.loginDays, loaded.HasBought(RewardTrack.Paid), loaded.anyRewardClaimable()));

        Pass(days: 30);
        Assert.Equal(buys ? 1 : 0, Hub.rewardMailData.instanceDatas.Count(static mail => mail.name == "常來有賞補發"));
        Assert.Equal((1, false), (bonus.loginDays, bonus.HasBought(RewardTrack.Paid)));
        Assert.True(HasDot(RedPointKey.LoginBonusSideBtn));
    }

    /// <summary>
    /// A calendar whose time equals the start is not yet taken: a start of 200 gives calendar 2,
    /// due at 100. At 250 calendars 3 and 4 tie on 200 and the first wins. At 50 none is due, and
    /// the result is 1, not the one with time -1.
    /// </summary>
    [Theory]
    [InlineData(50, 1)]
    [InlineData(200, 2)]
    [InlineData(250, 3)]
    public void A_period_of_the_login_bonus_takes_the_latest_calendar_that_was_due_at_its_start(int begin, int calendar)
    {
        var bonus = SamplePlayer.Mid.LoadHub().loginBonusDataRoot!;
        // The config is cloned because its calendars are cleared and replaced below.
        var config = bonus.config.Clone();
        config.Configs.Clear();
        foreach (var (id, time) in new[] { (1, 90), (2, 100), (3, 200), (4, 200), (5, -1) })
            config.Configs[id] = new LoginBonusConfig { Time = time };
        config.reload();
        bonus.reloadByConfig(config);
        bonus.openData!.reloadByModel(new Messages.OpenGetModel { Period = 7, BeginTime = begin });

        bonus.nextPeriod();

        Assert.Equal(calendar, bonus.activeRewardConfigId);
    }

    /// <summary>
    /// The days of the period before he got the bonus are credited to him. In week 2 the loop
    /// starts at day 9, his second login, with 0. On day 10, his third, he jumps to 10, the cap. In
    /// week 1 he has 3 on day 3.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Who_gets_the_login_bonus_in_the_middle_of_a_period_can_still_finish_it(int week)
    {
        SetWeek(week);
        EnterAs(SamplePlayer.New);
        for (var day = 7 * (week - 1) + 2; day <= 14; day++)
        {
            Pass(days: 1);
            Assert.Equal(Hub.playerData.loginDay < 3 ? 0 : Math.Min(day, 10), Hub.loginBonusDataRoot!.loginDays);
        }

        Assert.All(Hub.loginBonusDataRoot!.Rows, static row => Assert.True(row.unlock));
    }

    [Fact]
    public void An_older_period_of_the_login_bonus_keeps_its_fourteen_days_until_it_ends()
    {
        EnterInWeek(1);
        var bonus = Hub.loginBonusDataRoot!;
        // A save in the older form is loaded over the running period. Its period number is the
        // current one, so its fourteen rows must stay until the period ends.
        bonus.reloadByData(new() { ["isUnlock"] = true, ["period"] = bonus.period, ["activeRewardConfigId"] = 1, ["loginDays"] = 12 }, bonus.config);
        // The list is held open across the change of period, so the last check shows that the
        // window follows from 14 rows to 10.
        var list = Open(new LoginBonusWindow()).viewNode.rewardList;
        Assert.Equal((14, 12), (bonus.Rows.Count, bonus.Rows.Count(static row => row.unlock)));

        Pass(days: 14);

        Assert.Equal((10, 1), (bonus.Rows.Count, bonus.Rows.Count(static row => row.unlock)));
        Assert.Equal(10, list.rewardList.ItemCount);
    }

    [Theory]
    [InlineData(1, 3)]
    [InlineData(200, 2)]
    public void The_login_bonus_opens_on_the_third_day_or_for_a_fast_player_on_the_second(int stage, int day)
    {
        EnterAs(SamplePlayer.New);
        Hub.chapterData!.updateParams(stage);
        // The limit of four skips keeps a bonus that never unlocks from looping for ever; the
        // check below then fails on isUnlock.
        for (var days = 1; days < 5 && !Hub.loginBonusDataRoot!.isUnlock; days++)
            Skip(TimeSpan.FromDays(1));
        Assert.Equal((true, day), (Hub.loginBonusDataRoot!.isUnlock, Hub.playerData.loginDay));
    }

    [Fact]
    public void Lots_are_drawn_once_a_day_and_a_latecomer_may_catch_up()
    {
        EnterInWeek(2);
        var data = Hub.kfqdData2!;
        Tap(OpenFromList<GQHDWindow>(data).Page<GQHDNode>()!.freeBtn);
        Open<RewardWindow>().HideImmediately();
        // One free lot and three others make four taken, yet currDay is 1: the three that are not
        // free do not add a day.
        for (var i = 0; i < 3; i++)
            Hub.addKFQDCount(byFree: false, data, Hub.getKFQDRewardData(data));

        Assert.Equal("再參與6天", Hub.LiveEvents.Of(data)!.TimeLeft!());
        Assert.Equal(
            (4, 1, false, false), (data.rewardList.Count(lot => lot.claim), data.currDay, data.canClaim, HasDot(data.redPointKey)));
        Assert.NotNull(Hub.ClaimKFQDStage(data, data.stages[1]));
        // The first stage has just been claimed and the later ones are not reached, so each of
        // them must give null.
        Assert.All(data.stageList, stage => Assert.Null(Hub.ClaimKFQDStage(data, stage)));

        Pass(days: 3);
        Assert.True(HasDot(data.redPointKey) && !data.rewardList.Exists(lot => lot.claim));
        // Three days have gone by with one day taken part in. After today's free lot he is still
        // behind the calendar, so canClaim stays true and he can catch up.
        data.addCount(1, byFree: true);
        data.addCount(3);
        Assert.True(data.canClaim);
        Assert.StartsWith("3天", Hub.LiveEvents.Of(data)!.TimeLeft!());

        Pass(days: 39);
        Assert.Equal((0, 0, KFQDStageStatus.Lock), (data.totalCount, data.currDay, data.stages[1].status));
    }

    [Fact]
    public void On_the_last_day_of_the_lots_the_hours_are_counted()
    {
        EnterInWeek(2);
        var data = Hub.kfqdData2!;
        // The first day needs no jump. Whole days keep the hour of the clock, so after the last
        // free lot some fourteen hours remain, and the text changes from days to hours.
        for (var day = 1; day <= data.maxDay; day++)
        {
            if (day > 1)
                Pass(days: 1);
            data.addCount(1, byFree: true);
        }

        Assert.StartsWith("14小時", Hub.LiveEvents.Of(data)!.TimeLeft!());
    }

    /// <summary>
    /// Five stages share the bar, 20 percent each. A total of 45 has passed 10 and 30, which makes
    /// 40, and is halfway from 30 to 60, which adds 10 and gives 50.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(45, 50)]
    [InlineData(150, 100)]
    public void The_bar_of_the_lots_runs_evenly_between_stages(int total, float percent) =>
        Assert.Equal(percent, GQHDNode.BarValue(total, [10, 30, 60, 100, 150]), 0.01f);

    /// <summary>
    /// Moves the game on by whole days. The first second lets pending work finish on the old date,
    /// the calendar is turned once the clock has moved, and the last two seconds let the game
    /// answer the new day.
    /// </summary>
    private static void Pass(int days)
    {
        Play(1);
        Skip(TimeSpan.FromDays(days));
        TurnCalendar();
        Play(2);
    }
}
