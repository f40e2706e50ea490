namespace Game.Events;

/// <summary>The bingo board of a content: dealing it, and which lines a cell completes.</summary>
partial class HDContentData
{
    /// <summary>The cells, row by row. A new board is a new list.</summary>
    public List<HDBingoCommonSlotData> bingoCommonSlotList { get; internal set; } = [];

    /// <summary>The lines: the rows, then the slots under the board from left to right.</summary>
    public List<HDBingoExtraSlotData> bingoExtraSlotList { get; internal set; } = [];

    public string redPointBingoTabKey => redPointKey + "BingoTab";

    public bool claimAllBingoCommonSlot => bingoCommonSlotList.TrueForAll(static cell => cell.IsClaimed);

    public int claimBingoMarkSlotCount => bingoExtraSlotList.Count(static line => line is { isMark: true, IsClaimed: true });

    public bool needResetBingo => claimBingoMarkSlotCount >= config.bingoMap.markCount || claimAllBingoCommonSlot;

    /// <summary>The cell that a draw opens; null when all are open.</summary>
    public HDBingoCommonSlotData? getBingoCommonSlot() =>
        bingoCommonSlotList.FindAll(static cell => !cell.IsClaimed).getRandomOneByWeight();

    /// <summary>The lines that are not claimed.</summary>
    public List<HDBingoExtraSlotData> getBingoExtraSlots() => bingoExtraSlotList.FindAll(static line => !line.IsClaimed);

    /// <summary>The full lines through the cell that are not claimed: column, row, main diagonal, other diagonal.</summary>
    public List<HDBingoExtraSlotData> checkBingoExtraSlot(HDBingoCommonSlotData cell) =>
    [
        .. getBingoExtraSlots()
            .Where(line => line.Covers(cell) && bingoCommonSlotList.Where(line.Covers).All(static other => other.IsClaimed))
            .OrderBy(static line => line.isDiagonal1 ? 3 : line.isDiagonal2 ? 2 : line.isRow ? 1 : 0),
    ];

    public void resetBingo()
    {
        if (config.bingoMap is not { width: > 0, height: > 0 } map)
            return;

        resetBingoCommonSlots(map);
        resetBingoExtraSlots(map);
    }

    private static List<int> BagOf(IEnumerable<BingoRewardConfig> rewards) =>
        [.. rewards.SelectMany(static reward => Enumerable.Repeat(reward.id, reward.count))];

    private void resetBingoCommonSlots(HDBingoMapConfig map)
    {
        var bag = BagOf(config.bingoCommonReward.Values);
        bingoCommonSlotList =
        [
            .. from y in Enumerable.Range(0, map.height)
               from x in Enumerable.Range(0, map.width)
               select BingoSlot.Deal<HDBingoCommonSlotData>(config, x, y, bag),
        ];
    }

    private void resetBingoExtraSlots(HDBingoMapConfig map)
    {
        var bag = BagOf(config.bingoExtraReward.Values);
        bingoExtraSlotList =
        [
            .. Enumerable.Range(0, map.height).Select(y => BingoSlot.Deal<HDBingoExtraSlotData>(config, map.width, y, bag)),
            .. Enumerable.Range(-1, map.width + 2).Select(x => BingoSlot.Deal<HDBingoExtraSlotData>(config, x, map.height, bag)),
        ];

        List<HDBingoExtraSlotData> unmarked = [.. bingoExtraSlotList];
        for (var i = 0; i < map.markCount && unmarked.getRandomOneByRemove() is { } line; i++)
        {
            line.isMark = true;
            bingoCommonSlotList.FindAll(line.Covers).ForEach(static cell => cell.rate = 2);
        }
    }
}
