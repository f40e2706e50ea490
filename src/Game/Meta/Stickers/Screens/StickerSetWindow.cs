/*
 * Fills a popup once, in OnInit, from the set it was given: progress, claim state, reward rows and
 * one card per sticker. A tap on a card opens its details.
 */
using EquipmentUI;

namespace Game.Meta;

/// <summary>A page of the album: its stickers, and the rewards for completing it.</summary>
public sealed class StickerSetWindow(StickerSetData stickerSetData) : PopupWindow<StickerSetMainNode, StickerSetNode>
{
    protected override void OnInit()
    {
        base.OnInit();
        var set = stickerSetData;
        (viewNode.bgLabel.Text, viewNode.bgLabel.Icon) = (set.name, set.config.rewardBg);
        viewNode.countLabel.Text = $"{LocalizedUtils.StringForKey("卡牌")}  {set.curOwnCount}/{set.maxCount}";
        viewNode.isClaimed.SelectedIndex = set.isClaimed ? 1 : 0;
        StickerRewardObj.Show(viewNode.rewardList, [set]);
        viewNode.list.Fill(set.stickerDataList, (StickerNode card, StickerData sticker) =>
        {
            card.reload(sticker);
            card.isNew.SelectedIndex = sticker.isNew ? 1 : 0;
            // The detail window gets the card's reloadView, so it can redraw the card behind it.
            card.Scope.On(card.Clicked, () => PopupManager.Instance.ShowWindow(new StickerDetailWindow(sticker, card.reloadView)));
        });
        // Must follow Fill: the cards need isNew as it was before the stickers count as viewed.
        set.stickerDataList.ForEach(educationData.viewSticker);
    }
}
