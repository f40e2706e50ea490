using Messages;
using Microsoft.Data.Sqlite;
using Server.Calls;
using Server.Storage;

namespace Server.Events;

/// <summary>When events run, and the one big fetch after the start.</summary>
internal sealed class EventCalls(ServerDatabase database, Periods periods, GameTables tables, Boards boards)
{
    /// <summary>The numbers that players may see of each other, and change of their own.</summary>
    private static readonly string[] SharedValues = ["shield"];

    public void AddTo(CallBook calls)
    {
        calls.Add<OpenGetReq, OpenGetResp>("open/get", async (call, _) =>
        {
            var answer = new OpenGetResp();
            answer.Datas.Add(await Windows(call));
            return answer;
        });
        calls.Add<HdSettingReq, HdSettingResp>("hdSetting/get", (_, _) => new HdSettingResp());
        calls.Add<AllGetReq, AllGetResp>("all/get", All);
        calls.Add<AllInteractGetReq, AllInteractGetResp>("all/interactGet", (call, request) =>
        {
            call.CheckPlayer();
            return new AllInteractGetResp { Data = database.Read(connection => Values(connection, request.UserId)) };
        });
        calls.Add<AllInteractSetReq, AllInteractSetResp>("all/interactSet", SetValues);
    }

    private async Task<Dictionary<int, OpenGetModel>> Windows(Call call)
    {
        call.CheckPlayer();
        var known = await periods.At(call.Now, tables.Schedules.Select(schedule => ($"open{schedule.Key}", schedule.Value)));
        return tables.Schedules.Keys.ToDictionary(id => id, id =>
        {
            var period = known[$"open{id}"];
            return new OpenGetModel
            {
                BeginTime = period.Begins, EndTime = period.Ends, Period = period.Number, IsOpen = true, NextBeginTime = period.Ends, FinalEndTime = period.Ends,
            };
        });
    }

    private async Task<AllGetResp> All(Call call, AllGetReq request)
    {
        var query = request.Data ?? new AllGetQuery();
        var answer = new AllGetResp { InteractGetModel = database.Read(connection => Values(connection, call.User)) };
        if (query.Keys.Contains("GetOpen"))
            answer.OpenDatas.Add(await Windows(call));
        if (query.Keys.Contains("GetFriend"))
            answer.FriendAllModel = new FriendAllModel();
        if (query.Keys.Contains("GetClan"))
            answer.ClanData = new ClanModel();
        if (query.Keys.Contains("GetRank"))
            answer.RankDatas.Add(await boards.Main(call, query.RankTypes));
        if (query.Keys.Contains("GetTrialHDRank"))
            answer.TrialHDRankDatas.Add(await boards.TrialEvents(call, query.TrialHDRankTypes));
        if (query.Keys.Contains("GetScoreRank"))
            answer.ScoreRankDatas.Add(await boards.Scores(call, query.ScoreRankKeys));
        return answer;
    }

    private Task<AllInteractSetResp> SetValues(Call call, AllInteractSetReq request)
    {
        var user = call.User;
        return database.Write(connection =>
        {
            foreach (var change in request.Data)
            {
                if ((change.UserId != "" && change.UserId != user) || !SharedValues.Contains(change.Key) || !double.IsFinite(change.Value))
                    throw new Refusal(-1);

                var value = connection.Value<double>("SELECT value FROM interactions WHERE user = ?1 AND key = ?2", user, change.Key);
                value = Math.Max(0, change.CalType switch { 2 => value + change.Value, 3 => value - change.Value, _ => change.Value });
                connection.Run("INSERT OR REPLACE INTO interactions (user, key, value) VALUES (?1, ?2, ?3)", user, change.Key, value);
            }

            var answer = new AllInteractSetResp();
            answer.Data[user] = Values(connection, user);
            return answer;
        });
    }

    private static AllInteractGetModel Values(SqliteConnection connection, string user)
    {
        var values = new AllInteractGetModel();
        foreach (var (key, value) in connection.Rows("SELECT key, value FROM interactions WHERE user = ?1", row => (row.GetString(0), row.GetDouble(1)), user))
            values.Infos[key] = value;
        return values;
    }
}
