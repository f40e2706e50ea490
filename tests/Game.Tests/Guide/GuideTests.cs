/*
 * Starts each guide by the event that should trigger it, such as a defeat, an opened tab or
 * window, or a posted check, and lets FollowGuide tap it through to its end. Begin brings a new
 * player to a stage and BeginAsMid takes an advanced one; both wait for the fight to stand still
 * and then pass the ids under test to KeepGuides. After that the tests look at what the guide has
 * changed and whether the game is free again, with no guide running, no overlay and no pause.
 * Others break off, by a long absence or a dead control, and check that the guide lets go and can
 * come back.
 */
namespace Game.Tests.Guide;

/// <summary>Each guide from its moment to its end, by taps where the hand points.</summary>
public sealed class GuideTests : GameTest
{
    [Fact]
    public void A_new_player_is_shown_how_to_fight_and_to_train()
    {
        // Set before entering, as the first guide begins with the game itself.
        FollowsGuides = true;
        EnterAs(SamplePlayer.New);
        var (start, untrained) = (Now, Hub.trainingDataRoot.currTrainCount);
        FollowGuide(GuideId.Strikes);
        Assert.True(Fight.autoAttacking);
        Assert.InRange((Now - start).TotalSeconds, 0, 10);

        FollowGuide(1);
        // He has no gold left, and the guide still has to end with one more level trained.
        Hub.costResource(Resource.Gold, Hub.totalGold); // as after a jump over stages
        FollowGuide(2);
        Assert.Equal((untrained + 1, EduTab.None), (Hub.trainingDataRoot.currTrainCount, Main.uiNode.eduTab));
        PlayUntil(() => !Main.paused);
    }

    [Fact]
    public void The_fourth_stage_gives_a_second_weapon_and_he_is_shown_how_to_change()
    {
        Begin(stage: 4, 3);
        Give($"equipment{Guide25Trigger.FirstWeapon}", 1); // from the first stage
        Hub.equipEquipment(Hub.equipmentDataRoot.getData(Guide25Trigger.FirstWeapon)!.instanceDatas[0]);
        // The loadout is remembered so that the end can show that another one is worn, and that it
        // has a weapon too.
        var first = Hub.heroData.suitData;
        Open<RewardWindow>().CloseBtnEvent();
        FollowGuide(3);
        Assert.NotSame(first, Hub.heroData.suitData);
        Assert.NotNull(Hub.heroData.suitData!.weapon);
    }

    [Fact]
    public void Who_fights_with_the_other_loadout_is_told_how_to_change_to_the_better_weapon()
    {
        Begin(stage: 42, GuideId.BetterWeapon);
        // Loadout 1 gets the first weapon and loadout 2 another, and he fights with 2. The better
        // weapon then belongs in loadout 1, which the narrator has to name.
        foreach (var (suit, weapon) in ((int, int)[])[(1, Guide25Trigger.FirstWeapon), (2, 3100)])
            Hub.setSuitSlot(Hub.heroData.suits[suit], EquipmentSlot.Weapon, Hub.addEquipmentInstance(weapon, "test"));
        Hub.setSuit(Hub.heroData, Hub.heroData.suits[2]);
        Give($"equipment{Guide25Trigger.BetterWeapon}", 1);
        Give("equipment2400", 1);
        Check(GuideId.BetterWeapon);
        FollowGuide(GuideId.BetterWeapon, untilStep: 5);
        PlayUntil(() => Overlay.npcDialogNode.npcTextNode.npcLabel.Text.Contains("第1套", StringComparison.Ordinal));
        FollowGuide(GuideId.BetterWeapon);

        var best = Main.uiNode.equipNode.heroEquipNode.autoEquipBtn;
        // The hint about loadout 1 is due only while he wears the other one and must change by
        // hand. With automatic change on, or with loadout 1 worn, the first sentence stands alone.
        Tells("料子最好的，你都穿上了。\n好兵器在第1套，點戰鬥下方的小兵器就換。", () => Tap(best));
        Hub.setAutoToggleWeaponSetting(true); // then he changes by himself
        Tells("料子最好的，你都穿上了。", () => Tap(best));
        Hub.setAutoToggleWeaponSetting(false);
        // The tab is closed before the loadout changes and opened again after it, so the page is
        // shown afresh for loadout 1.
        Main.uiNode.eduTab = EduTab.None;
        Hub.setSuit(Hub.heroData, Hub.heroData.suits[1]);
        Main.uiNode.eduTab = EduTab.Equipment;
        Tells("料子最好的，你都穿上了。", () => Tap(best));
    }

    [Fact]
    public void A_defeat_without_a_boost_leads_to_the_boosts()
    {
        Begin(stage: 33, 23);
        Lose();
        FollowGuide(23);
        Open<Game.Store.BattleAdsWindow>();
    }

    [Fact]
    public void A_guide_leaves_the_hero_of_a_player_who_has_gone_and_comes_again()
    {
        Begin(stage: 33, 23);
        Lose();
        PlayUntil(() => RunningGuide != null);
        // About two minutes without a touch end the guide. Ten frames per second keep such long
        // waits short to run.
        Play(125, framesPerSecond: 10);
        Assert.Null(RunningGuide);
        PlayUntil(() => Fight.battleStatus == BattleStatus.WaveStay);

        // A key press tells the game that the player is back, so the next defeat may start the
        // guide again.
        Press(Key.Left);
        Lose();
        FollowGuide(23);
    }

    [Fact]
    public void Who_watched_for_long_has_time_to_read_and_a_guide_that_counts_from_its_start_is_not_lost()
    {
        Begin(stage: 5, 7);
        Press(Key.Left);
        Fight.autoAttacking = true;
        // A hundred seconds of watching must not be charged to the guide. Sixty seconds into it he
        // has been idle for 160, and it still runs; after 125 of its own it ends.
        Play(100, framesPerSecond: 10);
        Lose();
        PlayUntil(() => RunningGuide != null);
        Play(60, framesPerSecond: 10);
        Assert.NotNull(RunningGuide);
        Play(65, framesPerSecond: 10);
        Assert.Null(RunningGuide);

        Press(Key.Left);
        PlayUntil(() => Fight.battleStatus == BattleStatus.WaveStay);
        Lose();
        FollowGuide(7);
    }

    [Fact]
    public void A_defeat_leads_to_training_at_the_narrators_cost_and_training_to_the_books()
    {
        Begin(stage: 5, 7, 11);
        // Without gold he could not pay, so the level gained through the guide cannot have cost
        // him any.
        Hub.costResource(Resource.Gold, Hub.totalGold);
        var untrained = Hub.trainingDataRoot.currTrainCount;
        Lose();
        FollowGuide(7);
        Frames(5);
        Assert.Equal(untrained + 1, Hub.trainingDataRoot.currTrainCount);

        Give("gold", 100000);
        // Trains by taps until the next guide starts. The limit of 30 levels ends the loop if it
        // never does, and FollowGuide is then left to fail.
        while (RunningGuide == null && Hub.trainingDataRoot.currTrainCount < 30)
            Tap(Main.uiNode.trainingNode.trainingNode.trainingNode.Cell(0).btn);
        FollowGuide(11);
        Assert.Contains(Hub.bookDataRoot.dataList, book => book.IsLearned);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_first_reset_leads_to_the_breakthrough_and_that_to_the_merchant(bool findsItHimself)
    {
        Begin(stage: 46, 4, 6, 22);
        // If he opens the reset himself, the guide must join at step 4 or later and not lead him
        // there again. After a defeat it starts from the beginning, and both ways end alike.
        if (findsItHimself)
        {
            Main.uiNode.eduTab = EduTab.Training;
            Frames(2);
            Tap(Main.uiNode.trainingNode.trainingNode.resetNode.btn);
            Assert.True(RunningGuide!.stepIndex >= 4);
        }
        else
        {
            Lose();
        }

        FollowGuide(4);
        Open<RewardWindow>().CloseBtnEvent();
        Assert.Equal(1, Hub.resetData.count);
        FollowGuide(6);
        FollowGuide(22);
        Assert.Equal((EduTab.Store, StoreUI.StoreMainNode.DashuPageIndex), (Main.uiNode.eduTab, Main.uiNode.storeNode.page.SelectedIndex));
    }

    [Fact]
    public void Advice_after_a_defeat_waits_until_the_player_has_closed_the_tab()
    {
        Begin(stage: 46, 4);
        Main.uiNode.eduTab = EduTab.Equipment;
        Lose();
        // Eight seconds pass with the tab open and no guide may appear. The advice is kept and
        // comes once the tab is closed.
        Play(8);
        Assert.Null(RunningGuide);
        Main.uiNode.eduTab = EduTab.None;
        FollowGuide(4);
    }

    [Fact]
    public void A_window_that_waits_for_the_player_does_not_cover_his_reset()
    {
        Begin(stage: 30, 4);
        Lose();
        FollowGuide(4);
        // The mail window is queued right after the reset. The reset's own rewards have to come
        // first, and the mail must wait until they are closed.
        Popups.AddPopupOption(PopupNodeOption.ShowMailWindow);
        PlayUntil(() => Top is not (null or ResetWindow));
        Assert.IsType<RewardWindow>(Top).CloseBtnEvent();
        Open<MailWindow>();
    }

    [Theory]
    [InlineData(100000, 20, false)]
    [InlineData(100000, 20, true)]
    [InlineData(230, 2, false)]
    public void After_the_first_reset_he_trains_twenty_levels_or_until_his_gold_ends(int gold, int levels, bool holds)
    {
        Begin(stage: 30, 4, 1201);
        Lose();
        FollowGuide(4);
        Open<RewardWindow>().CloseBtnEvent();
        FollowGuide(1201, untilStep: 2);
        // His gold is set exactly just before the training: 230 pays for 2 levels, and 100000 for
        // more than the 20 at which the guide stops.
        Hub.costResource(Resource.Gold, Hub.totalGold);
        Give("gold", gold);
        var untrained = Hub.trainingDataRoot.currTrainCount;
        if (holds)
        {
            FollowGuide(1201, untilStep: 3);
            PlayUntil(() => GuideHand.Place != null);
            // The button is held for 360 frames where the hand points. Even so, the training must
            // stop after 20 levels.
            Hold(GuideHand.Place!.Value, frames: 360);
        }

        FollowGuide(1201);
        Assert.Equal((untrained + levels, EduTab.None), (Hub.trainingDataRoot.currTrainCount, Main.uiNode.eduTab));
    }

    [Fact]
    public void A_first_step_chosen_by_a_failed_check_is_forgotten()
    {
        Begin(stage: 13, 12);
        Hub.costResource(Resource.Contribution, Hub.totalContribution);
        // With the tab already open the check may choose a later first step, but it fails for want
        // of contribution. The next check, with the tab closed, has to start at step 0.
        Main.uiNode.eduTab = EduTab.Talent;
        Check(12);
        Assert.Null(RunningGuide);

        Main.uiNode.eduTab = EduTab.None;
        Give("contribution", 100);
        Check(12);
        Assert.Equal(0, RunningGuide!.stepIndex);
        FollowGuide(12);
        Assert.True(Hub.totalContribution < 100);
    }

    [Theory]
    [InlineData(3)]
    [InlineData(10)]
    [InlineData(12)]
    [InlineData(14)]
    [InlineData(16)]
    [InlineData(24)]
    [InlineData(1201)]
    public void A_guide_runs_to_its_end_and_gives_the_game_back(int id)
    {
        BeginAsMid(id);
        Give("contribution", 100);
        Check(id);
        FollowGuide(id);
        Assert.False(Overlay.Visible);
        // These two can leave the trial's window open, so the test waits for it to go before it
        // clears the rest.
        if (id is 14 or 24)
            PlayUntil(() => Top is not TrialWindow);
        Popups.HideAllWindow();
        Main.uiNode.eduTab = EduTab.None;
        // Each pause that the guide took must have been given back, or the fight would stay still.
        PlayUntil(() => Main.pauseCount == 0);
    }

    [Fact]
    public void Windows_and_the_way_home_start_their_guides()
    {
        // Three ways to start: guide 5 by an opened window, 13 when that window is closed, and 8
        // by a check after the tab is left.
        BeginAsMid(5, 13, 8);
        Give("contribution", 100);
        Popups.ShowWindow(new BookWindow());
        FollowGuide(5);
        Open<BookWindow>().CloseBtnEvent();
        FollowGuide(13);
        Main.uiNode.eduTab = EduTab.None;
        Check(8);
        FollowGuide(8);
        Open<HelpWindow>();
    }

    [Fact]
    public void Equipment_gets_a_level_and_then_a_star()
    {
        // Two pieces of the same kind are given: one becomes the sword, and the other is the spare
        // that its star will use up.
        Begin(stage: 62, 19, 20, 21);
        Give("equipment2100", 2);
        var sword = Hub.equipmentDataRoot.getData(2100)!.instanceDatas[0];
        Hub.setSuitSlot(Hub.heroData.suitData!, EquipmentSlot.Weapon, sword);
        // Leaves the sword two levels below its highest, so the guide and the single tap after it
        // are enough to bring up the star.
        Hub.upgradeEquipmentInstanceLevel(sword, sword.maxLevel - sword.level - 2);
        Give("iron", 5000);
        Assert.Null(Hub.equipEquipment(Hub.addEquipmentInstance(17005, "test")!)); // a material would be chosen, and has no slot
        Lose();
        FollowGuide(19);
        Tap(Open<EquipmentUpgradeWindow>().viewNode.btn);
        FollowGuide(20);
        Open<EquipmentStarWindow>();
        Popups.HideAllWindow();
        Play(1); // the defeat has also brought the beginners' pack

        // Spares that the picker would refuse, or ask about, do not count.
        var spares = Hub.getEquipmentInstances(sword.config.type, sword.config.weaponType).FindAll(piece => piece != sword);
        var preset = Hub.heroData.suitData!.suitSettingList[0];
        spares.ForEach(spare => Hub.setEquipmentProtected(spare, true));
        Assert.False(StartsInTab());
        spares.ForEach(spare => Hub.setEquipmentProtected(spare, false));
        // A spare that stands in a saved preset must not start the guide, even though its
        // protection is gone.
        Hub.setSuitSettingSlot(Hub.heroData, preset, EquipmentSlot.Weapon, spares[0]);
        Assert.False(StartsInTab());
        Hub.clearSuitSetting(preset);
        Assert.True(StartsInTab());

        FollowGuide(21, untilStep: 4);
        var picker = Open<EquipmentMaterialWindow>();
        Play(125, framesPerSecond: 10); // he has gone away
        Assert.Null(RunningGuide);
        // The guide broke off with two windows open. Both are closed before the tab is tried
        // again, and the guide has to start anew and finish.
        Tap(picker.viewNode.closeButton);
        PlayUntil(() => Top is EquipmentStarWindow);
        Popups.HideAllWindow();
        Assert.True(StartsInTab());
        FollowGuide(21);
        PlayUntil(() => sword.quality == 1);

        // The tab is closed and opened again because the guide is looked for when the tab changes.
        // Setting the same tab once more would prove nothing.
        static bool StartsInTab()
        {
            Main.uiNode.eduTab = EduTab.None;
            Main.uiNode.eduTab = EduTab.Equipment;
            return RunningGuide != null;
        }
    }

    [Theory]
    [InlineData("hidden")]
    [InlineData("covered")]
    [InlineData("dead")]
    public void A_control_that_leads_nowhere_ends_the_guide(string fault)
    {
        BeginAsMid(2);
        Check(2);
        var tab = Main.uiNode.trainingTabBtn;
        Play(1.5);
        tab.Visible = fault != "hidden";
        if (fault == "covered")
            Popups.ShowWindow(new SettingWindow());
        // The handlers are removed in all three cases, so a tap never moves the guide on. In the
        // case "dead" the control can still be seen and touched, and this is its one fault.
        tab.Clicked.Clear();
        for (var i = 0; i < 3; i++)
            Tap(tab);
        Play(5);
        Assert.Equal((null, false), (RunningGuide, Overlay.Visible));
        Popups.HideAllWindow();
        PlayUntil(() => !Main.paused);
    }

    [Fact]
    public void Only_the_hole_lets_touches_through_and_it_follows_its_control()
    {
        BeginAsMid(2);
        Check(2);
        Play(1.5);
        // The store's button lies outside the hole, so the tap is swallowed: the step stays 0 and
        // no tab opens.
        Tap(Main.uiNode.storeTabBtn);
        Assert.Equal((0, EduTab.None), (RunningGuide!.stepIndex, Main.uiNode.eduTab));

        var tab = Main.uiNode.trainingTabBtn;
        // Moves the button's parent while the guide runs. Two frames later the hole must lie over
        // the new place and let the tap through.
        tab.Parent!.Y -= 400;
        Frames(2);
        Assert.Equal(tab.ToRoot(Vector2.Zero), Overlay.touchGuideNode.window.Position);
        Tap(tab);
        Assert.Equal(EduTab.Training, Main.uiNode.eduTab);
    }

    [Fact]
    public void A_guides_lines_show_names_and_pictures_in_place_of_their_marks()
    {
        EnterAs(SamplePlayer.Mid);
        // The marks are replaced by the name, a colour and the given word. A mark for an unknown
        // resource is left as it stands.
        Assert.Equal(
            $"{Hub.playerData.showName} [color=#ffa135]x[/color] [Resource_none]",
            GuideText.Fill("<USERNAME> [EquipQuality=4星][equipName][/EquipQuality] [Resource_none]", new() { ["[equipName]"] = "x" }));
        var lines = Hub.guideDataRoot.dataList.SelectMany(guide => guide.config.Step).SelectMany(step => step.TextList);
        // A mark that is left over in a guide's own text would name an unknown resource, so none
        // may remain.
        Assert.DoesNotContain(lines, line => GuideText.Fill(line.Text).Contains("[Resource_", StringComparison.Ordinal));
    }

    /// <summary>
    /// Asks a guide to test its own condition now, by the name it listens to: 12 becomes
    /// "Guide12CheckNotification". The guide may still refuse to start.
    /// </summary>
    private static void Check(int id) => GuideDataHandler.PostNotification($"Guide{id}CheckNotification");

    private static void Lose() => Fight.triggerBattleFailAnime();

    private static void BeginAsMid(params int[] guides)
    {
        EnterAs(SamplePlayer.Mid);
        PlayUntil(() => Fight.battleStatus == BattleStatus.WaveStay);
        KeepGuides(guides);
    }

    /// <summary>
    /// Passes the stages before the wanted one singly: for stage 4 these are 1, 2 and 3. It then
    /// goes there and waits for the fight to stand still. The queue of popups is cleared before the
    /// windows are hidden, so that no queued one takes their place, and the guides are chosen last.
    /// </summary>
    private static void Begin(int stage, params int[] guides)
    {
        EnterAs(SamplePlayer.New);
        PlayUntil(() => Fight.battleStatus == BattleStatus.WaveStay);
        for (var passed = 1; passed < stage; passed++)
            Hub.chapterData!.updateParams(passed);
        Game.Samples.DevSteps.GoToStage(stage);
        Fight.autoAttacking = true;
        PlayUntil(() => Fight.battleStatus == BattleStatus.WaveStay);
        Popups.clearOption();
        Popups.HideAllWindow();
        KeepGuides(guides);
    }
}
