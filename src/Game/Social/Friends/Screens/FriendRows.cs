using Messages;

namespace FriendUI;

/// <summary>A friend with the level of his houses. A tap opens his details.</summary>
public partial class FriendCellNode
{
    public void reload(EducationData educationData, FriendCellObject obj)
    {
        Scope.Renew();
        var friend = obj.model.getShowObj(educationData);
        friend.ShowOn(avatarNode, nameLabel);
        (status.SelectedPage, timeLabel.Text, stageLabel.Text) = (friend.offlineText, friend.timeText, $"{friend.houseLevel}");
        isSelf.SelectedIndex = obj.isSelf ? 1 : 0;
        if (!obj.isSelf)
            Scope.On(Clicked, () => PopupManager.Instance.ShowWindow(new FriendInfoWindow(obj.model)));
    }
}

/// <summary>A friend request to the player.</summary>
public partial class FriendReplyAddCellNode
{
    public void reload(EducationData educationData, FriendMsgCellObject obj)
    {
        Scope.Renew();
        var sender = obj.addModel!.getShowObj(educationData);
        sender.ShowOn(avatarNode, nameLabel);
        (textLabel.Text, timeLabel.Text) = (LocalizedUtils.StringForKey("想要添加你为好友"), sender.timestampText ?? "");
        Scope.OnSingleClick(okBtn.Clicked, () => Reply(true));
        Scope.OnSingleClick(cancelBtn.Clicked, () => Reply(false));

        void Reply(bool accepts)
        {
            if (!accepts || FriendAddWindow.HasRoomOrTell(educationData))
                HttpUtils.Instance?.friendReplyAddRequest.request(obj.addModel!.MsgId, accepts);
        }
    }
}

/// <summary>A gift to accept, or the report of a raid or a ruin.</summary>
public partial class FriendReplyMsgCellNode
{
    public void reload(EducationData educationData, FriendMsgCellObject obj)
    {
        Scope.Renew();
        var (message, isReceived) = (obj.msgModel!, obj.type == FriendMsgCellObject.TypeReplyMsg);
        var other = message.getShowObj(educationData);
        other.ShowOn(avatarNode, nameLabel);
        timeLabel.Text = other.timestampText ?? "";
        textLabel.Text = isReceived ? FriendMsgText.Received(educationData, message) : FriendMsgText.Sent(message);
        status.SelectedPage = isReceived && message.MsgType == FriendMsg.GiveSticker ? "Agree" : "None";
        Scope.On(okBtn.Clicked, () => educationData.AcceptGift(message.MsgId));
    }
}

/// <summary>A player who was found, with the button to send a request.</summary>
public partial class FriendApplyAddCellNode
{
    public void reload(EducationData educationData, FriendModel model)
    {
        Scope.Renew();
        var found = model.getShowObj(educationData);
        found.ShowOn(avatarNode, nameLabel);
        (status.SelectedPage, timeLabel.Text) = (found.offlineText, found.timeText);

        var isFriend = educationData.getFriendByUserId(model.UserId) != null;
        var isAsked = educationData.friendData.model?.ApplyAdd.Any(request => request.UserId == model.UserId) == true;
        hasApply.SelectedIndex = isFriend || isAsked ? 1 : 0;
        textLabel.Text = isFriend ? LocalizedUtils.StringForKey("已添加好友") : LocalizedUtils.StringForKey("申请中");
        Scope.On(okBtn.Clicked, () =>
        {
            if (FriendAddWindow.HasRoomOrTell(educationData))
                HttpUtils.Instance?.friendApplyAddRequest.request(model.UserId);
        });
    }
}

public partial class FriendTaskCellNode : FriendTaskRow;
