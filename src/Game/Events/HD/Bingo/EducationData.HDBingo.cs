namespace Game.State;

/// <summary>The draw on a bingo board. The result of the last draw is kept for its animation.</summary>
partial class EducationData
{
    public HDBingoCommonSlotData? curBingoCommonSlot { get; private set; }

    /// <summary>The lines that the last draw completed.</summary>
    public List<HDBingoExtraSlotData> curBingoExtraSlotList { get; private set; } = [];

    /// <summary>The lines that were given because the last draw finished the board; null if it did not.</summary>
    public List<HDBingoExtraSlotData>? curBingoLockExtraSlotList { get; private set; }

    public bool curBingoNeedReset => curBingoLockExtraSlotList != null;

    /// <summary>Opens a random cell and gives its reward, with those of completed lines. The caller takes the point.</summary>
    /// <returns>The rewards given.</returns>
    public SimpleRewardListConfig claimBingoCommonReward(HDData hd)
    {
        var content = hd.currData!;
        (curBingoCommonSlot, curBingoExtraSlotList, curBingoLockExtraSlotList) = (content.getBingoCommonSlot(), [], null);
        if (curBingoCommonSlot is not { } cell)
            return [];

        SimpleRewardListConfig won = [];
        Take(cell);
        curBingoExtraSlotList = content.checkBingoExtraSlot(cell);
        curBingoExtraSlotList.ForEach(Take);
        if (content.needResetBingo)
        {
            curBingoLockExtraSlotList = content.getBingoExtraSlots();
            curBingoLockExtraSlotList.ForEach(Take);
            content.resetBingo();
        }

        return GiveOfEvent(hd, won);

        void Take(BingoSlot slot)
        {
            slot.claim();
            var given = instantiateReward(slot.reward);
            slot.Keep(given);
            won.AddList(given);
        }
    }
}
