namespace Game.UI;

/// <summary>Letters stand in the list unopened. When the window closes, it shows the stickers that were in them.</summary>
public partial class RewardWindow
{
    private Action? afterStickers;

    public bool delayCallbackUntilStickerGainWindowClosed { get; set; }

    public bool hasSticker => Letters.Any();

    private IEnumerable<SimpleRewardConfig> Letters => reward.Where(static one => one.IsStickerChest);

    /// <summary>Only asked for at the end, since a doubling brings more of them.</summary>
    private List<StickerDataObj> Stickers =>
        field ??= segRewardIndex == 0 && HasMainScreen && hasSticker ? educationData.UntoldStickers : [];

    private void ShowStickers()
    {
        if (Stickers.Count == 0)
            return;

        var quality = Letters.Max(letter => educationData.chestConfigRoot.getConfig(letter.rewardId)?.quality ?? 0);
        var isAlone = curCloseTime < 0; // this window has closed itself; the battle must not wait for the player at the next one
        var window = new StickerGainWindow(Stickers, quality) { ClosesAfter = isAlone ? (float)autoCloseTime : null };
        if (afterStickers != null)
            window.addRemovedFromStageEvent(afterStickers);
        PopupManager.Instance.ShowWindow(window);
    }
}
