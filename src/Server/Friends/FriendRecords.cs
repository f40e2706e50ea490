using Game.Social;

namespace Server;

/// <summary>Builds a player's friends, requests and messages for his game.</summary>
internal sealed class FriendRecords(Profiles profiles)
{
    /// <summary>Largest number of a player's own open requests, of replies in a call, and of settled raids and ruins in the log.</summary>
    public const int LongestList = 50;

    /// <summary>Seconds for which a settled raid or ruin stays in the log.</summary>
    public const int LogLife = 7 * 86400;

    public static bool AreFriends(SqliteConnection connection, string user, string other) =>
        connection.Value<bool>("SELECT 1 FROM friendships WHERE user = ?1 AND friend = ?2", user, other);

    /// <returns>An empty record for an unknown id.</returns>
    public FriendModel Player(SqliteConnection connection, string? user) =>
        user != null && profiles.Of(connection, user) is { } it
        ? new FriendModel { UserId = it.User, UserName = it.Name, UserAvatarId = it.Avatar, Infos = { it.Infos } }
        : new FriendModel();

    public FriendAllModel Of(SqliteConnection connection, Call call) => new()
    {
        List =
        {
            connection.Rows("SELECT friend FROM friendships WHERE user = ?1", row => row.GetString(0), call.User)
                .Select(friend => Player(connection, friend)),
        },
        ApplyAdd = { Requests(connection, "SELECT receiver, id, time FROM friendRequests WHERE sender = ?1", call.User) },
        ReplyAdd = { Requests(connection, "SELECT sender, id, time FROM friendRequests WHERE receiver = ?1", call.User) },
        ApplyMsg = { Listed(connection, "receiver", "sender", call).TakeLast(LongestList) },
        ReplyMsg = { Listed(connection, "sender", "receiver", call) },
        InviteCountByDeeplink = connection.Value<int>("SELECT count(*) FROM friendInvitations WHERE inviter = ?1", call.User),
    };

    /// <returns>Null if it is already answered, or belongs to another player.</returns>
    public FriendMsgModel? OpenMessage(SqliteConnection connection, string receiver, int id) =>
        Messages(connection, "sender", "receiver = ?1 AND id = ?2 AND status = 0", receiver, id).FirstOrDefault();

    /// <returns>A gift that is still open or already accepted; null if it was declined, or belongs to another player.</returns>
    public FriendMsgModel? Gift(SqliteConnection connection, string receiver, int id) => Messages(
        connection, "sender", "receiver = ?1 AND id = ?2 AND type = ?3 AND status IN (?4, ?5)",
        receiver, id, FriendMsg.GiveSticker, FriendApplyMsgStatus.None, FriendApplyMsgStatus.Succ).FirstOrDefault();

    /// <summary>Open messages and the log. An accepted gift is left out, or the game would offer it again.</summary>
    private List<FriendMsgModel> Listed(SqliteConnection connection, string otherColumn, string ownColumn, Call call) => Messages(
        connection, otherColumn,
        $"""
        {ownColumn} = ?1 AND (status = 0 OR id IN (
            SELECT id FROM friendMessages WHERE {ownColumn} = ?1 AND type != ?2 AND time > ?3 ORDER BY id DESC LIMIT ?4))
        """,
        call.User, FriendMsg.GiveSticker, call.Seconds - LogLife, LongestList);

    private List<FriendMsgModel> Messages(
        SqliteConnection connection, string otherColumn, string condition, params object[] values)
    {
        var messages = connection.Rows(
            $"SELECT {otherColumn}, id, time, status, type, content FROM friendMessages WHERE {condition} ORDER BY id",
            row => new FriendMsgModel
            {
                UserId = row.GetString(0),
                MsgId = row.GetInt32(1),
                Timestamp = row.GetInt32(2),
                Status = row.GetInt32(3),
                MsgType = row.GetInt32(4),
                MsgContent = row.GetString(5),
            },
            values);
        foreach (var message in messages)
        {
            var other = Player(connection, message.UserId);
            (message.UserName, message.UserAvatarId) = (other.UserName, other.UserAvatarId);
            message.Infos.Add(other.Infos);
        }

        return messages;
    }

    private IEnumerable<FriendAddModel> Requests(SqliteConnection connection, string query, string user) =>
        from row in connection.Rows(query, row => (Other: row.GetString(0), Id: row.GetInt32(1), Time: row.GetInt32(2)), user)
        let other = Player(connection, row.Other)
        select new FriendAddModel
        {
            UserId = row.Other,
            UserName = other.UserName,
            UserAvatarId = other.UserAvatarId,
            Infos = { other.Infos },
            MsgId = row.Id,
            Timestamp = row.Time,
        };
}
