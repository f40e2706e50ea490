using Game.Net;
using Game.Social;

namespace Server;

/// <summary>
/// Adds a member's contributions to the clan's experience and tasks. The game reports them itself, so each has a weekly limit.
/// </summary>
internal sealed class ClanTaskCalls(ClanRecords records, GameTables tables) : IServerFeature
{
    /// <summary>Number of a player's uploads that are remembered. His game repeats one until it is answered, and only then sends the next.</summary>
    private const int Remembered = 20;

    /// <summary>For how many weeks a member may stay away and still get the rewards of his last one.</summary>
    private const int WeeksKept = 8;

    public void AddTo(CallBook calls) => calls.Add<ClanUpdateReq, ClanUpdateResp>(ClanHttp.Update, async (call, request) => new()
    {
        Data = await records.After(call, (connection, week) => Count(connection, call.User, request, week)),
    });

    private void Count(SqliteConnection connection, string user, ClanUpdateReq request, int week)
    {
        // Not refused, or the game would send them for ever. The answer contains the player's current clan.
        if (Clans.MemberOf(connection, user) is not { } member || member.Clan != request.Data?.Id || IsRepeated(connection, user, request.Sent))
            return;

        connection.Run("DELETE FROM clanCounts WHERE clan = ?1 AND period < ?2", member.Clan, week - WeeksKept);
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

    /// <param name="sent">0 from a game that doesn't number its uploads.</param>
    private static bool IsRepeated(SqliteConnection connection, string user, long sent)
    {
        if (sent == 0)
            return false;
        if (connection.Run("INSERT OR IGNORE INTO clanUploads (user, sent) VALUES (?1, ?2)", user, sent) == 0)
            return true;

        connection.Run(
            "DELETE FROM clanUploads WHERE user = ?1 AND id NOT IN (SELECT id FROM clanUploads WHERE user = ?1 ORDER BY id DESC LIMIT ?2)",
            user, Remembered);
        return false;
    }
}
