namespace Server.Tests;

/// <summary>The player's progress is uploaded automatically, and nothing is lost on the way, whatever ends.</summary>
public sealed class UploadTests : GameTest
{
    private static readonly RewardChannel Someone = new("tsk");

    private EducationData hub = null!;

    private string player = "";

    public UploadTests()
    {
        StartServer(TestServer.Tables);
        StartHub();
    }

    private static double Gold => ResourceDataHandler.Instance.dataRoot.getData(Resource.Gold)!.count;

    [Fact]
    public async Task Changes_reach_the_server_and_those_that_did_not_count_more_at_the_next_start()
    {
        hub.addGold(30, Someone);
        PlayUntil(() => hub.packStatus == PackStatus.Start);
        hub.addGold(10, Someone);
        Frames(3);
        UploadNow();
        PlayUntil(() => hub.packStatus == PackStatus.None);
        Assert.Empty(hub.packData.datas);
        Assert.Contains("\"count\":40", JsonParse.SerializeObject(ServerGame()));

        hub.addGold(2, Someone); // within the second of the upload
        Frames(3);
        StartHub(); // killed
        Assert.Equal(42, Gold);

        PlayUntil(() => hub.packStatus == PackStatus.Start); // what was left goes on its way by itself
        await World.Running.DisposeAsync();
        UploadNow();
        hub.addGold(5, Someone); // while the upload is on its way to nobody
        PlayUntil(() => hub.packStatus == PackStatus.Start);
        Assert.Contains("resource", hub.packData.datas.Keys);
        StartHub(load: false);
        Assert.Equal(47, Gold);

        await World.Restart();
        LogIn();
        UploadNow();
        PlayUntil(() => hub.packStatus == PackStatus.None);
        Assert.Contains("\"count\":47", JsonParse.SerializeObject(ServerGame()));
        StartHub();
        Assert.Equal(47, Gold);
    }

    /// <summary>Gold and name are two tables, so an upload often holds only one of them.</summary>
    [Theory]
    [InlineData(1), InlineData(2), InlineData(3), InlineData(4), InlineData(5)]
    [InlineData(6), InlineData(7), InlineData(8), InlineData(9), InlineData(10)]
    public void Uploads_that_a_line_delivers_late_and_in_any_order_undo_nothing(int seed)
    {
        var chance = new Random(seed);
        var (gold, name) = (0, "");
        using var line = LineFor(HttpUtils.Instance.packUpdateRequest, Fault.Late);
        for (var upload = 0; upload < 20; upload++)
        {
            if (chance.Next(2) == 0)
                hub.addGold(1, Someone);
            else
                hub.udpateUserName($"Ann{upload}");
            (gold, name) = ((int)Gold, hub.playerData.showName);
            Frames(3);
            line.Fault = chance.Next(3) == 0 ? Fault.Damage : Fault.Late; // a damaged answer: only the server knows that it has the upload
            line.FaultyCall = upload == 19 || chance.Next(4) == 0 ? null : "logic/pack/update";
            UploadNow();
            PlayUntil(() => hub.packStatus != PackStatus.Stay);
            if (line.LateCalls > 3 && chance.Next(2) == 0)
                line.Deliver(chance.Next(line.LateCalls));
        }

        AssertServerHas();
        while (line.LateCalls > 1)
            line.Deliver(chance.Next(line.LateCalls));
        AssertServerHas();
        StartHub(); // killed
        while (line.LateCalls > 0)
            line.Deliver(0); // from before this login
        Assert.Equal((gold, name), ((int)Gold, hub.playerData.showName));
        AssertServerHas();

        void AssertServerHas()
        {
            var game = JsonParse.SerializeObject(ServerGame());
            Assert.Contains($"\"count\":{gold}", game);
            Assert.Contains($"\"{name}\"", game);
        }
    }

    private void UploadNow()
    {
        hub.addCurrentPackDelay(0);
        PlayUntil(() => hub.packStatus == PackStatus.Stay);
    }

    /// <summary>Starts a new state hub without stopping the one before.</summary>
    /// <param name="load">Whether to load the server's saved game if it is newer.</param>
    private void StartHub(bool load = true)
    {
        StartProgram("home", Now);
        DeviceUtils.InitInfo();
        HttpConfig.UseServer(World.Running.Address);
        EmptyTables.Load();
        ModuleManager.Instance.ReadConfig("""
            {"config":[
                {"class":"PackDataHandler","module":"pack","tableName":"pack"},
                {"class":"PlayerDataHandler","module":"player","tableName":"player"},
                {"class":"ResourceDataHandler","module":"resource","tableName":"resource"}]}
            """u8.ToArray());
        if (load)
            LogIn();
        ModuleManager.Instance.ReloadGameData(load ? ServerGame() : null);
        hub = new EducationData();
        hub.preload();
        AfterEachFrame = () =>
        {
            hub.update(Time.Delta);
            hub.lateUpdate(Time.Delta);
        };
    }

    /// <summary>Logs in as the same player, if there is one already.</summary>
    private void LogIn()
    {
        var account = AccountDataHandler.Instance.dataRoot;
        account.userId = player;
        account.Listen();
        var entered = false;
        account.loginFinishAction += (_, _, _) => entered = true;
        account.loginStart();
        PlayUntil(() => entered);
        player = account.userId!;
    }

    /// <summary>The saved game on the server; null for a player who has none yet.</summary>
    private Dictionary<string, object?>? ServerGame()
    {
        var call = HttpUtils.Instance.userGetRequest;
        call.request();
        PlayUntil(() => call.status is HttpStatus.Succ or HttpStatus.Fail);
        return call.status == HttpStatus.Fail
            ? null
            : JsonParse.DeserializeObject(StringConvert.GZipDecompressString(call.answer.Data.Json));
    }
}
