using System.Collections.Concurrent;
using Game.Core;
using Game.Social;

namespace Server;

/// <summary>The chat lines of each clan, and the calls that wait for the next one.</summary>
internal sealed class ChatLog(Profiles profiles)
{
    private const int KeptLines = 500, KeptSeconds = 30 * 24 * 3600;

    private readonly ConcurrentDictionary<int, TaskCompletionSource> waiting = [];

    /// <summary>The newest lines between two ids, newest first.</summary>
    public static List<ChatLineModel> Between(SqliteConnection connection, int clan, long after, long before, int now) => Lines(
        connection, "clan = ?1 AND id > ?2 AND id < ?3 AND time > ?4 ORDER BY id DESC LIMIT ?5",
        clan, after, before, now - KeptSeconds, TIMManager.LimitCount);

    /// <param name="sent">The game's number for the line.</param>
    /// <returns>Null if the sender has no such line.</returns>
    public static ChatLineModel? Find(SqliteConnection connection, Member sender, long sent) =>
        Lines(connection, "clan = ?1 AND user = ?2 AND sent = ?3 AND sent != 0", sender.Clan, sender.User, sent).FirstOrDefault();

    public static int CountSince(SqliteConnection connection, Member sender, int time) => connection.Value<int>(
        "SELECT count(*) FROM chatLines WHERE clan = ?1 AND user = ?2 AND time > ?3", sender.Clan, sender.User, time);

    public static int Clear(SqliteConnection connection, int clan) => connection.Run("DELETE FROM chatLines WHERE clan = ?1", clan);

    /// <summary>Fills in the senders' current names: a new player may write before his first upload.</summary>
    public List<ChatLineModel> Renamed(SqliteConnection connection, List<ChatLineModel> lines)
    {
        foreach (var ofOne in lines.GroupBy(line => line.Sender))
        {
            if (profiles.Of(connection, ofOne.Key) is not { } profile)
                continue;

            foreach (var line in ofOne)
            {
                var payload = JsonParse.DeserializeObject(line.Text)!;
                (payload["n"], payload["aId"]) = (profile.Name, profile.Avatar);
                line.Text = JsonParse.SerializeObject(payload);
            }
        }

        return lines;
    }

    /// <summary>Adds a line; name, portrait and role come from the server. Call <see cref="Wake"/> after the transaction.</summary>
    public ChatLineModel Add(SqliteConnection connection, Member sender, ChatWords words, int now, long sent = 0)
    {
        var profile = profiles.Of(connection, sender.User);
        var payload = JsonParse.SerializeObject(words.Payload(profile?.Name ?? "", profile?.Avatar ?? 0, sender.Role));
        var id = connection.Value<long>(
            "INSERT INTO chatLines (clan, user, time, payload, sent) VALUES (?1, ?2, ?3, ?4, ?5) RETURNING id",
            sender.Clan, sender.User, now, payload, sent);
        connection.Run("DELETE FROM chatLines WHERE time <= ?1", now - KeptSeconds);
        connection.Run(
            "DELETE FROM chatLines WHERE id IN (SELECT id FROM chatLines WHERE clan = ?1 ORDER BY id DESC LIMIT -1 OFFSET ?2)",
            sender.Clan, KeptLines);
        return new ChatLineModel { Id = id, Sender = sender.User, Time = now, Text = payload };
    }

    /// <summary>Completes at the next <see cref="Wake"/>. Get it before reading, or a line could be missed in between.</summary>
    public Task NextNews(int clan) =>
        waiting.GetOrAdd(clan, static _ => new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously)).Task;

    public void Wake(int clan)
    {
        if (waiting.TryRemove(clan, out var news))
            news.SetResult();
    }

    private static List<ChatLineModel> Lines(SqliteConnection connection, string where, params ReadOnlySpan<object?> values) => connection.Rows(
        $"SELECT id, user, time, payload FROM chatLines WHERE {where}",
        row => new ChatLineModel { Id = row.GetInt64(0), Sender = row.GetString(1), Time = row.GetInt32(2), Text = row.GetString(3) }, values);
}
