/*
 * Lists the friends and closes once a gift has been sent. The rows start the gift themselves; this
 * window listens to the shared friendApplyMsgRequest, reports its outcome and, on success, runs
 * the callback before it closes. The list is filled on opening and again whenever
 * friendGetSuccAction is raised.
 */
using EquipmentUI;
using Messages;

namespace Game.Meta;

/// <summary>The friends to whom the player may give a spare sticker.</summary>
public sealed class StickerApplyMsgWindow(StickerData stickerData, Action? callback = null)
    : BattleWindow<StickerApplyMsgMainNode, StickerApplyMsgNode>
{
    private float fullHeight;

    protected override void OnInit()
    {
        base.OnInit();
        // Has to be read before ShowFriends shrinks the node. Each refresh returns to this height
        // before it cuts the spare part, so the window can grow again with a longer list.
        fullHeight = viewNode.Height;
        ShowFriends();
        Scope.Listen(educationData, it => it.friendGetSuccAction += _ => ShowFriends());
        educationData.WatchFriends(Scope); // one of them may have ended the friendship
        if (HttpUtils.Instance?.friendApplyMsgRequest is not { } request)
            return;

        Scope.Listen(request, it =>
        {
            it.requestSuccEvent += _ => OnSent(request.body);
            it.requestFailEvent += call =>
                Toast.Show(call.responseParam is { isUnknown: false, message: not "" and var why } ? why : "网络不稳定，请稍后再试。");
        });
    }

    private void ShowFriends()
    {
        var friends = educationData.friendData.Friends;
        (viewNode.empty.Visible, viewNode.Height) = (friends.Count == 0, fullHeight);
        viewNode.list.Fill(friends, (StickerApplyMsgCellNode row, FriendModel friend) => row.reload(educationData, friend, stickerData));
        if (friends.Count > 0)
            viewNode.Height -= viewNode.list.SpareHeight();
    }

    private void OnSent(FriendApplyMsgReq message)
    {
        // The request also carries other friend messages, whose success must not close this
        // window.
        if (message.MsgType != FriendMsg.GiveSticker)
            return;

        // If the friend isn't found, the toast is shown with an empty name.
        var friend = educationData.getFriendByUserId(message.UserId);
        Toast.Show("赠送成功!{0}可以在好友互动消息中领取!", Markup.Escape(friend?.UserName ?? ""));
        callback?.Invoke();
        CloseBtnEvent();
    }
}
