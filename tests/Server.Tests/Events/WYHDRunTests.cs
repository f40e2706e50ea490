/*
 * One draw from the cart is followed through a restart in the middle of its animation and then
 * into the next run. Tasks and the pack are claimed first to have tickets, then State is taken
 * before and after ComeBack and compared as a whole. A difference would mean that a ticket, a ware
 * or a prize was lost or given twice.
 */
using WYHDUI;

namespace Server.Tests;

public sealed class WYHDRunTests : GameTest
{
    private static WYHDData Sale => Hub.wyhdData!;

    [Fact]
    public void Killed_while_the_light_hops_he_has_the_ware_once_and_six_weeks_later_the_cart_is_fresh()
    {
        SetWeek(5);
        LaunchAs(SamplePlayer.Late);
        Hub.statTG(new TaskParameters(200));
        foreach (var task in Sale.taskData.taskList)
            Hub.claimTicketTask(Sale, task);
        Assert.Equal((TaskStatus.Claim, TaskStatus.Claim), Tasks());
        Hub.takeTicketPack(Sale, Sale.packData.cells[1]);
        Play(1);
        var tickets = Sale.hdPoint;
        Tap(OpenFromList<WYHDWindow>(Sale).Page<WYHDDrawNode>()!.footNode.drawBtn);
        // Ten frames on, no reward window has opened yet, but the ticket is already spent and the
        // shelf already empty.
        Frames(10);
        Assert.IsType<WYHDWindow>(Top);
        var after = State();
        Assert.Equal((tickets - 1, 1), (after.Tickets, after.Drawn));

        ComeBack(TimeSpan.FromMinutes(1));
        // The state is read once the event has its model again after the start.
        PlayUntil(() => Sale.openData!.model != null);
        Assert.Equal(after, State());

        ComeBack(TimeSpan.FromDays(42));
        PlayUntil(() => Sale.openData!.model != null);
        Assert.Equal((0, 0), (Sale.hdPoint, Sale.drawData.Drawn.Count(isDrawn => isDrawn)));
        Assert.Equal((TaskStatus.Unlock, TaskStatus.Unlock), Tasks());
        // The pack taken in the last run is on offer again.
        Assert.True(Sale.packData.cells[1].canTake);
    }

    /// <summary>A daily one, and one that is there once in each run.</summary>
    private static (TaskStatus, TaskStatus) Tasks() => (Sale.taskData.tasks[4].status, Sale.taskData.tasks[7].status);

    /// <summary>His tickets, the empty shelves, what lies on the others, and what he could have won.</summary>
    private static (int Tickets, int Drawn, string Prizes, double Won) State() => (
        Sale.hdPoint,
        Sale.drawData.Drawn.Count(isDrawn => isDrawn),
        string.Join(' ', Sale.drawData.slotList.Select(slot => slot.rewardId)),
        Sale.ExchangeTickets.Sum(Hub.resourceCount) + Hub.totalGem);
}
