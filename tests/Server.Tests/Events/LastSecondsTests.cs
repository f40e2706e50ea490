/*
 * Loses the upload of a score shortly before a run ends and checks that it still counts for that
 * run. Boards describes each kind of ranking by when it is ready, how a score is made, which
 * request carries it and how the counted result looks. LoseScore takes one of these through the
 * same steps, and the two tests differ in how the end is passed: in a running game or by a
 * restart.
 */
namespace Server.Tests;

/// <summary>Scores of a run's last seconds whose calls get lost, so that the server hears of them after its end.</summary>
public sealed class LastSecondsTests : GameTest
{
    /// <summary>
    /// The delegates go through Hub when they are called, so Counts reads the current data even
    /// after a restart. The keys serve as the names of the test cases.
    /// </summary>
    private static readonly Dictionary<string, Board> Boards = new()
    {
        ["an event with tickets"] = new(
            SamplePlayer.Late, Week: 1, Days: 7, static () => HttpUtils.Instance!.scoreRankSetRequest, static () => true,
            static () => Hub.scoreRankSet(Orchids, 12, null, ""),
            static () => Orchids.prev is { status: RankSelfDataStatus.AckComplete, no: 1, count: 12 }),
        ["a trial event"] = new(
            SamplePlayer.Late, Week: 3, Days: 7, static () => HttpUtils.Instance!.trialHDRankSetRequest, static () => true,
            static () => Hub.trialHDRankSet(TrialBoard, 900, null, ""),
            static () => TrialBoard.prev is { status: RankSelfDataStatus.AckComplete, no: 1, count: 900 }),
        ["the arena"] = new(
            SamplePlayer.Mid, Week: 1, Days: 14, static () => HttpUtils.Instance!.rankSetRequest,
            static () => Hub.rankData.curr is { status: RankSelfDataStatus.None, count: > 0 and < ArenaScore },
            static () => Hub.rankSet(Hub.rankData, ArenaScore, null, ""),
            static () => Hub.rankData.prev is { status: RankSelfDataStatus.NeedClaimReward, count: ArenaScore }),
        ["the race"] = new(
            SamplePlayer.Mid, Week: 2, Days: 7, static () => HttpUtils.Instance!.raceHDRankSetRequest, static () => Race.curr.rankId != 0,
            static () => DevSteps.GoToStage(300),
            static () => Race.prev.rankId != 0 && Hub.getRaceHDRank(Race.prev.rankId)?.List is { No: 1, Score: 300 }),
    };

    /// <summary>
    /// The arena is taken as ready while his score is above zero and below this, so that the new
    /// score is an improvement.
    /// </summary>
    private const int ArenaScore = 90_000;

    public static TheoryData<string> Names => [.. Boards.Keys];

    private static ScoreRankData Orchids => Hub.getScoreRankDataByKey("ylxx")!;

    private static TrialHDRankData TrialBoard => Hub.trialHDRankDataRoot.getData(1)!;

    private static RaceHDData Race => Hub.raceHDDataRoot!.getData(1)!;

    /// <summary>
    /// One minute is enough, as at most 20 seconds of the run are left when the score is made.
    /// </summary>
    [Theory]
    [MemberData(nameof(Names))]
    public void Count_when_the_game_goes_on(string name) => LoseScore(name, static () => Skip(TimeSpan.FromMinutes(1)));

    [Theory]
    [MemberData(nameof(Names))]
    public void Count_at_the_next_start(string name) => LoseScore(name, () => ComeBack(TimeSpan.FromMinutes(10)));

    private void LoseScore(string name, Action passEnd)
    {
        var board = Boards[name];
        SetWeek(board.Week);
        LaunchAs(board.Player);
        PlayUntil(board.IsReady);
        // Stops 20 seconds before the end. Days counts from the start of the week, and nine hours
        // of its Monday are over at the launch: a run of 7 days has 168 hours, of which 159 are
        // left.
        Skip(TimeSpan.FromDays(board.Days) - TimeSpan.FromHours(9) - TimeSpan.FromSeconds(20));
        Play(2);

        var upload = board.Upload();
        // The fault has to be in place before the score is made, or the upload would get through
        // in time.
        var line = LineFor(upload, Fault.Gone);
        AtEnd(line.Dispose);
        board.Score();
        // Waits for the failure before the line is mended. Mended earlier, the call might reach
        // the server before the end, and the late case would go untested.
        PlayUntil(() => upload.status == HttpStatus.Fail);
        line.FaultyCall = null;
        passEnd();
        PlayUntil(board.Counts);
    }

    /// <summary>What keeps scores, and how he makes one.</summary>
    /// <param name="Days">From the start of the week to the end of the run.</param>
    /// <param name="Counts">Whether the server has counted the score for the run that has ended.</param>
    private sealed record Board(
        SamplePlayer Player, int Week, int Days, Func<HttpRequest> Upload, Func<bool> IsReady, Action Score, Func<bool> Counts);
}
