/*
 * Shows the sticker and whether a copy can be given away. The gift window gets reloadView as its
 * callback, so the count and the daily limit are read again after a gift.
 */
using EquipmentUI;

namespace Game.Meta;

/// <summary>A large view of one sticker. The player can give a spare one to a friend from here.</summary>
public sealed class StickerDetailWindow(StickerData stickerData, Action? callBack = null) : PopupWindow<StickerDetailMainNode, StickerDetailNode>
{
    protected override void OnInit()
    {
        base.OnInit();
        viewNode.btn.Clicked.Add(() => PopupManager.Instance.ShowWindow(new StickerApplyMsgWindow(stickerData, reloadView)));
        reloadView();
    }

    /// <summary>
    /// The first case that holds decides the page: a single copy gives "none" even at the daily
    /// limit, and at the limit a gold sticker shows the limit text instead of its own.
    /// </summary>
    private void reloadView()
    {
        var friends = FriendDataHandler.Instance.dataRoot;
        viewNode.node.reload(stickerData);
        (viewNode.status.SelectedPage, viewNode.label.Text) = stickerData switch
        {
            { count: < 2 } => ("none", ""),
            _ when friends.reachMaxGiveLimit => ("cooldown", LocalizedUtils.StringForKey("今日可赠送次数已达上限")),
            { config.isGold: true } => ("cooldown", LocalizedUtils.StringForKey("无法赠送该卡牌")),
            _ => ("send", LocalizedUtils.Format("每日可赠送{0}/{1}次", friends.giveCount, Friend.MaxGiveStickerCountByDay)),
        };
        // Runs on opening too, before anything was given.
        callBack?.Invoke();
    }
}
