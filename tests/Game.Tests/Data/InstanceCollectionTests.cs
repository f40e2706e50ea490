/*
 * Checks the collections that hold a player's instances, saved as a dictionary, saved as a list,
 * or kept by the server. Each is filled from a configuration or a save, changed, and compared
 * through the JSON that Saved makes of toCacheData. In that JSON instId is the next id to give
 * out.
 */
namespace Game.Tests.Data;

public sealed class InstanceCollectionTests
{
    private static readonly ThingConfig Config = new();

    [Fact]
    public void Ids_are_never_given_twice_and_the_order_stays()
    {
        var swords = new Swords();
        swords.reloadByConfig(Config);
        Assert.Equal("{}", Saved(swords));

        // Gives the ids 1, 2 and 3. After 2 is removed the next is 4, not the free 2, and instId
        // stands at 5. An edge of 0 is left out of the save.
        for (var i = 0; i < 3; i++)
            swords.addInstanceData();
        swords.removeInstanceData(swords.getInstance(2)!);
        swords.addInstanceData().edge = 5;
        Assert.Same(Config, swords.getInstance(4)!.config);
        const string save = """{"instId":5,"inst":{"1":{"id":1},"3":{"id":3},"4":{"id":4,"edge":5}}}""";
        Assert.Equal(save, Saved(swords));

        var again = new Swords();
        again.reloadByData(JsonParse.DeserializeObject(save), Config);
        Assert.Equal([1, 3, 4], again.instanceDatas.Select(sword => sword.id));
        Assert.Equal((5, 5), (again.getInstance(4)!.edge, again.addInstanceData().id));
        // This sword was never added, so removing it changes nothing: three loaded and one added
        // make 4.
        again.removeInstanceData(new Sword());
        Assert.Equal(4, again.instanceCount);

        // Clearing also starts the numbering anew, so ids are unique only between two clearings.
        again.clearInstanceData();
        Assert.Equal("{}", Saved(again));
        Assert.Equal(1, again.addInstanceData().id);
    }

    [Fact]
    public void A_save_that_lost_its_next_id_overwrites_nothing()
    {
        var swords = new Swords();
        // With no instId the next id follows from the highest one, 6 + 1 = 7. Counting the two
        // entries would give 3 and later run into 6.
        swords.reloadByData(JsonParse.DeserializeObject("""{"inst":{"1":{"id":1},"6":{"id":6}}}"""), Config);
        Assert.Equal(7, swords.addInstanceData().id);
    }

    [Fact]
    public void A_list_reads_back_what_it_wrote()
    {
        const string save = """{"instId":9,"list":[{"edge":2,"id":8},{"id":3}]}""";
        var swords = new SimpleDataRootByInstance<ThingConfig, Sword, ThingConfigRoot>();
        swords.reloadData(JsonParse.DeserializeObject(save), new ThingConfigRoot());
        Assert.Equal(save, Saved(swords));
        // Removing the highest id leaves instId at 9, so 8 is not given out again.
        swords.removeInstanceData(swords.getInstance(8)!);
        Assert.Equal("""{"instId":9,"list":[{"id":3}]}""", Saved(swords));
    }

    [Fact]
    public void What_the_server_keeps_is_not_saved_here()
    {
        var swords = new SimpleDataByInstanceInServer<ThingConfig, Sword>();
        swords.reloadByConfig(Config);
        var first = swords.addInstanceData(17);
        // Here the caller brings the id. Adding 17 again makes a new object, and one removal is
        // enough to leave none.
        Assert.NotSame(first, swords.addInstanceData(17));
        Assert.Equal("{}", Saved(swords));
        swords.removeInstanceData(17);
        Assert.Empty(swords.instances);
    }

    private static string Saved(IUnitSimpleData data) => JsonParse.SerializeObject(data.toCacheData());

    private sealed class Swords : SimpleDataByInstanceByDict<ThingConfig, Sword>;

    private sealed class Sword : SimpleInstance<ThingConfig>
    {
        public int edge { get; set; }

        public override Dictionary<string, object?> toCacheData()
        {
            cacheData.setInt("edge", edge);
            return base.toCacheData();
        }

        protected override void reloadDataByData(Dictionary<string, object?>? parameters)
        {
            base.reloadDataByData(parameters);
            edge = parameters.intValue("edge");
        }
    }
}
