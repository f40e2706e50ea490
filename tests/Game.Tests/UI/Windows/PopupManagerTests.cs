/*
 * Tests the queue of waiting popups and the stack of open windows in the popup manager. Options
 * are added as flags, TriggerPopupOption starts the queue, and closing a window brings up the next
 * one unless the player is busy. The tests read the stack through GetTopWindow and
 * GetSecondWindow, and a WindowNews records what is posted meanwhile.
 */
using Google.Protobuf;

namespace Game.Tests.UI;

public sealed class PopupManagerTests : GameTest
{
    private readonly WindowNews news;

    public PopupManagerTests()
    {
        EnterBareScreen();
        // Starts to listen after the screen is entered, so that notifications from entering are
        // not in the record. AtEnd takes the listener off the shared notification center again.
        news = new WindowNews();
        AtEnd(news.StopListening);
        ReadsPrompts = true;
    }

    [Fact]
    public void What_waits_comes_one_by_one_in_its_order()
    {
        var reward = new RewardWindow(new SimpleRewardListConfig());
        Popups.patronWindow = reward;
        LoadRunningRace();
        Main.uiNode.rightSideList.btnList.Add(EducationUI.RaceHDRankBtn.CreateInstance()!); // the race's window grows out of it
        // Minus one sets all the bits, and the mask takes out the offers, which have a test of
        // their own.
        Popups.AddPopupOption((PopupNodeOption)(-1) & ~PopupNodeOption.PackPushWindow);
        List<string> shown = [];
        Popups.TriggerPopupOption();
        // Nothing is triggered again in this loop: closing a window has to bring up the next one.
        // The loop ends when nothing more comes, and the null check on the second window shows
        // that they don't pile up.
        while (Popups.GetTopWindow() is { } window)
        {
            shown.Add(window.GetType().Name);
            Assert.Null(Popups.GetSecondWindow());
            window.HideImmediately();
        }

        Assert.Equal(
            ["BattleAlertWindow", "MaintainWindow", "BattleAlertWindow", "BindRemindWindow", "RateWindow", "OfflineRewardWindow", "RewardWindow",
                "HDListWindow", "SignInWindow", "RaceHDWindow", "MailWindow", "BountyWindow", "SimpleAlertWindow", "BeginnersPackWindow"], shown);
        Assert.Null(Popups.patronWindow);
        Assert.True(Popups.HadPopupOption(PopupNodeOption.FirstPayWindow)); // no battle of the main line runs
        // Fourteen windows were closed, yet the notification may be there just once.
        Assert.Single(news.Take(), "BackHomeGuideCheckNotification");
    }

    [Fact]
    public void Nothing_comes_up_while_the_player_is_busy()
    {
        var window = new RateWindow();
        Popups.ShowWindow(window);
        Popups.AddPopupOption(PopupNodeOption.ShowMailWindow);
        // Triggering has no effect while a window is open; the option stays in the queue.
        Popups.TriggerPopupOption();
        Assert.Same(window, Popups.GetTopWindow());
        // Closing a window would normally bring up the mail. The guide holds it back here, and
        // further down a running scene change does the same.
        GuideDataHandler.Instance.IsGuiding = true;
        window.HideImmediately();
        Assert.Null(Popups.GetTopWindow());
        GuideDataHandler.Instance.IsGuiding = false;

        window = new RateWindow();
        Popups.ShowWindow(window);
        // The scene gets an empty action, because the test needs a load in progress and not a real
        // loading screen.
        SceneLoader.Register((int)SceneName.Loading, "Loading", () => { });
        SceneLoader.Load("Loading");
        Play(0.1);
        window.HideImmediately();
        Assert.Null(Popups.GetTopWindow());
        // What was held back is still waiting and has not been thrown away.
        Assert.True(Popups.HadPopupOption(PopupNodeOption.ShowMailWindow));
    }

    [Theory]
    [InlineData(0, null)]
    [InlineData(1, typeof(PackPushWindow))]
    [InlineData(2, typeof(PackPushWindow2))]
    public void Offers_come_alone_or_together(int open, Type? expected)
    {
        var offers = Main.mainData.storeDataRoot.educationPackDataList;
        offers.Clear();
        // Builds three offers and closes those from index open on. With open = 1 the first stays
        // and is shown alone; with 2 the first two share the other window; with 0 no window comes.
        for (var i = 0; i < 3; i++)
        {
            var (config, offer) = (new StoreItemConfig(), new StoreItemData());
            config.initialize(JsonParse.DeserializeObject("""{"cost": {"costType": "ads"}}"""));
            offer.reloadByConfig(config);
            if (i >= open)
                offer.cost.limit.inactivate();
            offers.Add(offer);
        }

        Popups.AddPopupOption(PopupNodeOption.PackPushWindow);
        Popups.TriggerPopupOption();
        Assert.Equal(expected, Popups.GetTopWindow()?.GetType());
        Assert.Empty(news.Take().Where(name => name == "BackHomeGuideCheckNotification"));
    }

    [Fact]
    public void Every_error_code_opens_an_alert_that_says_what_is_wrong()
    {
        foreach (var code in Enum.GetValues<ServerErrorCode>())
        {
            Popups.NormalProcessErrorCode(code);
            var alert = Assert.IsType<SimpleAlertWindow>(Popups.GetTopWindow());
            var text = alert.mainNode!.adapterNode.contentNode.contentLabel.Text;
            // A text that starts with the key itself counts as missing, just like an empty one.
            Assert.False(text.Length == 0 || text.StartsWith("ServerErrorKey"), $"{code} has no text");
            // Closes the alert before the next code, so the top window belongs to the code under
            // test.
            alert.HideImmediately();
        }
    }

    [Fact]
    public void Windows_with_rewards_hand_them_out_when_all_are_closed()
    {
        var claimed = false;
        var reward = new RewardWindow(new SimpleRewardListConfig(), () => claimed = true);
        var (mail, kept) = (new RateWindow(), new RateWindow());
        foreach (var window in (Window[])[reward, mail, kept])
            Popups.ShowWindow(window);
        // Closes the windows except the one that is passed. The reward's callback has to run
        // although nobody tapped the window.
        Popups.HideAllWindow(kept);
        Play(0.3);
        Assert.Equal((true, true, true, true), (claimed, reward.IsDisposed, mail.IsDisposed, kept.IsShowing));
    }

    [Fact]
    public void Nothing_that_waited_comes_up_on_the_way_back_to_the_loading_screen()
    {
        SceneLoader.Register((int)SceneName.Loading, "Loading", () => { });
        Popups.ShowWindow(new RateWindow());
        Popups.AddPopupOption(PopupNodeOption.ShowMailWindow);
        // Has to clear both the open window and the queued mail: closing the first would otherwise
        // bring up the second.
        Popups.ReloadLoadingScene();
        Assert.Null(Popups.GetTopWindow());
    }

    [Fact]
    public void A_window_can_be_put_beneath_another()
    {
        var (below, top) = (new RateWindow(), new RateWindow());
        Popups.ShowWindow(top);
        Popups.ShowWindowAfter(below, top);
        Assert.Equal((top, below), (Popups.GetTopWindow(), Popups.GetSecondWindow()));
        // Both windows are of the same kind and so share this name; the search returns the lower
        // one.
        Assert.Same(below, Popups.GetWindow("RateMainNode"));
    }

    private static void LoadRunningRace()
    {
        // Message fields of protobuf are null until they are set, so the nested messages are
        // created here, even if empty, and still exist after the bytes are read back.
        var config = new RaceHDConfig { UnlockId = -1, Cycle = new() { WeekReward = new() }, RobotSeq = new(), StageReward = new() };
        RaceHDDataHandler.Instance.ReadConfig(new RaceHDConfigRoot { Config = { [1] = config } }.ToByteArray());
        RaceHDDataHandler.Instance.LoadUserData(null, null);
        // Comes last, because the list is filled from the config and the user data that are loaded
        // before it.
        Hub.raceHDDataRoot!.dataList[0].unlockCurr(0);
    }
}
