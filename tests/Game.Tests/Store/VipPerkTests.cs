/*
 * Plays a mid-game player through the VIP levels and checks what the perks do to idle time,
 * rewards, ads and the screens that show them. Reach moves him to a level by changing his points,
 * up or down, and the tests then read the game's values through Hub or the interface. Where a gain
 * is measured, the old value is read first, since the move changes it at once.
 */
namespace Game.Tests.Store;

public sealed class VipPerkTests : GameTest
{
    public VipPerkTests() => EnterAs(SamplePlayer.Mid);

    [Fact]
    public void Every_perk_with_a_use_is_in_some_level_and_runs_at_the_top()
    {
        Type[] idle = // they add to forging stones of a school, which nothing in the game costs or pays
        [
            typeof(VipFistMatTrialRewardRateSkill), typeof(VipSwordMatTrialRewardRateSkill),
            typeof(VipBladeMatTrialRewardRateSkill), typeof(VipStickMatTrialRewardRateSkill),
        ];

        foreach (var level in Hub.vipDataRoot.dataList)
            Reach(level.id);

        // The perks are found by reflection, so a new concrete subclass of VipSkill fails here
        // until a level grants it or it joins the idle list. The lookup also needs the perk's tag
        // to equal its class name.
        var perks = typeof(VipSkill).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(VipSkill)) && !type.IsAbstract).Except(idle);
        Assert.All(perks, perk => Assert.NotNull(Fight.hero.skillManager.getSkillByTag(perk.Name)));
        Assert.Equal(Hub.vipDataRoot.config.FinalRateOf(12, 6000), Hub.chestConfigRoot.getConfig(6000)!.fixedFinalRate);
        Assert.Equal(180, Hub.energyBasicData(Energy.Normal)!.refreshTime); // still a wait for each charge
    }

    [Fact]
    public void A_perk_follows_the_level_up_and_down()
    {
        var (cap, coins) = (Hub.MaxIdleTime, Hub.chapterGetCoinRate);
        Reach(2);
        // The bonus of a level replaces the earlier one: level 2 gives 3600 and level 7 gives 7200
        // in all, not 3600 + 7200.
        Assert.Equal(cap + 3600, Hub.MaxIdleTime);
        Reach(7);
        Assert.Equal(cap + 7200, Hub.MaxIdleTime);
        var gold = Hub.getOfflineReward(3600, 100).First(entry => entry.rewardId == Resource.Gold);
        Assert.Equal(gold.baseCount * 0.2, gold.extraCounts["vip"], 3);

        // Moving down takes points away, and every value must return to what was read before level
        // 2.
        Reach(1);
        Assert.Equal((cap, coins, false), (Hub.MaxIdleTime, Hub.chapterGetCoinRate, AdsManager.Instance.adsFree));
    }

    [Fact]
    public void The_level_without_breaks_doubles_the_time_away_at_once()
    {
        using var button = ButtonUI.TeaButton.CreateInstance()!;
        Reach(Hub.vipDataRoot.noAdsLevel - 1);
        Assert.False(Hub.isNoAds || AdsManager.Instance.adsFree);
        Assert.Equal("Normal", button.vip.SelectedPage);
        Reach(Hub.vipDataRoot.noAdsLevel);
        Assert.Equal("NoAds", button.vip.SelectedPage);
        // The hour away gives the window something to claim; the tap must use it up without
        // putting the tea break on top.
        Skip(TimeSpan.FromHours(1));
        Popups.HideAllWindow(null);
        Tap(Open(new OfflineRewardWindow()).viewNode.adsBtn);
        Play(0.5);
        Assert.Equal((0, false), (Hub.IdleTime / 60, Top is TeaBreakWindow));
    }

    [Fact]
    public void The_top_bar_leads_to_a_reward_that_pays_once()
    {
        var (entry, keys) = (Main.topNode.vipEntryBtn, Hub.resourceCount(Resource.Key1));
        Assert.Equal(1, entry.redPointStatus.SelectedIndex);
        Tap(entry);
        var view = Open<VipWindow>().viewNode;
        Tap(view.tabList.GetItem(1)!);
        Tap(view.rewardList.GetItem(0)!); // not reached
        Assert.Equal(keys, Hub.resourceCount(Resource.Key1));
        Popups.HideAllWindow(null);

        // The reward opened here is within reach. Two taps may add one key between them, and the
        // entry's dot goes out with the claim.
        view = Open(new VipWindow()).viewNode;
        Tap(view.rewardList.GetItem(0)!);
        Open<RewardWindow>().HideImmediately();
        Tap(view.rewardList.GetItem(0)!);
        Assert.Equal((keys + 1, 0), (Hub.resourceCount(Resource.Key1), entry.redPointStatus.SelectedIndex));
    }

    [Fact]
    public void The_banner_of_new_points_fills_its_bar_through_the_levels()
    {
        // Of the 210 points, 50 pay for level 2 and 100 for level 3, which leaves the 60 that the
        // bar must end on.
        Hub.addVipPoint(200); // he has 10; the levels cost 50 and 100
        var bar = UIRoot.Instance.Children.OfType<VipUI.VipGetNode>().Single().node.activeNode;
        Assert.Equal("1", bar.levelLabel.Text);
        PlayUntil(() => bar.levelLabel.Text == "2");
        PlayUntil(() => bar is { levelLabel.Text: "3", bar.Value: 60 });
    }

    [Fact]
    public void The_banner_of_points_that_just_reach_a_level_asks_for_no_more()
    {
        // 10 + 40 is exactly the cost of 50, so the bar stands full and its tip must be blank.
        Hub.addVipPoint(40);
        var bar = UIRoot.Instance.Children.OfType<VipUI.VipGetNode>().Single().node.activeNode;
        PlayUntil(() => bar.bar.Value == 50);
        Frames(2);
        Assert.Equal("", bar.tipLabel.Text);
    }

    [Theory]
    [InlineData(1, "200", "1.5%")]
    [InlineData(5, "Vip10", "3.0%")] // level 5 gives 2.5 %, the last stage only 2 %
    [InlineData(10, null, null)]
    public void Better_odds_are_promised_only_by_what_gives_more_than_he_has(int level, string? source, string? chance)
    {
        Reach(level);
        var hint = StoreItemText.BetterOdds(Hub, 12);
        // At level 10 nothing better is left to promise. This comparison decides that case, since
        // the two below replace null with text that matches.
        Assert.Equal(source == null, hint == null);
        Assert.Contains(source ?? "", hint ?? "", StringComparison.Ordinal);
        Assert.Contains(chance ?? "", hint ?? "", StringComparison.Ordinal);
    }

    /// <summary>
    /// Adds the difference between the level's threshold and the present total, so it works from
    /// any level and lands with no points to spare. From 10 points, level 2 at a cost of 50 takes
    /// 40 more. The two frames let the game act on the change before a test looks.
    /// </summary>
    private static void Reach(int level)
    {
        Hub.addVipPoint(Hub.vipDataRoot.PointsFor(level) - Hub.vipDataRoot.totalVipPoint);
        Frames(2);
    }
}
