/*
 * Checks the main screen from outside, with taps, keys and game time: battle, tabs and pages,
 * waiting news, notices, recipes, pausing and leaving. The constructor enters as the new player,
 * so most features are closed until a test unlocks them. Main, Fight and Hub give the live objects
 * behind the screen. A new player is greeted by a window that pauses the battle, so tests about
 * pausing first wait until it has gone.
 */
using TrialUI;

namespace Game.Tests.Screens;

public sealed class MainScreenTests : GameTest
{
    public MainScreenTests() => EnterAs(SamplePlayer.New);

    [Fact]
    public void The_fight_begins_at_once_and_the_hero_fights_when_he_is_let()
    {
        PlayUntil(() => Fight.battleStatus == BattleStatus.WaveStay);
        Tap(Main.battleUINode.autoAttackNode);
        Assert.True(Fight.autoAttacking);
        var hits = 0;
        Fight.foeChangeHealthEvent += (_, _, _, _, _) => hits++;
        PlayUntil(() => hits > 0);
        Tap(Main.battleUINode.rightPunchBtn);
        Assert.False(Fight.autoAttacking);
    }

    [Fact]
    public void The_battle_goes_on_behind_a_window_though_news_wait_for_it_to_close()
    {
        // With the automatic pause on, the open window would stop the battle and no stage would be
        // won.
        Hub.setAutoPauseSetting(false);
        Open(new SettingWindow());
        GuideAnimeManager.Instance.addAutoAttackUnlockAnime();
        PlayUntil(() => Main.curStage > 0);
        // The news must still be queued, although a stage has been won in the meantime.
        Assert.Single(GuideAnimeManager.Instance.animeQue);
    }

    [Fact]
    public void A_page_pauses_the_fight_as_the_player_has_it_set_by_now()
    {
        PlayUntil(() => Top == null && !Main.paused);
        Main.uiNode.eduTab = EduTab.Training;
        Assert.True(Main.paused);
        Hub.setAutoPauseSetting(false); // the settings open over every page
        // Going to another page reads the setting again, so the pause that the first page took
        // must be released.
        Main.uiNode.eduTab = EduTab.Store;
        Play(1);
        Assert.Equal((false, true), (Main.paused, Fight.autoAttacking));
    }

    [Fact]
    public void A_tab_that_is_closed_says_why()
    {
        Tap(Main.uiNode.tabNode.tabBtn5);
        Assert.Contains("5", Told);
        Assert.Equal(EduTab.None, Main.uiNode.eduTab);
    }

    [Fact]
    public void A_double_click_on_a_tab_opens_it_and_a_later_click_closes_it()
    {
        Main.mainData.unlockSystemDataRoot.dataList.ForEach(static feature => feature.unlock());
        // Unlocking changes the data, and this makes the tabs take it over.
        Main.uiNode.reloadLockStatus();
        var button = Main.uiNode.equipmentTabBtn;
        Tap(button);
        // The second tap follows at once and must not close the page again. After a second of play
        // a tap does close it.
        Tap(button);
        Assert.Equal(EduTab.Equipment, Main.uiNode.eduTab);
        Play(1);
        Tap(button);
        Assert.Equal(EduTab.None, Main.uiNode.eduTab);
    }

    [Fact]
    public void The_pages_behind_the_tabs_follow_while_he_fights()
    {
        // The page doesn't exist yet. Four seconds later all five are built but hidden, without a
        // tab having been opened.
        Assert.Null(Main.uiNode.GetPage(EduTab.Store)!.node);
        Play(4);
        foreach (var tab in new[] { EduTab.Trial, EduTab.Talent, EduTab.Training, EduTab.Equipment, EduTab.Store })
            Assert.False(Main.uiNode.GetPage(tab)!.node!.Visible);
    }

    [Fact]
    public void A_page_that_is_opened_before_it_is_complete_shows_everything_at_once()
    {
        TrialMenuNode? page = null;
        // Catches the page while its first list holds a single entry. Until the page exists, the
        // count is null and the comparison false. Once found, the page is kept by the assignment.
        PlayUntil(() => (page ??= Main.uiNode.contentNode.Children.OfType<TrialMenuNode>().FirstOrDefault())?.list1.ItemCount == 1);
        Main.uiNode.eduTab = EduTab.Trial;
        Assert.Equal(
            (Hub.trialNormalModuleList.Count, Hub.trialMysteryModuleList.Count), (page!.list1.ItemCount, page.list2.ItemCount));
    }

    [Fact]
    public void The_back_key_asks_before_it_ends_the_game()
    {
        Press(Key.Escape);
        Open<BattleAlertWindow>();
        // The second press closes the question instead of answering it, and the game goes on.
        Press(Key.Escape);
        Play(1);
        Assert.Null(PopupManager.Instance.GetTopWindow());
    }

    [Fact]
    public void The_bar_at_the_top_follows_name_and_best_stage()
    {
        var player = Main.topNode.playerNode;
        Main.mainData.playerData.updateShowName("Ada");
        Main.mainData.savePlayer();
        // Stages are counted from 0 here and shown from 1, so 7 appears as 8.
        Main.mainData.chapterData!.updateParams(7, false);
        Play(0.05);
        Assert.Equal("Ada", player.nameLabel.Text);
        Assert.Contains("8", player.levelLabel.Text);
    }

    [Fact]
    public void News_waits_for_the_first_second_of_the_battle()
    {
        var popups = PopupManager.Instance;
        // The request comes right after entering. It still waits at 0.7 seconds and has been taken
        // up at 1.2.
        Main.mainData.needPopSignInWindowEvent!();
        Play(0.7);
        Assert.True(popups.HadPopupOption(PopupNodeOption.SignInWindow));
        Play(0.5);
        Assert.False(popups.HadPopupOption(PopupNodeOption.SignInWindow));
        Main.mainData.needPopBountyWindowEvent!();
        // Past the first second a request is taken up at once, so nothing is left waiting even
        // without a frame in between.
        Assert.False(popups.HadPopupOption(PopupNodeOption.BountyWindow));
    }

    /// <summary>
    /// A null text means that no notice appears and a window opens instead. The flag opens all
    /// features first, which changes the advice: with gold, the longer text then names the gold
    /// trial too.
    /// </summary>
    [Theory]
    [InlineData(Resource.Gold, false, "金币不足，先去多推关卡吧～")]
    [InlineData(Resource.Gold, true, "金币不足，可通过推关卡或金币副本获得")]
    [InlineData(Resource.Iron, false, "陨铁不足，分解多余的装备可获得一些")]
    [InlineData(Resource.Iron, true, "陨铁不足，挑战陨铁试炼可获得更多")]
    [InlineData(Resource.Contribution, false, "天赋点不足，等领悟开放就能拿到哦～")]
    [InlineData(Resource.Gem, false, "宝石不足")]
    [InlineData(Resource.Key31, false, "{0}不足，可通过公主香囊活动、达叔商店、英雄大会结算奖励获得")]
    [InlineData(Resource.CommonForgeMat2, false, "{0}不足，可通过推关卡或每周任务获得")]
    [InlineData(Resource.CommonForgeMat2, true, "{0}不足，可通过玄铁试炼或每周任务获得")]
    [InlineData(Resource.Dice, false, "{0}不足")]
    [InlineData(Resource.Gem, true, null)]
    [InlineData(Resource.TrialEnergy, false, null)]
    public void Who_lacks_something_is_told_where_to_find_it_or_offered_the_shop(int resource, bool allIsOpen, string? told)
    {
        if (allIsOpen)
            Main.mainData.unlockSystemDataRoot.dataList.ForEach(static feature => feature.unlock());
        Main.ResourceNotEnough(resource, popupBuy: true);
        Assert.Equal(told == null ? null : LocalizedUtils.Format(told, Resource.getResourceName(resource)), Told);
        Assert.Equal(told == null, PopupManager.Instance.GetTopWindow() is SimpleAlertWindow);
    }

    /// <summary>
    /// The recipe costs 5 gold and 10 iron and gives 2 gems. With 9 iron nothing is taken, not even
    /// the gold that would suffice.
    /// </summary>
    [Theory]
    [InlineData(9, false)]
    [InlineData(10, true)]
    public void A_recipe_takes_all_its_costs_or_none(int iron, bool isMade)
    {
        var config = new EquipMergeConfig();
        config.initialize(JsonParse.DeserializeObject<Dictionary<string, object?>>("""{"name":"A","cost":{"gold":5,"iron":10},"result":{"gem":2}}"""));
        var recipe = new EquipMergeData();
        recipe.reloadData(null, config);
        var hub = Main.mainData;
        hub.addGold(5);
        hub.addIron(iron);
        Main.mergeResource(recipe);
        Assert.Equal(isMade ? (0, 0, 2) : (5, iron, 0), (hub.totalShowGold, hub.resourceCount(Resource.Iron), hub.totalShowGem));
        // Success shows the reward window and no notice, refusal a notice and no reward window.
        Assert.Equal((isMade, isMade), (PopupManager.Instance.GetTopWindow() is RewardWindow, Told == null));
    }

    [Fact]
    public void The_visit_ends_once_and_while_everything_is_still_there()
    {
        // Keeps the screen in a local, because the instance is null once it has stopped.
        var (main, heard) = (Main, 0);
        // Adds 1 if hero and data are still linked and 100 if not. A sum of 1 thus proves both
        // that it was heard once and that it came in time.
        main.onDestroyAction += () => heard += main.battleObject.hero != null && main.mainData.mainNode == main ? 1 : 100;
        main.stop();
        main.stop();
        Play(2);
        Assert.Equal((1, null, false), (heard, EducationUI.EducationNode.Instance, main.canPopup));
    }

    [Fact]
    public void The_game_stands_as_long_as_anybody_wants_it_to()
    {
        PlayUntil(() => Top == null && !Main.paused); // a new player is greeted first
        Main.increasePauseCount();
        Main.increasePauseCount();
        // Two requests less one leave one, so the game still stands.
        Main.decreasePauseCount();
        // A speed chosen during the pause must not start the game. It shows as a scale of 2 when
        // the last request is gone.
        Fight.speedUp = true;
        Assert.Equal((true, 0f), (Main.paused, Engine.Time.Scale));
        Main.decreasePauseCount();
        Assert.Equal((false, 2f), (Main.paused, Engine.Time.Scale));
        Main.increasePauseCount();
        Main.stop();
        Assert.Equal(1, Engine.Time.Scale); // what comes next, such as the loading after a login elsewhere, doesn't stand
    }
}
