/*
 * Plays events of the calendar through restarts, clock jumps and the operator's command, and
 * compares the state afterwards. Most tests build a state, read it through a local State function,
 * jump with ComeBack, wait until the open data has its model, and read the state again. That wait
 * comes before the comparison because the run a player is in is known once the server has
 * answered. The last test starts no game: it calls EventCommand with a table of one event and
 * reads the text that it prints.
 */
namespace Server.Tests;

public sealed class EventRunTests : GameTest
{
    private static HDData Ferry => Hub.hdData9!;

    [Fact]
    public void A_run_survives_a_restart_and_the_next_is_fresh_while_what_he_won_stays_his()
    {
        // Week 6 is the week in which this event is open. The same event comes round after six
        // weeks, which is why the later jump of 42 days lands in its run 2.
        SetWeek(6);
        LaunchAs(SamplePlayer.Mid);
        Hub.addHDCount(230, Ferry);
        Hub.claimHDRewardByFree(Ferry.currData!.rewards[1], Ferry);
        Hub.statTG(new TaskParameters(12));
        Hub.claimHDTask(Ferry.currData.tasks[4], Ferry);
        // Noted after the reward and the task are claimed, so that the last assertion shows that
        // the change of run takes none of the gems back.
        var gems = Hub.totalGem;
        Play(1);
        (int, int, int, int) State() => (Ferry.period, Ferry.hdPoint, Ferry.currData!.rewards[1].count, Ferry.currData.tasks[4].index);

        ComeBack(TimeSpan.FromHours(1));
        PlayUntil(() => Ferry.openData!.model != null);
        Assert.Equal((1, 40, 1, 1), State());

        ComeBack(TimeSpan.FromDays(42));
        PlayUntil(() => Ferry.openData!.model != null);
        Assert.Equal((2, 0, 0, 0), State());
        Assert.Equal(gems, Hub.totalGem);
    }

    [Fact]
    public void A_clock_that_begins_anew_with_an_empty_battery_costs_him_no_season_and_sends_no_letter()
    {
        SetWeek(6);
        LaunchAs(SamplePlayer.Mid);
        Hub.paidBP();
        Hub.addHDCount(230, Ferry);
        (bool, int, int, int) State() => (Hub.bpDataRoot.cycle.paid, Hub.bpDataRoot.active.level, Hub.stickerDataRoot!.curOwnStickerCount, Ferry.hdPoint);
        var before = State();

        // The jumps cancel out: the first puts the clock 3000 days back, the second returns it to
        // where it began. The same state is therefore expected after both.
        foreach (var days in new[] { -3000, 3000 })
        {
            ComeBack(TimeSpan.FromDays(days));
            PlayUntil(() => Ferry.openData!.model != null);
            // The model is there by now; one more second gives a letter or a reset the chance to
            // show before the assertions look for it.
            Play(1);
            Assert.Equal(before, State());
            Assert.DoesNotContain(Hub.rewardMailData.instanceDatas, static letter => letter.name == "渡口開張");
        }
    }

    [Fact]
    public void A_clock_that_was_ahead_takes_neither_stickers_nor_battle_pass()
    {
        SetWeek(1);
        LaunchAs(SamplePlayer.Mid);
        Hub.paidBP();
        while (Hub.claimAllBpTask() > 0) { } // the season's end would
        ForgetBegin(Hub.bpDataRoot); // as in a save that is older than this rule
        ForgetBegin(Hub.stickerDataRoot!);
        Hub.saveBattlePass();
        Hub.saveSticker();
        var before = State();
        // If the state were empty apart from the paid pass, losing the season would hardly show,
        // so the test insists on some points or stickers first.
        Assert.NotEqual((true, 0, ""), before);
        (bool, int, string)[] seasons = [before, (false, 0, ""), before, (false, 100, "1")];
        var letters = 0;
        // Day by day: step 0 restarts in the old season, step 1 goes 60 days ahead into a fresh
        // one, step 2 goes back to the old one, and step 3 goes ahead again and must find what
        // step 1 left there.
        foreach (var (step, days) in new[] { 0, 60, -60, 60 }.Index())
        {
            ComeBack(TimeSpan.FromDays(days));
            PlayUntil(() => Hub.bpDataRoot.openData!.model != null);
            Assert.Equal(seasons[step], State());
            if (step == 2)
                Assert.Equal(letters + 1, Letters()); // the season that was left may never come back
            if (step != 1)
                continue;

            // Makes the later season distinguishable from a fresh one. The state read below
            // replaces the last entry of the expected seasons, and the letter count is the base
            // for step 2.
            Hub.addSticker(1, 1);
            Hub.addBPCount(100);
            while (Hub.claimAllBpTask() > 0) { }
            (seasons[3], letters) = (State(), Letters());
        }

        static int Letters() => Hub.rewardMailData.instanceDatas.Count(static letter => letter.name == "戰令補發");

        // The ids of the owned stickers are joined into one string because tuples compare their
        // parts with Equals, which for a list would compare references.
        static (bool, int, string) State() => (Hub.bpDataRoot.cycle.paid, Hub.bpDataRoot.active.totalCount,
            string.Join(' ', Hub.stickerDataRoot!.dataList.Where(static one => one.hasOwned).Select(static one => one.id)));

        // Sends the season through JSON to get saved data that can be edited, removes its "b"
        // entry and loads the rest back. Asserting the removal makes the test fail if the entry
        // was not there to begin with. The caller saves afterwards, so that the restart reads the
        // shortened data.
        static void ForgetBegin<T>(UnitSimpleData<T> season) where T : NSObject
        {
            var saved = JsonParse.DeserializeObject(JsonParse.SerializeObject(season.toCacheData()))!;
            Assert.True(saved.Remove("b"));
            season.reloadByData(saved, season.config);
        }
    }

    [Fact]
    public void At_midnight_on_Sunday_the_event_closes_its_window_and_the_server_is_asked_only_for_that()
    {
        // Two minutes before Monday of week 7 begins, which is the last moment of week 6.
        SetDate(new DateTimeOffset(EventCalendar.Monday(7).Date.AddMinutes(-2), TimeSpan.Zero));
        LaunchAs(SamplePlayer.Mid);
        Open(new HDCommonWindow(Ferry));
        var answers = 0;
        // Counted from here on, after the launch, so that what is measured is the asking around
        // midnight.
        Hub.allOpenGetSuccAction += () => answers++;

        // The span is taken from the current time because launching and opening the window have
        // already used some of the two minutes. The 30 seconds of play then cross midnight.
        Skip(EventCalendar.Monday(7).Date.AddSeconds(-3) - Now.DateTime);
        Play(30, framesPerSecond: 10);

        Assert.False(Top is HDCommonWindow);
        Assert.Equal((false, true), (Ferry.isOpen, Hub.openDataRoot.getData(321)!.isOpen));
        Assert.InRange(answers, 1, 2);
    }

    [Fact]
    public async Task The_operator_opens_a_new_run_closes_it_and_gives_it_back_to_the_calendar()
    {
        // The event begins on day 35, stays for 7 days and comes again every 42 days.
        var tables = new GameTables(new HashSet<string>(), new Dictionary<int, OpenSchedule> { [309] = new("cycle", [35, 7, 42]) });
        // Runs one command with a writer of its own. The calls share the data folder, through
        // which a later command meets what an earlier one set. Empty words are dropped, so an
        // empty string becomes a command without arguments, which lists the events.
        async Task<string> Say(string words)
        {
            var output = new StringWriter();
            await EventCommand.Run(
                [.. words.Split(' ', StringSplitOptions.RemoveEmptyEntries), "--data", Folder], () => tables, Time.Clock, output);
            return output.ToString().Trim();
        }

        Assert.Equal("309  open until 2027-02-08 00:00, run 1", await Say(""));
        Assert.Equal("309  off", await Say("309 off"));
        Assert.Equal("309  open until 2027-02-08 00:00, run 1", await Say("309 plan"));
        // Twenty days that end on 21 February begin on 1 February. Opening by hand starts a new
        // run, whereas switching off and going back to the plan before kept run 1.
        Assert.Equal("309  open until 2027-02-21 00:00, run 2", await Say("all open --days 20"));
        // The end is the calendar's again, but the run is number 3 and not 1, so the number goes
        // on rising when the plan takes over from a run opened by hand.
        Assert.Equal("309  open until 2027-02-08 00:00, run 3", await Say("309 plan"));
        Assert.StartsWith("Usage", await Say("309 close"));
    }
}
