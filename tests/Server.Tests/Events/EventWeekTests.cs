/*
 * Walks a player through the six weeks of the calendar. One test comes back on six Mondays and
 * compares the list's cards with CommonEventsByWeek, then opens each event from the list. The
 * other visits five times in one week, reports play to the tasks, claims them and compares the
 * points with what the free rewards need. Both travel with ComeBackOn, which also clears away the
 * windows that greet a returning player.
 */
using HDCommonUI;

namespace Server.Tests;

/// <summary>The whole calendar, as a player meets it who comes back again and again.</summary>
public sealed class EventWeekTests : GameTest
{
    /// <summary>
    /// The event ids by week, the first row for the first Monday. Rows must be in ascending order,
    /// because the test sorts the ids of the cards before it compares them.
    /// </summary>
    private static readonly int[][] CommonEventsByWeek = [[1, 5, 15], [7, 8, 12], [2, 11], [4, 10, 13], [3, 17, 18], [6, 9, 16]];

    private void ComeBackOn(DateTime day)
    {
        Play(1);
        // ComeBack takes a span, so the wanted date is turned into its distance from now.
        ComeBack(day - Now.DateTime);
        Play(6, framesPerSecond: 10); // the windows of a return come up
        PopupManager.Instance.HideAllWindow();
    }

    private static void CloseAll()
    {
        PopupManager.Instance.HideAllWindow();
        Frames(2);
    }

    /// <summary>
    /// Both dates are Mondays on which the cycle starts: they lie 1512 days apart, which is 36
    /// times 42 days, so one table serves for both.
    /// </summary>
    [Theory]
    [InlineData(2027, 2, 8)]
    [InlineData(2031, 3, 31)]
    public void On_six_Mondays_the_list_opens_that_weeks_events_and_says_when_the_others_come(int year, int month, int day)
    {
        var monday = new DateTime(year, month, day, 9, 0, 0);
        SetDate(new DateTimeOffset(monday.AddDays(-3), TimeSpan.Zero)); // the bookkeeper wants an account older than his run
        LaunchAs(SamplePlayer.Mid);
        foreach (var (week, ids) in CommonEventsByWeek.Index())
        {
            ComeBackOn(monday.AddDays(7 * week));
            var list = Open(new HDListWindow()).viewNode.list;
            // Groups the cards by whether they show their event as open, so that cards[true] can
            // be held against the table and cards[false] against the announcements.
            var cards = Enumerable.Range(0, list.ItemCount).Select(list.GetItem).OfType<HDListCellNode>()
                .Where(card => card.Entry.Data is HDData).ToLookup(card => card.isOpen.SelectedIndex == 1);
            Assert.Equal(ids, cards[true].Select(card => card.Entry.Data.configId).Order());
            // The table names 17 events. With two or three of them open, 15 or 14 are closed,
            // which lies within the range.
            Assert.InRange(cards[false].Count(), 13, 15);
            Assert.All(cards[false], card => Assert.Contains("後開啟", card.timeLabel.Text));
            Assert.InRange(Hub.LiveEvents.All.Count(entry => entry.HasSideButton && entry.Data.isOpen), 0, 2);

            foreach (var id in ids)
            {
                // Starts from an empty screen each time, so that the window found on top
                // afterwards belongs to the event just opened.
                CloseAll();
                OpenFromList<Engine.UI.Window>(Hub.hdDataRoot!.getData(id)!);
                PlayUntil(() => Top is not (null or HDListWindow));
            }
            CloseAll();
        }
    }

    [Theory]
    [InlineData(1, new[] { 1, 15 }, new[] { 300, 50 })]
    [InlineData(5, new[] { 3 }, new[] { 24 })]
    [InlineData(6, new[] { 6, 9, 16 }, new[] { 56, 300, 50 })]
    public void Five_visits_in_a_week_earn_the_points_for_the_last_free_reward(int week, int[] ids, int[] needed)
    {
        SetWeek(week);
        LaunchAs(SamplePlayer.Mid);
        // A function and not a list kept from the start, so that the events are looked up anew
        // after each return.
        List<HDData> Events() => [.. ids.Select(id => Hub.hdDataRoot!.getData(id)!)];
        foreach (var day in (int[])[0, 1, 3, 4, 6])
        {
            // Day 0 is the launch itself; the other four visits come back on a later day of the
            // same week.
            if (day > 0)
                ComeBackOn(EventCalendar.Monday(week).AddDays(day));
            Hub.statJBBOSS(new TaskParameters(5));
            Hub.statTG(new TaskParameters(30));
            Hub.statCQBX(new TaskParameters(2));
            Hub.statFB(new TaskParameters(2));
            foreach (var data in Events())
            {
                // Searches again after each claim until no task is complete, which also catches
                // one that becomes complete through a claim.
                while (data.Tasks.FirstOrDefault(task => task.status == TaskStatus.Complete) is { } done)
                    done.ClaimThrough(Hub);
            }
        }

        // At least the points needed and at most a tenth more: for 300, from 300 to 330. Too
        // generous tasks fail as well as too mean ones.
        Assert.All(Events().Zip(needed), pair => Assert.InRange(pair.First.totalHdPoint, pair.Second, pair.Second * 1.1));
    }
}
