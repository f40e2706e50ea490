/*
 * Makes sure that a tree can fill its ten slots at any time. After the slots and the refresh cost,
 * FaultOf takes the slots by type and applies one of two rules: a type with a fill draws by tiers
 * and needs an unlimited reward in tier 1, and a type without one draws from the rewards of its
 * own type.
 */
using Game.Events;

namespace Bake.Checks;

/// <summary>A tree has ten places, and always something to hang there.</summary>
internal sealed class TreeHDRules : ContentRules
{
    private const int Places = 10;

    protected override void Check()
    {
        Need("treeHD.config.*.name", "treeHD.config.*.open", "treeHD.config.*.resourceType", "treeHD.config.*.refresh");

        Judge("treeHD.config", TreeHDDataHandler.Instance.configRoot?.configs, FaultOf);
    }

    private static string? FaultOf(TreeHDConfig tree)
    {
        // The order counts as well as the numbers: slots written 2, 1, 3 would be refused.
        if (!tree.slotList.Select(static slot => slot.id).SequenceEqual(Enumerable.Range(1, Places)))
            return $"its slots must be 1 to {Places}";
        if (tree.refresh.cost.Count == 0)
            return "its refresh needs a cost";

        foreach (var slots in tree.slotList.GroupBy(static slot => slot.type))
        {
            if (tree.fill.Values.FirstOrDefault(fill => fill.type == slots.Key) is { } fill)
            {
                // Must come before the next test, which indexes the rewards by these ids and would
                // throw on an unknown one.
                if (fill.rewardSequence.Values.SelectMany(static tier => tier.list).Any(id => !tree.rewards.ContainsKey(id)))
                    return $"the fill of '{slots.Key}' names a reward that it lacks";
                // A limit below 1 means no limit. Tier 1 must exist, have a count other than 0 and
                // list at least one such reward.
                if (!fill.rewardSequence.TryGetValue(1, out var last) || last.count == 0 || !last.list.Exists(id => tree.rewards[id].limit < 1))
                    return $"tier 1 of '{slots.Key}' needs a reward without a limit";
            }
            else if (tree.rewardList.Count(reward => reward.type == slots.Key && reward.limit < 1) < slots.Count())
            {
                // Limited rewards do not count: four slots of a type with three unlimited rewards
                // are refused, with four they pass.
                return $"'{slots.Key}' needs a reward without a limit for each of its slots";
            }
        }

        return null;
    }
}
