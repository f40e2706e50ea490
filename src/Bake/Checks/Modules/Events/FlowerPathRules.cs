/*
 * Applies one set of checks to two events whose lotteries share a tree layout but name their stops
 * and modes differently. The private Check builds the paths from those names, links nodes to
 * reward pools, compares the locations with what the page shows, and then looks at the prizes of
 * each pool.
 */
namespace Bake.Checks;

/// <summary>A flower path has the stops and gifts that its page shows, in their order, and none of them can run out of prizes.</summary>
internal sealed class FlowerPathRules : ContentRules
{
    private const int Stops = 15, Gifts = 3;

    protected override void Check()
    {
        // The second argument is the prefix of the key for the stops, as in "lhjNodes"; the third
        // is a window preference that must exist.
        Check("ylxx.configs.1.lottery", "lhj", "singleLhj");
        Check("xmwc.configs.1.lottery", "mhj", "singleMhj");
    }

    private void Check(string lottery, string stop, string mode)
    {
        Need($"{lottery}.completionRewardConfig");
        foreach (var asked in (string[])[mode, "singleExitGift", "farExitGift"])
            Need($"{lottery}.windowDefaultHidePreferences.{asked}");

        var tree = $"{lottery}.treeConfig";
        var (stops, gifts) = ($"{tree}.{stop}Nodes", $"{tree}.exitGiftNodes");
        Link($"{stops}.*.rewardPoolIds.*", $"{tree}.rewardPools");
        Link($"{gifts}.*.rewardPoolIds.*", $"{tree}.rewardPools");
        // The condition ignores its element: it tests the list as a whole, and At only supplies
        // the place to refuse. The locations must be 1 to 15 in the order in which they are
        // written.
        foreach (var at in Tables.At(stops).Where(_ => !Locations(stops).SequenceEqual(Enumerable.Range(1, Stops))))
            Refuse(at, $"the page shows {Stops} stops, with the locations 1, 2, 3 …");
        // Unlike the stops, gifts may come in any order; there must be exactly three, none beyond
        // stop 15.
        foreach (var at in Tables.At(gifts).Where(_ => Locations(gifts) is not { Count: Gifts } places || places.Exists(static place => place > Stops)))
            Refuse(at, $"the page shows {Gifts} gifts along the path");

        foreach (var (id, pool) in Tables.Rows($"{tree}.rewardPools"))
        {
            // One prize without a count is enough for a pool to pass. TrueForAll also holds for an
            // empty list, so a pool without prizes is refused.
            if (Tables.At($"{tree}.rewardPools.{id}.pool.*").TrueForAll(static prize => prize.Fields.Any(static field => field.Key == "count")))
                Refuse(pool, "one of its prizes must be without a count, or a stop may stay empty");
        }
    }

    private List<int> Locations(string nodes) => Tables.At($"{nodes}.*.location").ConvertAll(static place => (int)place.AsDouble());
}
