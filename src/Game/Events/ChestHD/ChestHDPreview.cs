/*
 * Plays the chest event from a fresh start to its end for previewing. The steps share one event
 * and must run in order, as their draws add up: 8, then 31, then 33.
 */
namespace Game.Events;

/// <summary>The snowed-in chests: the second one half empty, the last one, and the event's other pages.</summary>
public sealed class ChestHDPreview : EventPreview
{
    public ChestHDPreview() : base(week: 3)
    {
        Open("the second chest", () =>
        {
            Event.StartFresh();
            Draw(8);
            // These points are not spent, so the page can show a balance.
            Hub.addChestHDCount(Event, 3);
            return new ChestHDWindow(Event);
        });
        Step("its tasks", () => Top<ChestHDWindow>().ShowTab(HDModule.Task));
        Step("its packs", () => Top<ChestHDWindow>().ShowTab(HDModule.Store));
        Open("the last chest", () =>
        {
            Draw(23);
            return new ChestHDWindow(Event);
        });
        Open("all empty", () =>
        {
            Draw(2);
            return new ChestHDWindow(Event);
        });
        Step("nobody needs its packs", () => Top<ChestHDWindow>().ShowTab(HDModule.Store));
    }

    private static ChestHDData Event => Hub.chestHDData1!;

    private static void Draw(int count)
    {
        // Each successful draw costs one point, so as many are added first and the balance ends
        // where it began.
        Hub.addChestHDCount(Event, count);
        for (var i = 0; i < count; i++)
            Hub.ThawChestHDReward(Event);
    }
}
