/*
 * Checks that the attack printed on a loadout is the attack the hero then fights with, and that
 * his former loadout returns afterwards. Choose taps a loadout and returns its printed attack,
 * Shown formats the hero's actual attack in the same way, and Worn tells which loadout he has on.
 * The tests pass through the real windows, from the entrance over the weapon alert, where there is
 * one, to the choice, and compare values taken before and after.
 */
using TrialUI;

namespace Game.Tests.Modes;

/// <summary>The loadout that the player chooses for a trial, by taps: what it promises, and how long he wears it.</summary>
public sealed class TrialLoadoutTests : GameTest
{
    /// <summary>
    /// Read anew at each use, so a test has to keep a copy from before the trial to compare with.
    /// </summary>
    private static int Worn => Hub.heroData.suitData!.id;

    public TrialLoadoutTests()
    {
        SetDate(new DateTimeOffset(2027, 2, 6, 9, 0, 0, TimeSpan.Zero)); // a Saturday: all forges are open
        EnterAs(SamplePlayer.Mid);
    }

    [Fact]
    public void The_arena_is_fought_with_the_attack_that_was_shown_and_the_road_as_before()
    {
        var (worn, attack) = (Worn, Fight.hero.ins.attack);
        var door = Open(new PvpTrialWindow(Hub.pvpTrialDataRoot!));
        // Lowered on purpose, so that any healing caused by opening the choice would show in the
        // check below.
        Fight.hero.ins.setCurrentHealth(100);
        Tap(door.viewNode.enterBtn);
        Open<TrialSuitChooseWindow>();
        Assert.Equal(100, Fight.hero.ins.currentHealth); // a look at his loadouts heals nobody
        var promised = Choose(1);
        PlayUntil(() => Fight is { stageObj: PvpTrialStageObject, battleStatus: BattleStatus.WaveStay });
        Assert.Equal(promised, Shown());
        Assert.NotEqual(worn, Worn);

        Fight.stopBattleDirty(BattleResultType.Fail);
        PlayUntil(() => Top is RewardWindow or TrialResultWindow);
        Popups.HideAllWindow();
        PlayUntil(() => Fight is { isNormalBattle: true, battleStatus: BattleStatus.WaveStay });
        Assert.Equal((worn, attack), (Worn, Fight.hero.ins.attack));
    }

    /// <summary>He can't change it in there, but the equipment tab puts the other one on him to show it.</summary>
    [Fact]
    public void Only_the_chosen_loadout_fights_in_the_arena()
    {
        // With the pause behind pages switched off, a standstill on the equipment tab can come
        // only from the other loadout being shown on him.
        Hub.setAutoPauseSetting(false); // the fight goes on behind pages
        Tap(Open(new PvpTrialWindow(Hub.pvpTrialDataRoot!)).viewNode.enterBtn);
        Choose(1);
        PlayUntil(() => Fight is { stageObj: PvpTrialStageObject, battleStatus: BattleStatus.WaveStay });
        Fight.autoAttacking = true;
        Play(1);

        Main.uiNode.eduTab = EduTab.Equipment;
        Tap(Main.uiNode.equipNode.suit1Btn);
        // Foes' and hero's positions and health make up one text: it must stay equal for two
        // seconds while the tab shows the other loadout, and change again once the tab is closed.
        var before = Field();
        Play(2);
        Assert.Equal(before, Field());
        Main.uiNode.eduTab = EduTab.None;
        Play(2);
        Assert.NotEqual(before, Field());

        static string Field() => string.Join(' ', Fight.unitMgr.activeEnemies().OfType<HealthUnit>().Append(Fight.hero)
            .Select(static one => $"{one.footCenter} {one.healthIns.currentHealth}"));
    }

    [Fact]
    public void Another_try_promises_the_same()
    {
        Tap(Open(new ChipTrialWindow(Trial20DataHandler.Instance.dataRoot)).viewNode.enterBtn);
        var promised = Choose(1);
        PlayUntil(() => Fight is { stageObj: ChipTrialStageObject });
        Assert.Equal(promised, Shown());
        PlayRun(() => Top is ChipTrialResultWindow);
        var result = Open<ChipTrialResultWindow>();
        // The result refuses taps until it is touchable, so an earlier tap on retry would be lost.
        PlayUntil(() => result.viewNode.Touchable);
        Tap(result.viewNode.retryBtn);
        Assert.Equal(promised, Choose(1));
    }

    [Fact]
    public void Who_turns_back_at_the_forge_keeps_what_he_wears()
    {
        var worn = Worn;
        var door = Open(new TrialWindow((TrialDataRoot)Hub.trial6Obj.dataRoot));
        Tap(door.viewNode.enterBtn); // it takes a blade, and he holds a sword
        Tap(Open<TrialEquipAlertWindow>().viewNode.continueBtn);
        Open<TrialSuitChooseWindow>();
        // Escape has to lead back to the same entrance window, which must accept taps again.
        Press(Key.Escape);
        PlayUntil(() => Top == door);
        Assert.Equal((worn, true), (Worn, door.Touchable));
    }

    [Fact]
    public void The_forge_sends_him_to_the_loadout_with_its_weapon()
    {
        Tap(Open(new TrialWindow((TrialDataRoot)Hub.trial6Obj.dataRoot)).viewNode.enterBtn);
        Tap(Open<TrialEquipAlertWindow>().viewNode.exchangeBtn);
        PlayUntil(() => Top == null);
        // Loadout ids count from 1 and the tab's index from 0, so loadout 2 has to appear as index
        // 1.
        Assert.Equal((WeaponCategory.Blade, Worn - 1), (Hub.heroData.suitData!.weapon!.config.weaponType, Main.uiNode.equipNode.equipSet.SelectedIndex));
    }

    /// <summary>
    /// The window prints a formatted number, so the hero's attack goes through the same formatting
    /// before the two are compared.
    /// </summary>
    private static string Shown() => ObjectConvert.toMPString(Fight.hero.ins.attack);

    /// <returns>The attack that the window shows for this loadout.</returns>
    private static string Choose(int place)
    {
        var cell = (TrialSuitChooseCellNode)Open<TrialSuitChooseWindow>().viewNode.list.GetItem(place)!;
        Tap(cell.btn);
        return cell.attackLabel.Text!;
    }
}
