/*
 * Checks the windows, packs and exchange of the handcart in the written tables, and its draw on
 * the loaded config. FaultOf first compares the number of slots in each tier with the published
 * chances, then looks for an unlimited prize for each type that a tier can yield.
 */
using Game.Events;

namespace Bake.Checks;

/// <summary>The handcart has fifteen shelves whose tiers come at the published chances, and always something to put on each.</summary>
internal sealed class WYHDRules : ContentRules
{
    private const string Draw = "WYHD.draw";

    protected override void Check()
    {
        Need("WYHD.open", "WYHD.openByDay", "WYHD.openByWeek", Draw);
        foreach (var window in (string[])["open", "openByDay", "openByWeek"])
            Link($"WYHD.{window}", "open.config");
        Link("WYHD.unlockId", "unlockSystem.config");
        Link("WYHD.pack.*.shopProductId", "shopProduct.config");
        Link("WYHD.exchange.cells.*.groupId", "WYHD.exchange.groups");
        Link($"{Draw}.slot.*.level", $"{Draw}.ruleLevel");

        // There is one draw and no table of rows, so the fault is refused at the draw itself.
        if (WYHDDataHandler.Instance.configRoot?.draw is { } draw && FaultOf(draw) is { } fault)
            Tables.At(Draw).ForEach(at => Refuse(at, fault));
    }

    private static string? FaultOf(WYHDDrawConfig draw)
    {
        // Counts the slots by level and sorts by level, so the counts stand in the order of the
        // tiers: 1, 4, 10 passes and 10, 4, 1 does not.
        var tiers = draw.slots.Values.CountBy(static slot => slot.level).OrderBy(static tier => tier.Key);
        if (!tiers.Select(static tier => tier.Value).SequenceEqual([1, 4, 10]))
            return "the chances that the player is told hold for 1, 4 and 10 slots of the tiers 1, 2 and 3";

        foreach (var (tier, bag) in draw.ruleLevels)
        {
            // The prize must match both the tier and the type. Here a negative maxCount means no
            // limit, so 0 does not qualify.
            if (bag.list.Find(type => !draw.rewards.Values.Any(prize => prize.level == tier && prize.type == type && prize.maxCount < 0)) is { } type)
                return $"tier {tier} needs a prize of the type '{type}' without a limit";
        }

        return null;
    }
}
