/*
 * Checks what time away from the game is worth in gold, stages, energy and calendar days. Each
 * test launches a sample player, notes a starting point, and lets ComeBack restart the game after
 * a span, which is negative when the clock is set back. SpendAll empties the reset energy and
 * returns the due time from which later expectations are counted, and Claim measures a payout as
 * the difference in gold around one tap.
 */
namespace Server.Tests;

/// <summary>What the player gets for the hours in which the game is closed.</summary>
public sealed class AbsenceTests : GameTest
{
    private const int Step = 7200;

    /// <summary>Four at most, one more every two hours.</summary>
    private static EnergyBasicData Resets => Hub.energyBasicData(Energy.Reset)!;

    [Fact]
    public void Gains_greet_the_player_and_a_claim_after_the_next_start_pays_only_what_is_new()
    {
        LaunchAs(SamplePlayer.Mid); // 1 gold a second
        Hub.updateOfflineClaimTime();
        ComeBack(TimeSpan.FromHours(2));
        // Two hours at 1 gold a second are 7200; the extra 20 allow for seconds that pass during
        // the test.
        Assert.InRange(Claim(), 7200, 7220);

        ComeBack(TimeSpan.FromMinutes(10));
        Open(new OfflineRewardWindow());
        // Ten minutes give 600. A claim that did not restart the count would pay the first 7200
        // again.
        Assert.InRange(Claim(), 600, 620);
    }

    [Fact]
    public void The_hero_has_walked_a_stage_a_minute_into_another_place()
    {
        LaunchAs(SamplePlayer.Mid);
        DevSteps.GoToStage(1);
        Play(1);
        Hub.updateOfflineStageTime();
        ComeBack(TimeSpan.FromMinutes(25));
        Play(1);
        Assert.Equal(25, Fight.stageObj.currentStage);
        Assert.Same(Fight.stageObj.bg, Fight.room!.roomNode!.bgNode!.bgConfig);
    }

    [Fact]
    public void Energy_regrows_by_whole_steps_and_the_countdown_keeps_its_phase()
    {
        LaunchAs(SamplePlayer.Mid);
        var due = SpendAll();
        // The bonus brings the running step forward by 600 seconds, and 0 puts it back, so the
        // original due time holds below.
        foreach (var bonus in new[] { 600, 0 })
        {
            Hub.setPropertyValue(BattleProperty.ResetEnergyCD, "test", bonus);
            Assert.Equal(due - bonus, Resets.refreshTargetTime); // also for the step that is running
        }

        ComeBack(TimeSpan.FromHours(5));
        Play(2);
        // Five hours are 18000 seconds: two whole steps of 7200, and 3600 of the third, which
        // leaves about 3600 to wait.
        Assert.Equal((2, due + 2 * Step), (Resets.currentCount, Resets.refreshTargetTime));
        Assert.InRange(Resets.refreshRemainTime, 3570, 3600);

        ComeBack(TimeSpan.FromDays(3));
        Play(2);
        // Three days would give 36 charges, but the limit caps them, and a full store has no due
        // time.
        Assert.Equal((Resets.limitCount, 0), (Resets.currentCount, Resets.refreshTargetTime));
    }

    [Theory]
    [InlineData(5)] // a step is still pending when the clock is set back
    [InlineData(20)] // the energy was full
    public void A_clock_set_back_regrows_no_energy_twice(int hours)
    {
        LaunchAs(SamplePlayer.Mid);
        SpendAll();
        ComeBack(TimeSpan.FromHours(hours));
        Play(2);

        // These hours were already credited once, so living through them again must give nothing;
        // only the step after them does.
        ComeBack(TimeSpan.FromHours(-hours));
        SpendAll();
        ComeBack(TimeSpan.FromHours(hours));
        Play(2);
        Assert.Equal(0, Resets.currentCount);

        Skip(TimeSpan.FromSeconds(Step));
        PlayUntil(() => Resets.currentCount == 1);
    }

    [Fact]
    public void On_the_first_of_a_month_the_new_calendar_greets_the_player()
    {
        LaunchAs(SamplePlayer.Mid);
        // Counted from the first of this month, because adding a month to a day like the 31st
        // could land on another day.
        ComeBack(new DateTimeOffset(Now.Year, Now.Month, 1, 9, 0, 0, Now.Offset).AddMonths(1) - Now);
        Play(3);
        Open<OfflineRewardWindow>();
        Assert.True(PopupManager.Instance.HadPopupOption(PopupNodeOption.SignInWindow)); // after this one
        Assert.Equal(1, Hub.signInDataRoot!.currData!.dayOfMonth);
    }

    /// <returns>When the next charge is due.</returns>
    private static int SpendAll()
    {
        Assert.Equal(0, Hub.costEnergy(Energy.Reset, Resets.currentCount));
        Play(2);
        return Resets.refreshTargetTime;
    }

    private static double Claim()
    {
        var button = Open<OfflineRewardWindow>().viewNode.btn;
        var before = Hub.totalGold;
        Tap(button);
        return Math.Round(Hub.totalGold - before);
    }
}
