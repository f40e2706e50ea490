using Messages;

namespace Game.State;

/// <summary>What others ask of the <see cref="Friends"/>.</summary>
partial class EducationData
{
    /// <summary>Raised when a raid or a ruin has been settled.</summary>
    public event Action<FriendMsgModel>? getReplyMsgAction;
}
