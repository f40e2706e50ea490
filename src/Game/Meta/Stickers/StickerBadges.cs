/*
 * Builds three levels of badges: the sticker tab, the sets of the current album, and their
 * stickers. Only the stickers have a condition here. The group is checked again on startAction,
 * because a new album brings other sets.
 */
namespace Game.Meta;

/// <summary>Marks the new stickers of the current album, and their sets.</summary>
public sealed class StickerBadges : BadgeWatcher
{
    protected override void Watch()
    {
        Badge(RedPointKey.EquipmentEduTabStickerTab, under: RedPointKey.EquipmentEduTab);
        if (educationData.stickerDataRoot is { } root)
            Group(WatchAlbum).On(root, (it, group) => it.startAction += group.Check);
    }

    private void WatchAlbum()
    {
        var unlock = educationData.unlockSystemDataRoot.stickerUnlockData;
        foreach (var set in educationData.stickerDataRoot!.curStickerSetList)
        {
            Badge(RedPointKey.StickerTab + set.id, under: RedPointKey.EquipmentEduTabStickerTab);
            foreach (var sticker in set.stickerDataList)
            {
                // StickerData raises newStatusChangeEvent on the first copy, on viewing and on
                // reset, which are the moments when isNew is written.
                Badge(RedPointKey.Sticker + sticker.id, under: RedPointKey.StickerTab + set.id)
                    .New(() => unlock.isUnlock && sticker.isNew)
                    .OnUnlock(unlock)
                    .On(sticker, (it, rule) => it.newStatusChangeEvent += rule.Check);
            }
        }
    }
}
