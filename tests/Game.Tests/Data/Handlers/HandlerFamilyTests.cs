/*
 * Checks what the shared handler bases for tasks, trials, passes and protobuf modules add to a
 * feature. The nested handlers override a few properties and open the protected OnLoadConfig as
 * Configure, so that a test can pass a configuration from memory. Configure has to run before
 * LoadUserData, because the entries of dataRoot are made from the configuration.
 */
using Google.Protobuf;

namespace Game.Tests.Data;

public sealed class HandlerFamilyTests : GameTest
{
    public HandlerFamilyTests() => WithoutContent();

    [Fact]
    public void Tasks_know_their_set()
    {
        var handler = SomeTaskDataHandler.Instance;
        handler.Configure("""{"config":{"1":{"list":[{}]}},"basic":{"stage":{"3":{}}}}""");
        handler.LoadUserData(null, null);
        // The category must reach both kinds of entries, the tasks under config and the stages
        // under basic, though the JSON names it for neither.
        Assert.Equal(("Daily", "Daily"), (handler.dataRoot.getData(1)!.taskCategory, handler.dataRoot.basic.stageList[0].taskCategory));
        Assert.Equal(HandleDataType.PackToSvr, handler.handleDataType);
    }

    [Fact]
    public void A_trial_knows_its_module_and_who_saves_it_after_every_load()
    {
        var handler = SomeTrialDataHandler.Instance;
        handler.Configure("""{"config":{"1":{}}}""");
        handler.LoadUserData(null, null);
        var root = handler.dataRoot;
        var chapter = root.getData(1);
        // A second load keeps the root but builds new chapters, so a chapter held from before is
        // stale. The module name and the handler have to be in place again afterwards.
        handler.LoadUserData(null, null);
        Assert.Same(root, handler.dataRoot);
        Assert.NotSame(chapter, root.getData(1));
        Assert.Same(handler, root.dataHandler);
        Assert.Equal("trial9", root.getData(1)!.config.module);
    }

    [Fact]
    public void Passes_are_found_by_their_module()
    {
        var handler = SomePassDataHandler.Instance;
        handler.Configure("{}");
        // Configuring is enough to enter the handler in the shared dictionary, even with an empty
        // object as the file.
        Assert.Same(handler, WYBZUtils.dataHandlerDict["pass"]);
        Assert.Equal(
            ("2", "passes", "pass"), (handler.shopProductType2, handler.configRoot.rewardChannel!.channel, handler.configRoot.eduModule));
    }

    [Fact]
    public void Player_data_also_belongs_to_the_entries_of_a_message()
    {
        var handler = CodeDataHandler.Instance;
        // Empty bytes would parse as a valid empty message, but here they leave configRoot null.
        handler.Configure([]);
        Assert.Null(handler.configRoot);
        handler.Configure(new RedeemConfigRoot { Config = { [2] = new RedeemConfig(), [1] = new RedeemConfig() } }.ToByteArray());
        handler.LoadUserData(null, null);
        handler.dataRoot.getData(2)!.used = true;
        handler.SaveCacheData();

        // Entry 1 is dropped from the configuration and 3 is new. On loading, 2 finds its saved
        // mark, 3 starts unused, and 1 does not come back although it was saved.
        handler.Configure(new RedeemConfigRoot { Config = { [2] = new RedeemConfig(), [3] = new RedeemConfig() } }.ToByteArray());
        handler.LoadUserData(null, null);
        Assert.Equal("2:True 3:False", string.Join(' ', handler.dataRoot.dataList.Select(code => $"{code.id}:{code.used}")));
    }

    private static TextAsset Json(string json) => new("x.json", System.Text.Encoding.UTF8.GetBytes(json));

    private sealed class SomeTaskDataHandler : TaskDataHandler<SomeTaskDataHandler>
    {
        public override string module => "someTask";

        public override string taskCategory => "Daily";

        public void Configure(string json) => OnLoadConfig(Json(json));
    }

    private sealed class SomeTrialDataHandler : TrialDataHandler<SomeTrialDataHandler>
    {
        public override string module => "trial9";

        public void Configure(string json) => OnLoadConfig(Json(json));
    }

    private sealed class SomePassDataHandler : BaseWYBZDataHandler<SomePassDataHandler>
    {
        /// <summary>
        /// Differs from rewardChannel, so that the test can tell which of the two lands in
        /// eduModule and which in channel.
        /// </summary>
        public override string module => "pass";

        public override string rewardChannel => "passes";

        public void Configure(string json) => OnLoadConfig(Json(json));
    }

    private sealed class CodeDataHandler : SimpleProtoBufDataHandler<RedeemConfigRoot, CodeDataRoot, CodeDataHandler>
    {
        public override string module => "code";

        public void Configure(byte[] bytes) => OnLoadConfig(new TextAsset("code.bytes", bytes));

        protected override void OnProtobufConfigReloaded(RedeemConfigRoot config) => config.reload();
    }

    private sealed class CodeDataRoot : SimpleProtobufDataRoot<RedeemConfig, CodeData, RedeemConfigRoot>;

    private sealed class CodeData : UnitSimpleData<RedeemConfig>
    {
        public bool used { get; set; }

        public override Dictionary<string, object?> toCacheData()
        {
            // Must be set before the base call, whose result is what gets saved.
            cacheData.setBool("used", used);
            return base.toCacheData();
        }

        protected override void reloadDataByData(Dictionary<string, object?>? parameters)
        {
            base.reloadDataByData(parameters);
            used = parameters.boolValue("used");
        }

        /// <summary>
        /// The messages in the test set no Id, yet entry 3 shows its own without any saved data, so
        /// the map key has to be in config.Id before this runs.
        /// </summary>
        protected override void reloadDataByConfig() => id = config.Id;
    }
}
