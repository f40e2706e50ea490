namespace Game.UI;

/// <summary>Sticker chests reach the reward window unopened. It opens them, and shows their content when it closes.</summary>
public partial class RewardWindow
{
    private List<StickerDataObj> stickerDataObjs = [];
    private Action? afterStickers;

    public bool delayCallbackUntilStickerGainWindowClosed { get; set; }

    public bool hasSticker => StickerChests.Any();

    private IEnumerable<SimpleRewardConfig> StickerChests => reward.Where(static one => one.IsStickerChest);

    private void OpenStickerChests()
    {
        if (segRewardIndex == 0 && HasMainScreen && hasSticker)
            stickerDataObjs = educationData.OpenStickerChests([.. StickerChests]);
    }

    private void ShowStickers()
    {
        if (stickerDataObjs.Count == 0)
            return;

        var quality = StickerChests.Max(chest => educationData.chestConfigRoot.getConfig(chest.rewardId)?.quality ?? 0);
        var isAlone = curCloseTime < 0; // this window has closed itself; the battle must not wait for the player at the next one
        var window = new StickerGainWindow(stickerDataObjs, quality) { ClosesAfter = isAlone ? (float)autoCloseTime : null };
        if (afterStickers != null)
            window.addRemovedFromStageEvent(afterStickers);
        PopupManager.Instance.ShowWindow(window);
    }
}
