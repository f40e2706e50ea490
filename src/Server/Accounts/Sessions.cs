using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;
using Game.Net;

namespace Server;

/// <summary>
/// Identifies callers by their tokens. The database only holds digests of the tokens, so a copy of it lets nobody in. Sessions outlast a
/// restart of the server.
/// </summary>
internal sealed class Sessions(ServerDatabase database)
{
    private const int KeptEnded = 1000;

    private readonly ConcurrentDictionary<string, Session> known = [];
    private readonly ConcurrentDictionary<string, int> active = [];
    private int timesForgotten;

    /// <summary>The last session of this token, or null.</summary>
    public Session? Find(string? token, int now)
    {
        if (string.IsNullOrEmpty(token) || token.Length > 100)
            return null;

        if (!known.TryGetValue(token, out var session))
        {
            var (id, before) = (Digest(token), Volatile.Read(ref timesForgotten));
            session = database.Read(connection => connection.Rows(
                "SELECT user, replaced FROM sessions WHERE token = ?1", row => new Session(id, row.GetString(0), row.GetBoolean(1)), id).FirstOrDefault());
            if (session == null)
                return null; // unknown ones are not remembered: anybody could fill the memory with them

            known[token] = session;
            if (Volatile.Read(ref timesForgotten) != before)
                known.TryRemove(token, out _); // a login may have ended it since it was read
        }

        if (!session.Replaced)
            active[session.User] = now;
        return session;
    }

    /// <summary>Returns a new token for the player and ends his other sessions.</summary>
    public string Begin(SqliteConnection connection, string user)
    {
        var token = Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(32));
        // Ended sessions are only kept for the message "you signed in elsewhere", and "replaced" numbers them. A machine without a line may hear it
        // late: without the message it would log in again, and save its old game over the new one.
        connection.Run(
            "UPDATE sessions SET replaced = (SELECT max(replaced) FROM sessions WHERE user = ?1) + 1 WHERE user = ?1 AND replaced = 0", user);
        connection.Run(
            "DELETE FROM sessions WHERE user = ?1 AND replaced <= (SELECT max(replaced) FROM sessions WHERE user = ?1) - ?2", user, KeptEnded);
        connection.Run("INSERT INTO sessions (token, user) VALUES (?1, ?2)", Digest(token), user);
        return token;
    }

    /// <summary>Drops the cached sessions of this player.</summary>
    public void Forget(string user)
    {
        Interlocked.Increment(ref timesForgotten);
        foreach (var (token, session) in known)
        {
            if (session.User == user)
                known.TryRemove(token, out _);
        }
    }

    /// <summary>
    /// Whether an upload holds news. A line may deliver it after later ones, which have brought all that it holds: the game repeats every table
    /// until it hears that the server has it. Call it in the transaction that saves the upload: another login may have come since the call.
    /// </summary>
    /// <param name="number">0 from a game that doesn't number its uploads.</param>
    public static bool IsNews(SqliteConnection connection, Session session, long number)
    {
        if (connection.Value<long>("SELECT count(*) FROM sessions WHERE token = ?1 AND replaced = 0", session.Id) == 0)
            throw new Refusal(SessionStatus.PlaysElsewhere);

        return number == 0
            || connection.Run("UPDATE sessions SET lastUpload = ?2 WHERE token = ?1 AND lastUpload < ?2", session.Id, number) > 0;
    }

    /// <summary>Time of the player's last call if the database doesn't have it yet, else 0.</summary>
    public int UnsavedActivity(string user) => active.GetValueOrDefault(user);

    /// <summary>Stores the time of each player's last call, together with something that is written anyway.</summary>
    public void SaveActivity(SqliteConnection connection)
    {
        foreach (var user in active.Keys)
        {
            if (active.TryRemove(user, out var time))
                connection.Run("UPDATE users SET lastActivity = ?2 WHERE id = ?1", user, time);
        }
    }

    internal static byte[] Digest(string secret) => SHA256.HashData(Encoding.UTF8.GetBytes(secret));
}
