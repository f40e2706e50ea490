/*
 * Serves the main boards, one for each type in the rules, which all share one schedule of periods.
 * Submitting, listing and asking for rewards first go through Running, which finds the current
 * period and turns the scores of earlier ones into rewards. Submit then stores the scores and
 * answers with the new standings. Acknowledge needs no period of its own and only deletes rewards
 * that the player has taken.
 */
using Game.Events;
using Game.Net;
using Game.Social;

namespace Server;

/// <summary>The main boards, first of all the arena's: its themes last a fortnight, and the players are listed by tier.</summary>
internal sealed class RankCalls(ServerDatabase database, Boards boards, Periods periods, GameTables tables) : IServerFeature
{
    /// <summary>The name of the arena's board.</summary>
    public const string Arena = "rank1";

    private const string Schedule = "boards";
    /// <summary>
    /// Neighbours are counted in places, so with the player himself the near list has at most 11
    /// rows.
    /// </summary>
    private const int ListedPerTier = 20, NeighboursEachWay = 5;

    private RankTables Tables => tables.Ranks;

    public void AddTo(CallBook calls)
    {
        calls.AllGet.Add("GetRank", async (call, query, all) => all.RankDatas.Add(await Standings(call, query.RankTypes)));
        calls.AllGet.Add("GetRankRule", (_, _, all) => all.RankRuleDatas.Add(Tables.Rules.ToDictionary()));
        calls.Add<RankGetReq, RankGetResp>("rank/get", async (call, request) =>
            new RankGetResp { Datas = { await Standings(call, request.Types_) } });
        calls.Add<RankSetReq, RankSetResp>("rank/set", Submit);
        calls.Add<RankGetRewardReq, RankGetRewardResp>("rank/getReward", Rewards);
        calls.Add<RankGetRewardAckReq, RankGetRewardAckResp>("rank/getRewardAck", Acknowledge);
    }

    /// <summary>
    /// Type 1 must give the same name as Arena, because EventBoards uses that constant to find a
    /// player's arena score.
    /// </summary>
    private static Board BoardOf(int type, int period) => new($"rank{type}", period);

    private async Task<RankSetResp> Submit(Call call, RankSetReq request)
    {
        var (user, header) = (call.User, call.Header);
        Signatures.Check(header, header.DeviceId, header.Os, header.Version, header.Userid, RankSetHttpRequest.Digest(request));
        // Has to come before the write: a late score is compared with the past scores and waiting
        // rewards, which exist only after the period was settled.
        var running = await Running(call);
        await database.Write(connection =>
        {
            foreach (var (type, score) in request.Datas)
            {
                // If period 8 began at second 1,000,000, a score for period 7 is accepted up to
                // second 1,003,599. One second later it is stale and refused.
                var isLate = score.Period == running.Number - 1 && call.Seconds < running.Begins + Boards.SecondsForLateScores;
                var period = isLate ? score.Period : running.Number;
                // A score without a period counts for the running one.
                var isStale = score.Period != period && score.Period != RankSelfData.NoPeriod;
                // The exception ends the loop, so scores after the refused one are not looked at.
                // Unknown types are refused here, while the calls that only read leave them out.
                if (isStale || !Tables.Rules.ContainsKey(type) || Tables.IsBeyondTiers(period, score.Count))
                    throw new Refusal(RankHttp.ScoreRefused);

                if (isLate)
                    Boards.SubmitLate(connection, BoardOf(type, period), user, score, call.Seconds, (_, place) => Tables.Pay(type, period, place));
                else
                    Boards.Submit(connection, BoardOf(type, period), user, score, call.Seconds);
            }

            return true;
        });
        // Shows the running period, so a late score does not appear here; it changes only the past
        // score and its reward.
        return new RankSetResp { Datas = { await Standings(call, request.Datas.Keys) } };
    }

    private async Task<RankGetRewardResp> Rewards(Call call, RankGetRewardReq request)
    {
        var ended = (await Running(call)).Number - 1;
        return new RankGetRewardResp
        {
            Datas =
            {
                database.Read(connection => Tables.Rules.Keys.ToDictionary(type => type, type =>
                {
                    // Only the board's name matters here; rewards of all earlier periods are
                    // found. With 5 and 6 waiting, InOrder gives 5 and otherwise 6 is given.
                    // Acknowledging 5 keeps 6, but acknowledging 6 deletes both.
                    var waiting = Boards.Waiting(connection, BoardOf(type, ended).Name, call.User);
                    return (request.InOrder ? waiting.FirstOrDefault() : waiting.LastOrDefault())
                        ?? new RankGetRewardModel { Type = type, Period = ended };
                })),
            },
        };
    }

    private Task<RankGetRewardAckResp> Acknowledge(Call call, RankGetRewardAckReq request)
    {
        var user = call.User;
        // The answer names only the known types, so the caller can see which ones were handled.
        var known = request.Datas.Where(paid => Tables.Rules.ContainsKey(paid.Key)).ToDictionary();
        return database.Write(connection =>
        {
            foreach (var (type, period) in known)
                Boards.Acknowledge(connection, BoardOf(type, period), user);
            return new RankGetRewardAckResp { Datas = { known } };
        });
    }

    /// <summary>The running period. The first call after a period's end settles it.</summary>
    private async Task<OpenPeriod> Running(Call call)
    {
        call.CheckPlayer();
        var running = (await periods.At(call.Now, [(Schedule, OpenSchedule.Fortnights)]))[Schedule];
        foreach (var type in Tables.Rules.Keys)
        {
            var board = BoardOf(type, running.Number);
            // A cheap look that avoids a write on nearly every call. Settle searches for ended
            // periods again inside the write, so if another call has settled them meanwhile, it
            // finds none and pays nobody twice.
            if (!database.Read(connection => Boards.HasEnded(connection, board)))
                continue;

            await database.Write(connection =>
            {
                // Pay gets the period being settled, not the running one, since several may be
                // overdue and the rewards depend on it.
                Boards.Settle(connection, board, (period, place) => Tables.Pay(type, period, place));
                return true;
            });
        }

        return running;
    }

    private async Task<Dictionary<int, RankGetModel>> Standings(Call call, IEnumerable<int> types)
    {
        var period = await Running(call);
        // Intersect also removes duplicates, which would make ToDictionary throw: types 1, 1 and
        // 99 give only 1 if the rules lack 99.
        return database.Read(connection =>
            types.Intersect(Tables.Rules.Keys)
                .ToDictionary(type => type, type => Standings(connection, type, period, call.User)));
    }

    private RankGetModel Standings(SqliteConnection connection, int type, OpenPeriod period, string user)
    {
        var board = BoardOf(type, period.Number);
        var order = Boards.Order(connection, board);
        // The lookup keeps the board's order within a tier and gives an empty list for a tier
        // without players.
        var byTier = order.ToLookup(TierOf);
        var own = order.Find(place => place.User == user);
        // Place numbers run through the whole board, but neighbours come from the player's own
        // tier. At place 23 in a tier that covers 21 to 40, he sees 21 to 28.
        var near = own == null ? [] : byTier[TierOf(own)].Where(place => Math.Abs(place.No - own.No) <= NeighboursEachWay);
        return new RankGetModel
        {
            Rank = new RankGetSelfModel
            {
                Type = type,
                Deadline = period.Ends,
                Period = period.Number,
                Data = own == null ? new RankGetUserDataModel() : Listed(own).Data,
                Ptt = new() { Deadline = period.Ends, Period = period.Number, PttId = Tables.ThemeOf(period.Number) },
            },
            List =
            {
                Tables.TiersOf(period.Number).Select(tier =>
                    new RankGetTierModel { Tier = tier.level, List = { byTier[tier.level].Take(ListedPerTier).Select(Listed) } }),
            },
            NearList = { near.Select(Listed) },
        };

        int TierOf(Place place) => Tables.TierOf(period.Number, place.Count);

        RankGetUserModel Listed(Place place)
        {
            // The stored card has no tier, so it is worked out from the score for each listed
            // player, and for the player's own data too.
            var listed = boards.Listed(connection, board, place);
            listed.Data.Tier = TierOf(place);
            return listed;
        }
    }
}
