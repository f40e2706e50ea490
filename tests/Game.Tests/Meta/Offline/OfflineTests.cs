namespace Game.Tests.Meta;

public sealed class OfflineTests : GameTest
{
    [Fact]
    public void A_claim_pays_rate_times_time_up_to_the_cap_and_no_hour_twice()
    {
        EnterAs(SamplePlayer.Mid); // 1 gold a second, 8 hours at most
        Assert.InRange(ClaimAfter(2), 7200, 7210);
        Assert.Equal(28800, ClaimAfter(10));
        Assert.Equal(0, ClaimAfter(-3));
        Assert.InRange(ClaimAfter(3), 0, 20);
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
