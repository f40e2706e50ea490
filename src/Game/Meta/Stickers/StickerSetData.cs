/*
 * Counts the owned stickers of one set and guards its reward. StickerDataRoot fills
 * stickerDataList on loading; claim then works once until reset, which also empties the stickers.
 */
namespace Game.Meta;

/// <summary>The player's progress with one page of an album, and whether he has got its reward.</summary>
public sealed partial class StickerSetData : UnitSimpleData<StickerSetConfig>, IGoal
{
    public event Action<StickerSetData>? claimAction;

    public List<StickerData> stickerDataList { get; } = [];

    [Saved("c")] public bool isClaimed { get; private set; }

    public int maxCount => stickerDataList.Count;

    public int curOwnCount => stickerDataList.Count(static sticker => sticker.hasOwned);

    /// <summary>
    /// A set of 9 is ready at 9 different stickers; further copies don't count.
    /// </summary>
    public bool IsReady => !isClaimed && curOwnCount >= maxCount;

    public SimpleRewardListConfig Reward => config.reward;

    public string name => LocalizedUtils.StringForKey(config.name);

    public bool claim()
    {
        if (!IsReady)
            return false;

        // Set before the event, so listeners see the set as claimed and a second claim returns
        // false.
        isClaimed = true;
        claimAction?.Invoke(this);
        return true;
    }

    public void reset()
    {
        isClaimed = false;
        stickerDataList.ForEach(static sticker => sticker.reset());
    }
}
