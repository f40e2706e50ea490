/*
 * Checks the bounty and two passes whose paid rewards open with a payment. The bounty is tapped in
 * its window before and after it is paid for; the passes are claimed through the hub, and then
 * time is moved on to see which of them starts over.
 */
namespace Game.Tests.Events;

public sealed class BountyAndTaskPassTests : GameTest
{
    /// <summary>
    /// The values fit posters at 0.2, 0.6 and 1 of the bar: stage 20 is half way from 10 to 30, and
    /// 0.4 half way from 0.2 to 0.6.
    /// </summary>
    [Theory]
    [InlineData(5, 0.1f)]
    [InlineData(20, 0.4f)]
    [InlineData(60, 1f)]
    public void The_bounty_bar_runs_from_poster_to_poster(int stage, float share) =>
        Assert.Equal(share, BountyUI.BountyStageNode.BarValue([10, 30, 60], stage), 0.001f);

    [Fact]
    public void A_bounty_bought_late_opens_the_reached_rows_and_each_pays_once()
    {
        EnterAs(SamplePlayer.Late);
        var rows = Hub.bountyDataRoot.dataList;
        var poster = Open(new BountyWindow()).viewNode.stageNode.poster1;
        Tap(poster.touchGraph);
        Assert.All(rows, row => Assert.Equal(BountyStatus.Lock, row.status));

        Hub.paidBounty();
        // Read after the payment, so that the difference is the first row's reward alone.
        var gems = Hub.totalGem;
        Tap(poster.touchGraph);

        Assert.Null(Hub.claimBounty(rows[0]));
        Assert.Equal(gems + rows[0].config.reward[0].count, Hub.totalGem);
        Assert.Equal([BountyStatus.Claim, BountyStatus.Unlock, BountyStatus.Unlock], rows.Select(row => row.status));
    }

    [Fact]
    public void The_monthly_pass_starts_over_after_an_absence_and_the_newcomers_pass_stays()
    {
        EnterInWeek(1);
        var (joah, nt) = (Hub.joahDataRoot, Hub.ntDataRoot);
        joah.unlock();
        Hub.statTG(new TaskParameters(30));
        var task = joah.currData!.taskList[0];
        Hub.claimJoahTask(task);
        Hub.claimJoahTask(task);
        Give("ntPoint", 100);
        Assert.False(Hub.ClaimOnTrack(joah, joah.Rows[1], RewardTrack.Paid));
        // The same row was refused just before, so the payment is what it lacked. && runs the
        // payments ahead of the claim.
        Assert.True(Hub.paidJoah() && Hub.paidNT() && Hub.ClaimOnTrack(joah, joah.Rows[1], RewardTrack.Paid));

        Skip(TimeSpan.FromDays(70));
        Play(2);

        // The monthly pass has lost its level, its payment and its task's progress, while the paid
        // track of nt still pays below.
        Assert.Equal((0, false, 0), (joah.active.level, joah.cycle.paid, task.index));
        Assert.True(Hub.ClaimOnTrack(nt, nt.Rows[0], RewardTrack.Paid));
        Assert.False(Hub.ClaimOnTrack(nt, nt.Rows[1], RewardTrack.Free));
    }
}
