/*
 * Plays resets of the training in a running game and reads their outcome from Hub. The constructor
 * brings each test to the main screen with the same sample player, waiting between waves. Tests of
 * a whole reset call Begin, which returns while the reset is still under way, and then differ in
 * how the game goes on or ends. Summary puts the state into one tuple, so it can be compared
 * across a restart.
 */
namespace Server.Tests;

/// <summary>A reset by taps, and what is left of it after the game has ended.</summary>
public sealed class ResetTests : GameTest
{
    public ResetTests()
    {
        LaunchAs(SamplePlayer.Mid);
        PlayUntil(() => IsOnMainScreen && Fight.battleStatus == BattleStatus.WaveStay);
    }

    private static TrainingUI.ResetNode Card => Main.uiNode.trainingNode.trainingNode.resetNode;

    private static (int Resets, int Stage, int Energy, bool Cooling) Summary =>
        (Hub.resetCount, Hub.chapterData!.stage, Hub.totalEnergy(Energy.Reset), Hub.resetData.inResetCooldown);

    [Fact]
    public void It_pays_its_preview_keeps_the_training_and_its_cooldown_survives_a_restart()
    {
        Assert.Equal(71_700, Hub.getResetReward(1, 39).Single(entry => entry.rewardId == Resource.Gold).count);
        // Level and promise are noted before the reset begins, because the state after it is
        // measured against them.
        var level = Hub.trainingDataRoot.attackData.level;
        var promised = Hub.NextResetReward.Select(entry => (entry.rewardType, entry.rewardId, entry.count)).ToList();
        Begin();
        var gold = Hub.resourceCount(Resource.Gold);
        Open<RewardWindow>().CloseBtnEvent();
        // The gold was read with the reward window still closed, so the 90,000 must come on top of
        // it.
        PlayUntil(() => !Fight.inReset && Hub.totalShowGold >= gold + 90_000);

        Assert.Equal(promised, Hub.lastResetReward.Select(entry => (entry.rewardType, entry.rewardId, entry.count)));
        ComeBack(after: TimeSpan.FromMinutes(5));
        Assert.Equal((3, 0, 3, true), Summary);
        Assert.Equal(level, Hub.trainingDataRoot.attackData.level);
        Assert.InRange(Hub.resetData.remainCooldown, 550, 600);
        Assert.Equal("ads", Card.btn.status.SelectedPage);

        Play(2); // the day's greetings come and go
        Tap(Main.uiNode.trainingTabBtn);
        Tap(Card.btn);
        PlayUntil(() => Hub.resetData.viewAdsCount == 1);
        // One view takes about 300 seconds off: at most 600 were left before it, so at most 300
        // are left now.
        Assert.InRange(Hub.resetData.remainCooldown, 240, 300);

        // Passes zero seconds, so it is called for the view alone. The tap above made the first
        // view, this is the second, and the next tap makes the third, which brings PackPushWindow.
        Hub.decreaseResetCooldown(0, viewAds: true);
        Tap(Card.btn); // the third tea break
        Open<PackPushWindow>().CloseBtnEvent();

        // At most 300 seconds were left, so 900 end the cooldown in any case.
        Skip(TimeSpan.FromMinutes(15));
        PlayUntil(() => Card.btn.status.SelectedPage == "normal");
    }

    [Fact]
    public void Pills_that_he_has_no_use_for_come_as_inner_force()
    {
        var before = Hub.getResetReward(10, 100).Where(static one => one.rewardType == SimpleRewardType.Resource)
            .ToDictionary(static one => one.rewardId, static one => one.count);
        // With all the pills that the breakthroughs up to the highest level cost, he needs no more
        // of them.
        Give("sutongwan", Hub.breakthroughData.costNeedForMaxLevel);
        var after = Hub.getResetReward(10, 100);
        Assert.DoesNotContain(after, static one => one.rewardId == Resource.Sutongwan);
        // Each pill turns into 8 of inner force: 5 pills beside 100 give 140. The preview without
        // pills may hold no inner force, hence the default of zero, but it must hold pills, or the
        // indexer throws.
        Assert.Equal(
            before.GetValueOrDefault(Resource.InternalForce) + 8 * before[Resource.Sutongwan],
            after.Single(static one => one.rewardId == Resource.InternalForce).count);
    }

    [Theory]
    [InlineData(181, "NoAds")]
    [InlineData(10, "NoAdsByTime")]
    public void A_prop_spares_the_tea_break_at_once(int prop, string page)
    {
        Tap(Main.uiNode.trainingTabBtn);
        Hub.addProp(prop, 1);

        // No frame is played after the prop is added, so the page must have changed within
        // addProp.
        Assert.Equal(page, Card.btn.vip.SelectedPage);
    }

    [Fact]
    public void Left_with_his_reward_the_hero_sets_out_by_himself()
    {
        Begin();
        Open<RewardWindow>();
        // Nobody closes the reward window; time alone must get the fight going.
        Play(50, framesPerSecond: 10);
        Assert.True(Fight.isProgress);
    }

    [Fact]
    public void Ended_halfway_it_has_not_happened()
    {
        var before = Summary;
        Begin();
        Play(1);
        ComeBack();

        Assert.Equal(before, Summary);
    }

    private static void Begin()
    {
        Tap(Main.uiNode.trainingTabBtn);
        Tap(Card.btn);
        // Ends with inReset still true, so a caller can break the reset off or wait for its
        // reward.
        Tap(Open<ResetWindow>().viewNode.btn);
        PlayUntil(() => Fight.inReset);
    }
}
