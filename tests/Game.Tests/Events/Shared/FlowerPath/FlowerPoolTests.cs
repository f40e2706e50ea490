/*
 * Checks how a pool of prizes is emptied and refilled, for a fixed order and for a random one,
 * with pools parsed from small JSON texts. Draws change the pool, so each expected list goes on
 * from where the last one stopped. A limited prize has a count that is tied to the period of an
 * open window, and onOpenGetSucc tells whether that period is new to the pool.
 */
using Google.Protobuf;
using Messages;

namespace Game.Tests.Events;

/// <summary>The bags from which a flower path deals its prizes.</summary>
public sealed class FlowerPoolTests : GameTest
{
    private const int Day = 200;

    [Fact]
    public void A_limited_prize_stays_away_once_it_was_offered_and_comes_back_with_its_window()
    {
        var window = SamplePlayer.Mid.LoadHub().openDataRoot.getData(Day)!;
        window.reloadByModel(new OpenGetModel { Period = 3 });
        var pool = Pool($$"""{ "rule": "sequence", "pool": { "7": {}, "8": { "count": 2, "resetOpenId": {{Day}} } } }""");
        Assert.True(pool.onOpenGetSucc());
        // The second bag is begun with the last 7, so an 8 is still waiting in it when the pool is
        // saved.
        Assert.Equal([7, 8, 7], Draw(pool, 3));

        pool = Loaded(pool); // the rest of the bag is saved, too
        Assert.False(pool.onOpenGetSucc());
        // The waiting 8 comes first and is the second of the two allowed. The bags after it hold
        // only 7.
        Assert.Equal([8, 7, 7], Draw(pool, 3));

        window.reloadByModel(new OpenGetModel { Period = 4 });
        Assert.True(pool.onOpenGetSucc());
        Assert.Equal([7, 8, 7, 8, 7], Draw(pool, 5));
        // Both 8s were used up again, so the 8 that follows shows that a reset gives back the
        // limit as well as the bag.
        pool.reset();
        Assert.Equal([7, 8], Draw(pool, 2));
    }

    [Fact]
    public void A_bag_drawn_by_chance_deals_each_prize_once_before_it_is_filled_again()
    {
        SamplePlayer.Mid.LoadHub();
        var pool = Pool("""{ "rule": "random", "pool": { "1": {}, "2": {}, "3": {}, "4": { "count": 0 } } }""");
        var rounds = Enumerable.Range(0, 20).Select(_ => Draw(pool, 3)).ToList();

        // Three draws empty exactly one bag, so each round is some order of 1, 2 and 3. Prize 4
        // has a count of zero and never turns up.
        Assert.All(rounds, round => Assert.Equal([1, 2, 3], round.Order()));
        // Three prizes have six orders. If all are equally likely, 20 rounds show three or fewer
        // of them about once in 50,000 runs.
        Assert.True(rounds.DistinctBy(round => string.Join(' ', round)).Count() > 3);
        Assert.Equal(FlowerPoolData.Nothing, Pool("""{ "rule": "random", "pool": { "4": { "count": 0 } } }""").draw());
    }

    private static List<int> Draw(FlowerPoolData pool, int count) => [.. Enumerable.Range(0, count).Select(_ => pool.draw())];

    private static FlowerPoolData Pool(string json)
    {
        var config = JsonParser.Default.Parse<YLXXRewardPoolConfig>(json);
        config.reload(1);
        var pool = new FlowerPoolData();
        pool.reloadByConfig(config);
        return pool;
    }

    private static FlowerPoolData Loaded(FlowerPoolData pool)
    {
        // Goes through text and back, so the pool is loaded from parsed values and not from the
        // objects it saved. The config is not part of this and is handed over separately.
        var saved = JsonParse.DeserializeObject(JsonParse.SerializeObject(pool.toCacheData())) as Dictionary<string, object?>;
        var loaded = new FlowerPoolData();
        loaded.reloadByData(saved, pool.config);
        return loaded;
    }
}
