namespace Game.Tests.Battle;

public sealed class BattleCourseTests : BattleTest
{
    public BattleCourseTests() => SetUpBattle();

    [Fact]
    public void Stages_follow_one_another()
    {
        Start();
        PlayTo(BattleStatus.WavePrepareGuide);
        PlayTo(BattleStatus.WaveStayGuide);
        Play(0.5);
        Assert.Equal((BattleStatus.WaveStay, 5), (Fight.battleStatus, Chapter.stage));

        Stage.IsOver = true;
        PlayTo(BattleStatus.WaveOverAnime);
        PlayTo(BattleStatus.WaveStay);
        Assert.Equal((6, 6, 7), (Stage.currentStage, Chapter.stage, Fight.displayStage));
    }

    [Fact]
    public void The_first_end_that_is_asked_for_in_a_frame_counts()
    {
        StartAndFight();
        Fight.checkChapterOver();
        Fight.stopBattleDirty(BattleResultType.Fail);
        Assert.Equal(BattleStatus.WaveStay, Fight.battleStatus);
        PlayTo(BattleStatus.None); // a defeat would have gone on at an earlier stage
        Assert.Null(Fight.chapterData);
    }

    [Theory]
    [InlineData(50, 45)]
    [InlineData(33, 30)]
    [InlineData(20, 20)]
    public void A_defeat_costs_a_few_stages(int stage, int next)
    {
        Chapter.updateParams(stage);
        StartAndFight();
        var foe = EnterFoe();
        Hero.ins.changeCurrentHealth(-Hero.ins.maxHealth);
        Hero.triggerDeath();
        Play(0.1);
        Assert.False(foe.enable);
        PlayTo(BattleStatus.WavePrepareGuide);
        Assert.Equal((next, next, true), (Stage.currentStage, Chapter.stage, Hero.active));
    }

    [Fact]
    public void A_foe_who_comes_after_the_defeat_does_not_hold_the_battle_up()
    {
        StartAndFight();
        Hero.ins.changeCurrentHealth(-Hero.ins.maxHealth);
        Hero.triggerDeath();
        EnterFoe(); // called by one who has just left
        PlayTo(BattleStatus.WavePrepareGuide);
        Assert.Equal(0, Units.enemyCount);
    }

    [Fact]
    public void The_game_waits_for_the_player_who_may_live_again()
    {
        StartAndFight();
        Stage.CanRevive = true;
        var foe = EnterFoe();
        Hero.ins.changeCurrentHealth(-Hero.ins.maxHealth);
        Main.uiNode.eduTab = EduTab.Store;
        Hero.triggerDeath();
        Play(0.1);
        Assert.Equal((BattleStatus.Revive, 0f, true), (Fight.battleStatus, Time.Scale, Main.paused));
        Assert.Null(PopupManager.Instance.GetTopWindow());

        Main.uiNode.eduTab = EduTab.None;
        Assert.NotNull(PopupManager.Instance.GetTopWindow());
        Fight.triggerRevive(true);
        Assert.Equal((BattleStatus.WaveStay, 1f, false), (Fight.battleStatus, Time.Scale, Main.paused));
        Assert.True(Hero.active && foe.active);
        Play(1);
        Assert.Equal(BattleStatus.WaveStay, Fight.battleStatus);
    }

    [Fact]
    public void Who_falls_while_his_last_shot_fells_the_last_foe_has_won()
    {
        StartAndFight();
        Stage.CanRevive = true;
        Stage.baseStatus = BattleStageObjectStatus.StayOver; // all foes have come
        var foe = EnterFoe();
        Hero.ins.changeCurrentHealth(-Hero.ins.maxHealth);
        Hero.triggerDeath();
        foe.Vanish();
        Play(0.1);
        Assert.Equal((BattleStatus.WaveStay, true, 0), (Fight.battleStatus, Hero.active, Stage.currentReviveCount));
    }

    [Fact]
    public void More_time_takes_the_fight_up_again()
    {
        StartAndFight();
        Stage.CanAddTime = true;
        Stage.timeStatus = BattleStageTimeStatus.Timeout;
        Stage.currentTimeLimit = 60;
        Fight.triggerBattleFailAnime();
        Play(0.1);
        Assert.Equal(BattleStatus.TimeOutRevive, Fight.battleStatus);
        Fight.triggerAddTime(true);
        Assert.Equal(
            (BattleStatus.WaveStay, false, 60 - Main.mainData.reviveAddTime), (Fight.battleStatus, Main.paused, Stage.currentTimeLimit));
    }

    [Fact]
    public void A_new_beginning_leads_to_the_first_stage()
    {
        StartAndFight();
        EnterFoe();
        Hero.ins.changeCurrentHealth(-10);
        Main.mainData.reset(5);
        Assert.True(Fight.inReset && !Fight.changeTrialWait());
        Fight.stopBattleDirty();
        Fight.changeStageByOffline(9); // the player was away for a moment
        PlayTo(BattleStatus.ResetOver);
        Assert.Equal((0, 0, Hero.ins.maxHealth), (Stage.currentStage, Units.enemyCount, Hero.ins.currentHealth));
        Answer();
        Assert.Equal((0, BattleStatus.WavePrepareGuide), (Stage.currentStage, Fight.battleStatus));
    }

    [Fact]
    public void Foes_wait_unseen_while_the_hero_breaks_through()
    {
        StartAndFight();
        var foe = EnterFoe();
        Fight.enterBreakthroughPrepare();
        Assert.Equal((true, false), (foe.paused, foe.visible));
        Fight.enterBreakthroughOver();
        Fight.enterWaveStay();
        Assert.Equal((false, true, BattleStatus.WaveStay), (foe.paused, foe.visible, Fight.battleStatus));

        Fight.enterBreakthroughPrepare();
        Main.mainData.doBreakthroughAction(30);
        Fight.enterBreakthroughAnimePrepare(1);
        Fight.enterBreakthroughAnimeOver();
        Fight.enterBreakthroughOver();
        Fight.enterBreakthroughChangeStage();
        Assert.Equal((BattleStatus.WavePrepareGuide, 30), (Fight.battleStatus, Stage.currentStage));
    }

    [Fact]
    public void A_stage_reward_holds_the_next_stage_until_the_player_has_seen_it()
    {
        EmptyTables.Load(StageRewardDataHandler.Instance, """{"config":{"1":{"reward":{"equipment7":1}}},"chose":{"9":{}}}""");
        StartAndFight();
        Stage.IsOver = true;
        PlayTo(BattleStatus.WaveReward);
        Main.uiNode.eduTab = EduTab.Store;
        Play(1);
        Assert.Null(PopupManager.Instance.GetTopWindow());
        Main.uiNode.eduTab = EduTab.None;
        Play(1);
        Assert.Equal("detail", Assert.IsType<RewardWindow>(PopupManager.Instance.GetTopWindow()).type);
        Answer();
        Assert.Equal(BattleStatus.WavePrepareGuide, Fight.battleStatus);
        ExpectError("找不到id为7的装备"); // the tables are empty
    }

    [Fact]
    public void Progress_made_while_the_game_was_closed_changes_the_stage()
    {
        Fight.changeStageByOffline(12);
        StartAndFight();
        Assert.Equal(12, Stage.currentStage);
        Fight.changeStageByOffline(20);
        Assert.Equal((20, BattleStatus.WavePrepareGuide), (Stage.currentStage, Fight.battleStatus));

        Fight.enterBreakthroughPrepare();
        Fight.changeStageByOffline(25);
        Fight.enterBreakthroughOver();
        Fight.enterWaveStay();
        Assert.Equal((25, 0, BattleStatus.WavePrepareGuide), (Stage.currentStage, Fight.targetStage, Fight.battleStatus));

        Fight.enterBreakthroughPrepare();
        Fight.changeStageByOffline(28);
        Fight.changeStage(40);
        Fight.enterBreakthroughOver();
        Fight.enterWaveStay();
        Assert.Equal((40, 0), (Stage.currentStage, Fight.targetStage));
    }

    [Fact]
    public void Battles_leave_nothing_behind()
    {
        var before = Living.Count();
        for (var i = 0; i < 2; i++)
        {
            StartAndFight();
            EnterFoe();
            var (hero, room) = (Fight.hero, Fight.room);
            Fight.stopBattle();
            Start();
            Assert.Same(hero, Fight.hero);
            Assert.Same(room, Fight.room);
            Fight.forceStopBattle();
            Play(1);
            if (i == 0)
                before = Living.Count(); // the recycler has filled its bins
        }

        Assert.Equal(before, Living.Count());
        Assert.False(UIPackages.IsLoaded("EducationBg2UI"));
    }
}
