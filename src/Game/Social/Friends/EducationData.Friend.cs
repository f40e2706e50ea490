using Messages;

namespace Game.State;

/// <summary>The player's friends, and the targets that the tour takes from among them.</summary>
public partial class EducationData
{
    private const int FirstFakeNumber = 9999;
    private const int FakeNumbers = 999;

    public event Action<FriendData>? friendGetSuccAction;

    public FriendData friendData => FriendDataHandler.Instance.dataRoot;

    /// <summary>The server has sent the player's friends.</summary>
    // TODO: friends - call it from every answer that brings the model
    public void TakeFriends(FriendAllModel model)
    {
        friendData.model = model;
        friendGetSuccAction?.Invoke(friendData);
    }

    // TODO: friends - pay the reward on the channel "friend" and save
    public void claimFriendTask(FriendTaskData task) => task.SetStatus(TaskStatus.Claim);

    public FriendModel? getRandomFriend() => friendData.model?.List is { Count: > 0 } friends ? friends.getRandomOne() : null;

    /// <summary>Somebody to raid for a player who knows nobody.</summary>
    public FriendModel getFakeFriend() => new()
    {
        UserAvatarId = 1,
        UserName = LocalizedUtils.Format("江湖小虾米{0}", FirstFakeNumber + IntConvert.toCCRandomIndex(FakeNumbers)),
    };
}
