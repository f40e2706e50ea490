namespace Game.State;

/// <summary>The player's stickers.</summary>
partial class EducationData
{
    public event Action? addStickerAction;

    /// <summary>Raised when a set is complete and its reward can be claimed.</summary>
    public event Action? needClaimStickerEvent;

    public event Action<StickerSetData>? claimStickerSetEvent;

    /// <summary>Raised when the album has been reset for a new season.</summary>
    public event Action? resetStickerSetEvent;

    public StickerConfigRoot stickerConfigRoot => StickerDataHandler.Instance.configRoot;

    public StickerDataRoot? stickerDataRoot => StickerDataHandler.Instance.dataRoot;

    public void addSticker(int id, int count)
    {
        var sticker = stickerDataRoot?.getData(id);
        sticker?.addCount(count);
        if (sticker?.parent is { canClaimReward: true })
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

    public void viewSticker(StickerData sticker)
    {
        if (sticker.view())
            saveSticker();
    }

    /// <summary>Opens chests of stickers and gives their content to the player.</summary>
    public List<StickerDataObj> OpenStickerChests(SimpleRewardListConfig chests)
    {
        var drawn = instantiateReward(chests, ignoreSticker: false);
        var found = new List<StickerDataObj>();
        foreach (var one in drawn.Where(static one => one.rewardType == SimpleRewardType.Sticker))
        {
            if (stickerDataRoot?.getData(one.rewardId) is { } sticker)
                found.Add(new StickerDataObj(sticker, !sticker.hasOwned, (int)one.count));
        }

        claimReward(drawn, RewardChannel.Sticker);
        Redeem(chests); // from now on the stickers have receipts of their own
        return found;
    }

    /// <summary>Gives the rewards of all complete sets that weren't claimed yet.</summary>
    public List<StickerSetData> ClaimStickerSets()
    {
        var complete = stickerDataRoot?.curStickerSetList.FindAll(static set => set.canClaimReward) ?? [];
        foreach (var set in complete)
        {
            claimReward(instantiateReward(set.config.reward), RewardChannel.Sticker);
            set.claimReward();
            claimStickerSetEvent?.Invoke(set);
            saveSticker();
        }

        return complete;
    }

    public void saveSticker() => addCacheData("sticker");

    private void startSticker()
    {
        if (stickerDataRoot is { } root)
            Scope.Listen(root, it => it.startAction += () => resetStickerSetEvent?.Invoke());
    }

    private void setNextAlbum()
    {
        if (stickerDataRoot?.setNextAlbum() == true)
            saveSticker();
    }
}
