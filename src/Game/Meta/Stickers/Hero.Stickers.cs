namespace Game.Battle;

/// <summary>Applies the complete sets of the current album to the hero, also those completed during the battle.</summary>
public partial class Hero
{
    private void startSticker()
    {
        foreach (var set in mainData.stickerDataRoot?.curStickerSetList.Where(static set => set.isClaimed) ?? [])
            ins.addSticker(set);
        mainData.claimStickerSetEvent += OnStickerSetClaimed;
        mainData.resetStickerSetEvent += ins.clearSticker;
    }

    private void stopSticker()
    {
        mainData.claimStickerSetEvent -= OnStickerSetClaimed;
        mainData.resetStickerSetEvent -= ins.clearSticker;
        ins.clearSticker();
    }

    private void OnStickerSetClaimed(StickerSetData set) => ins.addSticker(set);
}
