/*
 * Leaves a game running for a week without a restart and reads its open windows before and after.
 * The daily window counts days as its period, so 7 days on from 1 it must show 8, which also tells
 * the test that the new answer has arrived.
 */
namespace Server.Tests;

public sealed class OpenWindowTests : GameTest
{
    [Fact]
    public void A_running_game_learns_of_each_new_day_and_of_the_events_that_begin_with_it()
    {
        const int daily = 200, firstWeek = 321, sixthWeek = 340;
        Launch("player");
        OpenData Window(int id) => Hub.openDataRoot.getData(id)!;
        PlayUntil(() => Window(daily).model != null);
        Assert.Equal((1, false, true), (Window(daily).model!.Period, Window(firstWeek).isOpen, Window(sixthWeek).isOpen));

        Skip(TimeSpan.FromDays(7));
        PlayUntil(() => Window(daily).model!.Period == 8);
        Play(2);

        // On day 8 the window for the first week has opened; the one for the sixth is still
        // closed.
        Assert.Equal((true, true, false), (Window(daily).isOpen, Window(firstWeek).isOpen, Window(sixthWeek).isOpen));
        Assert.False(Hub.needOpenGetByNext);
    }
}
