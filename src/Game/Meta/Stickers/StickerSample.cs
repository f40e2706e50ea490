namespace Game.Meta;

/// <summary>Sample players have a part of every set, some stickers three times, and no set complete.</summary>
public sealed class StickerSample : SampleShare
{
    public override void Grow(SamplePlayer player, EducationData hub)
    {
        if (hub.stickerDataRoot is not { } root || !hub.unlockSystemDataRoot.stickerUnlockData.isUnlock)
            return;

        if (root.cycle.period > 0)
            Collect();
        else
            root.startAction += Collect; // the first season empties the album

        void Collect()
        {
            root.startAction -= Collect;
            foreach (var set in root.curStickerSetList)
            {
                var owned = Math.Min(set.maxCount - 1, player.Between(mid: 4, late: 6) - set.id % 3);
                foreach (var sticker in set.stickerDataList.Take(owned))
                {
                    hub.addSticker(sticker.id, sticker.config.quality == 0 ? 3 : 1);
                    hub.viewSticker(sticker);
                }
            }
        }
    }
}
