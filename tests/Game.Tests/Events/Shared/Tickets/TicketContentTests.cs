/*
 * Looks through the real numbers of each ticket event and collects what is wrong as lines of text,
 * so one failed run names all mistakes with their modules. Mistakes checks tasks, packs and
 * exchanges in turn, and then follows chains of exchanges in search of a gain.
 */
namespace Game.Tests.Events.Tickets;

/// <summary>What must hold in the numbers of every event with tickets.</summary>
public sealed class TicketContentTests : GameTest
{
    [Fact]
    public void Every_task_can_be_done_every_pack_runs_out_and_no_exchange_makes_tickets_out_of_nothing()
    {
        var hub = SamplePlayer.Mid.LoadHub();
        // Without this the check below would pass on an empty list.
        Assert.NotEmpty(hub.LiveEvents.WithTickets);
        Assert.Empty(hub.LiveEvents.WithTickets.SelectMany(data => Mistakes(data).Select(mistake => $"{data.module}: {mistake}")));
    }

    private static IEnumerable<string> Mistakes(ITicketEvent data)
    {
        var cells = data.exchangeData.cellList.ConvertAll(cell => cell.config);
        foreach (var task in data.taskData.All.Where(task => task.taskType == TaskType.None || task.target <= 0))
            yield return $"task {task.id} needs a known type and a count";
        // A limit of int.MaxValue means no limit at all, so such a pack would never run out.
        foreach (var pack in data.packData.cellList.Where(pack => pack.config is { purchaseType: EventPackType.None } or { limit: <= 0 or int.MaxValue }))
            yield return $"pack {pack.id} needs a known type and a limit";
        foreach (var cell in cells.Where(cell => cell.costs.Any(cost => !data.ExchangeTickets.Contains(cost.rewardId))))
            yield return $"exchange {cell.id} takes something else than the event's tickets";
        foreach (var cell in cells.Where(cell => cell.rewards.count > 1 && cell.rewards.Any(IsKeepsake)))
            yield return $"exchange {cell.id} has something beside a keepsake, so that it could be had twice";

        // A circle of exchanges, each of one kind of ticket for another.
        var swaps = cells.FindAll(cell => cell is { costs.count: 1, rewards.count: 1 } && cell.rewards[0].rewardType == SimpleRewardType.Resource);
        // Say 2 A buy 1 B and 1 B buys 3 A: from the first exchange 3 A come back for 2, which is
        // a gain. Getting back exactly what was paid is allowed.
        foreach (var first in swaps.Where(first => MostBack(first.costs[0].rewardId, first.rewards[0].rewardId, first.rewards[0].count, swaps.Count) > first.costs[0].count))
            yield return $"exchange {first.id} is part of a circle with a gain";

        // Tries each exchange that takes the ticket now held and returns the best amount of the
        // wanted one, or 0 if no way leads there. The steps end the search in circles that miss
        // the wanted ticket. Amounts may be fractions and limits are ignored, so the result is
        // never less than a player could really get.
        double MostBack(int wanted, int held, double amount, int steps) => held == wanted ? amount : steps == 0 ? 0 : swaps
            .Where(swap => swap.costs[0].rewardId == held)
            .Select(swap => MostBack(wanted, swap.rewards[0].rewardId, amount * swap.rewards[0].count / swap.costs[0].count, steps - 1))
            .DefaultIfEmpty().Max();
    }

    private static bool IsKeepsake(SimpleRewardConfig reward) =>
        reward.rewardType is SimpleRewardType.Vanity or SimpleRewardType.Avatar or SimpleRewardType.Title;
}
