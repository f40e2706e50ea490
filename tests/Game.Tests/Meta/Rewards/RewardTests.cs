/*
 * Checks rewards as data: how keys and lists are read, added up and compared, and what the player
 * finally gets. The tables are empty, and a test that needs an entry loads it before the hub is
 * preloaded. List reads a reward from JSON, and Show writes it as type/id=count, so that 10 gold
 * are 1/1=10. The expected strings thus fix order and amounts at once.
 */
namespace Game.Tests.Meta;

public sealed class RewardTests : GameTest
{
    public RewardTests()
    {
        WithoutContent();
        EmptyTables.Load();
    }

    /// <summary>
    /// Without a fourth value the key must be saved as it was read, and an empty one means that no
    /// key is saved. Case matters: stagegold is no reward, stageGold is. A name such as
    /// getTrialEnergy is saved in its numbered form, and an ability without a number gets -1.
    /// </summary>
    [Theory]
    [InlineData("equipmentTryUse5", SimpleRewardType.EquipmentTryUse, 5, "")]
    [InlineData("equipmentChip5", SimpleRewardType.EquipmentChip, 5)]
    [InlineData("equipment5", SimpleRewardType.Equipment, 5)]
    [InlineData("getProp3", SimpleRewardType.GetProp, 3)]
    [InlineData("weaponExpJuan", SimpleRewardType.Resource, Resource.WeaponExpJuan)]
    [InlineData("weaponExp3", SimpleRewardType.WeaponExp, 3)]
    [InlineData("ability", SimpleRewardType.Ability, -1)]
    [InlineData("ability7", SimpleRewardType.Ability, 7)]
    [InlineData("stageGold", SimpleRewardType.StageResource, Resource.Gold, "")]
    [InlineData("segmentQ0WChip", SimpleRewardType.SegmentResource, Resource.Q0WChip, "")]
    [InlineData("stagegold", SimpleRewardType.None, 0, "")]
    [InlineData("getTrialEnergy", SimpleRewardType.GetResource, Resource.GetTrialEnergy, "getResource107")]
    [InlineData("getResource107", SimpleRewardType.GetResource, Resource.GetTrialEnergy)]
    public void A_key_names_a_reward(string key, int type, int id, string? saved = null)
    {
        var reward = new SimpleRewardConfig(key, null);
        Assert.Equal((type, id, saved ?? key), (reward.rewardType, reward.rewardId, reward.toCacheData().Key));
    }

    [Fact]
    public void A_key_without_its_number_is_a_mistake() =>
        Assert.True(BadValue.Caused(Assert.ThrowsAny<Exception>(() => new SimpleRewardConfig("equipment", null))));

    /// <summary>
    /// An object comes out ordered by type and id, gold before gems, and an unknown key is dropped.
    /// An array keeps the order in which it was written.
    /// </summary>
    [Theory]
    [InlineData("""{"gem":5,"equipment3":1,"gold":10,"nothing":4}""", "1/1=10 1/2=5 2/3=1")]
    [InlineData("""[{"gem":5},{"equipment3":1},{"gold":10}]""", "1/2=5 2/3=1 1/1=10")]
    [InlineData("""{"luckyBox2":{"type":"gem","count":2},"gold":3}""", "1/1=3 23/2=2")]
    public void A_list_of_rewards_is_read_in_all_its_forms(string json, string expected) => Assert.Equal(expected, Show(List(json)));

    /// <summary>
    /// Entries are tip type/key=count. Resources are added up in any case, equipment just on
    /// request. The tip type makes order matter: a plain entry takes in a later one of type 1 (5 +
    /// 10 = 15), but after one of type 1 the plain gold stays apart.
    /// </summary>
    [Theory]
    [InlineData("0/gold=10 0/equipment4=1 0/gold=5 0/equipment4=1", false, "1/1=15 2/4=1 2/4=1")]
    [InlineData("0/gold=10 0/equipment4=1 0/gold=5 0/equipment4=1", true, "1/1=15 2/4=2")]
    [InlineData("1/gold=10 1/gem=3 0/gold=5", false, "1/1=10 1/2=3 1/1=5")]
    [InlineData("0/gold=5 1/gold=10", false, "1/1=15")]
    public void The_same_is_added_up(string entries, bool equipment, string expected)
    {
        var list = new SimpleRewardListConfig();
        foreach (var parts in entries.Split(' ').Select(entry => entry.Split('/', '=')))
            list.add(new SimpleRewardConfig(parts[1], null) { tipType = (RewardTipType)int.Parse(parts[0]), count = int.Parse(parts[2]) });
        list.merge(equipment);
        Assert.Equal(expected, Show(list));
    }

    [Fact]
    public void Extras_lie_on_top_of_the_amount()
    {
        var reward = List("""{"gold":100,"stagegold":[{"lv":0,"cnt":1},{"lv":10,"cnt":2}]}""")[0];
        // At 5 the step with cnt 1 holds and adds nothing. At 11 cnt is 2, which makes 200, and
        // the 20 for vip bring 220, while the base stays 100.
        reward.updateFinalCountByStage(5);
        Assert.Equal(100, reward.count);
        reward.updateFinalCountByStage(11);
        reward.addExtraCount("vip", 20, new SimpleRewardSource { type = SimpleRewardSourceType.Vip });
        Assert.Equal((100, 220), (reward.baseCount, reward.count));

        // Twice and once more is three times all: base 300, count 660, vip 60. The sum has a
        // source from each side, and the operand itself must stay unchanged.
        var more = reward * 2 + reward;
        Assert.Equal((300, 660, 60, 2), (more.baseCount, more.count, more.extraCounts["vip"], more.sources!.Count));
        Assert.Equal((220, 1), (reward.count, reward.sources!.Count));
        // Setting the count replaces the base alone. The extras of 100 and 20 stay, so 1 becomes
        // 121.
        reward.count = 1;
        Assert.Equal(121, reward.count);
    }

    [Fact]
    public void Lists_can_be_compared_spread_and_sorted()
    {
        // 10 - 4 leaves 6 gold, the equal gems vanish, and honor, which just the other list has,
        // does not turn into a loss.
        Assert.Equal("1/1=6", Show(List("""{"gold":10,"gem":5}""").getDeltaReward(List("""{"gold":4,"gem":5,"honor":1}"""))));
        var list = List("""[{"gem":1},{"chest7":2.5},{"gold":3}]""");
        // 2.5 chests become three single ones, while resources stay whole.
        Assert.Equal("1/2=1 6/7=1 6/7=1 6/7=1 1/1=3", Show(list.spread()));
        // The chest goes behind the resources, and the gold, which came after the gems, now stands
        // before them.
        list.moveToFirst(SimpleRewardType.Resource);
        Assert.Equal("1/1=3 1/2=1 6/7=2.5", Show(list));
        Assert.Empty(list * 0);
        // Resources are multiplied by the first number and raised by the second: 3 * 5 + 6 = 21
        // and 1 * 5 + 6 = 11. The chest keeps its count.
        Assert.Equal("1/1=21 1/2=11 6/7=2.5", Show(list.getByRate(5, 6)));
    }

    [Fact]
    public void Following_lists_keep_their_places()
    {
        var list = List("""{"gold":1}""");
        // Two empty lists follow the first, so the chain has three places and the other list
        // brings four.
        list.extraReward = new SimpleRewardListConfig { rewardCategory = ExtraRewardCategory.Mind, extraReward = new() { rewardCategory = ExtraRewardCategory.Guarantee } };
        var other = List("""{"gem":1}""");
        other.extraReward = List("""{"gem":2}""");
        other.extraReward.extraReward = List("""{"gem":3}""");
        other.extraReward.extraReward.extraReward = List("""{"gem":4}""");
        // The chains are joined place by place and not by category: 2 gems go to Mind, 3 to
        // Guarantee, and the 4 that find no place are appended at the end.
        list.addWithExtraReward(other);
        Assert.Equal(
            ("1/1=1 1/2=1", "1/2=3", "1/2=4"), (Show(list), Show(list.getExtraRewardByCategory(ExtraRewardCategory.Guarantee)!), Show(list.getFinalExtraReward())));
    }

    [Fact]
    public void The_player_gets_what_a_list_comes_to()
    {
        var hub = new EducationData();
        EmptyTables.Load(ChapterDataHandler.Instance, """{"config":{"1":{}}}""");
        hub.preload();
        // The stage must be set before the list is instantiated, as stage and segment rewards are
        // worked out from it.
        hub.chapterData!.updateParams(9);
        var raw = List("""{"gold":1,"stageGold":2,"segmentGem":3,"equipment8":2,"book4":1,"bucket1":1,"luckyBox1":{"type":"iron","stage":[{"lv":0,"cnt":7}]}}""");
        raw.extraReward = List("""{"honor":6}""");
        var reward = hub.instantiateReward(raw);
        // Gold is 1 plus the 20 that stageGold comes to here, segmentGem gives 3 * 50 gems, and
        // the box opens into its 7 iron. The two pieces of equipment are split, and book and
        // bucket leave no entry.
        Assert.Equal("1/1=21 1/2=150 1/7=7 2/8=1 2/8=1", Show(reward));
        hub.claimReward(reward, RewardChannel.Task);
        // The 6 honor come from the following list, which Show leaves out but the claim pays.
        Assert.Equal(
            [21, 150, 7, 6], new[] { Resource.Gold, Resource.Gem, Resource.Iron, Resource.Honor }.Select(hub.resourceCount));
        Assert.Equal(["找不到id为8的装备", "找不到id为8的装备"], TakeErrors()); // the tables are empty
    }

    [Fact]
    public void A_shared_box_holds_as_much_as_the_reward_says_however_it_was_added_up()
    {
        LuckyBoxDataHandler.Instance.Use(JsonParse.DeserializeObject("""{"config":{"10":{"type":"iron","stage":[{"lv":0,"cnt":7},{"lv":9,"cnt":20}]}}}""")!);
        var hub = new EducationData();
        EmptyTables.Load(ChapterDataHandler.Instance, """{"config":{"1":{}}}""");
        hub.preload();
        // One part has a count of 1.5, the other is doubled by the operator. Merged they must hold
        // 1.5 + 2 * 2 = 5.5 shares.
        SimpleRewardListConfig raw = [.. List("""{"luckyBox10":1.5}"""), .. List("""{"luckyBox10":2}""") * 2];
        raw.merge();
        Assert.Equal("23/10=5.5", Show(raw));
        // 5.5 shares of 7 iron are 38.5. At stage 10 the next step holds, and the same list gives
        // 5.5 * 20 = 110.
        Assert.Equal("1/7=38.5", Show(hub.instantiateReward(raw)));
        hub.chapterData!.updateParams(10);
        Assert.Equal((110, "1/7=110"), (raw[0].luckyBox!.getCount(10), Show(hub.instantiateReward(raw))));
    }

    /// <summary>
    /// The factor is 50 up to stage 99, 100 at stage 100 and 700 at stage 4000. A stage below zero
    /// counts like the first ones.
    /// </summary>
    [Theory]
    [InlineData(2, 99, 100)]
    [InlineData(2, 100, 200)]
    [InlineData(2, 4000, 1400)]
    [InlineData(2, -1, 100)]
    public void Some_rewards_grow_with_every_few_hundred_stages(double count, int stage, double expected) =>
        Assert.Equal(expected, SegmentReward.GetFinalRewardCount(count, stage));

    [Fact]
    public void A_channel_keeps_its_saved_form()
    {
        var saved = new RewardChannel(RewardChannel.Mail).toCacheData();
        // Id and order are not set, so they are not saved, and both read back as -1.
        Assert.Equal(["ch", "tm"], saved.Keys.Order());
        Assert.Equal(("mil", -1, -1), (new RewardChannel(saved).channel, new RewardChannel(saved).id, new RewardChannel(saved).iapOrderId));
        // A channel without a name is shown as unknown, with its code in brackets.
        Assert.Equal("未知渠道(rse)", RewardChannel.GetChannelName(RewardChannel.ResetEquipment));
    }

    /// <summary>
    /// An array is wrapped in an object for parsing and then taken out again, so both forms reach
    /// the same constructor.
    /// </summary>
    private static SimpleRewardListConfig List(string json) =>
        new(json[0] == '[' ? JsonParse.DeserializeObject($"{{\"list\":{json}}}")!["list"] : JsonParse.DeserializeObject(json));

    /// <summary>
    /// Just the list itself is written, without the lists that follow it in extraReward.
    /// </summary>
    private static string Show(SimpleRewardListConfig list) =>
        string.Join(' ', list.Select(one => $"{one.rewardType}/{one.rewardId}={ObjectConvert.toString(one.count, "")}"));
}
