/*
 * Walks a player through the weeks of the event calendar and checks what reaches him: the letters
 * at the end of a run, the points that daily tasks have earned by midnight, and the gold that
 * replaces points outside a run. The letter test looks up each open event by channel in the table
 * of actions, lets the run end, and compares the mailbox before and after. Pass shifts the clock
 * and then turns the calendar, so what belongs to a run must be gathered before it.
 */
using Messages;

namespace Game.Tests.Events;

/// <summary>What a player has reached in a run and not taken when it ends.</summary>
public sealed class EventLetterTests : GameTest
{
    /// <summary>
    /// How he reaches what no task pays, by the event's channel. A new event needs a row, and an answer to <see cref="IHDData.Goals"/>.
    /// </summary>
    private static readonly Dictionary<string, Action> WaysToGoals = new()
    {
        ["hd1"] = static () => Hub.addHDCount(300, Hub.hdData1!),
        ["hd2"] = Nothing,
        ["hd3"] = static () =>
        {
            // The condition does the drawing, and null tells that nothing is left to draw.
            while (Hub.drawHDSf(Hub.hdData3!) != null)
            {
            }
        },
        ["hd4"] = Nothing,
        ["hd5"] = static () => EnterCode("call"),
        ["hd6"] = Nothing,
        ["hd7"] = Nothing,
        ["hd8"] = static () => Hub.addHDVipPoint(null, 200),
        ["hd9"] = static () => Hub.addHDCount(300, Hub.hdData9!),
        ["hd10"] = static () => Hub.addHDCount(30, Hub.hdData10!),
        ["hd11"] = static () => EnterCode("call2"),
        ["hd12"] = Nothing, // the older his account, the larger the gift, so it waits for him
        ["hd13"] = static () => Hub.setHDCount(2000, Hub.hdData13!),
        ["hd15"] = Nothing,
        ["hd16"] = static () => Hub.addHDCount(50, Hub.hdData16!),
        ["hd17"] = static () => EnterCode("call3"),
        ["hd18"] = Nothing, // only sells
        ["bwhd"] = static () => Hub.bwhdGetSuccByRequest(
            Enumerable.Range(1, 4).ToDictionary(static id => id, static _ => new PackGetBWHDModel { Count = 10 })),
        ["chainedGiftHD"] = Nothing,
        ["chestHD1"] = Nothing,
        ["circleHD1"] = static () => Hub.addCircleHDCount(Hub.circleHDData1!, 40),
        ["jxhl"] = Nothing,
        ["kfqd2"] = static () => Hub.kfqdData2!.addCount(20),
        ["raceHD1"] = Nothing, // the prize waits for him
        ["signInHD1"] = Nothing,
        ["signInHD2"] = static () => Hub.signInHDDataRoot!.datas[2].Buy(RewardTrack.Paid2),
        ["signInHD6"] = Nothing,
        ["summerhd"] = static () => Hub.summerHDData!.Board.NextRound(),
        ["tdsHD1"] = Nothing, // its trial pays at once
        ["treeHD1"] = static () => Hub.treeHDData1!.stageList.ForEach(static chest => chest.unlock(3)),
        ["trialHD1"] = Nothing,
        ["trialHD2"] = Nothing,
        ["tzhd"] = Nothing, // its parcels wait for him
        ["weekHD3"] = static () =>
        {
            Hub.weekHDData3!.curBPData!.Buy(RewardTrack.Paid2);
            for (var packs = 0; packs < 3; packs++)
                Hub.weekHDData3.buyStoreItem(Hub.storeDataRoot.getData(2350)!);
        },
        ["wyhd"] = static () => Hub.wyhdData!.Board.NextRound(),
        ["xmwc"] = static () => Hub.activeXmwcData!.lotteryData.Milestones.addCompletionCount(20),
        ["xtjtrial"] = static () => Hub.activeXtjTrialData!.taskData.Milestones!.addCompletionCount(25),
        ["ylxx"] = static () => Hub.activeYlxxData!.lotteryData.Milestones.addCompletionCount(20),
        ["ywhd"] = Nothing, // its gems wait for him
    };

    /// <summary>
    /// For events that need no help beyond the five days of visits. The row must still be there,
    /// because a channel without one fails the test.
    /// </summary>
    private static void Nothing() { }

    [Fact]
    public void It_all_comes_in_one_letter_for_each_event_and_only_once()
    {
        var ledger = new Ledger("Game.Tests/Events/letters.txt");
        // He enters in the calendar's last week and seven days pass, so the loop's week 1 is the
        // first week of the next round.
        EnterInWeek(EventCalendar.Weeks);
        Pass(TimeSpan.FromDays(7)); // away from what he has reached while he grew
        for (var week = 1; week <= EventCalendar.Weeks; week++)
        {
            // ToList fixes the choice now, since isOpen would answer differently once the run has
            // ended.
            var open = Hub.LiveEvents.All.Select(static entry => entry.Data).Where(static data => data.isOpen).ToList();
            var unanswered = open.Select(static data => data.channel).Except(WaysToGoals.Keys).ToList();
            Assert.True(unanswered.Count == 0, $"How does a player reach the goals of {string.Join(", ", unanswered)}? Add a row to {nameof(WaysToGoals)}.");
            open.ForEach(static data => WaysToGoals[data.channel]());
            VisitForFiveDays(40, static () => { });
            // Taken after the five days, so mail that came during them is not mistaken for letters
            // of the run's end.
            var before = Letters();

            Pass(TimeSpan.FromDays(3));
            // Pass has turned the calendar already. A second turn at the same moment must bring
            // nothing new; a letter paid twice would show in the ledger as a second entry for its
            // event.
            TurnCalendar();

            var letters = Letters().Except(before).ToList();
            foreach (var data in open)
            {
                // Letters are matched by the translated name. An event without a letter gets an
                // empty list and is still noted, which keeps a missing letter visible in the
                // ledger.
                var his = letters.FindAll(mail => mail.name == LocalizedUtils.StringForKey(data.name));
                Assert.False(his.SelectMany(static mail => mail.rewardList).Any(one => IsOnlyFor(data, one)),
                    $"the letter of {data.channel} brings points that only its run takes: give them an \"afterRun\" in object/resources.json");
                ledger.Note(
                    $"{week} {data.channel} {data.name}",
                    his.Select(static mail => string.Join(", ", mail.rewards.Select(static one => $"{one.Key} {one.Value}"))));
            }

            Assert.All(letters, static mail => Assert.NotNull(Hub.claimMail(mail)));
        }

        Assert.True(Hub.isPlayerOwnReward(new(SimpleRewardType.Title, 36, PlayerTitleData.ForEver)));
        ledger.Compare();
    }

    [Fact]
    public void What_a_daily_task_has_earned_is_paid_at_midnight()
    {
        EnterInWeek(1);
        for (var week = 1; week <= EventCalendar.Weeks; week++)
        {
            Play(2); // the run's first seconds
            var open = Hub.LiveEvents.All.Select(static entry => entry.Data).Where(static data => data.isOpen).OfType<IPointEvent>().ToList();
            foreach (var task in open.OfType<ITaskEvent>().SelectMany(static data => data.Tasks))
                task.complete();
            foreach (var task in open.OfType<ITicketEvent>().SelectMany(static data => data.taskData.All))
                task.CatchUp(task.target);
            // Points in hand plus those of finished tasks. With 10 held and a finished task of 20
            // this is 30; midnight may move the 20 into his hand, but the sum must not shrink.
            var earned = open.ConvertAll(Earned);

            Pass(TimeSpan.FromDays(1));

            // More is allowed, since the new day may finish a task by itself. Index pairs each
            // event with its earlier sum, as both lists keep the same order.
            Assert.All(open.Index(), one => Assert.True(Earned(one.Item) >= earned[one.Index], one.Item.channel));
            // With the one day above this makes seven, so the next pass begins at the start of the
            // next week.
            Pass(TimeSpan.FromDays(6));
        }

        // With what waits for a tap.
        static double Earned(IPointEvent data) => data.hdPoint + data switch
        {
            ITaskEvent { Tasks: var tasks } => tasks.Where(static task => task.IsReady).Sum(static task => task.Reward.count),
            ITicketEvent { taskData.All: var tasks } => tasks.Where(static task => task.IsReady).SelectMany(static task => task.config.reward)
                .Where(one => one.rewardId == data.resourceType).Sum(static one => one.count),
            _ => 0,
        };
    }

    [Fact]
    public void A_week_that_he_has_missed_brings_none()
    {
        EnterInWeek(1);
        var here = Hub.LiveEvents.All.Where(static entry => entry.Data.isOpen).Select(static entry => LocalizedUtils.StringForKey(entry.Data.name)).ToList();
        Pass(TimeSpan.FromDays(14));
        TurnCalendar();
        // Without this an empty mailbox would pass the next check and prove nothing.
        Assert.NotEmpty(Letters());
        Assert.Equal([], Letters().Select(static mail => mail.name).Except([.. here, "順藤摸瓜", "戰令補發"])); // the weekly gifts and the pass are no events
    }

    /// <summary>Anything paid late, or won in a fight over midnight, may bring them.</summary>
    [Fact]
    public void The_points_of_an_event_are_given_only_while_it_is_open_and_gold_at_any_other_time()
    {
        EnterInWeek(1);
        var points = ObjectDataHandler.Instance.configRoot!.Config.Where(static one => one.AfterRun.Count > 0).ToList();
        List<string> given = [];
        for (var week = 1; week <= EventCalendar.Weeks; week++)
        {
            foreach (var one in points)
            {
                // The same 100 points are asked for in each week. Outside the run they come back
                // as gold, so another id means that the event is open.
                var pay = Assert.Single(Hub.instantiateReward([new(SimpleRewardType.Resource, one.Fid, 100)]));
                if (pay.rewardId != Resource.Gold)
                    given.Add(one.Key);
            }

            Pass(TimeSpan.FromDays(7));
        }

        // The sorted lists must match entry by entry: a point that no week gives is missing, and
        // one that two weeks give appears twice.
        Assert.Equal(points.Select(static one => one.Key).Order(), given.Order());
    }

    /// <summary>
    /// For an event of neither kind both casts give null and the answer is false, so its letter may
    /// hold any resource.
    /// </summary>
    private static bool IsOnlyFor(IHDData data, SimpleRewardConfig reward) => reward.rewardType == SimpleRewardType.Resource
        && ((data as IPointEvent)?.resourceType == reward.rewardId || (data as ITicketEvent)?.ExchangeTickets.Contains(reward.rewardId) == true);

    private static void EnterCode(string form) =>
        Hub.inviteCodeGetSuccByRequest(form, new() { GetUsers = { new InviteCodeGetUserModel { UserId = "7", Name = "阿籌" } } });

    /// <summary>
    /// A copy, because the mailbox goes on changing and the list taken before must not.
    /// </summary>
    private static List<MailInstance> Letters() => [.. Hub.rewardMailData.instanceDatas];

    /// <summary>
    /// The clock moves first; a calendar turned before it would still see the old day.
    /// </summary>
    private static void Pass(TimeSpan time)
    {
        Skip(time);
        TurnCalendar();
    }
}
