/*
 * Fills and starts the calls about friends and the messages between players. The typed request
 * methods put their arguments into body and then call the inherited request(), while the classes
 * without one are started by that method directly. Applications and messages are answered by
 * message id, not by the id of the user who sent them. Messages that are sent to a user also carry
 * a number, which stays the same when one is sent again.
 */
using Messages;

namespace Game.Net;

public static class FriendHttp
{
    public const string Add = "friend/add";
    public const string ApplyAdd = "friend/applyAdd";
    public const string ApplyMsg = "friend/applyMsg";
    public const string Get = "friend/get";
    public const string GetUser = "friend/getUser";
    public const string MatchUser = "friend/matchUser";
    public const string Remove = "friend/remove";
    public const string ReplyAdd = "friend/replyAdd";
    public const string ReplyMsg = "friend/replyMsg";
    public const string ReplyMulMsg = "friend/replyMulMsg";
}

public sealed class FriendGetHttpRequest : HttpRequest<FriendGetReq, FriendGetResp>
{
    public override string path => FriendHttp.Get;
}

public sealed class FriendGetUserHttpRequest : HttpRequest<FriendGetUserReq, FriendGetUserResp>
{
    public override string path => FriendHttp.GetUser;

    public void request(int orderId)
    {
        body.OrderId = orderId;
        request();
    }
}

public sealed class FriendApplyAddHttpRequest : HttpRequest<FriendApplyAddReq, FriendApplyAddResp>
{
    public override string path => FriendHttp.ApplyAdd;

    public void request(string userId)
    {
        body.UserId = userId;
        request();
    }
}

public sealed class FriendReplyAddHttpRequest : HttpRequest<FriendReplyAddReq, FriendReplyAddResp>
{
    public override string path => FriendHttp.ReplyAdd;

    /// <summary>
    /// Both values are set together, so an answer can't go out with the message id of an earlier
    /// call.
    /// </summary>
    public void request(int msgId, bool reply)
    {
        (body.MsgId, body.Reply) = (msgId, reply);
        request();
    }
}

public sealed class FriendRemoveHttpRequest : HttpRequest<FriendRemoveReq, FriendRemoveResp>
{
    public override string path => FriendHttp.Remove;

    public void request(string userId)
    {
        body.UserId = userId;
        request();
    }
}

/// <summary>
/// The number in body.Sent identifies the message. With a sent of 0 a new number is drawn, and any
/// other value is used as it is: a repeat that passes 57 goes out as 57, but a repeat that passes 0
/// would look like a second message.
/// </summary>
public sealed class FriendApplyMsgHttpRequest : HttpRequest<FriendApplyMsgReq, FriendApplyMsgResp>
{
    public override string path => FriendHttp.ApplyMsg;

    protected override bool needsSave => true;

    /// <param name="sent">The <see cref="CallNumber"/> of a message that is sent again; 0 for a new one.</param>
    public void request(string userId, int msgType, string msgContent, long sent = 0)
    {
        (body.UserId, body.MsgType, body.MsgContent, body.Sent) = (userId, msgType, msgContent, sent == 0 ? CallNumber.Next() : sent);
        request();
    }

    /// <summary>
    /// Turns the fields into JSON text and leaves sent at 0, so each call through here is a new
    /// message. To repeat one, use the other overload with the same text and its number.
    /// </summary>
    public void request(string userId, int msgType, Dictionary<string, object?> msgContent) =>
        request(userId, msgType, JsonParse.SerializeObject(msgContent));
}

public sealed class FriendReplyMsgHttpRequest : HttpRequest<FriendReplyMsgReq, FriendReplyMsgResp>
{
    public override string path => FriendHttp.ReplyMsg;

    protected override bool needsSave => true;

    public void request(int msgId, bool reply)
    {
        body.Data = new FriendReplyMsgQuery { MsgId = msgId, Reply = reply };
        request();
    }
}

public sealed class FriendReplyMulMsgHttpRequest : HttpRequest<FriendReplyMulMsgReq, FriendReplyMulMsgResp>
{
    public override string path => FriendHttp.ReplyMulMsg;

    protected override bool needsSave => true;

    public void request(IEnumerable<FriendReplyMsgQuery> list)
    {
        // The answers of an earlier call would go out again without this. The list must not be
        // body.Data itself, or be read lazily from it, since it would be empty by the time it is
        // added. An empty list still starts a call.
        body.Data.Clear();
        body.Data.Add(list);
        request();
    }
}

public sealed class FriendAddHttpRequest : HttpRequest<FriendAddReq, FriendAddResp>
{
    public override string path => FriendHttp.Add;

    public void request(string userId, string type, string deeplink)
    {
        (body.UserId, body.Type, body.Deeplink) = (userId, type, deeplink);
        request();
    }
}

public sealed class FriendMatchUserHttpRequest : HttpRequest<FriendMatchUserReq, FriendMatchUserResp>
{
    public override string path => FriendHttp.MatchUser;
}
