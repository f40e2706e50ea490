using System.Runtime.CompilerServices;
using Google.Protobuf;
using Messages;

namespace Game.Social;

/// <summary>
/// Friends, requests and messages in the form in which screens show them. It is computed once for each, since every answer of the server
/// contains new objects.
/// </summary>
public static class FriendEntries
{
    static readonly ConditionalWeakTable<IMessage, FriendShowObject> shown = [];

    /// <summary>The JSON object of a message or a link; empty if the text is none.</summary>
    public static Dictionary<string, object?> ReadContent(string json) =>
        JsonParse.DeserializeObject<Dictionary<string, object?>>(json) ?? [];

    extension(FriendModel friend)
    {
        public FriendShowObject getShowObj(EducationData mainData) =>
            shown.GetValue(friend, _ => new(mainData, friend.UserName, friend.UserAvatarId, 0, friend.Infos));
    }

    extension(FriendAddModel request)
    {
        public FriendShowObject getShowObj(EducationData mainData) =>
            shown.GetValue(request, _ => new(mainData, request.UserName, request.UserAvatarId, request.Timestamp, request.Infos));
    }

    extension(FriendMsgModel message)
    {
        public FriendShowObject getShowObj(EducationData mainData) =>
            shown.GetValue(message, _ => new(mainData, message.UserName, message.UserAvatarId, message.Timestamp, message.Infos));
    }
}
