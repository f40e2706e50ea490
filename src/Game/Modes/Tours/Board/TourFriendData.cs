using Messages;

namespace Game.Modes;

/// <summary>The target of a raid or a ruin. An invented player has a name but no user id.</summary>
public sealed class TourFriendData : UnitSimpleData<TourConfig>
{
    public string userId { get; private set; } = "";
    public int avatarId { get; private set; }
    public string userName { get; private set; } = "";

    public bool IsChosen => userId != "" || userName != "";

    public void setFriend(FriendModel? friendModel)
    {
        if (friendModel != null)
            (userId, avatarId, userName) = (friendModel.UserId, friendModel.UserAvatarId, friendModel.UserName);
    }

    public void clear() => (userId, avatarId, userName) = ("", 0, "");

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setString("userId", userId, "");
        cacheData.setInt("avatarId", avatarId);
        cacheData.setString("userName", userName, "");
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        userId = parameters.stringValue("userId", null) ?? "";
        avatarId = parameters.intValue("avatarId");
        userName = parameters.stringValue("userName", null) ?? "";
    }
}
