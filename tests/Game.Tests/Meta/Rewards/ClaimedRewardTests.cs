/*
 * Follows a reward from the claim to what the player sees: flying pieces, windows, chests and
 * descriptions. Given first books the things in the hub as temporary, then onClaimReward shows the
 * list it returns. Until the pieces land, the shown total lags behind the real one, and the tests
 * use that gap to tell a reward in flight from one that has arrived. The last tests open
 * descriptions from counters, windows and links.
 */
using EducationUI;
using StoreUI;

namespace Game.Tests.Meta;

public sealed class ClaimedRewardTests : GameTest
{
    private const int StrawHat = 15111;

    /// <summary>
    /// Passing a chest to onClaimReward makes the reward come out of an opening chest first.
    /// </summary>
    private static readonly ChestConfig Chest = new() { category = new ChestCategoryConfig { spineName = "chest22", aniName = "open" } };

    public ClaimedRewardTests() => EnterAs(SamplePlayer.New);

    /// <summary>
    /// The number of pieces grows much more slowly than the amount: 5 for a single coin, 100 for a
    /// billion.
    /// </summary>
    [Theory]
    [InlineData(1, 5)]
    [InlineData(10_000, 60)]
    [InlineData(1e9, 100)]
    public void A_single_resource_takes_no_window_and_flies_to_its_counter(double gold, int pieces)
    {
        Main.onClaimReward(Given(Gold(gold)));
        Assert.Contains(Resource.getResourceName(Resource.Gold), Told);
        // Right after the claim no window is open and the counter still shows 0. It shows the full
        // amount once the pieces are in.
        Assert.Equal((null, pieces, 0), (Top, UIRoot.Instance.Children.OfType<UnitItemNode>().Count(), Main.mainData.totalShowGold));
        Play(1.2);
        Assert.Equal(gold, Main.mainData.totalShowGold);
    }

    [Fact]
    public void A_page_full_of_one_resource_does_not_hide_the_screen_behind_its_pieces()
    {
        var window = Open(new RewardWindow([.. Enumerable.Repeat(Gold(1e9), 30)]));
        window.CloseBtnEvent();
        // The first entry gets its 100 pieces and each of the 29 others 5, so 245 fly instead of
        // 3000.
        Assert.Equal(100 + 29 * 5, UIRoot.Instance.Children.OfType<UnitItemNode>().Count());
    }

    [Theory]
    [InlineData(100, 1900)]
    [InlineData(1400, 1700)]
    public void What_a_chief_drops_flies_in_five_bursts_into_its_counter(float x, float y)
    {
        // The pieces are children of this node, so it must exist before the animation is started.
        Global.Instance.CreateLocusAnimationNode();
        var flying = Global.Instance.locusNode!.resourceAnimationNode;
        Main.runBattleGoldCollectAnimation(new Vector2(x, y), isBoss: true);
        Assert.Equal(3, flying.ChildCount);
        var first = flying.GetChildAt(0);
        Play(0.5);
        // The bursts follow one another: 3 pieces at once, 23 after half a second.
        Assert.Equal(23, flying.ChildCount);

        // A piece that has landed loses its parent but keeps its position, which must lie within
        // 60 units of the middle of the counter's icon.
        PlayUntil(() => first.Parent == null);
        var counter = Main.goldNode.iconNode;
        Assert.InRange(Vector2.Distance(counter.ToRoot(counter.Size / 2), first.Position), 0, 60);
        Play(1);
        Assert.Equal(0, flying.ChildCount);
    }

    [Fact]
    public void What_is_gained_flies_to_the_page_that_counts_it_while_that_is_open()
    {
        var ui = Main.uiNode;
        // While the page is closed, its tab button stands in for it as the target. Once it is
        // open, the target is a place inside that page.
        Assert.Same(ui.talentTabBtn, Main.getResourceTargetGObj(Resource.Contribution));
        Assert.Same(ui.storeTabBtn, Main.getResourceTargetGObj(Resource.Key1));
        ui.eduTab = EduTab.Talent;
        var talents = ui.talentNode;
        // The mind tab must be the open one for its own resource node to become the target.
        // Contribution then goes to the button of the book tab.
        talents.onClickMindTabBtn();
        Assert.Same(talents.mindNode.resourceNode, Main.getResourceTargetGObj(Resource.InternalForce));
        Assert.Same(talents.bookTabBtn, Main.getResourceTargetGObj(Resource.Contribution));
        ui.eduTab = EduTab.Store;
        Assert.Same(
            ui.storeNode.tabBtns.Values.Single(static tab => tab.index == StoreMainNode.ChestPageIndex), Main.getResourceTargetGObj(Resource.Key1));
    }

    [Fact]
    public void A_patron_card_alone_shows_nothing_and_stays_in_its_list()
    {
        SimpleRewardListConfig card = [new SimpleRewardConfig(SimpleRewardType.Patron, 1, 1)];
        Main.onClaimReward(card);
        // The count of 1 shows that the card was not removed from the caller's list.
        Assert.Equal((null, null, 1), (Top, Told, card.count));
    }

    [Fact]
    public void Ten_chests_give_up_one_thing_after_the_other_and_the_best_has_the_stage_alone()
    {
        var reward = Given(Hats(10));
        // The third hat is made better than the rest, so it gets a window of its own.
        reward[2].equipmentInstance!.upgradeQuality(EquipmentQuality.Q4, replace: true);
        Main.onClaimReward(reward, Chest);
        // Escape must not cut the opening short, and the main screen takes no touches until
        // everything is over.
        Press(Key.Escape);
        Assert.Equal((null, false), (Top, Main.Touchable));

        PlayUntil(() => Top is RewardWindow);
        var view = ((RewardWindow)Top!).mainNode!.adapterNode.mainNode;
        PlayUntil(() => Top is RewardShowWindow { OnShowWindow: true, viewNode.closeBtn.Visible: true });
        // The two hats before the best one are already uncovered, the later ones still wait.
        Assert.Equal(2, view.rewardList.Children.Count(static cell => cell.Alpha == 1));
        Tap(((RewardShowWindow)Top!).viewNode.closeBtn);
        Play(0.3);
        // The first tap uncovers all that is left at once, the second closes the window.
        Tap(view.title);
        Play(2);
        Assert.All(view.rewardList.Children, static cell => Assert.Equal(1, cell.Alpha));
        Tap(view.title);
        Play(2);
        Assert.Equal((null, true), (Top, Main.Touchable));
    }

    [Fact]
    public void More_than_ten_chests_are_summed_up_at_the_end()
    {
        Main.onClaimReward(Given(Hats(10), Gold(5)), Chest, needShowStatWindow: true);
        PlayUntil(() => Top is RewardWindow { OnShowWindow: true });
        ((RewardWindow)Top!).CloseBtnEvent();
        Play(1);
        var sums = Assert.IsType<RewardStateWindow>(Top).viewNode;
        // The sums come with the gold first, although it was given after the hats.
        Assert.Equal(["5件", "10件"], sums.list.Children.Cast<CommonUI.RewardStateCellNode>().Select(static row => row.descLabel2.Text));
        Tap(sums.btn);
        Play(2);
        // The gold reaches its counter after the last window has closed.
        Assert.Equal((null, 5), (Top, Main.mainData.totalShowGold));
    }

    [Fact]
    public void A_tap_on_a_counter_tells_what_it_counts()
    {
        Tap(Main.goldNode);
        Assert.Equal(Resource.getResourceName(Resource.Gold), Assert.IsType<ItemInfoWindow>(Top).viewNode.nameLabel.Text);
    }

    [Fact]
    public void Equipment_is_marked_where_it_is_described()
    {
        var hat = Given(Hats(1))[0];
        var window = new ItemInfoWindow(hat);
        PopupManager.Instance.ShowWindow(window);
        Play(1);
        Tap(window.viewNode.protectBtn);
        Tap(window.viewNode.favorBtn);
        Tap(window.viewNode.favorBtn);
        // Protection belongs to this one piece, favour to the equipment data. Tapped twice, favour
        // is off again and the button agrees.
        Assert.Equal(
            (true, false, false), (hat.equipmentInstance!.isProtected, hat.equipmentData!.favor, window.viewNode.favorBtn.Selected));
    }

    /// <summary>
    /// Spaces around the parts do no harm. A count that is no number, a missing count and an
    /// unknown name each log one error and open nothing.
    /// </summary>
    [Theory]
    [InlineData("item: gem = 30", true)]
    [InlineData("item:gem=many", false)]
    [InlineData("item:gem", false)]
    [InlineData("item:nothing=3", false)]
    public void A_link_to_a_thing_opens_its_description_or_is_logged(string link, bool isSound)
    {
        Main.clickDescLink(link);
        Assert.Equal((isSound, isSound ? 0 : 1), (Top is ItemInfoWindow, TakeErrors().Count));
    }

    [Fact]
    public void A_link_copies_its_text_whole()
    {
        // Just the first colon ends the command, so the text keeps its own.
        Main.clickDescLink("copy:12:30");
        Assert.Equal("12:30", Device.Clipboard);
    }

    private static SimpleRewardConfig Gold(double count) => new(SimpleRewardType.Resource, Resource.Gold, count);

    private static SimpleRewardConfig Hats(int count) => new(SimpleRewardType.Equipment, StrawHat, count);

    private static SimpleRewardListConfig Given(params SimpleRewardConfig[] things)
    {
        var reward = Main.mainData.instantiateReward([.. things]);
        // Booked as temporary, the amount stays out of the shown total until it has flown to the
        // counter. The returned list holds the instances that were claimed.
        Main.mainData.claimReward(reward, RewardChannel.Mail, temp: true);
        return reward;
    }
}
