/*
 * Plays trials the way a player does: from the trial tab through the entrance window into the run,
 * on to the result, and back to the road. CellOf finds a trial in the menu, OpenEntrance opens its
 * window, FightToResult gets past a possible introduction and hands over to PlayOut, and
 * BackToEntrance closes the result. Tests note tickets, gems or attack beforehand and compare them
 * afterwards. The forges depend on the weekday, so tests that enter one set the date before the
 * player enters.
 */
using TrialUI;

namespace Game.Tests.Modes;

/// <summary>From the tab into a trial and back, by taps and with the game's own levels.</summary>
public sealed class TrialPlayTests : GameTest
{
    /// <summary>
    /// Needs a day on which the sword forge is open and a hero who holds another weapon, or the
    /// alert would not appear. Single also demands that exactly one loadout fits. It returns right
    /// after the tap, so callers have to play on until the stage is there.
    /// </summary>
    private static void EnterForge()
    {
        Tap(OpenEntrance(Hub.trial5Obj).viewNode.enterBtn);
        Tap(Open<TrialEquipAlertWindow>().viewNode.continueBtn);
        Tap(((TrialSuitChooseCellNode)Open<TrialSuitChooseWindow>().viewNode.list.Children.Single()).btn);
    }

    private static int Tickets => Hub.totalEnergy(Energy.Trial);

    private static TrialDataRoot GoldTrial => Hub.goldTrialDataRoot;

    [Fact]
    public void A_gold_trial_costs_one_ticket_pays_its_first_reward_once_and_opens_the_next_level()
    {
        EnterAs(SamplePlayer.Mid);
        // A level not yet passed still owes its first reward, which is where the 30 gems come
        // from.
        Hub.resetChapter(Hub.trial1Obj, 1, passed: false);
        var window = OpenEntrance(Hub.trial1Obj);
        var (tickets, gems) = (Tickets, Hub.resourceShowCount(Resource.Gem));
        // Impatient tapping must start one run and cost one ticket, as the check on tickets - 1
        // shows.
        for (var i = 0; i < 3; i++)
            Tap(window.viewNode.enterBtn);
        var stage = Main.curStage;

        var result = FightToResult();
        Assert.Equal((tickets - 1, 30, "trialWin"), (Tickets, CountOf(result, Resource.Gem), result.bgType));
        Assert.Equal(window.reward.First(one => one.rewardId == Resource.Gold).count, CountOf(result, Resource.Gold));
        window = BackToEntrance(result);
        Assert.Equal((true, true), (GoldTrial.getData(1)!.passStatus, GoldTrial.getData(2)!.isUnlocked));
        Assert.Equal((stage, true), (Fight.currentStage, Fight.isNormalBattle));
        // The purse is compared after a few seconds on the road: exactly 30 more means the first
        // reward was credited, and not twice.
        Play(4);
        Assert.Equal(gems + 30, Hub.resourceShowCount(Resource.Gem));

        Tap(window.viewNode.doubleRewardBtn);
        Confirm("雙倍");
        for (var run = 1; run <= 2; run++)
        {
            Play(1);
            Tap(window.viewNode.enterBtn);
            result = FightToResult();
            // One run pays 300 + 20 * 45 = 1200 gold, so a doubled one pays 2400. Doubling costs
            // two tickets a run: on top of the one spent before, tickets - 3 are left after the
            // first and tickets - 5 after the second. Gems stay at 0 because the level has been
            // passed.
            var once = 300 + 20 * 45;
            Assert.Equal((tickets - 1 - 2 * run, 2 * once, 0), (Tickets, CountOf(result, Resource.Gold), CountOf(result, Resource.Gem)));
            window = BackToEntrance(result);
        }
    }

    [Fact]
    public void A_loadout_shows_the_attack_that_it_has_in_the_trial_and_the_road_goes_on_with_the_one_before()
    {
        SetDate(new DateTimeOffset(2027, 2, 9, 9, 0, 0, TimeSpan.Zero)); // the sword forge's day
        EnterAs(SamplePlayer.Late);
        // Starting with a weapon other than a sword makes the forge exchange the loadout, so the
        // return to the old one can be observed.
        var ofRoad = Hub.heroData.suitList.First(static suit => suit.weapon!.config.weaponType != WeaponCategory.Sword);
        Hub.setSuit(Hub.heroData, ofRoad);
        Tap(OpenEntrance(Hub.trial5Obj).viewNode.enterBtn);
        Tap(Open<TrialEquipAlertWindow>().viewNode.continueBtn);
        var choice = (TrialSuitChooseCellNode)Open<TrialSuitChooseWindow>().viewNode.list.Children.Single();
        var promised = choice.attackLabel.Text;
        Tap(choice.btn);
        // The attack has to be right as soon as the trial is under way, so the run stops at the
        // first status from Start to WaveStay.
        PlayRun(static () => !Fight.isNormalBattle && Fight.battleStatus is >= BattleStatus.Start and <= BattleStatus.WaveStay);
        Assert.Equal(promised, ObjectConvert.toMPString(Fight.hero.ins.attack));

        PlayRun(static () => Fight.battleStatus == BattleStatus.WaveStay);
        Fight.stopBattleDirty(BattleResultType.Fail);
        Open<RewardWindow>().CloseBtnEvent();
        PlayUntil(static () => Fight.isNormalBattle && Fight.battleStatus == BattleStatus.WaveStay);
        // Compares the object itself, so another loadout with equal values would not do.
        Assert.Same(ofRoad, Hub.heroData.suitData);
    }

    [Fact]
    public void Whoever_leaves_his_result_alone_is_back_on_the_road_with_his_reward()
    {
        EnterAs(SamplePlayer.Mid);
        Hub.setAutoPauseSetting(true); // an offer that followed would stop the fight
        Hub.resetChapter(Hub.trial1Obj, 1, passed: false);
        var (tickets, gems) = (Tickets, Hub.resourceShowCount(Resource.Gem));
        Tap(OpenEntrance(Hub.trial1Obj).viewNode.enterBtn);
        FightToResult().reward.extraReward = [new SimpleRewardConfig(SimpleRewardType.Resource, Resource.Iron, 1)]; // a second list
        Hub.addTrialEnterCount("trial1", 6, 6); // he has found a mystery, too
        Popups.ShowWindow(new ItemInfoWindow(Resource.Gem)); // whatever lies over it
        // The result gives up waiting somewhere between 170 and 200 seconds. At 170 the item
        // window still lies on top, and after 30 more every window is gone and the road battle is
        // running. The low frame rate keeps the long wait cheap.
        Play(170, framesPerSecond: 10);
        Assert.IsType<ItemInfoWindow>(Top);
        Play(30, framesPerSecond: 10);
        Assert.Equal((null, true, true), (Top, Fight.isNormalBattle, Fight.isProgress));
        Assert.Equal((tickets - 1, gems + 30), (Tickets, Hub.resourceShowCount(Resource.Gem)));
        Assert.NotNull(Hub.getNewMysteryTrial("trial1")); // he hears of it after his next run
    }

    [Fact]
    public void A_login_elsewhere_still_stops_him_at_a_result_that_he_has_left_alone()
    {
        EnterAs(SamplePlayer.Mid);
        Tap(OpenEntrance(Hub.trial1Obj).viewNode.enterBtn);
        FightToResult();
        Popups.AddPopupOption(PopupNodeOption.AccountOffline);
        Popups.TriggerPopupOption();
        // As long as the time after which an abandoned result sends him back to the road. The
        // alert has to win over that return, so he is still in the trial.
        Play(200, framesPerSecond: 10);
        Assert.IsType<BattleAlertWindow>(Top);
        Assert.False(Fight.isNormalBattle);
    }

    [Fact]
    public void Without_a_ticket_nothing_starts()
    {
        EnterAs(SamplePlayer.Mid);
        var window = OpenEntrance(Hub.trial1Obj);
        // Spends exactly what he has, which leaves 0 tickets.
        Hub.costEnergy(Energy.Trial, Tickets);
        Tap(window.viewNode.enterBtn);
        Play(2);
        Assert.Equal((true, 0, 0), (Fight.isNormalBattle, GoldTrial.enterCount, window.viewNode.enterBtn.isEnough.SelectedIndex));
    }

    /// <summary>A bonus pays as much again.</summary>
    [Theory]
    [InlineData(0, false, 2 * (300 + 20 * 45))]
    [InlineData(1, false, 2 * (450 + 4 * 340))]
    [InlineData(0, true, 4 * (300 + 20 * 45))]
    [InlineData(23, true, 4 * (17100 + 4 * 11400 + 20 * 270))] // of the last, most is in a lucky box
    public void A_sweep_pays_the_gold_that_the_window_shows(int level, bool boosted, double gold)
    {
        EnterAs(SamplePlayer.Late);
        // A passed level is swept: the enter button leads straight to the reward window without a
        // fight. The level argument counts from 0 and chapters from 1, so level 23 is chapter 24.
        Hub.resetChapter(Hub.trial1Obj, level + 1, passed: true);
        // Fills the bonus rate up to 1, whatever the player brings along: at 0.25 it adds 0.75. A
        // rate of 1 pays as much again, hence the factor 2 in the expected gold. The boost doubles
        // that, so level 0 pays 2 * 1200 = 2400 without it and 4800 with it.
        Hub.setPropertyValue(BattleProperty.CoinTrialGetCoinRate, "test", 1 - Hub.coinTrialGetCoinRate);
        if (boosted)
            Hub.propDataRoot.Boosts[PropType.DoubleGoldTrialReward].Extend(1);
        var window = OpenEntrance(Hub.trial1Obj);
        window.selectLevel(level);
        var tickets = Tickets;
        Assert.Equal(gold, window.reward[0].count);
        Tap(window.viewNode.enterBtn);
        var paid = Open<RewardWindow>();
        var luck = paid.reward.Sum(static one => one.extraCounts.GetValueOrDefault("MindSkill3")); // an inner art pays more by chance
        // The lucky extra is not in the window's promise, so it is taken out of the payment first.
        // It is recorded before the boost, which is why it counts twice when boosted. An entry
        // without the extra adds 0.
        Assert.Equal(gold, CountOf(paid, Resource.Gold) - luck * (boosted ? 2 : 1));
        Assert.Equal((tickets - 1, true), (Tickets, Fight.isNormalBattle));
    }

    [Fact]
    public void A_sweep_tells_its_aim_as_reached()
    {
        EnterAs(SamplePlayer.Late);
        // The spread runs the query at once and in order, so each sweep's window is closed before
        // the next sweep opens its own.
        string[] said = [.. new[] { Hub.trial1Obj, Hub.trial3Obj, Hub.trial4Obj, Hub.trial5Obj, Hub.trial9Obj }.Select(static trial =>
        {
            Fight.SweepTrial(((TrialDataRoot)trial.dataRoot).dataList[0]);
            var result = Open<RewardWindow>();
            result.CloseBtnEvent();
            return result.title2!;
        })];
        Assert.Equal(
            ["已擊殺20/15寶箱怪，獲得獎勵", "第1層裝備試煉獎勵", "已通過4/4波，獲得獎勵：", "在規定時間內達到[color=#FF6600]3500[/color]/3500分", "第1層玄鐵試煉獎勵"],
            said);
    }

    [Fact]
    public void Each_level_pays_more_gold_than_the_one_before()
    {
        EnterAs(SamplePlayer.Late);
        // Single fails if a level promises no gold or lists it twice, so each level yields exactly
        // one number.
        var gold = GoldTrial.dataList.ConvertAll(level =>
            Hub.PromisedTrialReward(level).Single(static one => one is { rewardType: SimpleRewardType.Resource, rewardId: Resource.Gold }).count);
        // Pairs each level with its successor, 1 with 2, 2 with 3 and so on. Equal pay fails as
        // well.
        Assert.All(gold.Zip(gold.Skip(1)), static pair => Assert.True(pair.First < pair.Second, $"{pair}"));
    }

    [Fact]
    public void Boxes_that_nobody_beats_escape_and_the_run_is_lost()
    {
        EnterAs(SamplePlayer.Mid);
        var window = OpenEntrance(Hub.trial1Obj);
        window.selectLevel(1);
        Tap(window.viewNode.enterBtn);
        PlayUntil(() => Fight.stageObj is GoldTrialStageObject);
        var stage = (GoldTrialStageObject)Fight.stageObj;
        // The tuple is evaluated from left to right, so the escapes are counted after the run has
        // been played out. The stage was kept in a variable before that, so the count does not
        // depend on what Fight holds by then.
        Assert.Equal(("trialFail", 4 + 5), (PlayOut(fighting: false).bgType, stage.curEscapeCount)); // six lose it
    }

    [Fact]
    public void Who_looks_for_gems_during_a_run_finds_back_from_the_store()
    {
        EnterAs(SamplePlayer.Mid);
        Tap(OpenEntrance(Hub.trial1Obj).viewNode.enterBtn);
        PlayUntil(() => Fight.stageObj is GoldTrialStageObject);
        Play(2);
        Tap(Main.uiNode.curTopNode.resourceNode2);
        Assert.Equal(EduTab.Store, Main.uiNode.eduTab);
        // The button of an open tab closes it. Because the trial is still going on, the row of
        // tabs has to stay hidden.
        Tap(Main.uiNode.storeTabBtn);
        Assert.Equal((EduTab.None, false), (Main.uiNode.eduTab, Main.uiNode.tabNode.IsShown));
    }

    [Fact]
    public void On_Tuesday_the_sword_forge_is_played_against_the_miasma_and_the_fist_forge_counts_down()
    {
        SetDate(new DateTimeOffset(2027, 2, 9, 9, 0, 0, TimeSpan.Zero));
        EnterAs(SamplePlayer.Mid);
        var fist = (TrialMenuNormalCellNode)CellOf(Hub.trial8Obj);
        Assert.EndsWith("後開啟", fist.timeLabel.Text);
        Tells("當前試煉不開放", () => Tap(fist.enterBtn));

        EnterForge();
        var result = FightToResult();
        // The stage can still be read here because the result has not been closed yet, and closing
        // it leads back to the road.
        var stage = (HpTrialStageObject)Fight.stageObj;
        Assert.Equal(WeaponCategory.Sword, Hub.heroData.suitData!.weapon!.config.weaponType);
        // Whether this player wins is left open. What counts is that the background agrees with
        // the stage's own verdict.
        Assert.Equal(stage.checkSuccess() ? "trialWin" : "trialFail", result.bgType);
        Assert.False(Hub.getTechData(140)!.config.WorksFor(Fight), "launching more foes is of no use against bosses alone");

        // Every second of the clock scores, and so do the moments in which it is held. How many there are depends on the fight.
        var (seconds, clock) = (stage.scoreFactorByScoreType[HpTrialStageObject.ScoreType.Time], stage.curChapterDelay);
        // For a clock of 30 seconds, 29 to 45 scoring moments are accepted. The floor of 5 keeps a
        // run that ended at once from passing.
        Assert.InRange(seconds, Math.Max(5, clock - 1), clock * 1.5);
        // A scoring second is worth ten points, so 30 of them have to give 300.
        Assert.Equal(10 * seconds, stage.scoreByScoreType[HpTrialStageObject.ScoreType.Time]);
        Assert.True(stage.scoreByScoreType[HpTrialStageObject.ScoreType.Damage] > 0);
    }

    [Fact]
    public void Who_falls_in_a_forge_above_its_target_has_won()
    {
        SetDate(new DateTimeOffset(2027, 2, 9, 9, 0, 0, TimeSpan.Zero));
        EnterAs(SamplePlayer.Mid);
        EnterForge();
        PlayRun(() => Fight is { stageObj: HpTrialStageObject, battleStatus: BattleStatus.WaveStay });
        var forge = (HpTrialStageObject)Fight.stageObj;
        // One point above the target decides the run before the hero falls, so his fall must end
        // it as a victory.
        forge.addPvpScore(forge.hpParametersConfig.targetScore + 1, HpTrialStageObject.ScoreType.Damage, 1);
        RevivePreview.Fall(Fight.hero);
        Assert.Equal("trialWin", Open<RewardWindow>().bgType);
    }

    /// <summary>The next place of this trial begins with its third level, which a run must not take for its third stage.</summary>
    [Fact]
    public void A_level_of_several_stages_is_fought_to_its_end_in_one_place()
    {
        EnterAs(SamplePlayer.Mid);
        Hub.resetChapter(Hub.trial3Obj, 2, passed: false);
        Tap(OpenEntrance(Hub.trial3Obj).viewNode.enterBtn);
        // FightToResult runs before bgId is read, so this is the place of the last stage. A run
        // that took its third stage for the third level would already stand in the next place.
        Assert.Equal(("trialWin", 1), (FightToResult().bgType, Fight.stageObj.bgId));
    }

    [Fact]
    public void The_name_of_the_place_changes_with_the_scenery()
    {
        EnterAs(SamplePlayer.Mid);
        var name = Main.uiNode.stageInfoNode.stageInfoNode.textLabel;
        PlayUntil(() => Fight.battleStatus == BattleStatus.WaveStay);
        var onTheRoad = name.Text;
        Tap(OpenEntrance(Hub.trial1Obj).viewNode.enterBtn);
        // The label is read as early as the Prepare status, so the name has to change together
        // with the scenery and not with the first wave.
        PlayUntil(() => Fight is { isTrialBattle: true, battleStatus: BattleStatus.Prepare });
        Assert.Equal(LocalizedUtils.StringForKey(Fight.stageObj.bg.name), name.Text);
        // Without this, a label that never changed could pass if both places bore the same name.
        Assert.NotEqual(onTheRoad, name.Text);
    }

    [Fact]
    public void Who_gives_up_in_the_pause_is_back_on_the_road()
    {
        EnterAs(SamplePlayer.Mid);
        Tap(OpenEntrance(Hub.trial3Obj).viewNode.enterBtn);
        PlayUntil(() => Fight is { isTrialBattle: true, battleStatus: BattleStatus.WaveStay });
        Tap(Main.topNode2.trialPauseBtn);
        Tap(Open<TrialPauseWindow>().viewNode.endBtn);
        Tap(Open<TrialBreakAlertWindow>().viewNode.confirmBtn);
        // Giving up passes through the reward window and the entrance too, and both have to be
        // closed before the road goes on.
        BackToEntrance(Open<RewardWindow>()).CloseBtnEvent();
        PlayUntil(() => Top == null && Fight is { isNormalBattle: true, battleStatus: BattleStatus.WaveStay });
        Assert.False(Hub.trial3Obj.currentChapterData!.passStatus);
    }

    [Fact]
    public void A_pause_menu_that_opens_while_the_run_ends_does_not_wait_on_the_road()
    {
        EnterAs(SamplePlayer.Mid);
        Tap(OpenEntrance(Hub.trial3Obj).viewNode.enterBtn);
        PlayUntil(() => Fight is { isTrialBattle: true, battleStatus: BattleStatus.WaveStay });
        Tap(Main.topNode2.trialPauseBtn);
        // Ends the run right after the tap on pause, without waiting for the pause window, so that
        // the two overlap.
        Fight.checkChapterOver();
        BackToEntrance(Open<RewardWindow>()).CloseBtnEvent();
        // Top can become null only if the pause window was cleared away with the run and did not
        // stay behind.
        PlayUntil(() => Top == null && Fight is { isNormalBattle: true, battleStatus: BattleStatus.WaveStay });
    }

    [Fact]
    public void The_question_whether_he_gives_up_promises_what_he_then_gets()
    {
        SetDate(new DateTimeOffset(2027, 2, 9, 9, 0, 0, TimeSpan.Zero)); // the sword forge opens on Tuesdays
        EnterAs(SamplePlayer.Mid);
        var window = OpenEntrance(Hub.trial1Obj);
        window.selectLevel(0);
        // With the reward time at 2, the question has to take the multiplier into account to match
        // the payment.
        Hub.setTrialRewardTime(GoldTrial, 2);
        Tap(window.viewNode.enterBtn);
        PlayUntil(() => Fight.stageObj is GoldTrialStageObject);
        Fight.autoAttacking = true;
        // Something must have been earned before giving up, or the promise could be empty and the
        // check on it would fail.
        PlayUntil(() => ((GoldTrialStageObject)Fight.stageObj).curGoldReward > 0);
        AssertPromiseIsKept();

        EnterForge();
        PlayRun(() => Fight is { stageObj: HpTrialStageObject, battleStatus: BattleStatus.WaveStay });
        var forge = (HpTrialStageObject)Fight.stageObj;
        forge.addPvpScore(forge.hpParametersConfig.targetScore + 1, HpTrialStageObject.ScoreType.Damage, 1); // enough to win
        AssertPromiseIsKept();

        static void AssertPromiseIsKept()
        {
            Tap(Main.topNode2.trialPauseBtn);
            Tap(Open<TrialPauseWindow>().viewNode.endBtn);
            var question = Open<TrialBreakAlertWindow>();
            // Taken before the confirmation closes the question. ToDictionary throws on a repeated
            // id, so a resource may be promised only once.
            var promised = question.reward.ToDictionary(static one => one.rewardId, static one => one.count);
            Tap(question.viewNode.confirmBtn);
            var result = Open<RewardWindow>();
            Assert.NotEmpty(promised);
            Assert.All(promised, one => Assert.Equal(one.Value, CountOf(result, one.Key)));
            BackToEntrance(result).CloseBtnEvent();
            PlayUntil(() => Top == null && Fight is { isNormalBattle: true, battleStatus: BattleStatus.WaveStay });
        }
    }

    [Fact]
    public void A_task_points_at_the_equipment_trial()
    {
        EnterAs(SamplePlayer.Mid);
        Assert.True(Main.doTaskGuideActionByTaskType(TaskType.HDZB));
        Assert.Equal(EduTab.Trial, Main.uiNode.eduTab);
        // CellOf finds the tab already open and does not tap it, so the gesture set by the task is
        // still the current one.
        Assert.Same(CellOf(Hub.trial3Obj).EnterButton, Main.curGestureObj);
    }

    /// <summary>
    /// Adds up all entries of the resource, since a result may list it more than once, and gives 0
    /// if there is none.
    /// </summary>
    private static double CountOf(RewardWindow result, int resource) =>
        result.reward.Where(one => one.rewardType == SimpleRewardType.Resource && one.rewardId == resource).Sum(one => one.count);

    private static TrialUI.UserDefineObject.TrialMenuCellNode CellOf(SimpleChapterObject trial)
    {
        // A tap on the button of an open tab would close it, so it is tapped only from elsewhere.
        if (Main.uiNode.eduTab != EduTab.Trial)
            Tap(Main.uiNode.trialTabBtn);
        var menu = Main.uiNode.trialNode;
        var cell = menu.NormalModules.SelectMany(group => group.Cells).Single(one => one.chapterObj == trial);
        // The cell may lie outside the visible part of the list, so it is scrolled into view and
        // given a moment to settle before anyone taps it.
        menu.ScrollTo(cell);
        Play(0.2);
        return cell;
    }

    private static TrialWindow OpenEntrance(SimpleChapterObject trial)
    {
        Tap(CellOf(trial).EnterButton);
        return Open<TrialWindow>();
    }

    private static RewardWindow FightToResult()
    {
        // Some trials put an introduction before the battle, so either one ends the wait. The
        // introduction needs two taps to go away.
        PlayUntil(() => Fight.isTrialBattle || Top is TrialIntroduceWindow);
        if (Top is TrialIntroduceWindow)
        {
            var introduction = Open<TrialIntroduceWindow>().viewNode.titleLabel;
            Tap(introduction);
            Tap(introduction);
        }

        return PlayOut(fighting: true);
    }

    private static RewardWindow PlayOut(bool fighting)
    {
        // Plays second by second for at most 180 seconds, until a reward window is on top. Choices
        // that interrupt the run are answered on the way, since nobody else would close them. A
        // technique window that is not touchable yet gets its tap in a later round.
        for (var second = 0; second < 180 && Top is not RewardWindow; second++)
        {
            // Set anew in each round, so the chosen behaviour holds even if the game changes it in
            // between.
            Fight.autoAttacking = fighting;
            if (Top is TrialTechChooseWindow { Touchable: true })
                Tap(Open<TrialTechChooseWindow>().viewNode.cellNode1.animeNode);
            if (Top is AdventureChoseWindow)
                Tap(Open<AdventureChoseWindow>().mainNode.adapterNode.mainNode.btn2);
            Play(1, framesPerSecond: 30);
        }

        return Open<RewardWindow>();
    }

    /// <summary>
    /// The entrance opens anew after a result, so callers must go on with the returned window and
    /// not with the one they held before.
    /// </summary>
    private static TrialWindow BackToEntrance(RewardWindow result)
    {
        result.CloseBtnEvent();
        return Open<TrialWindow>();
    }
}
