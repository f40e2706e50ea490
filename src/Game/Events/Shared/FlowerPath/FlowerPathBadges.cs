namespace Game.Events;

/// <summary>Marks the path while there are tickets that the player has not seen.</summary>
public sealed class FlowerPathBadges : BadgeWatcher
{
    /// <summary>The badge of a page's tab.</summary>
    public static string KeyOf(FlowerPathData data, string module) =>
        data.redPointKey + (module == HDModule.Roulette ? "Lottery" : char.ToUpperInvariant(module[0]) + module[1..]);

    protected override void Watch()
    {
        FlowerPathData?[] paths = [educationData.activeYlxxData, educationData.activeXmwcData];
        foreach (var data in paths.OfType<FlowerPathData>())
        {
            Badge(KeyOf(data, HDModule.Roulette), under: data.redPointKey)
                .Dot(() => data.lotteryData.treeData.redPointStatus)
                .On(data.lotteryData, (it, rule) => it.redPointStatusChangeAction += rule.Check);
        }
    }
}
