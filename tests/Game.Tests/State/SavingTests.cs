/*
 * Checks that a player's changes survive from memory through the packed cache to a restart. Begin
 * loads empty tables, registers four modules and creates the hub. A change such as addGold waits
 * in its module until lateUpdate or AppLife.Leave passes it through the module's packAction into
 * hub.packData. Return then restarts, builds a new hub and reloads the game data, so the values
 * asserted after it come from what was stored. The handlers are singletons shared with the hub,
 * which is why the tests can swap a packAction or read a result directly through them.
 */
namespace Game.Tests.State;

/// <summary>The player's progress is restored when he comes back.</summary>
public sealed class SavingTests : GameTest
{
    private static readonly RewardChannel Someone = new("tsk");

    /// <summary>
    /// Stays unset until Begin runs, so a test has to call Begin before it touches the hub; Return
    /// replaces it with a new one.
    /// </summary>
    private EducationData hub = null!;

    public SavingTests() => WithoutContent();

    /// <summary>
    /// Reads the handler's own data, because after Return the hub has not been preloaded and the
    /// reload goes through the modules.
    /// </summary>
    private static double Gold => ResourceDataHandler.Instance.dataRoot.getData(Resource.Gold)!.count;

    [Fact]
    public void He_finds_his_gold_again()
    {
        Begin();
        hub.addGold(30, Someone);
        hub.addGold(12, Someone);
        hub.lateUpdate(0);
        Return();
        Assert.Equal(42, Gold);
    }

    [Fact]
    public void Turning_away_saves_at_once()
    {
        Begin();
        hub.addGold(5, Someone);
        AppLife.Leave();
        Return();
        Assert.Equal(5, Gold);
    }

    [Fact]
    public void What_changes_while_a_save_is_written_comes_with_the_next_one()
    {
        Begin();
        hub.pack("resource", "price and goods");
        PackDataHandler.Instance.SaveCacheData();
        // This pack comes after the save and is followed by no other, so it exists in memory
        // alone. The restart must therefore bring back the earlier text, whole and not mixed with
        // this one.
        hub.pack("resource", "price");
        Restart();
        Begin(start: false);
        PackDataHandler.Instance.ReloadUserData(null, null);
        Assert.Equal("price and goods", hub.packData.datas["resource"]);
    }

    [Fact]
    public void Price_and_goods_reach_the_disk_together_though_an_upload_is_answered_between_them()
    {
        Begin();
        hub.addGold(30, Someone);
        hub.lateUpdate(0);

        // Gold falls from 30 to 0 here and the energy bought with it comes two lines later. The
        // savePack in between must not use up the pending state of either change, or the restart
        // would show the price paid without the goods, or the reverse.
        hub.costGold(30);
        hub.savePack(); // as the answer does
        hub.addEnergyCount(Energy.Normal, 1);
        hub.lateUpdate(0);
        Return();
        Assert.Equal((0, 1), (Gold, hub.totalEnergy(Energy.Normal)));
    }

    [Fact]
    public void What_changes_in_the_second_of_an_upload_counts_as_newer()
    {
        Time.LetFramesDriveTheClock(new DateTimeOffset(2026, 5, 4, 12, 0, 0, TimeSpan.Zero));
        Begin();
        hub.pack("resource", "sent");
        var sent = hub.packData.timestamp;
        // Drops the value already sent, so that what TakeNewerThan returns can come from the
        // second pack alone. No frame runs between the two packs and the clock stands still, hence
        // a plain comparison of clock seconds would miss the second one.
        hub.packData.datas.Clear();
        hub.pack("resource", "not yet");
        Assert.Equal("not yet", hub.packData.TakeNewerThan(sent)["resource"]);
    }

    [Fact]
    public void A_module_is_written_once_a_frame()
    {
        Begin();
        var written = 0;
        ResourceDataHandler.Instance.packAction += (_, _) => written++;
        for (var i = 0; i < 9; i++)
            hub.addGold(1, Someone);
        Assert.Equal(0, written);
        // Nine changes are gathered into one write by the first call; the second call finds
        // nothing changed and must not write again.
        hub.lateUpdate(0);
        hub.lateUpdate(0);
        Assert.Equal(1, written);
    }

    [Fact]
    public void A_module_that_fails_does_not_hold_up_the_others()
    {
        Begin();
        // Energy is listed before resource in the module list and is changed first, so an
        // exception that escaped from its save would keep the gold from being stored.
        EnergyDataHandler.Instance.packAction = static (_, _) => throw new InvalidOperationException("broken");
        hub.addEnergyCount(Energy.Normal, 1);
        hub.addGold(5, Someone);
        AppLife.Leave();
        ExpectError("saving energy");
        Return();
        Assert.Equal(5, Gold);
    }

    [Fact]
    public void Something_timed_that_fails_does_not_stop_the_others()
    {
        Begin();
        var updated = 0;
        // The failing object is registered ahead of the counting one, under the same handler, so
        // the counter rises only if the exception is caught for the single object.
        Global.Instance.addUpdateTime(new Timed(static () => throw new InvalidOperationException("broken")), EnergyDataHandler.Instance);
        Global.Instance.addUpdateTime(new Timed(() => updated++), EnergyDataHandler.Instance);
        Play(1.5);
        Assert.All(TakeErrors(), static error => Assert.Contains("the time of", error));
        Assert.NotEqual(0, updated);
    }

    [Theory]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public void Nothing_is_saved_for_nobody(bool unknown, bool leaves)
    {
        Begin();
        if (unknown)
            AccountDataHandler.Instance.dataRoot.userId = "";
        hub.addGold(5, Someone);
        // Gold is added both before and after this call: the pending change has to be dropped and
        // the later one refused. The one logged error must name resource among the modules
        // concerned.
        if (leaves)
            hub.clearSaveCache();
        hub.addGold(5, Someone);
        hub.lateUpdate(0);
        Assert.Empty(hub.packData.datas);
        if (leaves)
            Assert.Matches("^clearSaveCache:.*resource,", Assert.Single(TakeErrors()));
    }

    [Fact]
    public void What_was_saved_while_the_game_loaded_is_taken_over()
    {
        Begin(start: false);
        // Connects the module by hand to the global store for packed values, which is where a save
        // goes before the hub has started. The preload must move that entry into packData and
        // leave the global store empty, or it would be kept twice.
        ResourceDataHandler.Instance.packAction = Global.Instance.packValue;
        ResourceDataHandler.Instance.SaveCacheData();
        hub.preload();
        Assert.Equal(["resource"], hub.packData.datas.Keys);
        Assert.Empty(Global.Instance.packValues);

        hub.stop();
        Assert.Null(ResourceDataHandler.Instance.packAction);
    }

    /// <summary>
    /// With start set to false the hub exists but has not preloaded, which leaves room to reload
    /// stored data or to save something first.
    /// </summary>
    private void Begin(bool start = true)
    {
        EmptyTables.Load();
        ModuleManager.Instance.ReadConfig("""
            {"config":[
                {"class":"UserDefaultsDataHandler","module":"userDefaults","tableName":"userDefaults"},
                {"class":"PackDataHandler","module":"pack","tableName":"pack"},
                {"class":"EnergyDataHandler","module":"energy","tableName":"energy"},
                {"class":"ResourceDataHandler","module":"resource","tableName":"resource"}]}
            """u8.ToArray());
        hub = new EducationData();
        if (start)
            hub.preload();
    }

    /// <summary>Ends the program and starts it again.</summary>
    private void Return()
    {
        Restart();
        Begin(start: false);
        ModuleManager.Instance.ReloadGameData(null);
    }

    private sealed class Timed(Action action) : IUpdateTimeObject
    {
        public bool updateByNtpTime(int ntpTime)
        {
            action();
            return false;
        }
    }
}
