using TDSHDUI;

namespace Game.Tests.Events;

/// <summary>The event of the long run, by taps.</summary>
public sealed class TDSHDTests : GameTest
{
    private static TDSHDData Event => Hub.tdsHDDataRoot!.datas[1];

    private static bool IsRunMarked => Main.redPointManager.getRedPointObj(Event.redPointKey + "TrialTab").isRedPoint;

    private static double Gold => Hub.resourceCount(Resource.BattleGold);

    [Fact]
    public void A_lost_run_leaves_gold_that_teaches_and_a_won_chapter_takes_both_back()
    {
        EnterInWeek(1);
        var tickets = Hub.totalEnergy(Energy.TDSHD);
        Assert.True(IsRunMarked);
        var window = OpenFromList<TDSHDWindow>(Event);
        Tap(window.Page<TDSHDTrialNode>()!.doorNode.enterBtn);
        PlayRun(() => Fight.chapterMode == ChapterMode.Trial200 && Fight.currentStage == 1);
        Assert.Equal((tickets - 1, 1, true, false), (Hub.totalEnergy(Energy.TDSHD), Event.currDay, Gold >= 50, IsRunMarked));
        var promise = Open(new TrialBreakAlertWindow(static () => { }));
        promise.CloseBtnEvent();
        Fight.stopBattleDirty(BattleResultType.Fail);
        var result = Open<RewardWindow>();
        Assert.Equal((1, 1), (promise.reward.count, result.reward.count));
        Assert.Equal(Hub.instantiateReward(promise.reward)[0].count, result.reward[0].count);
        result.CloseBtnEvent();

        window = Open<TDSHDWindow>();
        TapTab(window, HDModule.Ability);
        var swords = (TDSHDAbilityCellNode)window.Page<TDSHDAbilityNode>()!.list.GetItem(0)!;
        var more = (TDSHDAbilityCellNode)window.Page<TDSHDAbilityNode>()!.list.GetItem(1)!;
        Assert.Equal("lock", more.status.SelectedPage); // it would do nothing by itself
        var gold = Gold;
        Tap(swords.btn);
        Assert.Equal((gold - 10, AbilityStatus.Gain, "open"), (Gold, Hub.abilityDataRoot.getData(1)!.status, more.status.SelectedPage));

        TapTab(window, HDModule.Trial);
        Tap(window.Page<TDSHDTrialNode>()!.doorNode.enterBtn);
        PlayRun(() => Fight.chapterMode == ChapterMode.Trial200 && Fight.battleStatus == BattleStatus.WaveStay);
        Assert.Equal((1, 1), (Fight.hero.ins.abilityInses.Count, Event.currDay));
        var (suit, asked) = (Hub.heroData.suitData!, Fight.stageObj.difficulty!.healthRate);
        var sword = suit.weapon;
        Hub.setSuitSlot(suit, EquipmentSlot.Weapon, Hub.addEquipmentInstance(2, "test"));
        Assert.True(Fight.stageObj.difficulty!.healthRate < asked);
        Hub.setSuitSlot(suit, EquipmentSlot.Weapon, sword);
        Assert.Equal(asked, Fight.stageObj.difficulty!.healthRate, 3);
        Fight.stopBattleDirty(BattleResultType.Succ);
        Open<RewardWindow>().CloseBtnEvent();
        var next = Open<TDSHDWindow>().Page<TDSHDTrialNode>()!.doorNode.Level;
        Assert.Equal((0, AbilityStatus.Unlock, 2, true), (Gold, Hub.abilityDataRoot.getData(1)!.status, next.id, next.isUnlocked));
    }
}
