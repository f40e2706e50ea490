/*
 * Checks single data modules: the drawing of ids from a sequence or pool, values overridden by the
 * server, saved statistics, the start and end of a guide, and the link from a foe to its category.
 * The tests feed small configurations or saves straight to the objects and read the result back.
 * Several send the state through its saved form, since it has to survive there.
 */
namespace Game.Tests.Data;

/// <summary>Data modules with features beyond those of their base class.</summary>
public sealed class CatalogueTests : GameTest
{
    /// <summary>
    /// Runs before each test, so that a module sees only the configuration which the test itself
    /// provides.
    /// </summary>
    public CatalogueTests() => WithoutContent();

    /// <summary>
    /// Ids of the fixed sequence come first, then the type decides about the pool. Without a pool
    /// the answer is -1 once 1, 5 and 6 are used up; "sequence" gives 1 and then goes round 7, 8, 9
    /// and back to 7; "period" stays at 7 however often it is asked.
    /// </summary>
    [Theory]
    [InlineData("", "1 5 6 -1 -1", 5, 6)]
    [InlineData("sequence", "1 7 8 9 7 8", 1, 0, 7, 8, 9)]
    [InlineData("period", "7 7 7", 0, 0, 7, 8, 9)]
    public void Ids_come_out_in_their_order(string type, string expected, int first, int second, params int[] pool)
    {
        var config = new SimpleSequenceConfig { Type = type, Random = { pool } };
        // A second id also puts a 1 in front, so 5 and 6 become the sequence 1, 5, 6. A first of 0
        // leaves the sequence empty.
        if (first > 0)
            config.Sequence.Add(second > 0 ? [1, first, second] : [first]);
        var sequence = new SimpleSequenceData();
        sequence.reloadByConfig(config);

        var drawn = new List<int>();
        for (var i = 0; i < expected.Split(' ').Length; i++)
        {
            // Half-way the player closes the game.
            var saved = JsonParse.SerializeObject(sequence.toCacheData());
            // A new object is filled from the save before every draw, so the position must be part
            // of the saved data; if it were lost, the first id would come again and again.
            sequence = new SimpleSequenceData();
            sequence.reloadByData(JsonParse.DeserializeObject(saved), config);
            drawn.Add(sequence.getCurrentId());
        }

        Assert.Equal(expected, string.Join(' ', drawn));
        // For a period the argument chooses the id, not the number of draws before it: 4 leads to
        // the second id of the pool.
        if (type == "period")
            Assert.Equal(8, sequence.getCurrentId(4));
    }

    /// <summary>
    /// The order is random, so the three draws are sorted before they are compared. After the reset
    /// the index is 0 and the used-up pool gives ids again.
    /// </summary>
    [Fact]
    public void A_pool_without_an_order_gives_each_id_once()
    {
        var sequence = new SimpleSequenceData();
        sequence.reloadByConfig(new SimpleSequenceConfig { Random = { 1, 2, 3 } });

        Assert.Equal([1, 2, 3], Enumerable.Range(0, 3).Select(_ => sequence.getCurrentId()).Order());
        sequence.reset();
        Assert.Equal(0, sequence.index);
        Assert.InRange(sequence.getCurrentId(), 1, 3);
    }

    /// <summary>
    /// Each name under "override" is announced, even "store", whose value is a number and therefore
    /// yields no parameters. An interval of 0 is ignored and 30 stays. An "override" that is not a
    /// table announces nothing, and in the end no module is overridden.
    /// </summary>
    [Fact]
    public void The_server_changes_values_of_modules()
    {
        var server = new SysLogicDataRoot();
        var changed = new List<string>();
        server.onOverrideParamsChanged += changed.Add;
        server.reloadByConfig(new SysLogicConfigRoot());

        server.reload(JsonParse.DeserializeObject("""{"packUpdateInterval":30,"override":{"beginnersPack":{"hours":5},"store":7},"else":1}"""));
        Assert.Equal(["beginnersPack", "store"], changed);
        Assert.Equal(5, server.getOverrideParams("beginnersPack").intValue("hours"));
        Assert.Null(server.getOverrideParams("store"));

        server.reload(JsonParse.DeserializeObject("""{"packUpdateInterval":0}"""));
        Assert.Equal(30, server.packUpdateInterval);
        server.reload(JsonParse.DeserializeObject("""{"override":"nothing"}"""));
        Assert.Equal(2, changed.Count);
        Assert.Empty(server.getAllOverrideModuleNames());
    }

    /// <summary>
    /// A stage that was never set is reported as missing, not as 0. A later value replaces the
    /// earlier one, and 35 must still be there after the save string has been loaded under the
    /// module's name.
    /// </summary>
    [Fact]
    public void The_stage_at_which_a_period_began_is_saved()
    {
        var handler = StatisticDataHandler.Instance;
        handler.LoadUserData(null, null);
        Assert.False(handler.dataRoot.tryGetPlayerMaxStage("xtjtrial", out _));
        handler.dataRoot.setPlayerMaxStage("xtjtrial", 30);
        handler.dataRoot.setPlayerMaxStage("xtjtrial", 35);

        var saved = handler.GetStringByEncrptUserData();
        handler.ReloadUserData(null, new() { ["statistic"] = saved });
        Assert.True(handler.dataRoot.tryGetPlayerMaxStage("xtjtrial", out var stage));
        Assert.Equal(35, stage);
    }

    /// <summary>
    /// The guide is set before the flag because the event hands it on. Setting the flag a second
    /// time raises nothing, and reloading without a save clears both flag and guide without another
    /// event.
    /// </summary>
    [Fact]
    public void A_guide_begins_once_and_ends_with_the_game()
    {
        var handler = GuideDataHandler.Instance;
        var begun = new List<GuideData?>();
        handler.guideStartEvent += begun.Add;
        handler.currentGuideData = new GuideData();
        handler.IsGuiding = true;
        handler.IsGuiding = true;
        Assert.Equal([handler.currentGuideData], begun);

        handler.ReloadUserData(null, null);
        Assert.Equal((false, null, 1), (handler.IsGuiding, handler.currentGuideData, begun.Count));
    }

    /// <summary>
    /// The categories must be loaded before the foes, which look theirs up while they load. Foe 100
    /// finds category 2; foe 200 names 9, which does not exist, and is left with null.
    /// </summary>
    [Fact]
    public void A_foe_finds_its_category_in_the_module_before_it()
    {
        Pack(("foeCategory.bytes", "\n\u0004\u0008\u0002\u0012\0"), ("foeProperty.json", """{"config":{"100":{"category":2},"200":{"category":9}}}"""));
        foreach (var handler in new IConfigHandler[] { FoeCategoryDataHandler.Instance, FoePropertyDataHandler.Instance })
        {
            // Loading has to be finished when LoadConfig returns, since the next handler and the
            // assertions use the result at once.
            handler.loadAsync = false;
            handler.LoadConfig();
        }

        var bodies = FoePropertyDataHandler.Instance.configRoot;
        Assert.NotNull(bodies.getConfig(100)!.categoryConfig);
        Assert.Null(bodies.getConfig(200)!.categoryConfig);
        Assert.Equal(["找不到血量配置：100", "找不到血量配置：200"], TakeErrors()); // the rows have no health
    }
}
