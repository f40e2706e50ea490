/*
 * Shows a flower path's window with sample progress, from the path through its tasks, exchange and
 * packs to its popups. The steps build on each other: the first opens the window that later ones
 * switch between tabs, and the second takes the stops that the popups count on. Path and Tree ask
 * the hub at each call.
 */
using FlowerPathUI;

namespace Game.Events;

/// <summary>A flower path in its week, with some tickets to walk on it.</summary>
public abstract class FlowerPathPreview : EventPreview
{
    protected FlowerPathPreview(int week, Func<EducationData, FlowerPathData> path) : base(week)
    {
        Open("the path", () =>
        {
            Hub.addResource(Path().resourceType, 40);
            return Hub.LiveEvents.Of(Path())!.MakeWindow(HDModule.Roulette);
        });
        Step("seven stops on", () =>
        {
            Tree().ClaimStops(7); // not through EducationData, which would send the score to the server
            // ClaimFlowerNode would count the stops towards the milestones; without it, the same
            // seven are added here.
            Path().lotteryData.Milestones.addCompletionCount(7);
        });
        Step("its tasks", () =>
        {
            Hub.statCQBX();
            Hub.statFB(new TaskParameters(3));
            Hub.statJBBOSS(new TaskParameters(5));
            // FindAll makes a list of its own, so claims cannot disturb the loop.
            foreach (var task in Path().taskData.taskList.FindAll(static task => task.status == TaskStatus.Complete).Take(2))
                Hub.claimTicketTask(Path(), task);
            Top<FlowerPathWindow>().ShowTab(HDModule.Task);
        });
        Step("its exchange", () =>
        {
            foreach (var ticket in Path().ExchangeTickets)
                Hub.addResource(ticket, 20);
            Top<FlowerPathWindow>().ShowTab(HDModule.Exchange);
        });
        Step("the second page of the exchange", () => Top<FlowerPathWindow>().Page<TicketUI.TicketExchangeNode>()!.ShowPage(1));
        Step("its packs", () => Top<FlowerPathWindow>().ShowTab(HDModule.Pack));
        // Indices start at 0: after seven stops, index 7 is the eighth, one step away.
        OpenOver<FlowerPathWindow>("the next stop", () => new FlowerClaimWindow(Path(), Tree().Stops[7]));
        OpenOver<FlowerPathWindow>("a gift further on", () => new FlowerClaimWindow(Path(), Tree().exitGiftNodes[1]));
        OpenOver<FlowerPathWindow>("many rounds to it", () => new FlowerClaimWindow(Path(), Tree().exitGiftNodes[2], 5, 68));
        OpenOver<FlowerPathWindow>("what gifts hold", () => new FlowerRateWindow(Path()));

        FlowerPathData Path() => path(Hub);

        FlowerTreeData Tree() => Path().lotteryData.treeData;
    }
}

public sealed class YLXXPreview() : FlowerPathPreview(1, static hub => hub.activeYlxxData!);

/// <summary>
/// Week 4 begins 7 * (4 - 1) = 21 days after the calendar's first Monday.
/// </summary>
public sealed class XMWCPreview() : FlowerPathPreview(4, static hub => hub.activeXmwcData!);
