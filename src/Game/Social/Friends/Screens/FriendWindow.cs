using FriendUI;
using Messages;

namespace Game.Social;

/// <summary>The player's friends, their requests and messages, and the tasks.</summary>
public sealed class FriendWindow : BattleWindow<FriendMainNode, FriendNode>
{
    private const int MostRequests = 3;

    private int _requestCount;
    private FriendAllModel? shownMessages;

    protected override void OnInit()
    {
        base.OnInit();
        Scope.Listen(educationData, it =>
        {
            it.friendGetSuccAction += _ => reloadList();
            it.friendGetFailAction += _ => Fetch();
        });
        Scope.Listen(HttpUtils.Instance?.friendReplyMsgRequest, it => it.requestSuccEvent += _ =>
        {
            if (it.answer.Msg is { MsgType: FriendMsg.GiveSticker } gift)
                Toast.ShowText(FriendMsgText.StickerPicture(educationData, gift) + LocalizedUtils.StringForKey("卡牌获得成功"));
        });
        Scope.Listen(HttpUtils.Instance?.friendReplyAddRequest, static it => it.requestFailEvent += FriendAddWindow.OnRefused);
        Fetch();
        educationData.WatchFriends(Scope);

        viewNode.okBtn.Clicked.Add(static () => PopupManager.Instance.ShowWindow(new FriendAddWindow()));
        viewNode.inviteBtn.Clicked.Add(educationNode.inviteByDeeplink);
        viewNode.textLabel1.Text = LocalizedUtils.StringForKey("暂未有任何好友，邀请或添加好友一同游历吧～");
        viewNode.textLabel2.Text = LocalizedUtils.StringForKey("暂时还没有与好友的互动消息噢～");
        Scope.BindBadge(RedPointKey.FriendTaskTab, viewNode.inviteTabBtn.redPointStatus);
        Scope.BindBadge(RedPointKey.FriendMsgTab, viewNode.msgTabBtn.redPointStatus);
        viewNode.taskList.Fill(
            educationData.friendData.taskList, (FriendTaskCellNode row, FriendTaskData task) => row.reload(educationNode, task));
        viewNode.msgList.msgList.MakeVirtual();
        reloadList();
    }

    private void Fetch()
    {
        if (_requestCount++ < MostRequests)
            educationData.friendGet();
    }

    private void reloadList()
    {
        ShowFriends(educationData.friendData.Friends);
        ShowMessages(educationData.friendData.model ?? new());
    }

    private void ShowFriends(IReadOnlyList<FriendModel> friends)
    {
        var own = new FriendModel
        {
            UserName = educationData.playerData.showName,
            UserAvatarId = educationData.playerData.avatarId,
            Infos =
            {
                ["lastLoginTime"] = $"{NTPManager.Instance.time}",
                ["houseLevel"] = $"{educationData.houseDataRoot.currentPartLevel}",
            },
        };
        var friendObjs = friends.Append(own)
            .Select(one => new FriendCellObject(one, ReferenceEquals(one, own), one.getShowObj(educationData).houseLevel))
            .OrderByDescending(static row => row.houseLevel);
        viewNode.friendCountLabel.Text = LocalizedUtils.Format("好友 {0}/{1}", friends.Count, Friend.MaxCount);
        viewNode.friendList.friendList.Fill(
            friendObjs, (FriendCellNode row, FriendCellObject obj) => row.reload(educationData, obj));
        viewNode.listStatus.SelectedIndex = friends.Count > 0 ? 1 : 0;
        viewNode.friendList.friendList.ShowFoot(viewNode.friendList.foot);
        viewNode.friendList.foot.Visible &= friends.Count > 0; // without friends the page has a drawing of its own
    }

    private void ShowMessages(FriendAllModel model)
    {
        // A list that is filled anew jumps to its top, which would disturb the player every few seconds.
        if (shownMessages != null && model.ReplyAdd.Equals(shownMessages.ReplyAdd) && model.ReplyMsg.Equals(shownMessages.ReplyMsg))
            return;

        shownMessages = model;
        var msgObjs = model.ReplyAdd.Select(FriendMsgCellObject.Of).Concat(model.ReplyMsg.Select(FriendMsgCellObject.Of))
            .OrderBy(static row => row.type).ThenByDescending(static row => row.timestamp).ToList();
        var list = viewNode.msgList.msgList;
        list.ItemCount = 0;
        list.ChooseItem = index => msgObjs[index].addModel != null ? FriendReplyAddCellNode.URL : FriendReplyMsgCellNode.URL;
        list.Fill(msgObjs, (UIComponent row, FriendMsgCellObject obj) =>
        {
            (row as FriendReplyAddCellNode)?.reload(educationData, obj);
            (row as FriendReplyMsgCellNode)?.reload(educationData, obj);
        });
        viewNode.msgStatus.SelectedIndex = msgObjs.Count > 0 ? 1 : 0;
        list.ShowFoot(viewNode.msgList.foot);
    }
}

/// <summary>A row of the friend list, which includes the player himself.</summary>
public sealed record FriendCellObject(FriendModel model, bool isSelf, int houseLevel);

/// <summary>A row of the message list: a request or a message.</summary>
public sealed partial record FriendMsgCellObject(int type, int timestamp, FriendAddModel? addModel, FriendMsgModel? msgModel)
{
    public const int TypeAdd = 0;
    public const int TypeReplyMsg = 1;

    public static FriendMsgCellObject Of(FriendAddModel request) => new(TypeAdd, request.Timestamp, request, null);

    public static FriendMsgCellObject Of(FriendMsgModel received) => new(TypeReplyMsg, received.Timestamp, null, received);
}
