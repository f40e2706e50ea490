using HDUI;
using TrialHDUI;

namespace Game.Tests.Events;

/// <summary>The ranked trial of an event, by taps.</summary>
public sealed class TrialHDTests : GameTest
{
    private static TrialHDData Event => Hub.trialHDDataRoot!.datas[1];

    private static TrialData Level => Event.trialData!;

    private static HDTrialStageObject Run => (HDTrialStageObject)Fight.stageObj;

    private static int Tickets => Hub.totalEnergy(Energy.TrialHD);

    [Fact]
    public void A_run_lasts_for_points_of_its_level_and_the_next_begins_where_it_ended()
    {
        EnterInWeek(3);
        var tickets = Tickets;
        Assert.True(Badge("TrialTab"));
        Tap(OpenFromList<TrialHDWindow>(Event).Page<TrialHDTrialNode>()!.doorNode.enterBtn);
        PlayRun(() => Fight is { stageObj: HDTrialStageObject, battleStatus: BattleStatus.WaveStay });
        Assert.False(Badge("TrialTab")); // he could not use up the other tickets in one visit
        var lost = 0d;
        List<(string Said, string Lost)> hits = [];
        Fight.hero.healthIns.changeCurrentHealthEvent += (change, _) => lost = change;
        Fight.hero.hurtEvent += hit => hits.Add((hit.realChangeString(), ObjectConvert.toMPNString(lost)));
        PlayRun(() => Top is HDTrialResultWindow);
        Assert.True(hits.Count > 5);
        Assert.All(hits, static hit => Assert.Equal(hit.Said, hit.Lost));

        var result = Open<HDTrialResultWindow>();
        var best = Run.currentHDTrialScore;
        Assert.True(Run is { newRecord: true, attackHDTrialScore: > 0, surviveHDTrialScore: > 0, currentHDTrialStage: > 1 });
        Assert.Equal((best, Run.currentHDTrialStage, tickets - 1, 1), (Level.hdTrialScore, Level.hdTrialStage, Tickets, Event.currDay));
        Assert.Equal(Run.getHDTrialReward()[0].count, Event.hdPoint);

        PlayUntil(() => result.viewNode.Touchable);
        Tap(result.viewNode.retryBtn);
        PlayRun(() => Top == null && Fight.battleStatus == BattleStatus.WaveStay);
        Assert.Equal((Level.config.getTrialNextStageScore(Level.hdTrialStage - 1), 1), (Run.startHDTrialScore, Event.currDay));
        Fight.stopBattleDirty(BattleResultType.Fail);

        result = Open<HDTrialResultWindow>();
        PlayUntil(() => result.viewNode.Touchable);
        Hub.costEnergy(Energy.TrialHD, Tickets);
        var breaks = Event.trialDataRoot!.energyAddData!;
        var left = breaks.remainAdsCount;
        Tap(result.viewNode.adsBtn);
        PlayRun(() => Top == null && Fight.battleStatus == BattleStatus.WaveStay);
        Assert.Equal((0, left - 1), (Tickets, breaks.remainAdsCount));
        Fight.stopBattleDirty(BattleResultType.Fail);
        Open<HDTrialResultWindow>().CloseBtnEvent();
        Assert.Equal(best, Math.Max(best, Level.hdTrialScore));
        Open<TrialHDWindow>();
    }

    [Fact]
    public void Who_is_still_in_it_when_the_event_ends_reads_that_the_ranking_is_over()
    {
        EnterInWeek(3);
        Tap(OpenFromList<TrialHDWindow>(Event).Page<TrialHDTrialNode>()!.doorNode.enterBtn);
        PlayRun(() => Fight is { stageObj: HDTrialStageObject, battleStatus: BattleStatus.WaveStay });
        PlayRun(static () => Run.currentHDTrialScore > 10);
        Skip(TimeSpan.FromDays(7));
        Tells("本期比拼已經收場，這一場不再計分", () => PlayRun(() => Top is HDTrialResultWindow));
    }

    [Fact]
    public void A_higher_level_hurts_him_more_but_his_strikes_heal_him_no_better()
    {
        EnterInWeek(3);
        Hub.addHDTrialStage(11, Level);
        Tap(OpenFromList<TrialHDWindow>(Event).Page<TrialHDTrialNode>()!.doorNode.enterBtn);
        PlayRun(() => Fight is { stageObj: HDTrialStageObject, battleStatus: BattleStatus.WaveStay });

        var came = 0d;
        List<double> wounds = [], healings = [];
        Fight.hero.healthIns.equipHurtBeforeAction += hit => came = hit.realChange;
        Fight.hero.healthIns.hurtBeforeAction += hit =>
        {
            if (came != 0)
                (came < 0 ? wounds : healings).Add(hit.realChange / came);
        };
        PlayRun(() => Top is HDTrialResultWindow);
        Assert.Equal([1], healings.Distinct());
        Assert.True(wounds.Min() > 1.99); // a tenth more for each of the ten levels below him
    }

    [Fact]
    public void The_choice_of_a_loadout_promises_what_an_unhurt_hero_has_also_to_a_wounded_one()
    {
        EnterInWeek(3);
        var door = OpenFromList<TrialHDWindow>(Event).Page<TrialHDTrialNode>()!.doorNode;
        Wound(0.5);
        Tap(door.enterBtn);
        Assert.Equal(Promised(), Fought());

        Wound(0.01);
        Fight.stopBattleDirty(BattleResultType.Fail);
        var result = Open<HDTrialResultWindow>();
        PlayUntil(() => result.viewNode.Touchable);
        Tap(result.viewNode.retryBtn);
        Assert.Equal(Promised(), Fought());

        static void Wound(double left)
        {
            var attack = Fight.hero.ins.attack;
            Fight.hero.ins.setCurrentHealth(left * Fight.hero.ins.maxHealth);
            PlayUntil(() => Fight.hero.ins.attack < attack); // he has a book for full health
        }

        static string? Promised() => ((TrialUI.TrialSuitChooseCellNode)Open<TrialSuitChooseWindow>().viewNode.list.Children[0]).attackLabel.Text;

        static string Fought()
        {
            PlayRun(() => Top == null && Fight is { stageObj: HDTrialStageObject, battleStatus: BattleStatus.WaveStay });
            return ObjectConvert.toMPString(Fight.hero.ins.attack);
        }
    }

    [Fact]
    public void Who_goes_back_after_the_break_for_a_run_needs_no_second_one()
    {
        EnterInWeek(3);
        Hub.costEnergy(Energy.TrialHD, Tickets);
        var door = OpenFromList<TrialHDWindow>(Event).Page<TrialHDTrialNode>()!.doorNode;
        var left = Event.trialDataRoot!.energyAddData!.remainAdsCount;
        Tap(door.adsBtn);
        Open<TeaBreakWindow>();
        Open<TrialSuitChooseWindow>();
        Tap("backBtn");
        Open<TrialHDWindow>();
        Tap(door.adsBtn);
        PlayUntil(() => Top is TeaBreakWindow or TrialSuitChooseWindow);
        Assert.IsType<TrialSuitChooseWindow>(Top);
        PlayRun(() => Top == null && Fight.battleStatus == BattleStatus.WaveStay);
        Assert.Equal(left - 1, Event.trialDataRoot.energyAddData.remainAdsCount);
    }

    [Fact]
    public void From_the_choice_for_another_try_he_may_go_to_the_store_and_has_left_the_trial()
    {
        var result = LoseRun();
        Tap(result.viewNode.retryBtn);
        Open<TrialSuitChooseWindow>();
        Main.LeaveForStore(StoreUI.StoreMainNode.ChestPageIndex); // the description of a loadout's set has a way there

        PlayUntil(() => Fight.chapterMode == ChapterMode.Normal && Fight.battleStatus == BattleStatus.WaveStay);
        Assert.Equal((null, EduTab.Store), (Top, Main.uiNode.eduTab));
    }

    [Fact]
    public void An_event_that_ends_while_he_chooses_his_loadout_for_another_try_gives_none()
    {
        var result = LoseRun();
        Hub.costEnergy(Energy.TrialHD, Tickets);
        Tap(result.viewNode.adsBtn);
        var suits = Open<TrialSuitChooseWindow>();

        Skip(TimeSpan.FromDays(8));
        TurnCalendar();
        Play(1);
        Tells("當前試煉不開放", () => Tap(((TrialUI.TrialSuitChooseCellNode)suits.viewNode.list.Children[0]).btn));
        Open<HDTrialResultWindow>();
        Assert.Equal((false, "over"), (Event.isOpen, result.viewNode.status.SelectedPage));
    }

    [Fact]
    public void Without_a_ticket_a_tea_break_opens_the_door_until_the_day_has_none_left()
    {
        EnterInWeek(3);
        Hub.costEnergy(Energy.TrialHD, Tickets);
        var door = OpenFromList<TrialHDWindow>(Event).Page<TrialHDTrialNode>()!.doorNode;
        Assert.Equal("ads", door.status.SelectedPage);
        for (var i = 0; i < Event.trialDataRoot!.energyAddData!.config.adsCount; i++)
            Hub.addAdsCountByEnergyData(Event.trialDataRoot.energyData!);
        Assert.Equal("normal", door.status.SelectedPage);
        Assert.False(Badge("TrialTab"));

        Tap(door.enterBtn); // tells what is missing
        Assert.Equal((0, false), (Event.currDay, Fight.chapterMode == ChapterMode.Trial100));
    }

    [Fact]
    public void On_the_last_of_his_days_he_may_enter_again_and_the_next_day_no_more()
    {
        EnterInWeek(3);
        Event.addDayCount(Event.maxDay);
        Assert.True(Event.canJoin);
        Assert.StartsWith("活動剩餘時間", OpenFromList<TrialHDWindow>(Event).Page<TrialHDTrialNode>()!.doorNode.timeLabel.Text);
        Skip(TimeSpan.FromDays(1));
        PlayUntil(() => !Event.canJoin);
    }

    [Fact]
    public void A_new_run_finds_no_points_no_score_and_no_dot_of_the_old_one()
    {
        EnterInWeek(3);
        Event.addDayCount();
        Hub.addHDTrialScore(5000, Level);
        Hub.addHDTrialStage(7, Level);
        Give("trialHDPoint", 100);
        Assert.True(Badge("RewardTab"));
        var window = OpenFromList<TrialHDWindow>(Event);
        TapTab(window, HDModule.Reward);
        Assert.False(Badge("RewardTab"));
        Tap(((HDRewardCellNode)window.Page<HDRewardNode>()!.rewardList.GetItem(0)!).btn);
        Tap(Open<HDPurchaseWindow>().viewNode.btn);
        Assert.Equal((0, 1), (Event.hdPoint, Event.rewards[1].count));

        Skip(TimeSpan.FromDays(8));
        TurnCalendar();
        Frames(2);
        Assert.False(Event.isOpen || Main.redPointManager.getRedPointObj(Event.redPointKey).isRedPoint);

        Skip(TimeSpan.FromDays(34));
        TurnCalendar();
        Assert.Equal((true, 0, 0, 0.0, 1), (Event.isOpen, Event.currDay, Event.totalHDPoint, Level.hdTrialScore, Level.hdTrialStage));
        Assert.True(Event.rewards[1].reachMaxCount); // he has the portrait already
    }

    private static bool Badge(string tab) => Main.redPointManager.getRedPointObj(Event.redPointKey + tab).isRedPoint;

    private HDTrialResultWindow LoseRun()
    {
        EnterInWeek(3);
        Tap(OpenFromList<TrialHDWindow>(Event).Page<TrialHDTrialNode>()!.doorNode.enterBtn);
        PlayRun(() => Top == null && Fight.battleStatus == BattleStatus.WaveStay);
        Fight.stopBattleDirty(BattleResultType.Fail);
        var result = Open<HDTrialResultWindow>();
        PlayUntil(() => result.viewNode.Touchable);
        return result;
    }
}
