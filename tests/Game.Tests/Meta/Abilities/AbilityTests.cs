/*
 * Drives the abilities of a private EducationData through learning, raising, resetting, unlocking
 * by chapter, saving and describing. The constructor loads a table of three abilities, and each
 * test acts through the hub or directly on the AbilityData it holds. Expected costs, levels and
 * texts are worked out from that small table, so a change to its numbers changes the results in
 * several tests.
 */
namespace Game.Tests.Meta;

/// <summary>What the hero takes on in runs with choices.</summary>
public sealed class AbilityTests : GameTest
{
    /// <summary>
    /// Shared by abilities 1 and 2. The extra costs add up: the steps from level 1 cost 100, 110
    /// and 130. The rate grows by 0.05 and the count by 1 with each level.
    /// </summary>
    private const string Levels = """
        "upgrade":{"effect":{"maxLevel":5,"cost":{"base":100,"extra":[10,20]},"rate":{"base":0.15,"extra":0.05},"count":{"base":3,"extra":1}}}
        """;

    private readonly EducationData hub = new();

    /// <summary>
    /// The tables and the module list come before preload, because the hub's abilities are built
    /// from them. In the JSON the closing braces are kept apart by spaces, since two together would
    /// end an interpolation in this kind of string.
    /// </summary>
    public AbilityTests()
    {
        WithoutContent();
        EmptyTables.Load();
        EmptyTables.Load(AbilityDataHandler.Instance, $$"""
            {"config":{"1":{"desc":"[rate] [count] [nextLjCount] [critDamageRate] [arate] [atime]","arate":0.3,"atime":1.5,"gainCost":40,{{Levels}} },
                "2":{"unlockChapter":4,"selectCount":1,{{Levels}} },"3":{"unlockChapter":5,"upgrade":{"effect":{"maxLevel":1} } } } }
            """);
        ModuleManager.Instance.ReadConfig("""{"config":[{"class":"AbilityDataHandler","module":"ability","tableName":"ability"}]}"""u8.ToArray());
        hub.preload();
    }

    private AbilityData First => hub.abilityDataRoot.getData(1)!;

    [Fact]
    public void It_is_learned_raised_and_paid_back()
    {
        // The second gainAbility must add no news and leave the level alone, so the list holds a
        // single "gain".
        var news = new List<string>();
        hub.gainAbilityAction += _ => news.Add("gain");
        hub.upgradeAbilityAction += ability => news.Add($"level {ability.level}");
        Assert.Equal(40, First.cost);
        hub.gainAbility(First);
        hub.gainAbility(First);
        Assert.Equal(100, First.cost);
        Assert.Empty(hub.getAbilityResetReward());

        // Three steps lead from level 1 to 4, and the reward returns their price, 100 + 110 + 130
        // = 340, without the 40 paid for learning.
        hub.upgradeAbility(First, 3);
        hub.upgradeAbility(hub.abilityDataRoot.getData(2)!); // not learned, so not paid back
        var focus = Assert.Single(hub.getAbilityResetReward());
        Assert.Equal((Resource.Focus, 100 + 110 + 130.0), (focus.rewardId, focus.count));

        // Five more steps from level 4 stop at the maximum of 5, and the next call raises nothing,
        // so only "level 5" is added to the news.
        hub.upgradeAbility(First, 5);
        hub.upgradeAbility(First);
        Assert.Equal(AbilityStatus.MaxLevel, First.status);
        Assert.Equal(["gain", "level 4", "level 2", "level 5"], news);
        hub.resetAbility(First);
        Assert.Equal((AbilityStatus.Unlock, 1, 0.0), (First.status, First.level, First.getCostToLevel()));
    }

    [Fact]
    public void One_with_a_single_level_has_no_more_to_sell_once_it_is_learned()
    {
        var single = hub.abilityDataRoot.getData(3)!;
        hub.gainAbility(single);
        Assert.Equal((AbilityStatus.MaxLevel, 1), (single.status, single.level));
    }

    [Fact]
    public void A_chapter_opens_those_of_the_chapters_before_it_once()
    {
        // With every ability taken back first, chapter 5 opens ability 1, which names no chapter,
        // and ability 2, which names chapter 4. Ability 3 names chapter 5 itself and stays locked.
        // The repeated unlock must not change the orders 0 and 1.
        hub.abilityDataRoot.dataList.ForEach(hub.ungainAbility);
        var config = new Game.Battle.ChapterConfig();
        config.initialize("5", []);
        var fifth = new Game.Battle.ChapterData();
        fifth.reloadByConfig(config);
        hub.unlockAbilityByChapter(fifth);
        hub.unlockAbilityByChapter(fifth);
        Assert.Equal(
            [(AbilityStatus.Unlock, 0, 0), (AbilityStatus.Unlock, 1, 1), (AbilityStatus.Lock, -1, 0)],
            hub.abilityDataRoot.dataList.Select(ability => (ability.status, ability.unlockOrder, ability.selectCount)));
        Assert.Equal(3, Assert.Single(hub.getAbilityDataByChapter(fifth)).id);
    }

    [Fact]
    public void It_comes_back_from_the_save_as_it_was()
    {
        // Two steps from level 1 give the level 3 expected below, and the single unlock takes
        // order 0, leaving maxUnlockOrder at 1. The dialog triggers before saving, so that the
        // restored ability can show it will not trigger again.
        hub.ungainAbility(First);
        hub.unlockAbility(First);
        hub.gainAbility(First);
        hub.upgradeAbility(First, 2);
        Assert.True(hub.triggerAbilityDialog(First));
        var saved = 0;
        AbilityDataHandler.Instance.packAction += (_, _) => saved++;
        hub.lateUpdate(0);
        Assert.Equal(1, saved);

        var back = new AbilityDataRoot();
        back.reloadByData(hub.abilityDataRoot.toCacheData(), hub.abilityConfigRoot);
        var first = back.getData(1)!;
        Assert.Equal((AbilityStatus.Gain, 3, true, 0, 1), (first.status, first.level, first.isNew, first.unlockOrder, back.maxUnlockOrder));
        Assert.False(first.triggerDialog());
    }

    [Fact]
    public void An_update_with_more_levels_lets_him_raise_it_again()
    {
        // The saved status says MaxLevel, but the config allows 5 levels and the data names none,
        // so loading must turn it back to Gain and keep the other values.
        var old = new AbilityData();
        old.reloadByData(new() { ["id"] = 1, ["status"] = (int)AbilityStatus.MaxLevel, ["isNew"] = true, ["unlockOrder"] = 4 }, First.config);
        Assert.Equal((AbilityStatus.Gain, true, 4), (old.status, old.isNew, old.unlockOrder));
    }

    [Fact]
    public void Its_descriptions_follow_its_level_and_what_others_add()
    {
        // At level 2 the rate is 0.15 + 0.05, and the second "book" addition replaces the first,
        // which gives 30% rather than 80%. actualDesc also shows the next level, 35% and 5.
        // Removing the addition brings back 20%.
        Assert.Equal("<15%> <3> <3> 0.00 30% 1.5", Marked(First.unlockActualDesc));
        First.upgradeLevel();
        First.setValueAddition("rate", "book", 0.5);
        First.setValueAddition("rate", "book", 0.1);
        Assert.Equal("<30%> <4> <1> 0.00 30% 1.5", Marked(First.unlockActualDesc));
        Assert.Equal("<30%->35%> 4-><5> <1> 0.00 30% 1.5", Marked(First.actualDesc));
        First.removeValueAddition("rate", "book");
        Assert.Equal("<20%> <4> <1> <0.00> 30% 1.5", Marked(First.maxLevelActualDesc));

        // Turns the highlight colour tags into angle brackets, so the expected texts show which
        // values are highlighted.
        static string Marked(string text) => text.Replace($"[color={StringConvert.HighlightColor}]", "<").Replace("[/color]", ">");
    }
}
