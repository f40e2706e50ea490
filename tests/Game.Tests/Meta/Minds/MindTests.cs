/*
 * Follows inner arts from purchase to reset, through the real screens where taps matter and on
 * bare data where only the counting does. The screen tests set the internal force to an exact sum,
 * tap, and expect a balance of exactly zero. TapButtonOf clears windows out of the way before it
 * taps, and Master takes the short way to a finished art without the page. The tests of counters,
 * discounts and offers load a hub without entering the game and move the clock themselves.
 */
using TalentUI;

namespace Game.Tests.Meta;

public sealed class MindTests : GameTest
{
    private static TalentMainNode Page => Main.uiNode.talentNode;

    [Fact]
    public void Taps_learn_an_art_for_exactly_its_price_and_the_last_level_opens_the_next_pool()
    {
        EnterAs(SamplePlayer.Mid);
        // Empties the balance first. The 7 points that follow are one short of the price of 8, so
        // the tap must change nothing.
        Hub.costInternalForce(Hub.totalShowInternalForce);
        Hub.addInternalForce(7);
        Tap(Main.uiNode.talentTabBtn);
        Tap(Page.mindTabBtn);
        TapButtonOf(1);
        Assert.Equal(
            (MindStatus.Unlock, 7, "none"), (Mind(1).status, Hub.totalShowInternalForce, Page.mindTabBtn.redPointStatus.SelectedPage));

        Hub.addInternalForce(1);
        Assert.Equal("redPoint", Page.mindTabBtn.redPointStatus.SelectedPage);
        TapButtonOf(1);
        Assert.Equal((MindStatus.Gain, 0), (Mind(1).status, Hub.totalShowInternalForce));
        Assert.Equal(0.01, Fight.hero.getProperty(BattleProperty.MindHealthRate), 4);

        // These 24 points pay for both remaining taps on art 1, the one below and the one that
        // reaches its last level.
        Hub.addInternalForce(24);
        TapButtonOf(1);
        // Finishes the rest of the pool while art 1 still lacks a level, to show that a single
        // unfinished art keeps the next pool locked.
        foreach (var mind in Hub.mindDataRoot.pools[1].list.Skip(1))
            Master(mind.id);
        // The rewards gathered while mastering are shown and closed here, so that their window
        // does not turn up over the page later.
        Main.showMindReward();
        Open<RewardWindow>().HideImmediately();
        Assert.Equal(MindStatus.Lock, Mind(11).status);
        Assert.Null(Page.mindNode.scrollToView(Mind(301)));

        // The last missing level: the pool is complete now, and arts of the next one can be bought
        // or at least looked at.
        TapButtonOf(1);
        Assert.Equal((MindStatus.MaxLevel, 0), (Mind(1).status, Hub.totalShowInternalForce));
        Assert.Equal(0.2, Fight.hero.getProperty(BattleProperty.MindAttackRate), 4);
        Assert.Equal(MindStatus.Unlock, Mind(11).status);
        Assert.False(Page.mindNode.scrollToView(Mind(301))!.upgradeBtn.Touchable);
    }

    [Fact]
    public void A_login_art_pays_once_a_day_in_a_window_and_remembers_that_in_its_save()
    {
        EnterAs(SamplePlayer.Mid);
        var gems = Hub.totalShowGem;
        Hub.gainMind(Mind(6));
        Assert.Contains("1/999", Open<RewardWindow>().title2);
        PlayUntil(() => IsOnMainScreen && Hub.totalShowGem == gems + 10);

        Skip(TimeSpan.FromDays(1)); // he sits here at midnight
        TurnCalendar();
        Assert.Contains("2/999", Open<RewardWindow>().title2);
        PlayUntil(() => IsOnMainScreen);

        // Rebuilt from the save alone. It refuses a count on the day already paid and accepts one
        // a day later as the third, so both the day and the count were saved.
        var loaded = new MindData();
        loaded.reloadData(Mind(6).toCacheData(), Mind(6).config);
        Assert.Equal(MindStatus.Gain, loaded.status);
        Assert.False(loaded.statCount(new TaskParameters { cnt2 = 1 }));
        DevSteps.Skip(TimeSpan.FromDays(1));
        Assert.True(loaded.statCount(new TaskParameters { cnt2 = 1 }));
        Assert.Equal(3, loaded.calObj!.count);
    }

    [Fact]
    public void Resets_of_a_finished_art_restart_its_task_at_a_rising_price()
    {
        EnterAs(SamplePlayer.Mid);
        var mind = Master(602);
        Open<PackPushWindow>(); // offered on the way
        PopupManager.Instance.HideAllWindow();
        // The price rises with each reset up to 13500 and then stays, which is why that number
        // comes twice.
        foreach (var price in (int[])[4800, 6200, 8100, 10500, 13500, 13500])
        {
            // A report of 9999 finishes the task in one go, since the window resets a completed
            // art here.
            Hub.statMind(mind, new TaskParameters(9999));
            Assert.True(mind.complete);
            Hub.costInternalForce(Hub.totalShowInternalForce);
            Hub.addInternalForce(price);
            Tap(Open(new MindResetWindow(mind)).viewNode.confirmBtn);
            Open<MindResetResultWindow>().CloseBtnEvent();
            PlayUntil(() => Top == null);
            // The exact price is gone and the task is open again, but the art keeps its highest
            // level.
            Assert.Equal((0, false, mind.upgradeData.maxLevel), (Hub.totalShowInternalForce, mind.complete, mind.level));
        }
    }

    [Fact]
    public void An_art_that_has_paid_nothing_is_not_reset()
    {
        EnterAs(SamplePlayer.Mid);
        // More than the first reset's price of 4800, so the refusal below cannot come from a lack
        // of internal force.
        Hub.addInternalForce(5000);
        var mind = Master(602);
        Open<PackPushWindow>(); // offered on the way
        PopupManager.Instance.HideAllWindow();
        Tap(Main.uiNode.talentTabBtn);
        Tap(Page.mindTabBtn);
        Tells("它還沒發過獎勵，重置也不會多領", () => TapButtonOf(602));
        // One report is enough: the same button now opens the reset window instead of the message.
        Hub.statMind(mind, new TaskParameters(1));
        TapButtonOf(602);
        Open<MindResetWindow>();
    }

    [Fact]
    public void A_training_at_its_cap_leads_to_the_art_that_raises_it()
    {
        EnterAs(SamplePlayer.Mid);
        Hub.addGold(1e6);
        // Asks for far more levels than there are, so the training ends at its cap and the next
        // tap has to lead elsewhere.
        Hub.upgradeTraining(Hub.trainingDataRoot.attackData, int.MaxValue, replace: true);
        Tap(Main.uiNode.trainingTabBtn);
        Main.uiNode.trainingNode.tab.SelectedPage = "training";
        Tap("upgradeBtn");
        Assert.Equal((EduTab.Talent, "mind"), (Main.uiNode.eduTab, Page.page.SelectedPage));

        var cap = Hub.trainingDataRoot.attackData.maxLevel;
        Master(15);
        Assert.Equal(cap + 8000, Hub.trainingDataRoot.attackData.maxLevel);
    }

    [Theory]
    [InlineData("moreDay", "yyyn|yyyn|n")] // three reports make a day's step; two steps end the task
    [InlineData("oneDay", "yyn|yyn")]
    [InlineData("moreDayAdd", "yyyn|y|n")] // each change of day counts
    [InlineData("moreThenRefresh", "yyyyyyn|n")]
    public void Counters_take_reports_by_their_day_rules(string rule, string days)
    {
        SamplePlayer.New.LoadHub();
        var config = new MindConfig();
        config.initialize(new() { ["cal"] = rule, ["atarget"] = 2, ["atarget2"] = 3 });
        var mind = new MindData();
        mind.reloadByConfig(config);
        // Each letter is one report and each bar a change of day; "y" means the report was taken.
        // In "yyyn|yyyn|n", three reports fill a day and the fourth is refused. After two such
        // days the task is full, so the third day takes none.
        foreach (var day in days.Split('|'))
        {
            Assert.Equal(day, string.Concat(day.Select(_ => mind.statCount(new TaskParameters { cnt2 = 1 }) ? 'y' : 'n')));
            DevSteps.Skip(TimeSpan.FromDays(1));
        }
    }

    [Fact]
    public void Discounts_add_up_and_offers_keep_their_pace()
    {
        var hub = SamplePlayer.Mid.LoadHub();
        var root = hub.mindDataRoot;
        hub.setPropertyValue(BattleProperty.StageMindCostRate, "test", -0.25);
        hub.setPropertyValue(BattleProperty.Stage3MindCostRate, "test", -0.5);
        // Art 1 costs 8 without a discount, and a quarter off leaves 6. The second rate does not
        // touch it, but lowers art 301.
        Assert.Equal([6, 3], [hub.getMindCost(root.getData(1)!), hub.getMindCost(root.getData(301)!)]);

        // Where calls the check once per number, so the result lists which calls brought an offer:
        // the 5th and the 10th, but not the 15th. After a change of day the 5th call offers again.
        Assert.Equal([5, 10], Enumerable.Range(1, 15).Where(_ => root.checkPopupByUpgrade()));
        Assert.Equal([2, 3], Enumerable.Range(1, 3).Where(_ => root.checkPopupByResourceNotEnough()));
        root.updateByNtpTime(NTPManager.Instance.time + IC.OneDay);
        Assert.Equal([5], Enumerable.Range(1, 5).Where(_ => root.checkPopupByUpgrade()));
    }

    private static MindData Mind(int id) => Hub.mindDataRoot.getData(id)!;

    /// <summary>
    /// Raises the art to its highest level directly through the hub. This takes no internal force,
    /// so balances set up by a test stay exact.
    /// </summary>
    private static MindData Master(int id)
    {
        var mind = Mind(id);
        Hub.unlockMindPoolData(mind.pool);
        Hub.gainMind(mind);
        Hub.upgradeMind(mind, mind.upgradeData.maxLevel);
        return mind;
    }

    private static void TapButtonOf(int id)
    {
        PopupManager.Instance.HideAllWindow(); // learning brings up the offer of a pack
        Play(1);
        // The art may lie outside the visible part of the page, so it is scrolled to before its
        // button is tapped.
        Tap(Page.mindNode.scrollToView(Mind(id))!.upgradeBtn);
    }
}
