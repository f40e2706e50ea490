/*
 * Tests the parts that ticket events share on a small event of its own, built from the JSON in
 * Shops and not from real content. Event makes a FairData, either new or from saved values, and
 * the tests then count, take, reset and save on its parts directly. The milestones are tested
 * apart from it, with a table of three single steps and two that repeat.
 */
namespace Game.Tests.Events.Tickets;

/// <summary>What all events with tickets share: tasks of one step, limits, and milestones without an end.</summary>
public sealed class TicketDataTests : GameTest
{
    /// <summary>
    /// Task 1 counts only chest 3 while task 2 names no chest. Exchange 6 has -1 for no limit, and
    /// the two resets differ, so that a daily reset can be told from a weekly one.
    /// </summary>
    const string Shops = """
        { "task": { "tasks": {
            "1": { "category": "day", "type": "CQBX", "count": 2, "chestId": [3], "desc": "[currCount] of [count]" },
            "2": { "category": "repeat", "type": "CQBX", "count": 1 } } },
          "exchange": { "categories": { "1": { "name": "a" }, "2": { "name": "b" } }, "cells": {
            "5": { "categoryId": 1, "maxExchangeCnt": 2, "reset": "day", "order": 9 }, "6": { "categoryId": 1, "maxExchangeCnt": -1 } } },
          "pack": { "cells": { "8": { "type": "free", "maxPurchaseCnt": 1, "reset": "sevenDay" }, "9": { "type": "iap", "shopProductId": 77 } } } }
        """;

    public TicketDataTests()
    {
        WithoutContent();
        EmptyTables.Load();
    }

    [Fact]
    public void A_daily_task_stops_at_its_target_and_begins_anew_while_one_for_good_counts_on()
    {
        var tasks = Event().taskData;
        tasks.taskList.ForEach(task =>
        {
            task.statCount(Chest(4));
            for (var i = 0; i < 3; i++)
                task.statCount(Chest(3));
        });

        // Task 1 ignores chest 4 and stops at 2 of the three chests that fit. Task 2 counts all
        // four, past its target of 1.
        Assert.Equal([(TaskStatus.Complete, 2), (TaskStatus.Complete, 4)], tasks.taskList.Select(task => (task.status, task.count)));
        // The two claims run in the order written: the first succeeds and the second finds the
        // task already claimed.
        Assert.Equal([true, false], [tasks.tasks[1].claim(), tasks.tasks[1].claim()]);
        tasks.reset();
        Assert.Equal([(TaskStatus.Unlock, 0), (TaskStatus.Complete, 4)], tasks.taskList.Select(task => (task.status, task.count)));
    }

    /// <summary>
    /// The full form keeps an object for each cell, even an untouched one. The bare form keeps only
    /// the used count by id, so 6 and 9 are missing from it.
    /// </summary>
    [Theory]
    [InlineData(false, """{"exchange":{"exchangeCellDataDic":{"5":{"id":5,"buyCount":2},"6":{"id":6}}},"pack":{"packsDataDic":{"8":{"id":8,"purchasedCount":1},"9":{"id":9}}}}""")]
    [InlineData(true, """{"exchange":{"5":2},"pack":{"8":1}}""")]
    public void Limits_are_saved_as_each_event_has_them_and_fill_up_by_day_or_week(bool isBare, string saved)
    {
        var before = Event(isBare);
        before.exchangeData.cells[5].take(2);
        before.packData.cells[8].take();
        var parts = before.toCacheData().Where(part => part.Key is "exchange" or "pack").ToDictionary();

        Assert.Equal(saved, JsonParse.SerializeObject(parts));
        var after = Event(isBare, parts);
        Assert.Equal([(0, false), (int.MaxValue, true)], after.exchangeData.cellList.Select(cell => (cell.remainCount, cell.canTake)));
        after.exchangeData.resetByType(EventResetType.Day);
        after.packData.resetByType(EventResetType.Day);
        // The day fills up the exchange but must leave the pack alone, which waits for its seven
        // days.
        Assert.Equal((2, 0), (after.exchangeData.cells[5].remainCount, after.packData.cells[8].remainCount));
        after.packData.resetByType(EventResetType.SevenDay);
        Assert.True(after.packData.cells[8].canTake);
        Assert.Equal(9, after.packData.getPackDataByShopProductId(77)?.id);
    }

    [Fact]
    public void The_exchange_calls_the_player_only_while_he_is_not_looking()
    {
        var exchange = Event().exchangeData;
        // While isSeen holds, setting the dot has no effect. It must be cleared before the dot can
        // be set, and reset then takes the dot away again.
        exchange.isSeen = true;
        exchange.showRedPoint = true;
        Assert.False(exchange.showRedPoint);
        exchange.isSeen = false;
        exchange.showRedPoint = true;
        exchange.reset();
        Assert.False(exchange.showRedPoint);
    }

    /// <summary>
    /// A row ends in "!" when it can be claimed, in "-" when it is not reached and in nothing once
    /// claimed. After 30 the repeated steps 5 and 10 count from the end of the last cycle: 35, 40,
    /// then 45, 50. The three single rows are always there, and beyond them rows go on to the first
    /// one not reached plus as many as ahead says. With 52 and ahead 1 that is 55 and 60.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 1, "10- 20- 30-")]
    [InlineData(25, 0, 1, "10! 20! 30- 35-")]
    [InlineData(25, 0, 0, "10! 20! 30-")]
    [InlineData(52, 3, 1, "10 20 30 35! 40! 45! 50! 55- 60-")]
    [InlineData(52, 3, 0, "10 20 30 35! 40! 45! 50! 55-")]
    public void Milestones_go_on_without_end(int total, int claimed, int ahead, string rows)
    {
        var loaded = new EndlessMilestones("total", "claimed", ahead);
        loaded.reloadByData(new() { ["total"] = total, ["claimed"] = claimed }, Milestones());
        // Reaches the same total by counting and not by loading, so rows must grow as far as they
        // would from a save.
        var grown = new EndlessMilestones("total", "claimed", ahead);
        grown.reloadByConfig(Milestones());
        grown.addCompletionCount(total);

        Assert.Equal(rows, Show(loaded));
        // Nothing was claimed on the grown one, so the "!" signs are left out of the comparison.
        // It has to come before the claim below, which changes the loaded rows.
        Assert.Equal(Show(loaded).Replace("!", ""), Show(grown).Replace("!", ""));
        // Each milestone holds one gem, so the count equals the number of "!" signs: 4 for a total
        // of 52 with 3 claimed. Below 10 nothing is due and the claim gives null.
        Assert.Equal(total < 10 ? null : rows.Count(sign => sign == '!'), loaded.claimAllCompletionReward()?.count);
        Assert.Null(loaded.claimAllCompletionReward());

        static string Show(EndlessMilestones row) => string.Join(' ', row.runtimeCompletionRewards.Select(one => one.requireCount + one.state switch { MilestoneState.Unclaimable => "-", MilestoneState.Claimable => "!", _ => "" }));
    }

    static TaskParameters Chest(int id) => new() { type = TaskType.CQBX, chestId = id };

    /// <summary>
    /// Makes a new table at each call, so the two rows of milestones in a test share none. The
    /// table is reloaded after parsing, before anyone reads it.
    /// </summary>
    static MilestoneTable Milestones()
    {
        const string Gem = "\"protoReward\": { \"reward\": { \"gem\": 1 } }";
        var table = Google.Protobuf.JsonParser.Default.Parse<YLXXLhjCompletionRewardConfig>($$"""
            { "singleRewards": [{ "requireCount": 10, {{Gem}} }, { "requireCount": 20, {{Gem}} }, { "requireCount": 30, {{Gem}} }],
              "repeatableRewards": [{ "requireCount": 5, {{Gem}} }, { "requireCount": 10, {{Gem}} }] }
            """);
        table.reload();
        return table;
    }

    /// <summary>
    /// The config is initialized before the data reads it, and the data before it is loaded.
    /// Without saved values the event starts as for a new player.
    /// </summary>
    static FairData Event(bool isBare = false, Dictionary<string, object?>? saved = null)
    {
        var config = new ScheduledEventConfig();
        config.initialize((Dictionary<string, object?>)JsonParse.DeserializeObject(Shops)!);
        var data = new FairData { IsBare = isBare };
        data.initialize();
        data.reloadData(saved, config);
        return data;
    }

    sealed class FairData : TicketEventData<ScheduledEventConfig>
    {
        /// <summary>
        /// Chooses in MakeExchange and MakePacks which classes hold the limits, and so in which
        /// form they are saved. It is set with the object, before initialize is called.
        /// </summary>
        public bool IsBare { get; init; }

        public override string module => "fair";
        public override string redPointKey => "Fair";
        public override int RunPeriod => 0;
        public override int resourceType => Resource.Gem;
        public override IReadOnlyList<int> ExchangeTickets => [];
        public override string StatActName => "fair";

        protected override EventExchangeData MakeExchange() => IsBare ? new WYHDExchangeData() : base.MakeExchange();
        protected override EventPackData MakePacks() => IsBare ? new WYHDPackData() : new SummerHDPackData();
    }
}
