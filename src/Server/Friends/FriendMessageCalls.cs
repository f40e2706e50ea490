using Game.Core;
using Game.Social;

namespace Server;

/// <summary>Gifts, raids and ruins. The receiver's game applies them; the server checks who may send what.</summary>
internal sealed class FriendMessageCalls(ServerDatabase database, FriendRecords records, GameTables tables, TimeZoneInfo zone)
    : IServerFeature
{
    /// <summary>
    /// Raids and ruins that reach a player in a day, or until he next plays: from each sender, and from all strangers together, since anybody can
    /// call as fifty new guests. The game of a sender beyond that pays its player as usual.
    /// </summary>
    private const int VisitsByOne = 2, VisitsByStrangers = 3;

    public void AddTo(CallBook calls)
    {
        calls.Add<FriendMatchUserReq, FriendMatchUserResp>("friend/matchUser", Match);
        calls.Add<FriendApplyMsgReq, FriendApplyMsgResp>("friend/applyMsg", Send);
        calls.Add<FriendReplyMsgReq, FriendReplyMsgResp>("friend/replyMsg", AnswerGift);
        calls.Add<FriendReplyMulMsgReq, FriendReplyMulMsgResp>("friend/replyMulMsg", Settle);
    }

    /// <summary>Finds a player who has built something. The caller may ruin it once.</summary>
    private Task<FriendMatchUserResp> Match(Call call, FriendMatchUserReq request)
    {
        var user = call.User;
        return database.Write(connection =>
        {
            var stranger = connection.Value<string>(
                "SELECT user FROM profiles WHERE user != ?1 AND houseLevel > 0 ORDER BY random() LIMIT 1", user);
            if (stranger != null)
                connection.Run("INSERT OR REPLACE INTO friendMatches (user, stranger) VALUES (?1, ?2)", user, stranger);
            return new FriendMatchUserResp { Data = records.Player(connection, stranger) };
        });
    }

    private Task<FriendApplyMsgResp> Send(Call call, FriendApplyMsgReq request)
    {
        var (user, other, type) = (call.User, request.UserId, request.MsgType);
        var content = tables.Friends.Checked(type, request.MsgContent) ?? throw new Refusal(FriendCalls.NotAllowed);
        return database.Write(connection =>
        {
            // The game repeats this call when the answer is lost.
            if (request.Sent != 0
                && connection.Value<bool>("SELECT 1 FROM friendMessages WHERE sender = ?1 AND receiver = ?2 AND sent = ?3", user, other, request.Sent))
                return new FriendApplyMsgResp();

            connection.Run(
                "DELETE FROM friendMessages WHERE receiver = ?1 AND status != 0 AND time <= ?2",
                other, call.Seconds - FriendRecords.LogLife);
            var knowsHim = FriendRecords.AreFriends(connection, user, other)
                || type == FriendMsg.Ruin && (UseMatch(connection, user, other) || WasRuinedBy(connection, call, other));
            if (!knowsHim)
                throw new Refusal(FriendCalls.NotAllowed, "对方已不是你的好友");
            if (type == FriendMsg.GiveSticker && !HasGiftsLeft(connection, call))
                throw new Refusal(FriendCalls.NotAllowed, "当天赠送次数已经达到上限");
            if (type != FriendMsg.GiveSticker && !MayVisit(connection, call, other))
                throw new Refusal(FriendCalls.NotAllowed);

            connection.Run(
                "INSERT INTO friendMessages (sender, receiver, time, type, content, sent) VALUES (?1, ?2, ?3, ?4, ?5, ?6)",
                user, other, call.Seconds, type, content, request.Sent);
            return new FriendApplyMsgResp();
        });
    }

    /// <summary>
    /// Accepts or declines a gift. The game takes the sticker from the answer, and each gift once. A repeated acceptance gets the same answer,
    /// so a lost one loses no sticker.
    /// </summary>
    private Task<FriendReplyMsgResp> AnswerGift(Call call, FriendReplyMsgReq request)
    {
        var (user, reply) = (call.User, request.Data ?? new());
        return database.Write(connection =>
        {
            var answer = new FriendReplyMsgResp();
            if (records.Gift(connection, user, reply.MsgId) is { } gift)
            {
                if (gift.Status == FriendApplyMsgStatus.None)
                    Close(connection, gift, reply.Reply ? FriendApplyMsgStatus.Succ : FriendApplyMsgStatus.Fail, gift.MsgContent);
                answer.Msg = reply.Reply ? gift : null;
            }

            answer.Data = records.Of(connection, call);
            return answer;
        });
    }

    private Task<FriendReplyMulMsgResp> Settle(Call call, FriendReplyMulMsgReq request)
    {
        var user = call.User;
        return database.Write(connection =>
        {
            foreach (var reply in request.Data.Take(FriendRecords.LongestList))
            {
                if (records.OpenMessage(connection, user, reply.MsgId) is { MsgType: not FriendMsg.GiveSticker } visit)
                    Close(connection, visit, FriendApplyMsgStatus.Succ, FriendTables.Completed(visit, reply.MsgContent));
            }

            return new FriendReplyMulMsgResp();
        });
    }

    private static void Close(SqliteConnection connection, FriendMsgModel message, int status, string content) =>
        connection.Run("UPDATE friendMessages SET status = ?2, content = ?3 WHERE id = ?1", message.MsgId, status, content);

    private static bool UseMatch(SqliteConnection connection, string user, string other) =>
        connection.Run("DELETE FROM friendMatches WHERE user = ?1 AND stranger = ?2", user, other) > 0;

    /// <summary>The game offers revenge on every player in the log, whether he is a friend or not.</summary>
    private static bool WasRuinedBy(SqliteConnection connection, Call call, string other) => connection.Value<bool>(
        "SELECT 1 FROM friendMessages WHERE sender = ?1 AND receiver = ?2 AND type = ?3 AND (status = 0 OR time > ?4)",
        other, call.User, FriendMsg.Ruin, call.Seconds - FriendRecords.LogLife);

    private bool MayVisit(SqliteConnection connection, Call call, string receiver)
    {
        var visitors = connection.Rows(
            "SELECT sender FROM friendMessages WHERE receiver = ?1 AND type != ?2 AND (status = 0 OR time >= ?3)",
            static row => row.GetString(0), receiver, FriendMsg.GiveSticker, Midnight(call));
        return visitors.Count(visitor => visitor == call.User) < VisitsByOne
            && (!IsStranger(call.User) || visitors.Count(IsStranger) < VisitsByStrangers);

        bool IsStranger(string visitor) => !FriendRecords.AreFriends(connection, receiver, visitor);
    }

    private bool HasGiftsLeft(SqliteConnection connection, Call call) => Friend.MaxGiveStickerCountByDay > connection.Value<int>(
        "SELECT count(*) FROM friendMessages WHERE sender = ?1 AND type = ?2 AND time >= ?3",
        call.User, FriendMsg.GiveSticker, Midnight(call));

    private int Midnight(Call call) => DataTimeConvert.ToTimestamp(TimeZoneInfo.ConvertTime(call.Now, zone).Date, zone);
}
