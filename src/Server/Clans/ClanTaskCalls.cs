using Game.Net;
using Game.Social;

namespace Server;

/// <summary>
/// Adds a member's contributions to the clan's experience and tasks. The game reports them itself, so each has a weekly limit.
/// </summary>
internal sealed class ClanTaskCalls(ClanRecords records, GameTables tables) : IServerFeature
{
    public void AddTo(CallBook calls) => calls.Add<ClanUpdateReq, ClanUpdateResp>(ClanHttp.Update, async (call, request) => new()
    {
        Data = await records.After(call, (connection, week) => Count(connection, call.User, request, week)),
    });

    private void Count(SqliteConnection connection, string user, ClanUpdateReq request, int week)
    {
        // Not refused, or the game would send them for ever. The answer contains the player's current clan.
        if (Clans.MemberOf(connection, user) is not { } member || member.Clan != request.Data?.Id)
            return;

        connection.Run("DELETE FROM clanCounts WHERE clan = ?1 AND period < ?2", member.Clan, week);
        var counts = ClanCounts.Of(connection, member.Clan, week);
        foreach (var task in tables.Clans.memTasks.Values)
            Add(task.CountKey,
                Math.Min(task.eachLimit - counts.By(user, task.CountKey), task.maxLimit - counts.Total(task.CountKey)));

        var exp = Add(Clan.ExpKey, tables.Clans.WeekExpLimit - counts.By(user, Clan.ExpKey));
        connection.Run("UPDATE clans SET exp = exp + ?2 WHERE id = ?1", member.Clan, exp);
        connection.Run("UPDATE clanMembers SET exp = exp + ?2 WHERE user = ?1", user, exp);

        double Add(string key, double room)
        {
            var amount = Math.Floor(Math.Min(request.Infos1.GetValueOrDefault(key), room));
            if (double.IsNaN(amount) || amount <= 0)
                return 0;

            connection.Run(
                """
                INSERT INTO clanCounts (clan, period, user, key, count) VALUES (?1, ?2, ?3, ?4, ?5)
                ON CONFLICT DO UPDATE SET count = count + ?5
                """,
                member.Clan, week, user, key, amount);
            return amount;
        }
    }
}
