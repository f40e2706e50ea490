using TicketUI;

namespace Game.Events;

/// <summary>A board of bamboo boxes that is half open, its possible prizes, and the event's other pages.</summary>
public sealed class SummerHDPreview : EventPreview
{
    public SummerHDPreview() : base(week: 3)
    {
        Open("the boxes", () =>
        {
            Hub.addResource(Event.resourceType, 60);
            foreach (var count in (int[])[16, 16, 7])
                Hub.drawFromBoard(Event, count);
            Hub.claimDrawMilestone(Event, Event.Board.Milestones[0]);
            return new SummerHDWindow(Event);
        });
        Step("its tasks", () => Top<SummerHDWindow>().ShowTab(HDModule.Task));
        Step("its exchange", () => Top<SummerHDWindow>().ShowTab(HDModule.Exchange));
        Step("its packs", () => Top<SummerHDWindow>().ShowTab(HDModule.Pack));
        Open("the light hops", () => new SummerHDWindow(Event));
        Step("it is on its way", () =>
            Top<SummerHDWindow>().Page<DrawBoardPage>()!.GetChild<DrawFootNode>("footNode")!.multipleDrawBtn.Clicked.Raise());
        Open("what the boxes may hold", () => new DrawRateWindow(Event));
    }

    private static SummerHDData Event => Hub.summerHDData!;
}
