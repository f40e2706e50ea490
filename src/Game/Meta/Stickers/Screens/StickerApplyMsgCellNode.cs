using Messages;

namespace EquipmentUI;

/// <summary>A friend, when he was last seen, and the button that gives him the sticker.</summary>
public partial class StickerApplyMsgCellNode
{
    /// <summary>The kind of message between friends that carries a sticker.</summary>
    public const int GiveSticker = 1;

    private const int OnlineSeconds = 300;

    private FriendModel model = null!;
    private StickerData stickerData = null!;

    protected override void OnCreated() => btn.Clicked.Add(btnEvent);

    public void reload(FriendModel o, StickerData stickerData)
    {
        (model, this.stickerData) = (o, stickerData);
        var seen = MapFieldConvert.intValue(o.Infos, "lpt") is > 0 and var played
            ? played
            : MapFieldConvert.intValue(o.Infos, "lastLoginTime");
        var away = Math.Max(0, NTPManager.Instance.time - seen);
        avatarNode.ShowAvatar(o.UserAvatarId);
        nameLabel.Text = Markup.Escape(o.UserName);
        (status.SelectedPage, timeLabel.Text) = away < OnlineSeconds
            ? ("online", LocalizedUtils.StringForKey("在线"))
            : ("offline", LocalizedUtils.Format("{0}前登录", DateTimeFormatter.Default2Unit.GetFormatString(away)));
    }

    private static string Orange(string text) => $"[color=#FF6600]{Markup.Escape(text)}[/color]";

    private void btnEvent()
    {
        if (!stickerData.hasOwned)
        {
            Toast.Show("当前贴纸已经没有了");
        }
        else if (FriendDataHandler.Instance.dataRoot.reachMaxGiveLimit)
        {
            Toast.Show("当天赠送次数已经达到上限");
        }
        else
        {
            var question = LocalizedUtils.Format("是否要将{0}赠送给{1}", Orange(stickerData.name), Orange(model.UserName));
            PopupManager.Instance.ShowWindow(new SimpleAlertWindow(LocalizedUtils.StringForKey("提示"), question, Send, null));
        }
    }

    private void Send() => HttpUtils.Instance?.friendApplyMsgRequest.request(
        model.UserId, GiveSticker, new Dictionary<string, object?> { ["sid"] = stickerData.id, ["cnt"] = 1, ["nm"] = model.UserName });
}
