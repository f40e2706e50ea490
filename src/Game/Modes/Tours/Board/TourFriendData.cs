using Messages;

namespace Game.Modes;

/// <summary>The target of a raid or a ruin. An invented player has a name but no user id.</summary>
public sealed partial class TourFriendData : UnitSimpleData<TourConfig>
{
    [Saved] public string userId { get; private set; } = "";
    [Saved] public int avatarId { get; private set; }
    [Saved] public string userName { get; private set; } = "";

    public bool IsChosen => userId != "" || userName != "";

    public void setFriend(FriendModel? friendModel)
    {
        if (friendModel != null)
            (userId, avatarId, userName) = (friendModel.UserId, friendModel.UserAvatarId, friendModel.UserName);
    }

    public void clear() => (userId, avatarId, userName) = ("", 0, "");
}
