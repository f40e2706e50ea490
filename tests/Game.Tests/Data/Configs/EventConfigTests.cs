/*
 * Checks what the reload step of the event configurations adds to the parsed messages: ids from
 * map keys, links between entries, sorted lists, defaults for missing fields and reward lists.
 * Read turns JSON into a message, a test calls reload where the derived data is needed, and Show
 * turns a reward list into short text for comparison. Mistakes in a configuration are collected as
 * errors and read with TakeErrors.
 */
using Google.Protobuf;

namespace Game.Tests.Data.Configs;

/// <summary>What the events' configuration makes of its messages once they are read.</summary>
public sealed class EventConfigTests : GameTest
{
    /// <summary>
    /// Shared by three tests and read as two message types. The values include traps: an id of 9
    /// under the key 1, an unknown task type, pools and categories named out of order, and fields
    /// left out beside fields set to 0.
    /// </summary>
    const string Lottery = """
        { "configs": { "1": {
          "id": 9, "appearance": { "taskTitle": "chores" },
          "lottery": {
            "treeConfig": {
              "rewardPools": {
                "3": { "rule": "sequence", "pool": { "4": { "protoReward": { "reward": { "gem": 5 } }, "name": "five" }, "5": { "count": 2 } } },
                "6": { "rule": "random" } },
              "lhjNodes": [{ "type": "lhj", "rewardPoolIds": [6, 3] }, { "type": "lhj" }],
              "exitGiftNodes": [{ "type": "exitGift", "rewardPoolIds": [3] }] },
            "completionRewardConfig": {
              "singleRewards": [{ "requireCount": 10, "protoReward": { "reward": { "gold": 7 } } }], "repeatableRewards": [{ "requireCount": 3 }] } },
          "task": {
            "tasks": { "8": { "type": "CQBX", "calculation": "max", "reward": { "gem": 1 } }, "9": { "type": "unheard of" } },
            "luckyBoxReward": { "luckyBox7": { "type": "gold" } } },
          "exchange": {
            "cells": {
              "1": { "categoryId": 2, "order": 5, "reset": "sevenDay", "cost": { "gem": 3 } },
              "2": { "categoryId": 2, "order": 1, "maxExchangeCnt": 0 },
              "3": { "categoryId": 1, "order": 3 } },
            "categories": { "1": {}, "2": {} }, "page": { "1": { "categories": [2, 1] } } },
          "pack": { "cells": { "7": { "type": "ads", "reset": "day" }, "2": { "type": "iap", "reward": { "gem": 60 } } } } } } }
        """;

    /// <summary>
    /// Runs before each test, so that rewards and links are resolved without the game's own
    /// content.
    /// </summary>
    public EventConfigTests()
    {
        WithoutContent();
        EmptyTables.Load();
    }

    /// <summary>
    /// Ids come from the map key, so the stored 9 gives way to 1, and nodes are numbered from 1
    /// within each list. The pools of a node keep the order 6, 3 in which it names them. A missing
    /// count becomes -1, and a missing display counts as true.
    /// </summary>
    [Fact]
    public void The_path_of_a_lottery_knows_its_pools_and_milestones()
    {
        var root = Read<YLXXConfigRoot>(Lottery);
        root.reload();
        var (config, tree) = (root.configs[1], root.configs[1].Lottery.TreeConfig);

        Assert.Equal((1, true, "chores"), (config.id, config.display, config.appearance.titleDict!["task"]));
        Assert.Equal([1, 2, 1], tree.LhjNodes.Concat(tree.ExitGiftNodes).Select(node => node.id));
        Assert.Equal([(6, false), (3, true)], tree.LhjNodes[0].rewardPools.Select(pool => (pool.id, pool.isSequenceDraw)));
        // The name of the pool entry is passed on to its reward; the second entry has no reward,
        // so there is no name to read.
        Assert.Equal([(4, -1, "five"), (5, 2, null)], tree.RewardPools[3].Pool.Values.Select(one => (one.id, one.count, one.reward.FirstOrDefault()?.rewardName)));
        var milestones = config.Lottery.CompletionRewardConfig;
        Assert.Equal("1/1=7", Show(milestones.SingleRewards[0].makeSingleReward().reward));
        // A repeatable reward counts on from the number given: 10 reached and 3 more make 13.
        Assert.Equal(13, milestones.RepeatableRewards[0].makeRepeatableReward(10).requireCount);
    }

    /// <summary>
    /// Both types must keep the same field numbers, since the bytes of one are parsed as the other.
    /// </summary>
    [Fact]
    public void The_twin_lottery_reads_the_same_bytes_and_lays_out_tasks_and_shops()
    {
        var root = XMWCConfigRoot.Parser.ParseFrom(Read<YLXXConfigRoot>(Lottery).ToByteArray());
        root.reload();
        var config = root.configs[1];

        // The lucky box is added behind each task's own reward, so task 9, which has none, still
        // gets 23/7=1. An unknown type becomes None, and a missing calculation becomes Add.
        Assert.Equal(
            [(8, TaskType.CQBX, Cal.Max, "1/2=1 23/7=1"), (9, TaskType.None, Cal.Add, "23/7=1")],
            config.Task.tasks.Values.Select(task => (task.id, task.type, task.cal, Show(task.reward))));
        // The page decides the order of the categories, 2 before 1, and within a category the
        // cells are sorted by order, so cell 2 comes before cell 1. An explicit limit of 0 stays
        // 0, while a missing one becomes int.MaxValue.
        Assert.Equal(
            [(2, 0, EventResetType.None, ""), (1, int.MaxValue, EventResetType.SevenDay, "1/2=3"), (3, int.MaxValue, EventResetType.None, "")],
            config.exchange.pages[0].Categories.SelectMany(category => category.Cells)
                .Select(cell => (cell.id, cell.limit, cell.resetType, Show(cell.costs))));
        // Packs are not sorted by id: 7 stays before 2, as written.
        Assert.Equal(
            [(7, EventPackType.Ads, EventResetType.Day, ""), (2, EventPackType.IAP, EventResetType.None, "1/2=60")],
            config.pack.cells.Values.Select(pack => (pack.id, pack.purchaseType, pack.resetType, Show(pack.rewards))));
    }

    /// <summary>
    /// Each row spoils one place in the text, and each replaced piece occurs there only once. The
    /// mistake gives exactly one error, and the packs, which have nothing to do with it, are still
    /// read. Rule names depend on case: "Random" is refused where "random" is known.
    /// </summary>
    [Theory]
    [InlineData("\"random\"", "\"Random\"", "YLXXLotteryConfig: Invalid pool rule: Random")]
    [InlineData("[6, 3]", "[6, 33]", "There is no YLXXRewardPoolConfig 33.")]
    [InlineData("[2, 1]", "[2, 11]", "There is no YLXXExchangeCategoryConfig 11.")]
    public void A_mistake_in_a_lottery_is_told_and_the_rest_is_read(string right, string wrong, string told)
    {
        var root = Read<YLXXConfigRoot>(Lottery.Replace(right, wrong));
        root.reload();

        Assert.Equal([told], TakeErrors());
        Assert.Equal(2, root.configs[1].pack.cells.Count);
    }

    /// <summary>
    /// A quality of 0 that is written down stays 0, while a missing one becomes -1 and so remains
    /// distinct from it.
    /// </summary>
    [Fact]
    public void A_task_of_the_trial_event_takes_any_quality_unless_it_names_one()
    {
        var root = Read<XTJTrialConfigRoot>("""
            { "configs": { "1": { "display": false, "task": {
              "qualificationTasks": { "5": { "name": "first", "reward": { "gem": 2 } } },
              "dailyTasks": { "1": { "quality": 0, "stage": 4 }, "2": {} },
              "stage": { "4": {}, "0": {} },
              "stageReward": { "repeatRewards": [{ "requireCount": 1, "reward": { "gold": 3 } }] } } } } }
            """);
        root.reload();
        var task = root.configs[1].task;

        Assert.False(root.configs[1].display);
        Assert.Equal((5, -1, "first"), (task.qualificationTasks[5].id, task.qualificationTasks[5].Quality, task.qualificationTasks[5].reward[0].rewardName));
        // The table of stages has an entry 0 on purpose: a task without a stage must get null and
        // not be linked to that entry by the default number.
        Assert.Equal([(0, 4), (-1, null)], task.dailyTasks.Values.Select(daily => (daily.Quality, daily.stageConfig?.Id)));
        Assert.Equal("1/1=3", Show(task.StageReward.RepeatRewards[0].reward));
    }

    /// <summary>
    /// Both ends of a band belong to it, so place 4 fits 1 to 4 as well as 4 to 10, and the first
    /// in the list wins. Place 11 fits none and gives null. The bands of the week are separate and
    /// end at 3.
    /// </summary>
    [Theory]
    [InlineData(1, "1/2=50", 200, "1/1=9")]
    [InlineData(4, "1/2=50", 200, null)]
    [InlineData(10, "1/2=5", 6, null)]
    [InlineData(11, null, 0, null)]
    public void A_place_in_a_race_gets_the_first_band_that_holds_it(int place, string? gems, double most, string? ofTheWeek)
    {
        var root = Read<RaceHDConfigRoot>("""
            { "config": { "2": {
              "rank": [
                { "beginLevel": 1, "endLevel": 4, "reward": [{ "min": 100, "max": 200, "weight": 1 }, { "min": 50, "max": 60, "weight": 3 }] },
                { "beginLevel": 4, "endLevel": 10, "reward": [{ "min": 5, "max": 6 }] }],
              "weekReward": { "1": { "reward": [{ "beginLevel": 1, "endLevel": 3, "reward": { "gold": 9 } }] } } } } }
            """);
        root.reload();
        var race = root.getConfig(2)!;
        var band = race.getRankConfig(place);

        // The band shows the smallest minimum as its reward, 50 out of 100 and 50, and the largest
        // maximum as its maxCount, 200 out of 200 and 60.
        Assert.Equal(
            (gems, most, ofTheWeek), (Show(band?.rewards), band?.maxCount ?? 0, Show(race.WeekReward[1].getRewardConfig(place)?.reward)));
        Assert.Equal([1, 3], race.rank[0].Reward.Select(range => range.weight));
    }

    /// <summary>
    /// Groups are sorted by ticket count, so group 2 with 3 tickets comes before group 1 with 9.
    /// Only group 2 has rewards, so reading the first group's reward below would fail in the
    /// written order.
    /// </summary>
    [Fact]
    public void Passes_and_hubs_are_put_in_order_and_get_their_rewards()
    {
        const string Gems = """{ "reward": { "gem": 4 } }""";
        var pass = Read<TrialBonusConfigRoot>($$"""
            { "rewardConfigGroups": { "1": { "trialTicketCount": 9 }, "2": { "trialTicketCount": 3, "rewardConfigs": [{ "reward": {{Gems}} }] } } }
            """);
        var hub = Read<TreasureHubConfigRoot>($$"""
            { "treasureEntryConfigs": { "1": { "order": 2 }, "2": { "order": 1 } },
              "accumulatedRewardConfig": { "accRewardConfigs": [{ "id": 7, "reward": {{Gems}} }] } }
            """);
        // The empty first step keeps its place in the list, so the gems are found at index 1.
        var steps = Read<EquipmentBonusConfigRoot>($$"""{ "bonusConfigs": [{ "rewardConfigs": [{}, {{Gems}}] }] }""");
        var calendar = Read<LoginBonusConfigRoot>($$"""{ "configs": { "1": { "dayConfigs": { "3": { "rewardInEachRewardType": { "free": {{Gems}} } } } } } }""");
        var packs = Read<JXHLConfigRoot>("""{ "items": { "6": { "type": "free", "reward": { "gem": 4 } } } }""");
        pass.reload();
        hub.reload();
        steps.reload();
        calendar.reload();
        packs.reload();

        Assert.Equal([1, 2], hub.treasureEntryConfigList.Select(entry => entry.Order));
        var (bought, day) = (hub.accumulatedRewardConfigGroup.accRewardConfigList[0], calendar.Configs[1].DayConfigs[3]);
        // The purchase keeps the id written in its entry, 7, while the day and the pack take
        // theirs from the map key.
        Assert.Equal((7, 3, 6), (bought.id, day.id, packs.configs[6].id));
        Assert.All(
        [
            pass.orderedRewardConfigGroups[0].RewardConfigs[0].reward, bought.reward, steps.BonusConfigs[0].simpleRewardConfigs[1],
            day.rewardsInEachType[LoginBonusConfigRoot.FreeRewardType], packs.configs[6].reward,
        ], list => Assert.Equal("1/2=4", Show(list)));
    }

    /// <summary>
    /// Id 2 finds the second gift. Ids 0 and 3 lie just outside the list of two, and an unknown or
    /// null theme has no list; these give null instead of an exception. The lookup works without a
    /// reload.
    /// </summary>
    [Theory]
    [InlineData("tea", 2, "1/1=2")]
    [InlineData("tea", 0, null)]
    [InlineData("tea", 3, null)]
    [InlineData("wine", 1, null)]
    [InlineData(null, 1, null)]
    public void The_gifts_of_a_chain_are_counted_from_one(string? theme, int id, string? gift)
    {
        var root = Read<ChainedGiftHD2ConfigRoot>("""{ "roundConfigs": { "tea": { "rewardConfigs": [{}, { "rewards": { "gold": 2 } }] } } }""");

        Assert.Equal(gift, Show(root.getRewardConfig(theme, id)?.getRewardListConfig()));
    }

    /// <summary>
    /// The two ways of loading must end in equal objects: the message needs a reload after parsing,
    /// the dictionary goes through initialize alone. An empty package name that is given stays
    /// empty, a missing taskNodeType becomes 1, and a title that is not given falls back to the
    /// localized one.
    /// </summary>
    [Fact]
    public void An_event_looks_the_same_whether_it_comes_as_a_message_or_as_text()
    {
        var message = Read<HDAppearanceConfig>("""{ "bannerBg": 3, "packageName": "", "rouletteNodeType": 2, "diceTitle": "dice" }""");
        message.reload();
        var text = new HDAppearanceConfig();
        text.initialize(
            new Dictionary<string, object?> { ["bannerBg"] = 3, ["packageName"] = "", ["rouletteNodeType"] = 2, ["diceTitle"] = "dice" });

        Assert.Equal(message, text);
        Assert.Equal(("", 1, 2, "ui://HDCommonUI/Banner3"), (text.packageName, text.taskNodeType, text.rouletteNodeType, text.bannerUrl));
        Assert.Equal(("dice", LocalizedUtils.StringForKey("购买礼包")), (text.titleDict!["dice"], text.titleDict["store"]));
    }

    /// <summary>
    /// Only parses; whoever needs ids, links or reward lists has to call reload afterwards.
    /// </summary>
    static T Read<T>(string json) where T : IMessage, new() => JsonParser.Default.Parse<T>(json);

    /// <summary>
    /// Writes each reward as type/id=count, so five gems become 1/2=5. Null stays null, which keeps
    /// a missing list apart from an empty one, shown as an empty string.
    /// </summary>
    static string? Show(SimpleRewardListConfig? list) =>
        list == null ? null : string.Join(' ', list.Select(one => $"{one.rewardType}/{one.rewardId}={one.count}"));
}
