/*
 * Connects the network calls of the event boards with EventBoards, which knows a board only by its
 * stored name. Get and set calls both end in EventBoards.View, and its views are then packed into
 * the message type of the family. Reward calls ask EventBoards.Reward for one board after another,
 * and that settles an ended run before it looks for rewards. Acknowledgements settle nothing: they
 * delete waiting rewards directly through Boards.
 */
using Game.Events;
using Game.Net;
using Game.Social;

namespace Server;

/// <summary>The calls of both kinds of event boards: score boards, named by a key, and those of trial events, named by the event's id.</summary>
internal sealed class EventBoardCalls(ServerDatabase database, EventBoards boards, GameTables tables) : IServerFeature
{
    /// <summary>All boards by the names under which their scores are stored.</summary>
    public static Dictionary<string, EventBoardConfig> Named(ScoreRankConfigRoot scores, TrialHDRankConfigRoot trials) =>
        new([
            .. scores.configList.Select(board => KeyValuePair.Create(NameOf(board.key), (EventBoardConfig)board)),
            .. trials.configList.Select(board => KeyValuePair.Create(NameOf(board.id), (EventBoardConfig)board)),
        ]);

    /// <summary>
    /// NameOf is passed along as a function, and the key's type picks the overload: text keys lead
    /// to score boards, numbers to trial boards. The set calls answer with fresh views, so the
    /// player sees his new place at once.
    /// </summary>
    public void AddTo(CallBook calls)
    {
        calls.AllGet.Add("GetScoreRank", async (call, query, all) => all.ScoreRankDatas.Add(await Scores(call, query.ScoreRankKeys)));
        calls.Add<ScoreRankGetReq, ScoreRankGetResp>("scoreRank/get", async (call, request) =>
            new ScoreRankGetResp { Datas = { await Scores(call, request.Keys) } });
        calls.Add<ScoreRankSetReq, ScoreRankSetResp>("scoreRank/set", async (call, request) =>
            new ScoreRankSetResp { Datas = { Scores(await boards.Submit(call, request.Datas, NameOf)) } });
        calls.Add<ScoreRankGetRewardReq, ScoreRankGetRewardResp>("scoreRank/getReward", ScoreRewards);
        calls.Add<ScoreRankGetRewardAckReq, ScoreRankGetRewardAckResp>("scoreRank/getRewardAck", AcknowledgeScores);

        calls.AllGet.Add("GetTrialHDRank", async (call, query, all) => all.TrialHDRankDatas.Add(await Trials(call, query.TrialHDRankTypes)));
        calls.Add<TrialHDRankGetReq, TrialHDRankGetResp>("trialHDRank/get", async (call, request) =>
            new TrialHDRankGetResp { Datas = { await Trials(call, request.Types_) } });
        calls.Add<TrialHDRankSetReq, TrialHDRankSetResp>("trialHDRank/set", async (call, request) =>
            new TrialHDRankSetResp { Datas = { Trials(await boards.Submit(call, request.Datas, NameOf)) } });
        calls.Add<TrialHDRankGetRewardReq, TrialHDRankGetRewardResp>("trialHDRank/getReward", TrialRewards);
        calls.Add<TrialHDRankGetRewardAckReq, TrialHDRankGetRewardAckResp>("trialHDRank/getRewardAck", AcknowledgeTrials);
    }

    /// <summary>
    /// The key "ylxx" becomes "scoreRank:ylxx". Scores and rewards are stored under this name, so
    /// with another prefix the existing rows would no longer be found.
    /// </summary>
    private static string NameOf(string key) => $"scoreRank:{key}";

    /// <summary>
    /// Id 7 becomes "trialHDRank:7", which stays apart from a score board whose key happens to be
    /// "7".
    /// </summary>
    private static string NameOf(int id) => $"trialHDRank:{id}";

    /// <summary>
    /// Own is an empty model with place 0 when the player has no score in this run, so Data is
    /// never null.
    /// </summary>
    private static Dictionary<string, ScoreRankGetModel> Scores(Dictionary<string, EventBoardView> views) =>
        views.ToDictionary(view => view.Key, view => new ScoreRankGetModel
        {
            Rank = new ScoreRankGetSelfModel { Deadline = view.Value.Run.Ends, Data = view.Value.Own },
            List = { view.Value.List },
            Text = view.Value.Texts,
            Period = view.Value.Run.Number,
        });

    private static Dictionary<int, TrialHDRankGetModel> Trials(Dictionary<int, EventBoardView> views) =>
        views.ToDictionary(view => view.Key, view => new TrialHDRankGetModel
        {
            Rank = new TrialHDRankGetSelfModel { Deadline = view.Value.Run.Ends, Data = view.Value.Own },
            List = { view.Value.List },
            Text = view.Value.Texts,
        });

    /// <summary>
    /// View drops repeated and unconfigured keys, so the answer can hold fewer boards than were
    /// asked for. It may also write, because it settles an ended run first.
    /// </summary>
    private async Task<Dictionary<string, ScoreRankGetModel>> Scores(Call call, IEnumerable<string> keys) =>
        Scores(await boards.View(call, keys, NameOf));

    private async Task<Dictionary<int, TrialHDRankGetModel>> Trials(Call call, IEnumerable<int> ids) =>
        Trials(await boards.View(call, ids, NameOf));

    /// <summary>
    /// A board is missing from the answer while the player has a score in its unfinished run and no
    /// older reward waits. If nothing waits and he has no such score, it is present with place 0.
    /// </summary>
    private async Task<ScoreRankGetRewardResp> ScoreRewards(Call call, ScoreRankGetRewardReq request)
    {
        call.CheckPlayer();
        // EventBoards looks the name up in the table by index, which would throw for an unknown
        // one. Distinct spares a second query for the same board.
        var known = request.Keys.Distinct().Where(key => tables.EventBoards.ContainsKey(NameOf(key))).ToList();
        var answer = new ScoreRankGetRewardResp();
        foreach (var key in known)
        {
            if (await boards.Reward(call, NameOf(key)) is { } result)
            {
                answer.Datas[key] = new ScoreRankGetRewardModel
                {
                    No = result.No, Count = result.Count, Period = result.Period, Rewards = { result.Rewards },
                };
            }
        }

        // Refuses only if known boards were asked for and none gave a result. With two boards, one
        // of them still running with his score, the other is answered normally; a request with no
        // known key gets an empty answer.
        return known.Count > 0 && answer.Datas.Count == 0 ? throw new Refusal(ScoreRankHttp.NotSettled) : answer;
    }

    /// <summary>The request names no boards, so the answer contains all.</summary>
    private async Task<TrialHDRankGetRewardResp> TrialRewards(Call call, TrialHDRankGetRewardReq request)
    {
        call.CheckPlayer();
        var answer = new TrialHDRankGetRewardResp();
        // The table holds both families under their stored names, so the type of the configuration
        // tells which are trial boards.
        foreach (var (name, board) in tables.EventBoards.Where(board => board.Value is TrialHDRankConfig))
        {
            if (await boards.Reward(call, name) is { } result)
            {
                // Without a place the period is sent as 0. Real places count from 1, so
                // acknowledging such a result matches no waiting reward.
                answer.Datas[board.id] = new TrialHDRankGetRewardModel
                {
                    No = result.No, Count = result.Count, Period = result.No > 0 ? result.Period : 0, Rewards = { result.Rewards },
                };
            }
        }

        return answer;
    }

    /// <summary>
    /// Deletes the rewards up to and including the given period: with runs 3, 4 and 5 waiting, an
    /// acknowledgement of 4 leaves only 5. A name without rewards matches no rows, and the answer
    /// repeats the request in either case.
    /// </summary>
    private Task<ScoreRankGetRewardAckResp> AcknowledgeScores(Call call, ScoreRankGetRewardAckReq request)
    {
        var user = call.User;
        return database.Write(connection =>
        {
            foreach (var (key, period) in request.Datas)
                Boards.Acknowledge(connection, new Board(NameOf(key), period), user);
            return new ScoreRankGetRewardAckResp { Datas = { request.Datas } };
        });
    }

    /// <summary>
    /// The game sends the run and the place that were paid. If one differs, the reward belongs to a later run and stays. An older game sends only the
    /// place.
    /// </summary>
    private Task<TrialHDRankGetRewardAckResp> AcknowledgeTrials(Call call, TrialHDRankGetRewardAckReq request)
    {
        var user = call.User;
        return database.Write(connection =>
        {
            foreach (var (id, no) in request.Datas)
            {
                // Gives 0 when the request has no period for this board; then the place alone
                // decides.
                var period = request.Periods.GetValueOrDefault(id);
                // Compares with the oldest waiting reward, the one that Reward hands out. Suppose
                // run 4 with place 12 and run 5 with place 3 are waiting: the acknowledgement of
                // run 4, place 12 deletes the first, and when repeated it meets run 5 and deletes
                // nothing.
                if (Boards.Waiting(connection, NameOf(id), user) is [var waiting, ..] && waiting.No == no && (period == 0 || period == waiting.Period))
                    Boards.Acknowledge(connection, new Board(NameOf(id), waiting.Period), user);
            }

            return new TrialHDRankGetRewardAckResp { Datas = { request.Datas } };
        });
    }
}
