namespace Server.Tests;

/// <summary>Scores of a run's last seconds whose calls get lost, so that the server hears of them after its end.</summary>
public sealed class LastSecondsTests : GameTest
{
    private static ScoreRankData Orchids => Hub.getScoreRankDataByKey("ylxx")!;

    private static TrialHDRankData TrialBoard => Hub.trialHDRankDataRoot.getData(1)!;

    private static RaceHDData Race => Hub.raceHDDataRoot!.getData(1)!;

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Of_an_event_with_tickets(bool isClosed)
    {
        SetWeek(1);
        LaunchAs(SamplePlayer.Late);
        Lose(7, HttpUtils.Instance!.scoreRankSetRequest, () => Hub.scoreRankSet(Orchids, 12, null, ""), isClosed);
        PlayUntil(() => Orchids.prev is { status: RankSelfDataStatus.AckComplete, no: 1, count: 12 });
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Of_a_trial_event(bool isClosed)
    {
        SetWeek(3);
        LaunchAs(SamplePlayer.Late);
        Lose(7, HttpUtils.Instance!.trialHDRankSetRequest, () => Hub.trialHDRankSet(TrialBoard, 900, null, ""), isClosed);
        PlayUntil(() => TrialBoard.prev is { status: RankSelfDataStatus.AckComplete, no: 1, count: 900 });
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Of_the_arena(bool isClosed)
    {
        SetWeek(1); // a fortnight begins
        LaunchAs(SamplePlayer.Mid);
        PlayUntil(() => Hub.rankData.curr is { status: RankSelfDataStatus.None, count: > 0 });
        var before = Hub.rankData.curr.count;
        Lose(14, HttpUtils.Instance!.rankSetRequest, () => Hub.rankSet(Hub.rankData, before + 3000, null, ""), isClosed);
        PlayUntil(() => Hub.rankData.prev.status == RankSelfDataStatus.NeedClaimReward);
        Assert.Equal(before + 3000, Hub.rankData.prev.count);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Of_the_race(bool isClosed)
    {
        SetWeek(2);
        LaunchAs(SamplePlayer.Mid);
        PlayUntil(() => Race.curr.rankId != 0);
        Lose(7, HttpUtils.Instance!.raceHDRankSetRequest, static () => DevSteps.GoToStage(300), isClosed);
        PlayUntil(() => Race.prev.rankId != 0 && Hub.getRaceHDRank(Race.prev.rankId) != null);
        Assert.Equal((1, 300), (Hub.getRaceHDRank(Race.prev.rankId)!.List.No, Hub.getRaceHDRank(Race.prev.rankId)!.List.Score));
    }

    private void Lose(int days, HttpRequest upload, Action score, bool isClosed)
    {
        Skip(TimeSpan.FromDays(days) - TimeSpan.FromHours(9) - TimeSpan.FromSeconds(20));
        Play(2);
        var line = LineFor(upload, Fault.Gone);
        AtEnd(line.Dispose);
        score();
        PlayUntil(() => upload.status == HttpStatus.Fail);
        line.FaultyCall = null;
        if (isClosed)
            ComeBack(TimeSpan.FromMinutes(10));
        else
            Skip(TimeSpan.FromMinutes(1));
    }
}
