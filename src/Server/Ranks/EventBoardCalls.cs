using Game.Events;

namespace Server;

/// <summary>The boards of events as they stand before anybody has a place: their periods run, their lists are empty.</summary>
// TODO: event boards - keep their scores in Boards, as RankCalls does
internal sealed class EventBoardCalls(Periods periods) : IServerFeature
{
    public void AddTo(CallBook calls)
    {
        calls.AllGet.Add("GetTrialHDRank", async (call, query, all) =>
            all.TrialHDRankDatas.Add(await TrialEvents(call, query.TrialHDRankTypes)));
        calls.AllGet.Add("GetScoreRank", async (call, query, all) => all.ScoreRankDatas.Add(await Scores(call, query.ScoreRankKeys)));
        calls.Add<ScoreRankGetReq, ScoreRankGetResp>("scoreRank/get", async (call, request) =>
        {
            var answer = new ScoreRankGetResp();
            answer.Datas.Add(await Scores(call, request.Keys));
            return answer;
        });
        calls.Add<TrialHDRankGetReq, TrialHDRankGetResp>("trialHDRank/get", async (call, request) =>
        {
            var answer = new TrialHDRankGetResp();
            answer.Datas.Add(await TrialEvents(call, request.Types_));
            return answer;
        });
    }

    private async Task<Dictionary<int, TrialHDRankGetModel>> TrialEvents(Call call, IEnumerable<int> types)
    {
        var period = await Running(call);
        return types.Distinct().Take(100).ToDictionary(type => type, _ => new TrialHDRankGetModel
        {
            Rank = new TrialHDRankGetSelfModel { Deadline = period.Ends, Data = new RankGetUserDataModel() },
        });
    }

    private async Task<Dictionary<string, ScoreRankGetModel>> Scores(Call call, IEnumerable<string> keys)
    {
        var period = await Running(call);
        return keys.Distinct().Take(100).ToDictionary(key => key, _ => new ScoreRankGetModel
        {
            Rank = new ScoreRankGetSelfModel { Deadline = period.Ends, Data = new RankGetUserDataModel() }, Period = period.Number,
        });
    }

    private async Task<OpenPeriod> Running(Call call)
    {
        call.CheckPlayer();
        return (await periods.At(call.Now, [("boards", OpenSchedule.Fortnights)]))["boards"];
    }
}
