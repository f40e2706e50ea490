using Messages;

namespace Game.Social;

partial class TIMManager
{
    public void groupDelete(string groupId, TIMCallback callback) => Call(ChatHttp.Delete, new() { Group = groupId }, callback);
}
