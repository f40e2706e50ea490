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

        FlowerPathData Path() => path(Hub);
    }
}

public sealed class YLXXPreview() : FlowerPathPreview(1, static hub => hub.activeYlxxData!);

public sealed class XMWCPreview() : FlowerPathPreview(4, static hub => hub.activeXmwcData!);
