/*
 * Checks that the prepared players load with what they promise, hold their stage in a running
 * battle, and that script steps change the running game. A player's hub can be loaded by itself,
 * which is enough to look at his data. The battle and script checks enter as him instead, since
 * they need the main screen. DevSteps.Read turns a line of text into an action to call, or into
 * null if it refuses the line.
 */
namespace Game.Tests.Samples;

/// <summary>The sample players with the shares of all features, and the short cuts that scripts take with them.</summary>
public sealed class SamplePlayerTests : GameTest
{
    public SamplePlayerTests() => SetDate(new DateTimeOffset(2031, 3, 3, 9, 0, 0, TimeSpan.Zero));

    [Fact]
    public void Everything_is_open_to_the_late_player_and_both_his_sets_are_full()
    {
        var hub = SamplePlayer.Late.LoadHub();

        // Takes the enabled features that are still locked and drops those that have a stage pass.
        // Nothing may be left.
        Assert.Empty(hub.unlockSystemDataRoot.dataList
            .Where(part => part.config.enable && !part.isUnlock)
            .Select(part => part.config.system)
            .Except(hub.wybzDataRoots.Keys)); // the stage passes go on to stage 1000
        // This holds both ways: an amulet or ring that is obtained fails just as a missing weapon
        // does.
        Assert.All(hub.equipmentDataRoot.dataList, kind =>
            Assert.Equal(kind.config.type is not (Equipment.Amulet or Equipment.Ring), kind.obtained));
        Assert.All(hub.heroData.suitList, suit => Assert.Equal(EquipmentSlot.EquipSlotList, suit.equipments.Keys.Order()));
        Assert.True(hub.heroData.weaponInstance is { isMaxLevel: true, isMaxQuality: true });
    }

    /// <summary>Longer than a minute, after which the game first calls the server that is not there.</summary>
    [Theory]
    [InlineData("mid", 100)]
    [InlineData("late", 300)]
    public void He_holds_his_stage_and_no_window_is_in_the_way(string key, int stage)
    {
        EnterAs(SamplePlayer.All.Single(player => player.Key == key));
        var kills = 0;
        // Enemies that leave the battle in another way than by death add nothing.
        Main.battleObject.enemyDeadEvent += (_, way) => kills += way == LeaveBattleType.Death ? 1 : 0;
        Play(65);

        // Falling back by a single stage fails, while up to 20 stages of progress are allowed.
        Assert.InRange(Main.curStage, stage, stage + 20);
        Assert.True(kills > 0);
        PlayUntil(() => UIRoot.Instance.TopWindow == null); // a stage's reward closes by itself
    }

    [Fact]
    public void Script_steps_change_the_running_game()
    {
        EnterAs(SamplePlayer.New);
        Assert.Equal(0, Main.mainData.totalShowGem);
        var before = NTPManager.Instance.time;
        foreach (var line in (string[])["give gem 5000", "skip 1.5d", "open ItemInfoWindow 2"])
            DevSteps.Read(line)!();

        Assert.Equal(5000, Main.mainData.totalShowGem);
        // A day and a half is 36 hours, or 129,600 seconds.
        Assert.Equal(36 * 3600, NTPManager.Instance.time - before);
        Assert.IsType<ItemInfoWindow>(UIRoot.Instance.TopWindow).HideImmediately();

        DevSteps.Read("stage 85")!();
        PlayUntil(() => Main.battleObject.battleStatus == BattleStatus.WaveStay);
        Assert.Equal(85, Main.battleObject.displayStage);
        Assert.True(Main.mainData.unlockSystemDataRoot.clanUnlockData.isUnlock);
    }

    [Fact]
    public void Slips_in_a_script_are_refused()
    {
        // "skip 1" lacks the unit and "skip d" the number. A zero is refused as well, both as a
        // gift and as a stage.
        Assert.All(["skip 1", "skip d", "give gem", "give gem 0", "open NoSuchWindow", "open EducationData", "stage 0"], line =>
            Assert.Null(DevSteps.Read(line)));
        SamplePlayer.New.LoadHub();
        // Called directly, the steps throw for a wrong name, where Read answers with null.
        Assert.Throws<ArgumentException>(() => DevSteps.Give("gems", 1));
        Assert.Throws<ArgumentException>(() => DevSteps.Open(nameof(RewardShowWindow)));
    }
}
