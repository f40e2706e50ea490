namespace EducationUI;

/// <summary>Claims complete sets some seconds after their last sticker, and keeps the album's pictures loaded.</summary>
public partial class EducationNode
{
    private const float StickerRewardDelay = 3;

    /// <summary>Seconds until complete sets are claimed; null if there is none.</summary>
    private float? stickerRewardIn;

    public void claimAllSticker()
    {
        var sets = mainData.ClaimStickerSets();
        if (sets.Count == 0)
            return;

        var popups = PopupManager.Instance;
        sets.InsertRange(0, popups.stickerCompleteWindow?.stickerSetDatas ?? []); // a window may still be waiting
        popups.stickerCompleteWindow?.Dispose();
        popups.stickerCompleteWindow = new StickerCompleteWindow(sets);
        popups.AddPopupOption(PopupNodeOption.StickerCompleteWindow);
        popups.TriggerPopupOption();
    }

    private void startSticker()
    {
        if (mainData.stickerDataRoot is not { } root)
            return;

        Scope.Listen(mainData, it => it.needClaimStickerEvent += onNeedClaimSticker);
        Scope.Listen(root, it => it.prepareAction += prepareStickerAction);
        prepareStickerAction();
        if (root.curStickerSetList.Exists(static set => set.IsReady))
            onNeedClaimSticker(); // the game was closed during the wait
    }

    private void prepareStickerAction()
    {
        if (mainData.stickerDataRoot?.currData?.config.Package is not { } package)
            return;

        CacheManager.AddPackage(package); // before the last one is released, which may be the same
        Scope.Fresh("album").Defer(() => CacheManager.RemovePackage(package));
    }

    private void onNeedClaimSticker() => stickerRewardIn ??= StickerRewardDelay;

    private void updateSticker(float dt)
    {
        stickerRewardIn -= dt;
        if (stickerRewardIn is not <= 0)
            return;

        stickerRewardIn = null;
        claimAllSticker();
    }
}
