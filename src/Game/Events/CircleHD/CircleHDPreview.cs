/*
 * Walks through the coin event by playing it on the hub's data: it credits points, flips coins
 * through the hub until a wanted state is reached, and shows a window on the result. Each scene
 * names that state as a condition, so it depends on no fixed number of flips.
 */
namespace Game.Events;

/// <summary>The first board of coins, a large one half turned over, and the event's other pages.</summary>
public sealed class CircleHDPreview : EventPreview
{
    public CircleHDPreview() : base(week: 5)
    {
        Open("the first board", () =>
        {
            // Points come first because each flip takes one.
            Hub.addCircleHDCount(Coins, 90);
            Flip(static () => Coins.curCount < 4);
            return new CircleHDWindow(Coins);
        });
        Open("a large board", () =>
        {
            // Stops at the first state with map 3, circle 2 and two coins all reached.
            Flip(static () => Coins.curMapID < 3 || Coins.curCircle < 2 || Coins.curCount < 2);
            return new CircleHDWindow(Coins);
        });
        Step("the light runs", () => Tap(Top<CircleHDWindow>().Page<CircleHDUI.CircleHDCircleNode>()!.btn));
        Step("its tasks", () => Top<CircleHDWindow>().ShowTab(HDModule.Task));
        Step("its packs", () => Top<CircleHDWindow>().ShowTab(HDModule.Store));
        Open("all turned over", () =>
        {
            Flip(static () => !Coins.IsFinished);
            return new CircleHDWindow(Coins);
        });
        Step("nobody needs its packs", () => Top<CircleHDWindow>().ShowTab(HDModule.Store));
    }

    private static CircleHDData Coins => Hub.circleHDData1!;

    private static void Flip(Func<bool> goesOn)
    {
        // The condition is tested before each flip, so a board already far enough is left alone.
        while (goesOn())
            Hub.FlipCoin(Coins, out _, out _);
    }
}
