namespace Game.Events;

/// <summary>
/// Marks the path while there are tickets that the player has not seen, rewards to claim for the stops taken, or only the free gift at its end
/// left, which starts the next round.
/// </summary>
public sealed class FlowerPathBadges : BadgeWatcher
{
    /// <summary>The badge of a page's tab.</summary>
    public static string KeyOf(FlowerPathData data, string module) =>
        data.redPointKey + (module == HDModule.Roulette ? "Lottery" : char.ToUpperInvariant(module[0]) + module[1..]);

    protected override void Watch()
    {
        foreach (var data in educationData.LiveEvents.WithTickets.OfType<FlowerPathData>())
        {
            Badge(KeyOf(data, HDModule.Roulette), under: data.redPointKey)
                .Dot(() => data.lotteryData.treeData is { redPointStatus: true } or { HasStopsLeft: false }
                    || data.lotteryData.Milestones.hasClaimableReward())
                .On(data.lotteryData, (it, rule) => it.redPointStatusChangeAction += rule.Check);
        }
    }
}
