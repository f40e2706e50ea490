/*
 * Answers the game's friend calls: lists, search, requests, replies, removals and invitation
 * links. A call that changes something goes through After, which checks the player, runs the
 * change and reads his lists again in the same database write, so the answer shows it. Ask stores
 * a request, or makes the friendship at once if the other player has already asked; Reply accepts
 * or declines one. A friendship is two rows, one for each direction, and Join and Part handle both
 * together. A broken rule throws a Refusal.
 */
using Game.Social;

namespace Server;

/// <summary>Searching players, and making and ending friendships. A friendship needs both players' consent.</summary>
internal sealed class FriendCalls(ServerDatabase database, FriendRecords records) : IServerFeature
{
    public const int NotAllowed = -1;

    /// <summary>Number of a player's latest open requests that stay, however young their senders' accounts are.</summary>
    private const int LatestKept = Friend.MaxCount / 2;

    public void AddTo(CallBook calls)
    {
        calls.AllGet.Add("GetFriend", (call, _, all) => all.FriendAllModel = Read(call));
        calls.Add<FriendGetReq, FriendGetResp>("friend/get", (call, _) => new FriendGetResp { Data = Read(call) });
        calls.Add<FriendGetUserReq, FriendGetUserResp>("friend/getUser", Find);
        calls.Add<FriendApplyAddReq, FriendApplyAddResp>("friend/applyAdd", async (call, request) =>
            new FriendApplyAddResp { Data = await After(call, connection => Ask(connection, call, request.UserId)) });
        calls.Add<FriendReplyAddReq, FriendReplyAddResp>("friend/replyAdd", async (call, request) =>
            new FriendReplyAddResp { Data = await After(call, connection => Reply(connection, call.User, request)) });
        calls.Add<FriendRemoveReq, FriendRemoveResp>("friend/remove", async (call, request) =>
            new FriendRemoveResp { Data = await After(call, connection => Part(connection, call.User, request.UserId)) });
        calls.Add<FriendAddReq, FriendAddResp>("friend/add", FollowLink);
    }

    private FriendAllModel Read(Call call) => database.Read(connection => records.Of(connection, call));

    private Task<FriendAllModel> After(Call call, Action<SqliteConnection> change)
    {
        call.CheckPlayer();
        return database.Write(connection =>
        {
            change(connection);
            return records.Of(connection, call);
        });
    }

    private FriendGetUserResp Find(Call call, FriendGetUserReq request)
    {
        call.CheckPlayer();
        // An unknown number gives a null id, for which Player returns an empty record, so the game
        // gets an empty player and no refusal.
        return database.Read(connection => new FriendGetUserResp
        {
            Data = records.Player(
                connection, connection.Value<string>("SELECT id FROM users WHERE number = ?1", request.OrderId)),
        });
    }

    /// <summary>Sends a request to the inviter. It makes no friendship at once, since anybody can write a link with any id.</summary>
    private async Task<FriendAddResp> FollowLink(Call call, FriendAddReq request)
    {
        var friends = await After(call, connection => Ask(connection, call, request.UserId, byLink: true));
        // Result is true if the two are friends by now: they were before, or the inviter had
        // already asked the player and Ask joined them. A request that still waits gives false.
        return new FriendAddResp { Data = friends, Result = friends.List.Any(friend => friend.UserId == request.UserId) };
    }

    private void Ask(SqliteConnection connection, Call call, string other, bool byLink = false)
    {
        var user = call.User;
        // Player gives an empty id for somebody unknown, so this refuses unknown ids as well as
        // the player himself.
        if (other == user || records.Player(connection, other).UserId == "")
            throw new Refusal(NotAllowed);
        if (FriendRecords.AreFriends(connection, user, other))
            return;

        RequireRoom(connection, user, other);
        var isMutual = connection.Value<bool>("SELECT 1 FROM friendRequests WHERE sender = ?1 AND receiver = ?2", other, user);
        // With 50 requests open, another is refused. One that meets a request from the other side
        // is exempt, since Join deletes it again below.
        if (!isMutual && connection.Value<int>("SELECT count(*) FROM friendRequests WHERE sender = ?1", user) >= FriendRecords.LongestList)
            throw new Refusal(NotAllowed, "你发出的申请太多了，先等人答复");

        // A repeated request keeps its id and time, so it gains no place among the latest. byLink
        // can rise from 0 to 1 but doesn't fall back. The row is written even when Join follows,
        // because Join reads byLink from it to count the invitation.
        connection.Run(
            """
            INSERT INTO friendRequests (sender, receiver, time, byLink) VALUES (?1, ?2, ?3, ?4)
            ON CONFLICT (sender, receiver) DO UPDATE SET byLink = max(byLink, ?4)
            """,
            user, other, call.Seconds, byLink);
        if (isMutual)
            Join(connection, user, other);
        else
            DropNeedless(connection, other);
    }

    /// <summary>
    /// Keeps no more requests than a player may have friends: the latest ones, and of those before them the ones of the oldest accounts. So a crowd
    /// of new guests pushes no older player's request out, and a newcomer's is there long enough to be seen.
    /// </summary>
    private static void DropNeedless(SqliteConnection connection, string receiver) => connection.Run(
        """
        DELETE FROM friendRequests WHERE id IN (
            SELECT request.id FROM friendRequests request JOIN users ON users.id = sender
            WHERE receiver = ?1 AND request.id NOT IN (SELECT id FROM friendRequests WHERE receiver = ?1 ORDER BY id DESC LIMIT ?2)
            ORDER BY created, request.id LIMIT -1 OFFSET ?3)
        """,
        receiver, LatestKept, Friend.MaxCount - LatestKept);

    private static void Reply(SqliteConnection connection, string user, FriendReplyAddReq request)
    {
        // Only the receiver can answer a request. If it is gone, as after a repeated reply,
        // nothing changes and the player gets his current lists.
        if (connection.Value<string>("SELECT sender FROM friendRequests WHERE id = ?1 AND receiver = ?2", request.MsgId, user)
            is not { } other)
            return;

        if (request.Reply)
        {
            // Either list may have filled since the request was made. The refusal comes before any
            // change here, so the request stays open.
            RequireRoom(connection, user, other);
            Join(connection, user, other);
        }

        // Join has already deleted an accepted request; this removes a declined one.
        connection.Run("DELETE FROM friendRequests WHERE id = ?1", request.MsgId);
    }

    /// <summary>Counts the player as invited, once, by the first whose link has led to a friendship.</summary>
    private static void Join(SqliteConnection connection, string user, string other) => connection.Run(
        """
        INSERT OR IGNORE INTO friendships (user, friend) VALUES (?1, ?2), (?2, ?1);
        INSERT OR IGNORE INTO friendInvitations (guest, inviter)
            SELECT sender, receiver FROM friendRequests WHERE byLink AND sender IN (?1, ?2) AND receiver IN (?1, ?2);
        DELETE FROM friendRequests WHERE sender IN (?1, ?2) AND receiver IN (?1, ?2);
        """,
        user, other);

    /// <summary>
    /// Deletes both directions, and does nothing without a friendship. The row in friendInvitations
    /// stays, so the inviter's count does not drop.
    /// </summary>
    private static void Part(SqliteConnection connection, string user, string other) =>
        connection.Run("DELETE FROM friendships WHERE user IN (?1, ?2) AND friend IN (?1, ?2)", user, other);

    private static void RequireRoom(SqliteConnection connection, string user, string other)
    {
        // The other player is checked first, so if both lists are full the caller gets
        // OtherIsFull.
        if (IsFull(other))
            throw new Refusal(Friend.OtherIsFull);
        if (IsFull(user))
            throw new Refusal(NotAllowed, "好友人数已经到达上限");

        bool IsFull(string one) =>
            connection.Value<int>("SELECT count(*) FROM friendships WHERE user = ?1", one) >= Friend.MaxCount;
    }
}
