/*
 * Checks how ModuleManager turns module.json into registered handlers, how mistakes in a file are
 * reported, and how the upload pack is weighed against the server. Pack supplies the files a test
 * needs, and Load starts a handler and plays frames until it is configured. Where player data is
 * involved, the module list is loaded first.
 */
namespace Game.Tests.Data;

public sealed class ModuleManagerTests : GameTest
{
    public ModuleManagerTests() => WithoutContent();

    private static ModuleManager Modules => ModuleManager.Instance;

    [Fact]
    public void Every_listed_module_gets_its_handler_and_its_configuration()
    {
        // An entry with a configPath goes to moduleConfigs and one with a tableName to
        // moduleDatas. The first and third entries yield no handler and cause the two errors. The
        // last repeats the name object and is passed over without a report, so its table appears
        // nowhere.
        Pack(
            ("module.json", """
                {"config":[
                    {"class":"FixConfig","module":"noHandler","configPath":"x"},
                    {"class":"PackDataHandler","module":"pack","tableName":"pack"},
                    {"class":"Nobody","module":"nobody","tableName":"nobody"},
                    {"class":"ObjectDataHandler","module":"object","configPath":"object.bytes"},
                    {"class":"PackDataHandler","module":"object","configPath":"again","tableName":"again"}]}
                """),
            ("object.bytes", "\n\u0005\n\u0003gem"));
        Load(Modules);

        Assert.Equal(["object"], Modules.moduleConfigs.Keys);
        Assert.Equal(["pack"], Modules.moduleDatas.Keys);
        Assert.Same(PackDataHandler.Instance, Modules.moduleDatas["pack"]);
        Assert.Equal(2, Errors.Count);
        Assert.All(TakeErrors(), error => Assert.StartsWith("module.json: 'no", error));

        Load(Modules.moduleConfigs["object"]);
        Assert.Equal("gem", Game.Meta.ObjectDataHandler.Instance.GetObjectConfig("gem")!.Key);
    }

    [Theory]
    [InlineData("""{"config":{"1":{"start":5},"2":{"start":"many"}}}""", "thing: config.2.start: ")]
    [InlineData("{", "thing.json is no JSON object")]
    public void A_mistake_in_a_file_is_reported_with_its_place(string file, string report)
    {
        Pack(("thing.json", file));
        Load(ThingDataHandler.Instance);
        Assert.StartsWith(report, Assert.Single(TakeErrors()));
        // Even a file that cannot be parsed leaves a configRoot behind.
        Assert.NotNull(ThingDataHandler.Instance.configRoot);
    }

    /// <summary>
    /// The pack is saved with timestamp 1000. A server at 999 is behind, so the pack is handed out
    /// and stays pending. At 1000 the server has it, and the timestamp falls to 0. With -1 nothing
    /// is handed out, but the pack stays pending.
    /// </summary>
    [Theory]
    [InlineData(999, "new", 1000)] // the server has not seen the pack yet
    [InlineData(1000, "server", 0)]
    [InlineData(-1, "server", 1000)]
    public void The_newer_of_server_and_upload_pack_counts(double packTimestamp, string winner, double pending)
    {
        Pack(("module.json", """{"config":[{"class":"PackDataHandler","module":"pack","tableName":"pack"}]}"""));
        Load(Modules);
        var pack = PackDataHandler.Instance;
        pack.ReloadUserData(null, null);
        // The same key stands in both dictionaries. After the restart they are merged into datas,
        // where "new" must win over "old".
        pack.dataRoot.tmpDatas["thing"] = "old";
        pack.dataRoot.datas["thing"] = "new";
        pack.dataRoot.timestamp = 1000;
        pack.SaveCacheData();

        Restart();
        PackDataHandler.Instance.ReloadUserData(null, null);
        Assert.Equal(("new", 0), (PackDataHandler.Instance.dataRoot.datas["thing"], PackDataHandler.Instance.dataRoot.tmpDatas.Count));
        // The word server is just the default for a missing key: it shows that TakeNewerThan
        // handed out nothing. The call also settles the timestamp, so that is compared afterwards.
        Assert.Equal(winner, PackDataHandler.Instance.dataRoot.TakeNewerThan(packTimestamp).stringValue("thing", "server"));
        Assert.Equal(pending, PackDataHandler.Instance.dataRoot.timestamp);
    }

    [Fact]
    public void Another_player_finds_nothing_of_the_first()
    {
        Pack(("module.json", """{"config":[{"class":"PackDataHandler","module":"pack","tableName":"pack"}]}"""));
        Load(Modules);
        Modules.ReloadGameData(null);
        PackDataHandler.Instance.ReloadUserData(null, null);
        // Makes sure that there is something to drop, or the last check would pass on an empty
        // store.
        Assert.NotNull(KeyValueStore.Player.Get("pack"));

        Modules.DropDB();
        Assert.DoesNotContain(KeyValueStore.Player.Keys, key => key.StartsWith("pack"));
    }

    /// <summary>
    /// Loading may take several frames, so the handler is not ready when LoadConfig returns.
    /// </summary>
    private static void Load(IConfigHandler handler)
    {
        handler.LoadConfig();
        PlayUntil(() => handler.configLoaded);
    }
}
