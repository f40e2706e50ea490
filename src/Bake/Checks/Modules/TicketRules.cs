using Game.Data;
using Game.Events;
using Game.Meta;

namespace Bake.Checks;

/// <summary>
/// An event with tickets has windows of time, tasks that can be done and packs with a limit, and no row of exchanges ends with more than it
/// began with.
/// </summary>
internal sealed class TicketRules : ContentRules
{
    private static IEnumerable<(string Table, ScheduledEventConfig? Config)> Events =>
    [
        ("ylxx.configs.1", YLXXDataHandler.Instance.configRoot?.configs.GetValueOrDefault(1)),
        ("xmwc.configs.1", XMWCDataHandler.Instance.configRoot?.configs.GetValueOrDefault(1)),
    ];

    protected override void Check()
    {
        foreach (var (table, config) in Events)
        {
            Link($"{table}.openId", "open.config");
            Link($"{table}.unlockId", "unlockSystem.config");
            Link($"{table}.pack.cells.*.shopProductId", "shopProduct.config");
            if (config == null)
                continue;

            foreach (var (id, task) in config.task.tasks.Where(static entry => entry.Value is { type: 0 } or { count: <= 0 }))
                RefuseRow($"{table}.task.tasks", id, "it needs a known type and a count");
            foreach (var (id, pack) in config.pack.cells.Where(static entry => entry.Value is { limit: <= 0 } or { purchaseType: EventPackType.None }))
                RefuseRow($"{table}.pack.cells", id, "it needs a known type and a limit");
            foreach (var (id, _) in config.exchange.cells.Where(static entry => entry.Value.rewards is { count: > 1 } several && several.Any(IsKeepsake)))
                RefuseRow($"{table}.exchange.cells", id, "beside something that one has only once there is nothing else, or it could be had twice");
            foreach (var id in GainfulExchanges(config.exchange.cells.Values))
                RefuseRow($"{table}.exchange.cells", id, "with others it makes tickets out of nothing");
        }
    }

    private static bool IsKeepsake(SimpleRewardConfig reward) =>
        reward.rewardType is SimpleRewardType.Vanity or SimpleRewardType.Avatar or SimpleRewardType.Title;

    private void RefuseRow(string table, int id, string why)
    {
        foreach (var row in Tables.Rows(table).Where(row => row.Name == id.ToString()))
            Refuse(row.At, why);
    }

    /// <summary>Those of one resource for another that are part of a circle with a gain.</summary>
    private static IEnumerable<int> GainfulExchanges(IEnumerable<ExchangeCellConfig> cells)
    {
        var swaps = cells.Where(static cell => cell is { costs: { count: 1 }, rewards: { count: 1 } }
            && cell.rewards[0].rewardType == SimpleRewardType.Resource).ToList();
        return swaps.Where(first => MostBack(first.costs[0], first.rewards[0].rewardId, first.rewards[0].count, swaps.Count) > first.costs[0].count)
            .Select(static cell => cell.id);

        double MostBack(SimpleRewardConfig start, int resource, double amount, int steps) =>
            resource == start.rewardId ? amount
            : steps == 0 ? 0
            : swaps.Where(swap => swap.costs[0].rewardId == resource)
                .Select(swap => MostBack(start, swap.rewards[0].rewardId, amount * swap.rewards[0].count / swap.costs[0].count, steps - 1))
                .DefaultIfEmpty().Max();
    }
}
