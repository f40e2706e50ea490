using Messages;

namespace Game.State;

/// <summary>What others ask of the <see cref="Friends"/>.</summary>
partial class EducationData
{
    private Friends friends => field ??= new(this);

    public event Action<FriendData>? friendGetSuccAction, friendGetFailAction;

    public FriendData friendData => friends.Data;
    public void friendGet() => friends.friendGet();
    public void WatchFriends(Scope page) => friends.WatchFriends(page);
    public void GiveSticker(FriendModel friend, int sticker) => friends.GiveSticker(friend, sticker);
    public void AcceptGift(int msgId) => friends.AcceptGift(msgId);
    public void updateFriendModel(FriendAllModel? model) => friends.updateFriendModel(model);
    public void statYQHY(TaskParameters ps) => friends.statYQHY(ps);
    public void claimFriendTask(FriendTaskData task) => friends.claimFriendTask(task);

    public FriendModel? getFriendByUserId(string userId) => friendData.Friends.FirstOrDefault(friend => friend.UserId == userId);

    public FriendModel? getRandomFriend() => friendData.model?.List is { Count: > 0 } friends ? friends.getRandomOne() : null;

    public FriendModel getFakeFriend() => friends.getFakeFriend();
    private void startFriend() => friends.Start();
    private void updateFriend(float dt) => friends.Update(dt);
}
