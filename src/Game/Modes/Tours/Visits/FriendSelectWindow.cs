using Messages;
using TourUI;

namespace Game.Modes;

/// <summary>Lets the player choose another target for a ruin: a friend, or a player who has ruined him lately.</summary>
/// <param name="callback">Gets the chosen player, or null.</param>
public sealed class FriendSelectWindow(Action<FriendModel?> callback) : BattleWindow<FriendSelectMainNode, FriendSelectNode>
{
    private FriendModel? targetModel;

    public override void CloseBtnEvent()
    {
        base.CloseBtnEvent();
        callback(targetModel);
    }

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.textLabel1.Text = LocalizedUtils.Format("暂未有任何好友，邀请或添加好友一同游历吧～");
        viewNode.textLabel2.Text = LocalizedUtils.Format("最近暂时没有人干扰你修炼噢");

        var friends = educationData.friendData.Friends;
        viewNode.listStatus.SelectedIndex = friends.Count > 0 ? 1 : 0;
        viewNode.friendList.Fill(friends, (FriendSelectCellNode row, FriendModel friend) =>
            Show(row, friend, friend.getShowObj(educationData).timeText));

        var ruins = (educationData.friendData.model?.ReplyMsg ?? []).Where(static message => message.MsgType == FriendMsg.Ruin)
            .OrderByDescending(static message => message.Timestamp).ToList();
        viewNode.msgStatus.SelectedIndex = ruins.Count > 0 ? 1 : 0;
        viewNode.revengeList.Fill(ruins, (FriendSelectCellNode row, FriendMsgModel ruin) =>
            Show(row, SenderOf(ruin), FriendMsgText.Received(educationData, ruin)));
    }

    private FriendModel SenderOf(FriendMsgModel message) => educationData.getFriendByUserId(message.UserId)
        ?? new FriendModel { UserId = message.UserId, UserAvatarId = message.UserAvatarId, UserName = message.UserName };

    private void Show(FriendSelectCellNode row, FriendModel person, string text)
    {
        person.getShowObj(educationData).ShowOn(row.avatarNode, row.nameLabel);
        row.textLabel.Text = text;
        row.Scope.On(row.okBtn.Clicked, () =>
        {
            targetModel = person;
            CloseBtnEvent();
        });
    }
}
