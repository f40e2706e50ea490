/*
 * Checks the clan rules of the server by direct calls, without running the game's screens. Each
 * test makes its own players, usually founds a clan with some of them, and compares status codes,
 * where 0 is success, and the returned models with exact numbers. Weeks, days and locks pass by
 * moving the server's clock. Many assertions hold several calls in one tuple or list; these run
 * from left to right and build on each other, so their order matters.
 */
using Messages;
using static Game.Social.ClanErrorCode;

namespace Server.Tests;

/// <summary>The rules of clans, by their calls, with the real numbers.</summary>
public sealed class ClanServerTests : GameTest
{
    private static readonly TimeSpan Week = TimeSpan.FromDays(7);

    [Fact]
    public void A_name_must_be_fit_and_free_and_founding_bears_repetition()
    {
        var (ann, bob) = (Caller(), Caller());
        var clan = ann.Found("Tea House");

        // Repeating the call with the same name succeeds without a second clan, so a founder who
        // missed the answer can ask again; a different name is refused.
        Assert.Equal((0, UserInClan, clan), (ann.Create("Tea House"), ann.Create("Other"), ann.Get().Id));
        Assert.InRange(clan, 100_000_000, 999_999_999);
        // Refused are the taken name in other case, an empty one, a leading space, markup, a line
        // break, a reserved word, seven wide characters, and two characters that print as blank.
        Assert.All(["tea house", "", " a", "[b]x", "a\nb", "官方", "一二三四五六七", "\u3164", "\u2800"],
            name => Assert.Equal(ClanCreateFail, bob.Create(name)));
        Assert.Equal((0, "Tea House"), (bob.Get().Id, bob.Search(ClanSearchType.Id, clan).Single().Name));
        Assert.Empty(bob.Search(ClanSearchType.Id, clan + 1));
    }

    [Fact]
    public void A_clan_holds_fifteen_members_and_thirty_applications()
    {
        var (leader, rival) = (Caller(), Caller());
        // Fourteen callers and the leader make fifteen.
        var (clan, other) = (leader.Found("full", Callers(14)), rival.Found("other"));
        var waiting = Callers(30);

        Assert.All(waiting, one => Assert.Equal(0, one.Apply(clan)));
        Assert.Equal((AlreadyApplied, ClanApplyJoinReachMaxLimit), (waiting[0].Apply(clan), Caller().Apply(clan)));
        // Accepting into a full clan fails and keeps the application, so the count stays at 30.
        Assert.Equal((ClanMemReachMaxLimit, 30), (leader.Reply(clan, waiting[0].Id), leader.Get().ApplyJoins.Count));
        // A full clan is not recommended, which leaves only the other one.
        Assert.Equal([other], waiting[0].Search(ClanSearchType.Recommend).Select(found => found.Id));

        Assert.Equal((0, 0), (waiting[0].Apply(other), rival.Reply(other, waiting[0].Id)));
        // He has joined elsewhere meanwhile, so accepting him fails, but this time his application
        // is dropped: 30 becomes 29.
        Assert.Equal((UserInClan, 29), (leader.Reply(clan, waiting[0].Id), leader.Get().ApplyJoins.Count));
    }

    [Fact]
    public void Fifty_guests_keep_nobody_from_finding_and_joining_a_clan()
    {
        var (leader, player) = (Caller(), Caller());
        var clan = leader.Found("Tea House");
        leader.Count(clan, Clan.ExpKey, 5);
        // The leader and the player exist before the clock moves, the guests only after it.
        Time.MoveClock(TimeSpan.FromSeconds(1));
        // Thirty of the fifty get in and fill the list of applications; the player's own is still
        // taken below.
        Assert.Equal(30, Callers(50).Count(guest => guest.Apply(clan) == 0));
        foreach (var (place, guest) in Callers(50).Index())
            guest.Found($"{place}");

        // Fifty newer clans don't push the one with experience from the first place.
        Assert.Equal(clan, player.Search(ClanSearchType.Recommend)[0].Id);
        Assert.Equal((0, 0), (player.Apply(clan), leader.Reply(clan, player.Id)));
    }

    [Fact]
    public void The_lead_passes_to_an_elder_then_to_the_oldest_and_the_last_one_out_frees_the_name()
    {
        var (leader, oldest, young, elder) = (Caller(), Caller(), Caller(), Caller());
        // The order here is the order of joining, which decides who is the oldest.
        var clan = leader.Found("line", oldest, young, elder);
        leader.Appoint(elder.Id, UserClanRole.GM);

        leader.Remove(clan, leader.Id);
        // This call takes the news, so the next one finds none.
        Assert.Equal([7, 9], elder.Get().Msgs.Select(news => news.MId));
        Assert.Equal((UserClanRole.Admin, 0), (elder.Get().Player.Role, elder.Get().Msgs.Count));
        elder.Remove(clan, elder.Id);
        // The call succeeds only for a leader, which proves that the lead went to the oldest when
        // the elder left.
        Assert.Equal(0, oldest.Appoint(young.Id, UserClanRole.Admin));
        // Who hands over becomes an elder, and the members keep their order of joining.
        Assert.Equal([UserClanRole.GM, UserClanRole.Admin], young.Get().Mems.Select(member => member.Role));

        young.Remove(clan, oldest.Id);
        young.Remove(clan, young.Id);
        // The founder can use the name again because the last member's leaving ended the clan.
        Assert.Equal(0, leader.Create("line"));
    }

    [Fact]
    public void A_leader_who_misses_two_weeks_is_followed_by_the_oldest_member_who_played_in_the_second()
    {
        var (leader, gone, ann, bob, guest) = (Caller(), Caller(), Caller(), Caller(), Caller());
        var clan = gone.Found("adrift", leader, ann, bob);
        // The oldest member does nothing after this, so he must be passed over later.
        gone.Appoint(leader.Id, UserClanRole.Admin);
        guest.Apply(clan);
        Time.MoveClock(3 * Week); // the server was off
        // Three weeks in which nobody played don't cost the leader his place.
        Assert.Equal(leader.Id, LeaderAfter(bob));
        leader.Search(ClanSearchType.All); // he plays, and doesn't look at his clan
        Time.MoveClock(2 * Week);
        // Counting weeks from the start, he last played in week 3, and now it is week 5: he has
        // missed only week 4.
        Assert.Equal(leader.Id, LeaderAfter(ann));
        Time.MoveClock(Week);
        // In week 6 he has missed weeks 4 and 5. Ann played in week 5 and bob did not, so she
        // follows; bob's call now comes too late to count.
        Assert.Equal(ann.Id, LeaderAfter(bob));

        var former = leader.Get();
        Assert.Equal((UserClanRole.GM, 0, 9), (former.Player.Role, former.Msgs.Count, ann.Get().Msgs.Single().MId));
        // The guest's application has outlasted the weeks, and the new leader may accept him and
        // hand the lead back.
        Assert.Equal((0, 0), (ann.Reply(clan, guest.Id), ann.Appoint(leader.Id, UserClanRole.Admin)));

        Assert.Equal(leader.Id, LeaderAfter(leader));
        Time.MoveClock(3 * Week); // the server was off, after a week in which all had played
        // The idle weeks again don't count: he keeps the lead on the return and a week later. It
        // passes in the week after that, to bob, who played in both weeks between.
        Assert.Equal(leader.Id, LeaderAfter(bob));
        Time.MoveClock(Week);
        Assert.Equal(leader.Id, LeaderAfter(bob));
        Time.MoveClock(Week);
        Assert.Equal(bob.Id, LeaderAfter(ann));

        // The contribution brings the clan up to date and also counts as playing for whoever makes
        // it, so the choice of member matters.
        string LeaderAfter(ClanCaller contribution) =>
            contribution.Count(clan, Clan.ExpKey, 1).Mems.Single(member => member.Role == UserClanRole.Admin).UserId;
    }

    [Fact]
    public void The_clan_is_shown_only_mystery_trials_that_the_game_could_have_drawn()
    {
        var (ann, bob) = (Caller(), Caller());
        ann.Found("luck", bob);
        var now = (int)Now.ToUnixTimeSeconds();
        // A trial that is accepted, lasting 43200 seconds, which is twelve hours.
        var found = new TrialSetQuery { Module = "trial1", BeginTime = now, EndTime = now + 43200, WeaponType = "sword", Equipment = 2300 };
        bob.Report(found);
        Assert.Equal(["trial1"], Shown());

        (string Field, object Value)[] forgeries =
            [("module", "trial2"), ("endTime", now + 99999), ("weaponType", "blade"), ("equipment", 2600)];
        foreach (var (field, value) in forgeries)
        {
            // Each copy differs from the accepted trial in one field, so a refusal can only be due
            // to that field. The value must have the field's own type.
            var forged = found.Clone();
            TrialSetQuery.Descriptor.FindFieldByName(field).Accessor.SetValue(forged, value);
            bob.Report(forged);
            // Bob's earlier trial was shown, so a forged report must also leave nothing of it to
            // see.
            Assert.Empty(Shown());
        }

        IEnumerable<string> Shown() => ann.Get().Mems.Single(member => member.UserId == bob.Id).MysteryTrials.Keys;
    }

    [Fact]
    public void Counts_stop_at_their_limits_and_begin_anew_each_week()
    {
        var (ann, bob, cat) = (Caller(), Caller(), Caller());
        var clan = ann.Found("busy", bob, cat);
        // Neither a value that is no number, nor a negative one, nor a fraction below one adds
        // anything.
        foreach (var nonsense in (double[])[double.NaN, -5, 0.5])
            Assert.Equal(0, ann.Count(clan, "exp", nonsense).Exp);

        ann.Count(clan, "memTask1", 15);
        bob.Count(clan, "memTask1", 10);
        var task = cat.Count(clan, "memTask1", 10).MemTasks[1];
        var full = ann.Count(clan, "exp", double.PositiveInfinity);
        // Ann's 15 and bob's 10 leave 5 of the 30 for the third member, though she sends 10.
        // UploadCount is the caller's own share: 5 for her, 15 for ann.
        Assert.Equal((30, 5, 15), (task.Count, task.UploadCount, full.MemTasks[1].UploadCount));
        Assert.Equal(14, ann.Count(clan, "memTask2", 99).MemTasks[2].UploadCount);
        // Even an infinite amount is cut to 3000, which makes level 3.
        Assert.Equal((3000, 3), (full.Exp, full.Lv));

        Time.MoveClock(Week);
        var next = ann.Count(clan, "exp", 7);
        // The new week empties the task and the weekly experience, while the total goes on: 3000 +
        // 7 = 3007.
        Assert.Equal((2, 0, "3007", "7"),
            (next.Period, next.MemTasks[1].Count, next.Player.Infos["exp"], next.Player.Infos["weekExp"]));
    }

    [Fact]
    public void A_request_takes_one_chip_from_each_of_five_givers_while_it_is_open()
    {
        var armour = GameTables.Load().Donatable.Order().ToList();
        var (asker, givers) = (Caller(), Callers(6));
        var clan = asker.Found("kind", givers);
        Assert.Equal(ClanAddDonateFail, asker.Ask(-3).Baseinfo.Status);
        var request = asker.Ask(armour[0]).Data;

        // Asking again for the same armour returns the open request; another armour is refused
        // while it is open.
        Assert.Equal((request, ClanAddDonateFail), (asker.Ask(armour[0]).Data, asker.Ask(armour[1]).Baseinfo.Status));
        // The asker can't give to himself, three chips at once are refused, and a giver's first
        // chip is his last.
        Assert.Equal(
            [ClanUpdateDonateFail, ClanUpdateDonateFail, 0, ClanUpdateDonateReachEachUserMaxLimit],
            [asker.Give(request), givers[0].Give(request, count: 3), givers[0].Give(request), givers[0].Give(request)]);
        // With the chip of the first giver, four more make five; the sixth giver comes too late.
        Assert.Equal([0, 0, 0, 0, ClanUpdateDonateReachMaxLimit], givers[1..].Select(giver => giver.Give(request)));
        Assert.Equal(ClanUpdateDonateReachEachUserMaxLimit, givers[4].Give(request)); // it was his that filled it, and he didn't get the answer

        var (leaving, late) = (givers[0].Ask(armour[0]).Data, givers[1].Ask(armour[0]).Data);
        asker.Remove(clan, givers[0].Id);
        // The asker was expelled, so his request can't be filled any more.
        Assert.Equal(ClanUpdateDonateMemQuitClan, asker.Give(leaving));
        Time.MoveClock(TimeSpan.FromHours(25));
        // After 25 hours the old request takes nothing, and the asker whose own has run out may
        // ask for something else.
        Assert.Equal((ClanUpdateDonateFail, 0), (asker.Give(late), asker.Ask(armour[1]).Baseinfo.Status));
    }

    [Fact]
    public void One_member_fights_at_a_time_until_he_reports_or_his_lock_runs_out()
    {
        var (ann, bob) = (Caller(), Caller());
        ann.Found("brave", bob);

        Assert.Equal((true, false, ann.Id), (ann.Start().CanStart, bob.Start().CanStart, bob.Get().Trial.UserId));
        // Refused reports don't end the fight: ann's valid one below still counts.
        Assert.Equal([ClanUpdateFail, ClanUpdateFail, ClanUpdateFail],
            [ann.Stop(double.NaN), ann.Stop(-1), ann.Stop(0.1, period: 2)]);
        // A report uses up the lock, so the same one can't be counted twice.
        Assert.Equal((0, ClanNoPermission), (ann.Stop(0.25), ann.Stop(0.25)));
        var met = bob.Start();
        Assert.Equal((true, 0.75), (met.CanStart, met.Data.Trial.HpRate / met.Data.Trial.MaxHpRate));

        Time.MoveClock(TimeSpan.FromSeconds(301));
        // Bob's 0.5 and ann's 0.125 take the boss from 0.75 to 0.125.
        Assert.Equal((true, 0, 0), (ann.Start().CanStart, bob.Stop(0.5), ann.Stop(0.125))); // his fight counts though she has begun
        Assert.Equal(ClanNoPermission, ann.Start().Baseinfo.Status); // her third of the day

        Assert.Equal((true, 0, false), (bob.Start().CanStart, bob.Stop(1), bob.Start().CanStart));
        // Bob's last report of 1 counts only for the 0.125 that was left: 0.5 + 0.125 = 0.625. Ann
        // has 0.25 + 0.125 = 0.375, and together they make exactly 1.
        Assert.Equal([(bob.Id, 0.625), (ann.Id, 0.375)], ann.Get().Trial.Forms.Select(form => (form.UserId, form.Score)));
    }

    [Fact]
    public void Who_never_reports_keeps_the_others_out_for_half_an_hour_a_day_at_most()
    {
        var (ann, bob) = (Caller(), Caller());
        ann.Found("brave", bob);
        for (var fight = 0; fight < 6; fight++)
        {
            Assert.Equal((true, false), (ann.Start().CanStart, bob.Start().CanStart));
            // One second less than the lock lasts, so ann renews it each time before bob can get
            // in.
            Time.MoveClock(TimeSpan.FromSeconds(299));
        }

        // Six fights have taken 1794 seconds and a seventh is refused. One second later the last
        // lock is 300 seconds old, and bob may start.
        Assert.Equal(ClanNoPermission, ann.Start().Baseinfo.Status);
        Time.MoveClock(TimeSpan.FromSeconds(1));
        Assert.True(bob.Start().CanStart);
        Time.MoveClock(TimeSpan.FromDays(1));
        Assert.True(ann.Start().CanStart);
    }

    [Fact]
    public void A_week_pays_by_place_and_for_the_kill_until_that_is_acknowledged()
    {
        var (ann, bob, idle) = (Caller(), Caller(), Caller());
        ann.Found("paid", bob, idle);
        var first = ann.Start().Data.Trial.BossId;
        Assert.Equal((0, true, 0), (ann.Stop(0.25), bob.Start().CanStart, bob.Stop(0.75)));
        // While the week runs there is neither a place to be paid nor anything to acknowledge.
        Assert.Equal((0, ClanTrialGetRewardAckFail), (ann.Reward().Data.No, ann.Acknowledge(1)));

        Time.MoveClock(Week);
        var fresh = ann.Start().Data.Trial;
        Assert.Equal((fresh.MaxHpRate, 0, true), (fresh.HpRate, fresh.Forms.Count, fresh.BossId != first));
        // The report has to name the week of the fight, which is now the second.
        ann.Stop(0.5, period: 2);
        Time.MoveClock(Week);

        // After two weeks the first is still what waits for the two who fought in it: 40 or 50
        // gems for the place and 60 each for the kill. The idle member has only an empty second
        // week.
        Assert.Equal([(1, 2, 40 + 60), (1, 1, 50 + 60), (2, 0, 0)], [Waiting(ann), Waiting(bob), Waiting(idle)]);
        // Acknowledging works once and brings up the next week, in which ann was first but the
        // boss survived, hence 50 without the 60.
        Assert.Equal((0, ClanTrialGetRewardAckFail, (2, 1, 50)), (ann.Acknowledge(1), ann.Acknowledge(1), Waiting(ann)));

        static (int Period, int No, int Gems) Waiting(ClanCaller member) =>
            member.Reward().Data is var reward ? (reward.Period, reward.No, reward.Rewards.GetValueOrDefault("gem")) : default;
    }

    [Fact]
    public void Who_leaves_the_clan_gives_up_his_place_unless_it_is_paid()
    {
        var (ann, bob) = (Caller(), Caller());
        var clan = ann.Found("left", bob);
        Assert.Equal((true, 0), (ann.Start().CanStart, ann.Stop(0.25)));
        Assert.Equal((true, 0), (bob.Start().CanStart, bob.Stop(0.5)));
        bob.Remove(clan, bob.Id);
        // Bob's score was higher, so ann moves up only because he has left.
        Assert.Equal((1, ann.Id), (ann.Get().Trial.No, Assert.Single(ann.Get().Trial.Forms).UserId));

        Assert.Equal((0, 0), (bob.Apply(clan), ann.Reply(clan, bob.Id)));
        // Back in the clan, he has his first place again.
        Assert.Equal((2, 1), (ann.Get().Trial.No, bob.Get().Trial.No));
        Time.MoveClock(Week);
        bob.Acknowledge(1);
        bob.Remove(clan, bob.Id);
        // He was paid before he left this time, so ann stays second and is not paid for his place.
        Assert.Equal(2, ann.Reward().Data.No);
    }

    private ClanCaller Caller() => new(World);

    /// <summary>
    /// The array is filled at once; a lazy sequence would make new players each time it is read.
    /// </summary>
    private ClanCaller[] Callers(int count) => [.. Enumerable.Range(0, count).Select(_ => Caller())];
}
