/*
 * Checks a weekly event in two passes, links in the written tables and then the loaded config. The
 * first FaultOf tests that the cycle names existing entries, that stages can draw their bosses and
 * that the difficulty starts at 0. It then hands both kinds of stores to the second FaultOf, and
 * the first fault found is the one refused.
 */
using Game.Events;

namespace Bake.Checks;

/// <summary>
/// A weekly boss event: everything that changes from run to run exists, its bosses are levels of their trial, and its offers can be paid.
/// </summary>
internal sealed class WeekHDRules : ContentRules
{
    protected override void Check()
    {
        const string Event = "weekHD.config.*";
        Link($"{Event}.open", "open.config");
        Link($"{Event}.cycle.*.open", "open.config");
        Link($"{Event}.store.*.refresh.*.open", "open.config");
        Link($"{Event}.weekStore.*.refresh.*.open", "open.config");
        Link($"{Event}.reward.*.refresh.*.open", "open.config");
        Link($"{Event}.reward.*.item.*.store.*", "store.config");
        // The bosses of a stage are ids in the config of trial201, so removing a level there can
        // break this event.
        Link($"{Event}.stage.*.chapter.*", "trial201.config");

        Judge("weekHD.config", WeekHDDataHandler.Instance.configRoot?.configs, FaultOf);
    }

    private static string? FaultOf(WeekHDConfig config)
    {
        var cycle = config.cycle;
        // The cycle has a list of its own for stages, stores, week stores and bp, each tested
        // against its own dictionary.
        if (!Turns(cycle.stage, config.stage) || !Turns(cycle.store, config.configs) || !Turns(cycle.weekStore, config.weekStore)
            || !Turns(cycle.bp, config.bp))
            return "each list of its cycle must name entries that it has";
        // A stage with three bosses may draw 1 to 3 of them. Each entry of the count list is
        // tested, and an empty list is refused.
        if (config.stage.Values.Any(static stage =>
            stage.count.Count == 0 || stage.count.Exists(draw => draw.cnt < 1 || draw.cnt > stage.chapter.Count)))
            return "a stage draws more bosses than it has, or none";
        // An empty difficulty list gives null, which differs from 0, so it is refused too.
        if (config.difficulty.FirstOrDefault()?.startWave != 0)
            return "its difficulty must begin at stage 0";
        return config.configs.Values.Concat(config.weekStore.Values).Select(FaultOf).FirstOrDefault(static fault => fault != null);
    }

    private static string? FaultOf(WeekHDStoreConfig store)
    {
        // The price must be at least 1, so free offers are refused, and the resource must be one
        // of these two names.
        if (store.rewards.Values.Any(static offer =>
            offer.cost < 1 || offer.reward.count == 0 || offer.resourceType is not ("weekHDPoint" or "gem")))
            return "an offer needs a reward and a price in coins or gems";
        // A group can name offers in its plain list and in the lists of its sequence. Both are
        // joined, so an unknown id is found in either.
        return store.items.Values.All(group => store.refresh.ContainsKey(group.refresh)
            && group.list.Concat(group.sequence.SelectMany(static ids => ids)).All(store.rewards.ContainsKey))
            ? null
            : "a group of a store names an offer or a schedule that the store lacks";
    }

    /// <summary>
    /// An empty list fails, as it would leave a run without an entry. The type of the entries is
    /// open because only the keys matter.
    /// </summary>
    private static bool Turns<T>(WeekHDCycleListConfig cycle, Dictionary<int, T> entries) =>
        cycle.list.Count > 0 && cycle.list.TrueForAll(entries.ContainsKey);
}
