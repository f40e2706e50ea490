namespace Game.Events;

/// <summary>The slips that tasks of events are written on.</summary>
internal static class TaskSlips
{
    private const string Package = "HDCommonUI";

    /// <summary>Shows the event's own slip if it has one, brighter while its reward waits.</summary>
    public static void ShowSlip(this Loader slip, IHDData? data, TaskStatus status)
    {
        var own = $"TaskSlip{data?.appearance.bannerBg}";
        var name = UIPackages.HasItem(Package, own) ? own : "TaskSlip";
        slip.Url = $"ui://{Package}/{name}{(status == TaskStatus.Complete ? "Ready" : "")}";
    }
}
