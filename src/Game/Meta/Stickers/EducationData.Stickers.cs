namespace Game.State;

/// <summary>The player's stickers.</summary>
partial class EducationData
{
    /// <summary>They come with each letter once the album is full.</summary>
    private const int GemsWithSpareLetter = 5;

    public event Action? addStickerAction;

    /// <summary>Raised when a set is complete and its reward can be claimed.</summary>
    public event Action? needClaimStickerEvent;

    public event Action<StickerSetData>? claimStickerSetEvent;

    /// <summary>Raised when another season has begun, with its own album.</summary>
    public event Action? resetStickerSetEvent;

    public StickerConfigRoot stickerConfigRoot => StickerDataHandler.Instance.configRoot;

    public StickerDataRoot? stickerDataRoot => StickerDataHandler.Instance.dataRoot;

    /// <summary>The stickers that the player has got and not been told of.</summary>
    public List<StickerDataObj> UntoldStickers => [.. OpenReceipts
        .Where(static one => one is { IsTold: false, Reward.rewardType: SimpleRewardType.Sticker })
        .GroupBy(static one => one.Reward.rewardId, static one => (int)one.Reward.count)
        .Where(kind => stickerDataRoot?.getData(kind.Key) != null)
        .Select(kind => (Sticker: stickerDataRoot!.getData(kind.Key)!, Count: kind.Sum()))
        .Select(static got => new StickerDataObj(got.Sticker, got.Sticker.count <= got.Count, got.Count))];

    public void addSticker(int id, int count)
    {
        var sticker = stickerDataRoot?.getData(id);
        sticker?.addCount(count);
        if (sticker?.parent is { IsReady: true })
            needClaimStickerEvent?.Invoke();
        statSJTZ(new TaskParameters(stickerDataRoot?.curOwnStickerCount ?? 0));
        addStickerAction?.Invoke();
        StatManager.gt_get_sticker(id, count);
        saveSticker();
    }

    public void removeSticker(int id, int count)
    {
        stickerDataRoot?.getData(id)?.removeCount(count);
        saveSticker();
    }

    public void viewSticker(StickerData sticker) => SaveIf(sticker.view(), saveSticker);

    /// <summary>Gives the rewards of all complete sets that weren't claimed yet.</summary>
    public List<StickerSetData> ClaimStickerSets()
    {
        var complete = stickerDataRoot?.curStickerSetList.FindAll(static set => set.IsReady) ?? [];
        foreach (var set in complete)
        {
            claimReward(instantiateReward(set.config.reward), RewardChannel.Sticker);
            set.claim();
            claimStickerSetEvent?.Invoke(set);
            saveSticker();
        }

        return complete;
    }

    public void saveSticker() => addCacheData("sticker");

    private void OpenLetter(SimpleRewardConfig letter)
    {
        claimReward(instantiateReward([letter], ignoreSticker: false), RewardChannel.Sticker);
        Redeem(letter); // from now on the stickers have receipts of their own
    }

    private void startSticker()
    {
        if (stickerDataRoot is { } root)
            Scope.Listen(root, it => it.startAction += () => resetStickerSetEvent?.Invoke());
    }

    private void setNextAlbum()
    {
        if (stickerDataRoot is not { IsOver: true } root)
            return;

        MailGoals(root.curStickerSetList, "sticker", "贴纸", "这一季的贴纸册收起来了。最后集齐的几页，奖励随信补上。");
        root.setNextAlbum();
        saveSticker();
    }
}
