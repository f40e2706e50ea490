namespace Game.Events;

/// <summary>A flower path in its week, with some tickets to walk on it.</summary>
public abstract class FlowerPathPreview : EventPreview
{
    protected FlowerPathPreview(int week, Func<EducationData, FlowerPathData> path) : base(week)
    {
        Open("the path", () =>
        {
            Hub.addResource(Path().resourceType, 40);
            return Hub.LiveEvents.Of(Path())!.MakeWindow(null);
        });
        Step("seven stops on", () =>
        {
            for (var i = 0; i < 7; i++)
                Hub.ClaimFlowerNode(Path(), Path().lotteryData.treeData.Stops[i]);
        });

        Step("its tasks", () =>
        {
            Hub.statCQBX();
            Hub.statFB(new TaskParameters(3));
            Hub.statJBBOSS(new TaskParameters(5));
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

        FlowerPathData Path() => path(Hub);
    }
}

public sealed class YLXXPreview() : FlowerPathPreview(1, static hub => hub.activeYlxxData!);

public sealed class XMWCPreview() : FlowerPathPreview(4, static hub => hub.activeXmwcData!);
