/*
 * The weekly boss event is played through its window: fights, store and pass in one test, a paid
 * track and the change of run in the other. Taps act on the page that is open, so a tab has to be
 * chosen before its page is used. Fights, purchases and claims change Event, and the tests read
 * the result there.
 */
using WeekHDUI;

namespace Server.Tests;

/// <summary>The weekly boss event by taps, from its card in the list to its next run.</summary>
public sealed class WeekHDRunTests : GameTest
{
    private static WeekHDData Event => Hub.weekHDData3!;

    [Fact]
    public void The_bosses_of_a_day_are_beaten_one_after_another_and_the_coins_are_spent()
    {
        SetWeek(4);
        LaunchAs(SamplePlayer.Late);
        // With no coins at the start, the amounts below are just what the fights pay.
        Event.removeCount(Event.hdPoint);
        var window = OpenFromList<WeekHDWindow>(Event);
        // These are totals after each fight, so the three bosses pay 10, 15 and 25.
        foreach (var coins in (int[])[10, 25, 50])
        {
            Tap(window.Page<WeekHDTrialNode>()!.enterBtn);
            PlayRun(() => Top is RewardWindow);
            Assert.Equal((typeof(WeekHDRuleStageObject), "trialWin"), (Fight.stageObj.GetType(), Open<RewardWindow>().bgType));
            Play(3);
            Press(Key.Escape);
            // The window is fetched again after the fight, and the next round and the store use
            // this one.
            window = Open<WeekHDWindow>();
            Assert.Equal(coins, Event.hdPoint);
        }

        var page = window.Page<WeekHDTrialNode>()!;
        Assert.Equal("finish", page.status.SelectedPage);
        // With the day's bosses beaten the button does nothing, and the same window stays on top.
        Tap(page.enterBtn);
        Assert.Same(window, Top);

        TapTab(window, HDModule.Store);
        // Each purchase uses up coins or an offer, so the search runs again until nothing is left
        // that he can pay for.
        while (Event.curStoreData!.rewardList.Find(offer => !offer.reachMaxCount && Event.CanPay(offer, Hub)) is { } offer)
        {
            var cell = window.Page<WeekHDStoreNode>()!.list.GetItem(Event.unlockRewardList.IndexOf(offer))!;
            Tap(cell);
            Tap(Open<WeekHDPurchaseWindow>().viewNode.btn);
            Play(3);
            // Not every purchase has to show a reward window, so Escape is pressed only if one is
            // there; otherwise it could close the event's window.
            if (Top is RewardWindow)
                Press(Key.Escape);
            Play(1);
        }

        TapTab(window, WeekHDData.PassModule);
        Tap(window.Page<WeekHDBPNode>()!.days.claimAllButton.button);
        Play(3);
        Assert.False(HasDot(Event));

        Skip(TimeSpan.FromDays(1));
        // The first day had three trials, so the list of the second day begins with number 4.
        PlayUntil(() => Event.getTrialList(Hub)[0].id == 4);
        Assert.True(HasDot(Event)); // the pass has its second day
    }

    [Fact]
    public void A_cancelled_track_stays_for_sale_and_a_bought_one_opens_its_rows_until_the_next_run()
    {
        SetWeek(4);
        LaunchAs(SamplePlayer.Mid);
        var window = OpenFromList<WeekHDWindow>(Event);
        TapTab(window, WeekHDData.PassModule);
        var days = window.Page<WeekHDBPNode>()!.days;
        var pass = Event.curBPData!;

        Tap(days.btn1.btn);
        // Open is called here for its check that the till has appeared.
        Open<TillWindow>();
        Press(Key.Escape);
        Play(2);
        while (Top is SimpleAlertWindow)
            Press(Key.Escape);
        Assert.False(pass.paid);

        Tap(days.btn1.btn);
        Tap(Open<TillWindow>().viewNode.takeBtn);
        PlayUntil(() => pass.paid);
        Assert.Equal(TrackStatus.Unlock, pass.StatusOf(pass.rewardList[0], RewardTrack.Paid));
        // The purchase opens the first paid track alone; the second stays locked.
        Assert.Equal(TrackStatus.Lock, pass.StatusOf(pass.rewardList[0], RewardTrack.Paid2));
        Play(3);

        ComeBack(TimeSpan.FromDays(42));
        PlayUntil(() => Event.period == 2 && Event.curBPData!.signInDay == 1);
        // In the new run the purchase, the coins and the place in the pass are all back at the
        // start.
        Assert.Equal((false, 0, 1), (Event.curBPData!.paid, Event.hdPoint, Event.cycle.bp.currId));
        Assert.False(Event.curBPData.rewardList[0].free);
        Assert.Equal(3, Event.getTrialList(Hub).Count);
        Assert.Single(Hub.rewardMailData.instanceDatas, mail => mail.name == "掌門輪值"); // the row that he had paid for and left
    }
}
