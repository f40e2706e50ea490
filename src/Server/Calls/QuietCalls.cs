using Google.Protobuf;

namespace Server;

/// <summary>
/// The calls of features that nobody plays yet. They answer truthfully: there is nothing. A feature's own call takes the place of the one
/// here, whose line can then go.
/// </summary>
// TODO: event boards, races
internal static class QuietCalls
{
    private const int NothingHere = -1;

    public static CallBook Book()
    {
        var calls = new CallBook();
        Nothing<TrialHDRankGetRewardReq, TrialHDRankGetRewardResp>(calls, "trialHDRank/getReward", () => new TrialHDRankGetRewardResp());
        Nothing<ScoreRankGetRewardReq, ScoreRankGetRewardResp>(calls, "scoreRank/getReward", () => new ScoreRankGetRewardResp());

        foreach (var path in (string[])
            [
                "scoreRank/set", "scoreRank/getRewardAck", "trialHDRank/set", "trialHDRank/getRewardAck",
                "raceHDRank/create", "raceHDRank/get", "raceHDRank/set",
            ])
            Refuse(calls, path, "");
        return calls;
    }

    private static void Refuse(CallBook calls, string path, string message)
    {
        calls.Add<BasicReq, BasicResp>(path, Answer);

        BasicResp Answer(Call call, BasicReq request)
        {
            call.CheckPlayer();
            throw new Refusal(NothingHere, message);
        }
    }

    private static void Nothing<TRequest, TAnswer>(CallBook calls, string path, Func<TAnswer> answer)
        where TRequest : IMessage<TRequest>, new()
        where TAnswer : IMessage<TAnswer>, new() =>
        calls.Add<TRequest, TAnswer>(path, (call, _) =>
        {
            call.CheckPlayer();
            return answer();
        });
}
