/*
 * Tests the exchange, the store's offers, the gifts for packs and the strength of bosses in the
 * weekly boss event. Two tests enter the game in the event's week and act through the hub. The
 * store and the bosses need no player: Load builds their data from a few lines of JSON, so the
 * expected results can be worked out from the text in the test. The exchange mixes both ways, with
 * an offer of its own paid for from the player's points.
 */
namespace Game.Tests.Events;

/// <summary>The rules of the weekly boss event.</summary>
public sealed class WeekHDTests : GameTest
{
    private static WeekHDData Event => Hub.weekHDData3!;

    /// <summary>
    /// Asking for 3 when 2 remain gives 2 and charges 2 * 30 = 60. The price must follow what is
    /// given, not what is asked.
    /// </summary>
    [Theory]
    [InlineData(3, 1, 2, 30)]
    [InlineData(2, 3, 0, 60)]
    public void An_exchange_takes_no_more_than_there_are_and_lowers_them_by_that(int count, int asked, int left, int paid)
    {
        EnterInWeek(4);
        // Brings the points to exactly 1000, whatever the player started with.
        Event.addCount(1000 - Event.hdPoint);
        var offer = Load<WeekHDStoreRewardConfig, WeekHDStoreRewardData>($$"""{"reward": {"iron": 5}, "cost": 30, "count": {{count}}}""");
        offer.select();

        var given = Hub.claimWeekHDReward(offer, Event, asked);

        // 30 points buy 5 iron, so the iron is the price divided by 6: 60 points give 10.
        Assert.Equal((left, 1000 - paid, paid / 6), (offer.remainCount, Event.hdPoint, given[0].baseCount));
        while (!offer.reachMaxCount)
            Hub.claimWeekHDReward(offer, Event, 1);
        // A sold-out offer gives an empty list and not null.
        Assert.Empty(Hub.claimWeekHDReward(offer, Event, 1));
    }

    [Fact]
    public void Offers_follow_their_sequence_and_then_none_comes_again_before_all_others_have_come()
    {
        // The sequence fixes the first two refreshes, [3, 4] and then [5]. After it, two offers at
        // a time are drawn from the list of three.
        var store = Load<WeekHDStoreConfig, WeekHDStoreData>("""
            {"reward": {"1": {"cost": 1}, "2": {"cost": 1}, "3": {"cost": 1}, "4": {"cost": 1}, "5": {"cost": 1}},
            "item": {"1": {"list": [1, 2, 3], "count": 2, "type": "randomRemove", "sequence": [[3, 4], [5]]}}}
            """);
        int[] Refresh()
        {
            store.testRefresh();
            return [.. store.rewardList.Where(offer => offer.status == WeekHDRewardStatus.Unlock).Select(offer => offer.id)];
        }

        Assert.Equal([3, 4], Refresh());
        // Offer 4 comes from the sequence and is not in the list. It is reset by hand, so that the
        // next result shows just what that refresh unlocked; the same goes for 5 below.
        store.rewards[4].reset();
        Assert.Equal([5], Refresh());
        store.rewards[5].reset();
        var third = Refresh();
        var loaded = new WeekHDStoreData();
        loaded.reloadByData(store.toCacheData(), store.config);
        Assert.Equal(2, third.Length);
        // What has not come yet stays in the list and survives the save. If the third refresh gave
        // 1 and 3, the list holds 2, which is due before the others return.
        Assert.Equal([.. ((int[])[1, 2, 3]).Except(third)], loaded.items[1].list);
    }

    [Fact]
    public void Gifts_for_packs_come_once_in_a_run()
    {
        EnterInWeek(4);
        var rewards = Event.curRewardData!;
        // Four purchases, one id among them twice, have to raise the count to 3, which reaches the
        // first of the three gifts.
        foreach (var id in (int[])[2350, 2351, 1110, 2351])
            Hub.onBuyStoreItemSucc(Hub.storeDataRoot.getData(id)!, Hub.storeDataRoot.getData(id)!.cost);
        Assert.Equal((3, "1,0,0"), (rewards.totalCount, string.Join(",", rewards.stageList.Select(gift => (int)gift.status))));
        Assert.NotNull(Hub.claimWeekHDRewardStage(rewards.stageList[0]));
        Assert.Null(Hub.claimWeekHDRewardStage(rewards.stageList[0]));
        Assert.Null(Hub.claimWeekHDRewardStage(rewards.stageList[1]));

        // After six weeks the event comes again. The count, the gifts and the points start anew,
        // and the store's places must be filled.
        Skip(TimeSpan.FromDays(42));
        TurnCalendar();

        Assert.Equal((0, WeekHDRewardStageStatus.Lock, 0), (rewards.totalCount, rewards.stageList[0].status, Event.hdPoint));
        Assert.All(rewards.itemList, place => Assert.NotEqual(0, place.store));
    }

    [Theory]
    [InlineData(40, 3, 7)] // the last band that he has passed
    [InlineData(20, 1, 1)] // the search ends at the first one that is ahead of him
    [InlineData(20, 99, null)]
    public void Bosses_are_as_strong_as_the_road_and_their_place_ask(int maxStage, int boss, int? health)
    {
        // The bands stand out of order on purpose: 0, 30, 10. Stage 40 passes all three, so the
        // last one listed counts and boss 3 gets health 7. Stage 20 stops at 30 and keeps the
        // first band, though 10 would fit as well. For boss 99 there is no entry, and the result
        // is null.
        var data = Load<WeekHDConfig, WeekHDData>("""
            {"cycle": {"stage": {"list": [1]}}, "stage": {"1": {"chapter": [3, 1, 2]}}, "difficulty": [
            {"startWave": 0, "list": [{"startWave": 1, "health": 1}]}, {"startWave": 30, "list": [{"startWave": 1, "health": 5}]},
            {"startWave": 10, "list": [{"startWave": 1, "health": 6}, {"startWave": 3, "health": 7}]}]}
            """, """{"cycle": {"stage": {"cId": 1}}}""");

        Assert.Equal(health, data.getDifficultyConfig(maxStage, boss)?.health);
    }

    /// <summary>
    /// Builds a config from JSON and lets new data load from it. Without a save the data gets null,
    /// which stands for a player who starts fresh.
    /// </summary>
    private static TData Load<TConfig, TData>(string json, string? saved = null)
        where TConfig : NSConfigObject, new() where TData : UnitSimpleData<TConfig>, new()
    {
        var config = new TConfig();
        config.initialize(JsonParse.DeserializeObject<Dictionary<string, object?>>(json));
        var data = new TData();
        data.reloadData(saved == null ? null : JsonParse.DeserializeObject<Dictionary<string, object?>>(saved), config);
        return data;
    }
}
