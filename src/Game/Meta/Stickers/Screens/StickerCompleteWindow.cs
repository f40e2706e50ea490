/*
 * Shows the given sets and their rewards, and redeems all those rewards in one call as soon as the
 * window is shown.
 */
using EquipmentUI;

namespace Game.Meta;

/// <summary>Shows complete sets of stickers with their rewards, which the player has already got.</summary>
public sealed class StickerCompleteWindow(List<StickerSetData> stickerSetDatas) : PopupWindow<StickerCompleteMainNode, StickerCompleteNode>
{
    /// <summary>
    /// EducationNode reads these when it replaces a waiting window, and puts them before the newly
    /// claimed sets.
    /// </summary>
    public List<StickerSetData> stickerSetDatas { get; } = stickerSetDatas;

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.nodeList.Fill(stickerSetDatas, (StickerSetIconNode icon, StickerSetData set) => icon.reload(educationNode, set));
        StickerRewardObj.Show(viewNode.list, stickerSetDatas);
    }

    protected override void OnShown()
    {
        base.OnShown();
        Redeem([.. stickerSetDatas.SelectMany(static set => set.config.reward)]);
    }
}
