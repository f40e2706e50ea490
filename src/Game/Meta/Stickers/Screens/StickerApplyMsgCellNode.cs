using Messages;

namespace EquipmentUI;

/// <summary>A friend with his last login, and the button that gives him the sticker.</summary>
public partial class StickerApplyMsgCellNode
{
    private FriendModel model = null!;
    private StickerData stickerData = null!;
    private EducationData mainData = null!;

    protected override void OnCreated() => btn.Clicked.Add(btnEvent);

    public void reload(EducationData mainData, FriendModel o, StickerData stickerData)
    {
        (this.mainData, model, this.stickerData) = (mainData, o, stickerData);
        var friend = o.getShowObj(mainData);
        friend.ShowOn(avatarNode, nameLabel);
        (status.SelectedPage, timeLabel.Text) = (friend.offlineText, friend.timeText);
    }

    private static string Orange(string text) => $"[color=#FF6600]{Markup.Escape(text)}[/color]";

    /// <summary>Number of these stickers that are on their way to others.</summary>
    private int Given => FriendDataHandler.Instance.dataRoot.GivenGifts.Count(gift => gift.Sticker == stickerData.id && gift.UserId != model.UserId);

    private bool CanGive()
    {
        if (!stickerData.hasOwned || stickerData.count <= Given)
            Toast.Show("当前贴纸已经没有了");
        else if (FriendDataHandler.Instance.dataRoot.reachMaxGiveLimit)
            Toast.Show("当天赠送次数已经达到上限");
        else if (HttpUtils.Instance?.friendApplyMsgRequest.status == HttpStatus.Send) // the last gift may still be on its way
            Toast.Show("网络不稳定，请稍后再试。");
        else
            return true;
        return false;
    }

    private void btnEvent()
    {
        if (!CanGive())
            return;

        var friend = model; // the row may show another one when he confirms
        var question = LocalizedUtils.Format("是否要将{0}赠送给{1}", Orange(stickerData.name), Orange(friend.UserName));
        PopupManager.Instance.ShowWindow(new SimpleAlertWindow(LocalizedUtils.StringForKey("提示"), question, () => Send(friend), null));
    }

    private void Send(FriendModel friend)
    {
        if (CanGive())
            mainData.GiveSticker(friend, stickerData.id);
    }
}
