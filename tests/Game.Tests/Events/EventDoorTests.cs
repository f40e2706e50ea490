/*
 * Records which doors each time window of the event calendar holds open, and checks that a new
 * player sees none. The first test goes through the calendar week by week, closes one window at a
 * time, notes the doors that vanish and opens it again; the ledger then compares the notes with a
 * text file. The second goes through the same weeks with a new player and lets him unlock the
 * events at the end.
 */
using EducationUI;
using Messages;

namespace Game.Tests.Events;

/// <summary>The events and bonuses that a player can get into, and by what their doors stand: the list, the side buttons, the treasure hub.</summary>
public sealed class EventDoorTests : GameTest
{
    private static IEnumerable<SideButton> SideButtons =>
        Main.uiNode.rightSideList.btnList.Concat(Main.uiNode.leftSideList.btnList).OfType<SideButton>().Where(static button => button.Visible);

    /// <summary>
    /// The list is built anew at each reading, in a fixed order: open events, visible side buttons,
    /// hub entries. It has to be read again after each change.
    /// </summary>
    private static IEnumerable<string> Doors =>
    [
        .. Hub.LiveEvents.All.Where(static entry => entry.Data.isOpen).Select(static entry => entry.Data.redPointKey),
        .. SideButtons.Select(static button => button.GetType().Name),
        .. Hub.getOpenEntryConfigs().Select(static entry => $"{entry.TreasureType}"),
    ];

    [Fact]
    public void Each_window_of_the_calendar_opens_its_own_doors()
    {
        var ledger = new Ledger("Game.Tests/Events/doors.txt");
        EnterInWeek(1);
        for (var week = 1; week <= EventCalendar.Weeks; week++)
        {
            var all = Doors.ToList();
            ledger.Note($"week {week}", [string.Join(' ', all)]);
            // Copied first, because closing a window inside the loop changes the isOpen that the
            // filter reads.
            foreach (var window in Hub.openDataRoot.dataList.Where(static window => window.isOpen).ToList())
            {
                // The change is made to a clone, so that the untouched model can open the window
                // again.
                var (open, closed) = (window.model!, window.model!.Clone());
                (closed.IsOpen, closed.EndTime, closed.FinalEndTime) = (false, NTPManager.Instance.time - 1, NTPManager.Instance.time - 1);
                Answer(window, closed);
                var left = Doors.ToList();
                // A window that takes no door with it leaves no line in the ledger.
                if (!left.SequenceEqual(all))
                    ledger.Note($"week {week}", [$"{window.id}: {string.Join(' ', all.Except(left))}"]);
                Answer(window, open);
                // Everything must be back in the same order, or the next window would be compared
                // with a wrong list.
                Assert.Equal(all, Doors);
            }

            Skip(TimeSpan.FromDays(7));
            TurnCalendar();
        }

        ledger.Compare();

        static void Answer(OpenData window, OpenGetModel model)
        {
            // Stands for the reply to a request, with this one window in it; the frames after it
            // let the buttons follow.
            Hub.openGetSuccByRequest(new Dictionary<int, OpenGetModel> { [window.id] = model });
            Frames(2);
        }
    }

    [Fact]
    public void A_new_player_has_no_door_to_an_event()
    {
        SetWeek(1);
        EnterAs(SamplePlayer.New);
        for (var week = 1; week <= EventCalendar.Weeks; week++)
        {
            Assert.Equal((false, 0), (Main.uiNode.hdBtn.Visible, SideButtons.OfType<EventSideButton>().Count()));
            Skip(TimeSpan.FromDays(7));
            TurnCalendar();
        }

        DevSteps.GoToStage(60);
        PlayUntil(static () => Hub.AreEventsUnlocked);
        // The calendar turns once more after the unlocking, when mails for gifts left behind in
        // past weeks could come.
        TurnCalendar();
        Assert.Equal([], Hub.rewardMailData.instanceDatas.Select(static mail => mail.name)); // he has missed nothing
    }
}
