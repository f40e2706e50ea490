/*
 * Checks saving and loading with one small handler, ThingDataHandler. Play sets its storage kind
 * and cipher and then configures it; Save stores a count for thing 1. A test saves, calls Restart,
 * configures and loads again, and compares the counts. The damage tests spoil a stored value or
 * the bytes of player.store in between.
 */
using Messages;

namespace Game.Tests.Data;

/// <summary>The player's progress survives whatever happens to program and disk.</summary>
public sealed class SavedGameTests : GameTest
{
    /// <summary>
    /// The starts 10 and 20 are the counts without saved data. The tests save 11, 12 or 21, so a
    /// lost save shows as a wrong number.
    /// </summary>
    private const string Config = """{"config":{"1":{"start":10},"2":{"start":20}}}""";

    private static ThingDataHandler Handler => ThingDataHandler.Instance;

    private static string File => Path.Join(Folders.PersistentPath, "player.store");

    /// <summary>
    /// Kind and cipher are static, so they are set for each test, or the choice of the one before
    /// would remain.
    /// </summary>
    public SavedGameTests()
    {
        WithoutContent();
        Play(HandleDataType.Clr, null);
    }

    /// <summary>
    /// Pairs each storage kind with each cipher. A value added to either enum is tested without a
    /// change here.
    /// </summary>
    public static IEnumerable<object[]> EveryKind =>
        from kind in Enum.GetValues<HandleDataType>() from cipher in Enum.GetValues<EncryptType>() select new object[] { kind, cipher };

    [Theory]
    [MemberData(nameof(EveryKind))]
    public void Saved_data_is_the_same_after_a_restart(HandleDataType kind, EncryptType cipher)
    {
        Play(kind, cipher);
        Handler.LoadUserData(null, null);
        // Has to be attached before SaveCacheData: a handler of kind PackToSvr stores nothing
        // under its own key, and its text reaches the pack through this action.
        Handler.packAction += (table, text) => PackDataHandler.Instance.dataRoot.datas[table] = text;
        PackDataHandler.Instance.ReloadUserData(null, null);
        Handler.dataRoot.getData(2)!.count = 21;
        Handler.SaveCacheData();
        PackDataHandler.Instance.dataRoot.timestamp = 1000;
        PackDataHandler.Instance.SaveCacheData();

        var stored = KeyValueStore.Player.Get("thing");
        var plain = """{"data":{"1":{"count":10,"id":1},"2":{"count":21,"id":2}}}""";
        // PackToSvr leaves no value in the store, and no cipher leaves the plain JSON. For other
        // ciphers the text is not compared: whatever does not start with a brace is reduced to an
        // empty string.
        Assert.Equal(kind == HandleDataType.PackToSvr ? null : cipher == EncryptType.None ? plain : "", stored?[0] == '{' ? stored : stored == null ? null : "");
        var upload = new PackQuery();
        PackUpload.Fill(upload, PackUpload.Pack(PackDataHandler.Instance.dataRoot.datas, DatabaseManager.Instance), 1000);

        Restart();
        Play(kind, cipher);
        PackDataHandler.Instance.ReloadUserData(null, null);
        // What the server kept comes back with the next start; what it has not seen yet is in the pack.
        var served = kind == HandleDataType.Svr ? new Dictionary<string, object?> { ["thing"] = JsonParse.DeserializeObject(plain) } : null;
        // The pack was stamped 1000, so asking for what is newer than 999 hands it out.
        Handler.LoadUserData(served, PackDataHandler.Instance.dataRoot.TakeNewerThan(999));
        Assert.Equal([10, 21], Handler.dataRoot.dataList.Select(thing => thing.count));
        Assert.Equal(kind == HandleDataType.PackToSvr ? ["gzip", "thing"] : ["gzip"], upload.Datas.Keys.Order());
        // The upload is compressed first and enciphered second, so reading it goes the other way
        // round.
        if (kind == HandleDataType.PackToSvr)
            Assert.Equal(plain, StringConvert.GZipDecompressString(DatabaseManager.Instance.getDecryptValue(upload.Datas["thing"], "")));
        Assert.Empty(Errors);
        Assert.Empty(ToastsToCome);
    }

    [Theory]
    [InlineData("cut off")]
    [InlineData("altered")]
    [InlineData("no number")]
    [InlineData("gone")]
    public void A_damaged_table_gives_way_to_its_last_whole_state_and_is_kept(string damage)
    {
        Save(11);
        Restart();
        Play(HandleDataType.Clr, null);
        Handler.LoadUserData(null, null);
        var whole = KeyValueStore.Player.Get("thing")!;
        // The altered text gets another fifth character, y if it was x already, so it surely
        // differs. The one with no number is enciphered properly and fails only when its count is
        // read, which is why it alone logs an error.
        var damaged = damage switch
        {
            "cut off" => whole[..^8],
            "altered" => whole[..4] + (whole[4] == 'x' ? 'y' : 'x') + whole[5..],
            "no number" => DatabaseManager.Instance.getEncryptValue("""{"data":{"1":{"count":"many","id":1}}}""", ""),
            _ => null,
        };
        if (damaged == null)
            KeyValueStore.Player.Delete("thing");
        else
            KeyValueStore.Player.Set("thing", damaged);

        Restart();
        Play(HandleDataType.Clr, null);
        Handler.LoadUserData(null, null);
        Assert.Equal(11, Handler.dataRoot.getData(1)!.count);
        // The unreadable text is kept under a key that begins with "thing.". When the value is
        // simply gone there is nothing to keep, and the player is told nothing.
        Assert.Equal(
            damaged != null, KeyValueStore.Player.Keys.Any(key => key.StartsWith("thing.") && KeyValueStore.Player.Get(key) == damaged));
        Assert.Equal(damaged == null ? [] : ["部分存档无法读取，已恢复到最近的完好进度"], ToastsToCome);
        Assert.Equal(damage == "no number" ? 1 : 0, TakeErrors().Count);
    }

    [Fact]
    public void A_damaged_file_gives_back_the_newest_whole_state_of_each_table()
    {
        Save(11);
        // Later saves are appended, so this length marks where the second one begins.
        var start = new FileInfo(File).Length;
        Save(12);
        KeyValueStore.Player.Set("other", "newest");
        KeyValueStore.Player.Flush();
        GameLoop.Reset();
        var bytes = System.IO.File.ReadAllBytes(File);
        bytes[start + 40] ^= 1; // within the second save
        System.IO.File.WriteAllBytes(File, bytes);

        Restart();
        Play(HandleDataType.Clr, null);
        Handler.LoadUserData(null, null);
        Assert.Equal(11, Handler.dataRoot.getData(1)!.count);
        // This value was written after the damaged spot, so reading must go on behind a bad record
        // instead of stopping there.
        Assert.Equal("newest", KeyValueStore.Player.Get("other"));
        Assert.Equal(["部分存档无法读取，已恢复到最近的完好进度"], ToastsToCome);
        Assert.Single(Directory.GetFiles(Folders.PersistentPath, "*.damaged-*"));

        Restart();
        // Touching the instance opens the store, which is when damage would be noticed.
        _ = DatabaseManager.Instance;
        Assert.Empty(ToastsToCome); // all is well again
    }

    /// <summary>
    /// The first text cannot be deciphered. The second can, but its id "one" is no number, so it
    /// fails later and logs an error.
    /// </summary>
    [Theory]
    [InlineData("not enciphered")]
    [InlineData("""{"data":{"one":{}}}""")]
    public void An_upload_that_cannot_be_read_gives_way_to_what_the_server_has(string json)
    {
        Play(HandleDataType.PackToSvr, null);
        var pack = new Dictionary<string, object?>
        {
            ["thing"] = json[0] == '{' ? DatabaseManager.Instance.getEncryptValue(json, "") : json,
        };
        Handler.LoadUserData(JsonParse.DeserializeObject("""{"thing":{"data":{"1":{"count":12,"id":1}}}}"""), pack);
        Assert.Equal(12, Handler.dataRoot.getData(1)!.count);
        Assert.Empty(pack); // or it would reach the server
        Assert.Single(ToastsToCome);
        Assert.Equal(json[0] == '{' ? 1 : 0, TakeErrors().Count);
    }

    [Fact]
    public void A_module_without_its_configuration_leaves_the_saved_data_alone()
    {
        Save(11);
        Restart();
        // Supplies a file, but not the one that this module reads.
        Pack(("other.json", "{}"));
        Handler.loadAsync = false;
        Handler.LoadConfig();
        // Without a configuration there are no things to load. Saving must then write nothing, or
        // an empty table would replace the count of 11.
        Handler.LoadUserData(null, null);
        Handler.SaveCacheData();

        Restart();
        Play(HandleDataType.Clr, null);
        Handler.LoadUserData(null, null);
        Assert.Equal(11, Handler.dataRoot.getData(1)!.count);
    }

    private static void Play(HandleDataType kind, EncryptType? cipher)
    {
        (ThingDataHandler.Kind, ThingDataHandler.Cipher) = (kind, cipher);
        Handler.Configure(Config);
    }

    private static void Save(int count)
    {
        Handler.LoadUserData(null, null);
        Handler.dataRoot.getData(1)!.count = count;
        Handler.SaveCacheData();
        // Writes the file before returning, since a caller measures its length right away.
        DatabaseManager.Instance.saveDB();
    }
}
