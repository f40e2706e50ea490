/*
 * Checks how data objects match their saved children with the entries of a configuration. Three
 * kinds are covered: roots that keep children by id, a family that reads them from JSON lists by
 * id or by place, and roots split into named groups. The tests share Config, whose entries stand
 * in the order 9, 7, 8 so that sorting by id can be told from file order. Most load a save,
 * compare the children with the expected ones and, for the roots, compare the written JSON too.
 */
namespace Game.Tests.Data;

public sealed class UnitSimpleDataTests
{
    private static readonly ThingConfigRoot Config = Read<ThingConfigRoot>("""{"config":{"9":{"start":90},"7":{"start":70},"8":{"start":80}}}""");

    /// <summary>
    /// In the second case id 1 is not configured and is dropped, 8 keeps its 5, and 9 and 7 begin
    /// at their start values. dataList is sorted by id, but the save has the loaded children first
    /// and then the new ones in file order. In the third an array where an object belongs counts as
    /// no children, while the root's own id survives.
    /// </summary>
    [Theory]
    [InlineData(null, "70 80 90", """{"data":{"9":{"count":90,"id":9},"7":{"count":70,"id":7},"8":{"count":80,"id":8}}}""")]
    [InlineData("""{"data":{"8":{"id":8,"count":5},"1":{"id":1}}}""", "70 5 90", """{"data":{"8":{"count":5,"id":8},"9":{"count":90,"id":9},"7":{"count":70,"id":7}}}""")]
    [InlineData("""{"id":3,"data":[]}""", "70 80 90", """{"data":{"9":{"count":90,"id":9},"7":{"count":70,"id":7},"8":{"count":80,"id":8}},"id":3}""")]
    public void Every_entry_of_the_configuration_has_a_child_saved_or_new(string? save, string counts, string saved)
    {
        var root = new ThingDataRoot();
        root.reloadData(JsonParse.DeserializeObject(save), Config);
        Assert.Equal(counts, string.Join(' ', root.dataList.Select(thing => thing.count)));
        Assert.Equal(saved, JsonParse.SerializeObject(root.toCacheData()));
    }

    [Fact]
    public void A_childs_change_shows_in_what_the_root_saves()
    {
        var root = new ThingDataRoot();
        root.reloadData(null, Config);
        var saved = root.toCacheData();
        root.getData(7)!.count = 71;
        // The child writes 71 into the dictionary that the root's save already contains, so saved
        // shows it without asking the root again.
        root.getData(7)!.toCacheData();
        Assert.Contains("\"count\":71", JsonParse.SerializeObject(saved));
        Assert.Same(saved, root.toCacheData());
        Assert.Null(root.getData(1));
    }

    [Fact]
    public void Loading_again_cleans_the_old_children_and_makes_new_ones()
    {
        var root = new ThingDataRoot();
        root.reloadData(null, Config);
        // This must go on holding the old children after the reload, so dataList may not be one
        // list that is refilled in place.
        var old = root.dataList;
        root.initialize();
        root.reloadData(null, Config);
        Assert.All(old, thing => Assert.True(thing.cleaned));
        Assert.All(root.dataList, thing => Assert.False(thing.cleaned));
    }

    /// <summary>
    /// The entry without an id and the one with the unknown id 1 are both dropped. The configured
    /// ids still missing follow in file order, 9 before 7.
    /// </summary>
    [Theory]
    [InlineData("""{"list":[{"id":8,"count":1},{"count":2},{"id":1}]}""", "8:1 9:90 7:70")]
    [InlineData("""{}""", "9:90 7:70 8:80")]
    public void Children_in_a_list_are_known_by_their_id(string save, string things) =>
        Assert.Equal(things, new Family().Load(save, family => family.ByList));

    /// <summary>
    /// The configuration sets the number of places, three. A shorter list is filled up with blanks,
    /// 0:0, and not with start values; a fourth entry is cut off. With no list at all, the children
    /// start from the configuration, sorted by id.
    /// </summary>
    [Theory]
    [InlineData("""{"places":[{"id":8,"count":1}]}""", "8:1 0:0 0:0")]
    [InlineData("""{"places":[{"id":8,"count":1},{},{},{"id":4}]}""", "8:1 0:0 0:0")]
    [InlineData("""{}""", "7:70 8:80 9:90")]
    public void Children_without_ids_are_known_by_their_place(string save, string things) =>
        Assert.Equal(things, new Family().Load(save, family => family.ByPlace));

    [Fact]
    public void Groups_are_saved_apart()
    {
        var config = Read<GroupConfigRoot>("""{"day":{"2":{"start":2},"1":{"start":1}},"night":{"1":{"start":10}}}""");
        var root = new GroupDataRoot();
        root.reloadData(JsonParse.DeserializeObject("""{"night":{"1":{"id":1,"count":11}}}"""), config);
        // Id 1 exists in both groups and must not be mixed up: 1 by day, from the configuration,
        // and 11 by night, from the save.
        Assert.Equal((1, 2, 11), (root.dataList["day"][0].count, root.getData("day", 2)!.count, root.getData("night", 1)!.count));
        Assert.Null(root.getData("noon", 1));
        Assert.Equal(
            """{"day":{"2":{"count":2,"id":2},"1":{"count":1,"id":1}},"night":{"1":{"count":11,"id":1}}}""",
            JsonParse.SerializeObject(root.toCacheData()));
    }

    private static T Read<T>(string json) where T : NSObject, new()
    {
        var config = new T();
        config.initialize(JsonParse.DeserializeObject(json));
        return config;
    }

    private sealed class Family : UnitSimpleData<ThingConfigRoot>
    {
        public List<ThingData> ByPlace { get; } = [];

        public Dictionary<int, ThingData> ById { get; } = [];

        public IEnumerable<ThingData> ByList => ById.Values;

        /// <summary>
        /// The children are picked after the load, because reloadByData is what fills ById and
        /// ByPlace by way of reloadDataByData.
        /// </summary>
        public string Load(string save, Func<Family, IEnumerable<ThingData>> children)
        {
            reloadByData(JsonParse.DeserializeObject(save), Config);
            return string.Join(' ', children(this).Select(thing => $"{thing.id}:{thing.count}"));
        }

        protected override void reloadDataByData(Dictionary<string, object?>? parameters)
        {
            base.reloadDataByData(parameters);
            // Matching by id takes the configurations keyed by id, matching by place the sorted
            // list; that is why an empty save gives 9 7 8 here and 7 8 9 below.
            loadUserDataByList(parameters, "list", ById, config.configs);
            loadListUserData(parameters, "places", ByPlace, config.configList);
        }
    }

    private sealed class GroupConfigRoot : SimpleMultiConfigRoot<ThingConfig>
    {
        protected override IReadOnlyList<string> keys => ["day", "night"];
    }

    private sealed class GroupDataRoot : SimpleMultiDataRoot<ThingConfig, ThingData, GroupConfigRoot>
    {
        /// <summary>
        /// Names the same groups as GroupConfigRoot, so "noon" is unknown to both and getData gives
        /// null for it.
        /// </summary>
        protected override IReadOnlyList<string> keys => ["day", "night"];
    }
}
