/*
 * Keeps a few named numbers per player that everyone may read but only their owner may change.
 * Reads come as part of the caller's general answer or as a call naming any player, and both go
 * through Values. SetValues applies a list of changes one after another inside a single database
 * write, then returns the caller's numbers as they stand afterwards.
 */
namespace Server;

/// <summary>Numbers of a player that others may look up, such as the shields of his house.</summary>
internal sealed class InteractionCalls(ServerDatabase database) : IServerFeature
{
    /// <summary>The numbers that players may read from each other, and change for themselves.</summary>
    private static readonly string[] SharedValues = ["shield"];

    public void AddTo(CallBook calls)
    {
        calls.AllGet.Add(
            AllGet.Unasked, (call, _, all) => all.InteractGetModel = database.Read(connection => Values(connection, call.User)));
        calls.Add<AllInteractGetReq, AllInteractGetResp>("all/interactGet", (call, request) =>
        {
            call.CheckPlayer();
            return new AllInteractGetResp { Data = database.Read(connection => Values(connection, request.UserId)) };
        });
        calls.Add<AllInteractSetReq, AllInteractSetResp>("all/interactSet", SetValues);
    }

    private Task<AllInteractSetResp> SetValues(Call call, AllInteractSetReq request)
    {
        var user = call.User;
        return database.Write(connection =>
        {
            foreach (var change in request.Data)
            {
                // An empty user id means the caller himself. NaN and infinities are refused here
                // because the clamp below would not make them usable numbers.
                if ((change.UserId != "" && change.UserId != user) || !SharedValues.Contains(change.Key) || !double.IsFinite(change.Value))
                    throw new Refusal(-1);

                // Read anew for each change, so two changes of one key in the same request add up.
                var value = connection.Value<double>("SELECT value FROM interactions WHERE user = ?1 AND key = ?2", user, change.Key);
                // 2 adds, 3 subtracts, and any other type replaces the value. The result stops at
                // zero: 3 stored minus 5 gives 0, not -2.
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
        const string own = "SELECT key, value FROM interactions WHERE user = ?1";
        foreach (var (key, value) in connection.Rows(own, static row => (row.GetString(0), row.GetDouble(1)), user))
            values.Infos[key] = value;
        return values;
    }
}
