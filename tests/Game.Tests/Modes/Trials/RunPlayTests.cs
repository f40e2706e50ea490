/*
 * Plays the trials in which the hero picks books or abilities, from the entrance window to the
 * reward and back to the road. `Enter` sets the level and waits for the first pause between waves.
 * `PlayRun` then carries the fight on until a window or stage that the test wants. What was picked
 * lives on the hero and the stage object only for the run, so several tests compare `Hero` before,
 * during and after it.
 */
using TrialUI;

namespace Game.Tests.Modes;

/// <summary>Runs with choices from their entrance to their end, with the game's own levels.</summary>
public sealed class RunPlayTests : GameTest
{
    private static HeroIns Hero => Fight.hero.ins;

    /// <summary>
    /// Sorted by id, so two readings can be compared as lists whatever the order of the dictionary.
    /// </summary>
    private static List<int> WorkingBooks => [.. Hero.bookInses.Values.Where(book => book.existSkill).Select(book => book.data.id).Order()];

    [Theory]
    [InlineData(ChapterMode.Trial3, 2, 4 + 2 + 2)] // techs, common techs, adventures
    [InlineData(ChapterMode.Trial4, 1, 3)]
    [InlineData(ChapterMode.Trial9, 1, 4)]
    public void A_level_is_won_with_its_picks_and_the_road_has_the_own_books_again(ChapterMode mode, int level, int picks)
    {
        EnterAs(SamplePlayer.Mid);
        var (own, attack) = (WorkingBooks, Hero.attack);
        Assert.NotEmpty(own);
        Enter(mode, level);
        Assert.Empty(WorkingBooks);

        // The picks are taken from the hero when the run is over, so their highest number is noted
        // at each callback along the way. For trial 3 that is 4 + 2 + 2 = 8.
        var most = 0;
        PlayRun(() => Top is RewardWindow, () => most = Math.Max(most, Hero.techParams.Count + Hero.abilityParams.Count));
        var result = Open<RewardWindow>();
        Assert.Equal(("trialWin", picks), (result.bgType, most));
        result.CloseBtnEvent();
        Open<TrialWindow>().CloseBtnEvent();
        // The windows may close before the road is ready, so the hero is read only when the normal
        // battle waits between waves.
        PlayUntil(() => Top == null && Fight is { isNormalBattle: true, battleStatus: BattleStatus.WaveStay });
        Assert.Equal(own, WorkingBooks);
        Assert.Equal((0, 0, 0), (Hero.techInsList.Count, Hero.abilityInsList.Count, Main.pauseCount));
        // Abilities rise in level during a run, and this data outlives it, so each must be back at
        // 1.
        Assert.All(Hub.abilityDataRoot.dataList, ability => Assert.Equal(1, ability.level));
        // Attack may end up to a tenth higher than before the run but never lower, which would
        // show that something of the trial still clings to him.
        Assert.InRange(Hero.attack, attack, attack * 1.1);
    }

    [Fact]
    public void The_pedlar_sells_once_and_only_for_enough_gold_and_money_boxes_refill_the_purse()
    {
        EnterAs(SamplePlayer.Mid);
        Enter(ChapterMode.Trial9, 1);
        PlayRun(() => Top is TrialAbilityStoreWindow);
        var cells = Open<TrialAbilityStoreWindow>().viewNode.list.Children.Cast<TrialTechStoreCellNode>().ToList();
        Assert.Equal(5, cells.Count(cell => cell.obj.cost?.count > 0));
        var attack = Hero.attack;
        // Fills his health, so that the soup in the last cell but one is refused instead of sold.
        Fight.hero.ins.recover(1);
        Tells("血量是滿的，湯先留著吧", () => Tap(cells[^2].buyBtn));
        Tap(cells[^1].buyBtn);
        // The last cell costs 40 of his 50 gold. The 10 that remain are too few for the first
        // cell, whose refusal must take nothing and add no ability.
        Assert.Equal((50 - 40, "claimed", true), (Purse(), cells[^1].status.SelectedPage, Hero.attack > attack));
        Tells("金幣不夠，再去打一場", () => Tap(cells[0].buyBtn));
        Assert.Equal(2, Hero.abilityParams.Count);

        PlayRun(() => Fight.currentStage == 4);
        Assert.Equal(1, ((AbilityRuleStageObject)Fight.stageObj).curStageCount);
        // The 10 gold left over are kept, so the purse must hold between 89 and 123 after the
        // refill.
        Assert.InRange(Purse(), 10 + 79, 10 + 113);

        static double Purse() => Hub.resourceShowCount(Resource.BattleGold);
    }

    [Fact]
    public void The_first_offer_in_the_forge_shows_three_different_abilities_whatever_the_weapon()
    {
        EnterAs(SamplePlayer.Mid);
        // The weapon has to change before the trial is entered, because the offer depends on what
        // he carries.
        Hub.setSuit(Hub.heroData, Hub.heroData.suitData!.next); // a blade, for which one of the sects has nothing
        Enter(ChapterMode.Trial9, 1);
        PlayRun(() => Top is TrialAbilityChooseWindow);
        var stage = (AbilityRuleStageObject)Fight.stageObj;
        // The draws are random, so twenty of them are checked. A repeated ability would leave
        // fewer than three after Distinct.
        for (var draw = 0; draw < 20; draw++)
            Assert.Equal(3, stage.DrawOffer(stage.roomReward[1]).Distinct().Count());
    }

    [Theory]
    [InlineData(ChapterMode.Trial3, 2)]
    [InlineData(ChapterMode.Trial4, 1)]
    [InlineData(ChapterMode.Trial9, 1)]
    public void An_interrupted_run_goes_on_with_its_picks(ChapterMode mode, int level)
    {
        EnterAs(SamplePlayer.Mid);
        Enter(mode, level);
        PlayRun(() => Fight is { currentStage: 2, battleStatus: BattleStatus.WaveStay });
        var picks = Picks();
        var record = Hub.recordDataRoot.dataList.Single();
        // The record goes through its saved text and back while the fight still runs, so only what
        // is really written to the save can return. It is then handed over as the last argument,
        // in which a fresh start has null.
        var saved = new RecordData();
        saved.reloadByData(JsonParse.DeserializeObject(JsonParse.SerializeObject(record.toCacheData())), record.config);
        var chapter = Fight.chapterData!;
        Fight.stopBattle();
        Main.startBattleGame(chapter, Fight.createStageObject(chapter), saved);

        PlayRun(() => Fight.battleStatus == BattleStatus.WaveStay);
        Assert.Equal((2, picks), (Fight.currentStage, Picks()));
        PlayRun(() => Top is TrialLearnWindow);
        // The next offer must again have its second choice, so the resumed run can still draw new
        // picks.
        Assert.True(Open<TrialLearnWindow>().viewNode.cellNode2.Visible);

        static string Picks() => string.Join(' ', Hero.techInsList.Select(tech => (tech.data.id, tech.data.level))
            .Concat(Hero.abilityInsList.Select(ability => (ability.data.id, ability.data.level))));
    }

    /// <summary>Leaving the program pauses a trial, also while it offers something.</summary>
    [Theory]
    [InlineData(ChapterMode.Trial3, 2)]
    [InlineData(ChapterMode.Trial9, 1)]
    public void Who_gives_up_during_an_offer_leaves_it_behind(ChapterMode mode, int level)
    {
        EnterAs(SamplePlayer.Mid);
        Enter(mode, level);
        PlayRun(() => Top is TrialLearnWindow);
        Open<TrialLearnWindow>();
        // Leaving and returning puts the pause window on top of the open offer. Each of the two
        // can hold the game, so giving up has to release both before the count is 0 again.
        Global.Instance.HandlePause(true);
        Global.Instance.HandlePause(false);
        Tap(Open<TrialPauseWindow>().viewNode.endBtn);
        Tap(Open<TrialBreakAlertWindow>().viewNode.confirmBtn);
        Open<RewardWindow>().CloseBtnEvent();
        Open<TrialWindow>().CloseBtnEvent();
        PlayUntil(() => Top == null && Fight is { isNormalBattle: true, battleStatus: BattleStatus.WaveStay });
        Assert.Equal((0, false), (Main.pauseCount, Main.battleBlocked));
    }

    [Fact]
    public void The_common_offer_follows_the_families_that_were_picked_and_a_tech_at_its_top_never_comes_again()
    {
        EnterAs(SamplePlayer.Mid);
        Enter(ChapterMode.Trial3, 2);
        var stage = (RoguelikeStageObject)Fight.stageObj;
        // Two techs of one family and one of another. The common offer below must follow that
        // weight, with the family picked twice in front.
        int[] twoLightningsAndASword = [75, 76, 83];
        foreach (var id in twoLightningsAndASword)
            stage.addTech(Hub.getTechData(id)!);
        for (var draw = 0; draw < 20; draw++)
            Assert.Equal(["sdl", "lj"], stage.getTechData(2, "common").Select(tech => tech.listType));

        stage.addTech(Hub.getTechData(120)!);
        // The totals stay at 2 and 1 although tech 120 was added, so a common tech does not count
        // towards a family.
        Assert.Equal([("sdl", 2, 0), ("lj", 1, 0)], stage.selectObjs.Select(one => (one.type, one.totalCount, one.selectCount)));
        Assert.Equal(3, stage.selectIndex);

        var tech = Hub.getTechData(75)!;
        // Ends only because each call raises the tech by a level until it reaches its maximum.
        while (!tech.isMaxLevel)
            stage.addTech(tech);
        Assert.DoesNotContain(tech, Enumerable.Range(0, 60).SelectMany(_ => stage.getTechData(3, "attack")));
    }

    [Theory]
    [InlineData(120, 75, 83)] // stronger lightning: after a lightning, not after a falling sword
    [InlineData(124, 79, 125)] // stronger palms: after a palm, not after another book that strengthens them
    public void A_book_that_strengthens_a_shot_waits_until_the_hero_fires_it(int booster, int source, int other)
    {
        EnterAs(SamplePlayer.Mid);
        Enter(ChapterMode.Trial3, 2);
        var stage = (RoguelikeStageObject)Fight.stageObj;
        // The other book comes first and must not release the booster. Only the source, added
        // afterwards, does.
        stage.addTech(Hub.getTechData(other)!);
        Assert.DoesNotContain(booster, Offered());
        stage.addTech(Hub.getTechData(source)!);
        Assert.Contains(booster, Offered());
        Assert.True(Hub.getTechData(140)!.config.WorksFor(Fight), "it launches more foes, and this level has crowds");

        // Two thousand draws of two make it all but certain that a book which can be offered turns
        // up. Its absence from so many is the evidence that it is held back.
        List<int> Offered() => [.. Enumerable.Range(0, 2000).SelectMany(_ => stage.getTechData(2, "common")).Select(tech => tech.id)];
    }

    [Fact]
    public void A_tea_break_brings_other_books_and_the_switch_lets_chance_pick()
    {
        EnterAs(SamplePlayer.Mid);
        Enter(ChapterMode.Trial4, 1);
        PlayRun(() => Top is TrialTechChooseWindow);
        var window = Open<TrialTechChooseWindow>();
        var first = window.techList;
        // One free pass lets the refresh go through without an advertisement.
        AdsManager.Instance.adsFreeCount = 1;
        Tap(window.viewNode.refreshBtn);
        Assert.NotEqual(first, window.techList);

        Fight.stageObj.autoSelecting = true;
        Play(1);
        // A tap still counts while the switch is on: the third card, at index 2, must be the first
        // pick. The second pick comes without any tap.
        Tap(window.viewNode.cellNode3.animeNode);
        PlayUntil(() => Hero.techParams.Count == 2);
        Assert.Equal(window.techList[2].id, Hero.techParams[0].id);
    }

    [Fact]
    public void The_automatic_player_leaves_books_for_marked_ground_which_he_avoids()
    {
        var books = SamplePlayer.Mid.LoadHub().techDataRoot.dataList;
        var (marked, plain) = (books.FindAll(static book => book.config.warningSkill), books.Find(static book => !book.config.warningSkill)!);
        // The only unmarked book stands in the middle, so index 1 is right for each pair. If the
        // last chunk holds a single book, `pair[^1]` is that same book and the check still works.
        Assert.All(marked.Chunk(2), pair => Assert.Equal(1, TrialTechChooseWindow.getAutoSelectedResult([pair[0], plain, pair[^1]])));
        // With nothing but marked books to choose from, the answer must still be a valid index.
        Assert.InRange(TrialTechChooseWindow.getAutoSelectedResult(marked), 0, marked.Count - 1);
    }

    [Fact]
    public void Nothing_to_choose_from_does_not_hold_the_player_up()
    {
        EnterAs(SamplePlayer.Mid);
        var fistForge = Fight.createStageObject(Hub.trial8Obj.currentChapterData!); // he carries no fist weapon
        var answers = 0;
        // With no suit to offer, the window must call its answer and go away by itself, as must
        // the one below with its empty list. A missing call would leave the run waiting.
        PopupManager.Instance.ShowWindow(new TrialSuitChooseWindow(fistForge, () => answers++, () => { }));
        PlayUntil(() => Top == null);
        PopupManager.Instance.ShowWindow(new TrialTechChooseWindow("common", [], null, _ => answers++));
        PlayUntil(() => Top == null);
        Assert.Equal(2, answers);
    }

    /// <summary>
    /// The level is set before the entrance is built, so the window shows that level and its button
    /// leads into it. The stage object may be cast only after the wait at the end.
    /// </summary>
    private static void Enter(ChapterMode mode, int level)
    {
        var trial = Hub.getChapterObject(mode)!;
        Hub.resetChapter(trial, level, passed: false);
        var entrance = (TrialWindow)TrialWindow.GetTrialWindowByDataRoot((TrialDataRoot)trial.dataRoot);
        Tap(Open(entrance).viewNode.enterBtn);
        PlayRun(() => Fight is { isTrialBattle: true, battleStatus: BattleStatus.WaveStay });
    }
}
