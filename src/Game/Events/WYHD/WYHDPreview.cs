/*
 * Sets up the sale's views by changing the player's data first and then opening a window. The
 * steps for tasks, exchange and packs switch tabs on the topmost WYHDWindow, so one must already
 * be open.
 */
namespace Game.Events;

/// <summary>The clearance sale in its week, with a full cart, a half empty one, and its other pages.</summary>
public sealed class WYHDPreview : EventPreview
{
    public WYHDPreview() : base(week: 5)
    {
        Open("a full cart", () =>
        {
            Hub.addResource(Event.resourceType, 43);
            return new WYHDWindow(Event);
        });
        Open("the second cart, half empty", () =>
        {
            // The first 15 draws empty the cart and bring the next round; 8 more leave 7 of its 15
            // prizes.
            Hub.drawFromBoard(Event, 15);
            Hub.drawFromBoard(Event, 8);
            return new WYHDWindow(Event);
        });
        Step("its tasks", () => Top<WYHDWindow>().ShowTab(HDModule.Task));
        Step("its exchange", () =>
        {
            foreach (var ticket in Event.ExchangeTickets)
                Hub.addResource(ticket, 12);
            Top<WYHDWindow>().ShowTab(HDModule.Exchange);
        });
        Step("its packs", () => Top<WYHDWindow>().ShowTab(HDModule.Pack));
        Open("its chances", () => new DrawRateWindow(Event));
    }

    private static WYHDData Event => Hub.wyhdData!;
}
