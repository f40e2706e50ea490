namespace Game.Meta;

/// <summary>The player's progress with one page of an album, and whether he has got its reward.</summary>
public sealed partial class StickerSetData : UnitSimpleData<StickerSetConfig>
{
    public event Action<StickerSetData>? claimAction;

    public List<StickerData> stickerDataList { get; } = [];

    [Saved("c")] public bool isClaimed { get; private set; }

    public int maxCount => stickerDataList.Count;

    public int curOwnCount => stickerDataList.Count(static sticker => sticker.hasOwned);

    public bool canClaimReward => !isClaimed && curOwnCount >= maxCount;

    public string name => LocalizedUtils.StringForKey(config.name);

    public void claimReward()
    {
        if (isClaimed)
            return;

        isClaimed = true;
        claimAction?.Invoke(this);
    }

    public void reset()
    {
        isClaimed = false;
        stickerDataList.ForEach(static sticker => sticker.reset());
    }
}
