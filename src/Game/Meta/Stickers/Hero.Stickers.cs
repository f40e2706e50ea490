namespace Game.Battle;

/// <summary>Applies the complete sets of the current album to the hero, also those completed during the battle.</summary>
public partial class Hero
{
    private void startSticker()
    {
        WearStickers();
        mainData.claimStickerSetEvent += OnStickerSetClaimed;
        mainData.resetStickerSetEvent += WearStickers;
    }

    private void stopSticker()
    {
        mainData.claimStickerSetEvent -= OnStickerSetClaimed;
        mainData.resetStickerSetEvent -= WearStickers;
        ins.clearSticker();
    }

    private void WearStickers()
    {
        ins.clearSticker();
        foreach (var set in mainData.stickerDataRoot?.curStickerSetList.Where(static set => set.isClaimed) ?? [])
            ins.addSticker(set);
    }

    private void OnStickerSetClaimed(StickerSetData set) => ins.addSticker(set);
}
