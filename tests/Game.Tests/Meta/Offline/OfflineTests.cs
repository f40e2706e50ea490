/*
 * Checks what time away brings: gold, iron, weapon practice and stages walked. Most claims go
 * through ClaimAfter, which moves the clock, opens the reward window, taps its button and returns
 * the gold gained. Claims within a test build on each other, because each one uses up the time
 * counted so far.
 */
namespace Game.Tests.Meta;

public sealed class OfflineTests : GameTest
{
    [Fact]
    public void A_claim_pays_rate_times_time_up_to_the_cap_and_no_hour_twice()
    {
        EnterAs(SamplePlayer.Mid); // 1 gold a second, 8 hours at most
        // Two hours at 1 gold a second are 7200; the margin covers seconds that pass while the
        // test plays.
        Assert.InRange(ClaimAfter(2), 7200, 7210);
        Assert.Equal(28800, ClaimAfter(10));
        // Turning the clock back pays nothing. The 3 hours after it only lead back to the last
        // claim, so they yield a few seconds' worth and not 10800.
        Assert.Equal(0, ClaimAfter(-3));
        Assert.InRange(ClaimAfter(3), 0, 20);
    }

    [Fact]
    public void A_tea_break_doubles_the_claim_and_one_broken_off_keeps_it()
    {
        EnterAs(SamplePlayer.Mid);
        Skip(TimeSpan.FromHours(9));
        Open(new OfflineRewardWindow());
        var view = Open<OfflineRewardWindow>().viewNode;
        Tap(view.adsBtn);
        Open<TeaBreakWindow>();
        Press(Key.Escape);
        Open<OfflineRewardWindow>();
        // The full 8 hours are still waiting: breaking off has neither claimed nor shortened them.
        Assert.Equal(28800, Hub.IdleTime);

        Play(1);
        var iron = Hub.totalIron;
        Tap(view.adsBtn);
        PlayUntil(() => Hub.IdleTime < 28800);
        // Eight hours bring 288 iron, and the finished break doubles that.
        Assert.Equal(2 * 288, Hub.totalIron - iron, tolerance: 1);
    }

    [Fact]
    public void A_weapon_that_learns_no_more_leaves_its_practice_to_the_other()
    {
        EnterAs(SamplePlayer.Mid);
        var (master, pupil) = (Hub.heroData.suits[1].weapon!.weapon!, Hub.heroData.suits[2].weapon!.weapon!);
        Assert.NotEqual(master, pupil);
        // Takes the first weapon to its cap, so the practice has to go to the second.
        Hub.addWeaponLevel(master, master.config.maxLevel);
        // Worked out before the claim and for the longest paid time, as the 10 hours below exceed
        // it.
        var promised = pupil.getLevelAndExpByExtraExp(Hub.getWeaponExpByOffline(Hub.MaxIdleTime, Hub.chapterData!.maxStage));
        ClaimAfter(10);
        Assert.Equal(promised.level, pupil.level);
        Assert.Equal(promised.exp, pupil.exp, tolerance: 10);
    }

    /// <summary>Prizes of events, sign-ins and the store are written as such boxes: mostly 25 to 150 of them.</summary>
    [Fact]
    public void A_prize_in_gold_is_never_a_trifle_beside_a_night_away()
    {
        EnterAs(SamplePlayer.New);
        for (var stage = 200; stage < 10000; stage += 50)
        {
            // Box and absence are both valued for the same stage, so the share compared below is
            // like for like.
            Hub.chapterData!.updateParams(stage);
            var prize = Hub.instantiateReward([new SimpleRewardConfig(SimpleRewardType.LuckyBox, 10, 100)])[0];
            Assert.Equal(Resource.Gold, prize.rewardId);
            Assert.InRange(prize.count / Hub.getOfflineReward(12 * 3600, stage)[0].count, 0.03, 0.15);
        }
    }

    [Fact]
    public void An_absence_moves_the_hero_a_stage_a_minute()
    {
        EnterAs(SamplePlayer.Mid);
        DevSteps.GoToStage(1);
        Play(1);
        Hub.updateOfflineStageTime();
        Skip(TimeSpan.FromMinutes(20));
        PlayUntil(() => Fight.stageObj.currentStage == 20);
    }

    [Fact]
    public void Perks_add_to_the_gains_lengthen_the_cap_and_quicken_the_walk()
    {
        EnterAs(SamplePlayer.Mid);
        Hub.getOfflineRewardEvent += gains => gains.addExtraGoldByRate("vip", 0.5f);
        Hub.setPropertyValue(BattleProperty.TotalOfflineTime, "vip", 3600);
        Hub.setPropertyValue(BattleProperty.OfflineTimeByStage, "vip", 30);
        // The perk adds an hour to the cap of 8, so 10 hours away pay 9 * 3600 * 1.5 = 48600.
        Assert.Equal(9 * 3600 * 1.5, ClaimAfter(10));

        PopupManager.Instance.HideAllWindow();
        DevSteps.GoToStage(1);
        Play(1);
        Hub.updateOfflineStageTime();
        Skip(TimeSpan.FromMinutes(20));
        // Twenty minutes at 30 seconds a stage make 40, twice the usual walk.
        Assert.Equal(40, Fight.stageObj.currentStage);
    }

    private double ClaimAfter(int hours)
    {
        PopupManager.Instance.HideAllWindow();
        Skip(TimeSpan.FromHours(hours));
        Open(new OfflineRewardWindow());
        var before = Hub.totalGold;
        Tap(Open<OfflineRewardWindow>().viewNode.btn);
        return Math.Round(Hub.totalGold - before);
    }
}
