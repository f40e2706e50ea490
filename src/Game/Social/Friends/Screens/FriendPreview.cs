namespace Game.Social;

/// <summary>The friends window without and with friends, its two small windows, and the banner.</summary>
public sealed class FriendPreview : PlayerPreview
{
    public FriendPreview() : base(SamplePlayer.Mid)
    {
        Open("no friends", () => new FriendWindow());
        Step("friends", () => Hub.updateFriendModel(FriendSample.Pretend(Hub)));
        Step("messages", () => Tap(Top<FriendWindow>().viewNode.msgTabBtn));
        Step("tasks", () =>
        {
            Hub.statYQHY(new TaskParameters(1));
            Tap(Top<FriendWindow>().viewNode.inviteTabBtn);
        });
        Open("adding", () => new FriendAddWindow());
        Open("a friend", () => new FriendInfoWindow(Hub.friendData.Friends[1]));
        Step("raided", () =>
        {
            var model = FriendSample.Pretend(Hub);
            model.ReplyMsg[1].Status = FriendApplyMsgStatus.None;
            Hub.updateFriendModel(model);
        });
    }
}
