namespace Game.Events;

public enum HDBingoSlotStatus
{
    Locked = 0, Unlocked = 1, Claimed = 2,
}

/// <summary>A place with a reward on or beside a bingo board. Columns count from the left, rows from the top.</summary>
public abstract partial class BingoSlot : PrizePlace<HDContentConfig>
{
    [Saved] public HDBingoSlotStatus status { get; private set; }

    [Saved] public int rewardId { get; private set; }

    [Saved] public int slotX { get; private set; }

    [Saved] public int slotY { get; private set; }

    public bool IsClaimed => status == HDBingoSlotStatus.Claimed;

    /// <summary>Empty if the table had too few rewards for the board.</summary>
    public abstract SimpleRewardListConfig reward { get; }

    protected override SimpleRewardListConfig Prize => reward;

    /// <returns>Whether it was not claimed before.</returns>
    public bool claim()
    {
        var isNew = !IsClaimed;
        status = HDBingoSlotStatus.Claimed;
        return isNew;
    }

    internal static T Deal<T>(HDContentConfig config, int x, int y, List<int> bag) where T : BingoSlot, new() =>
        new() { config = config, slotX = x, slotY = y, rewardId = bag.getRandomOneByRemove() };
}

/// <summary>A cell of the board.</summary>
public sealed class HDBingoCommonSlotData : BingoSlot, IWeightObject
{
    /// <summary>The weight of the cell in a draw: 2 on a marked line, else 1.</summary>
    public double rate { get; internal set; } = 1;

    public int weight => (int)(rate * 10000);

    public override SimpleRewardListConfig reward => config.bingoCommonReward.GetValueOrDefault(rewardId)?.reward ?? [];

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setDouble("rate", rate);
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        rate = parameters.doubleValue("rate");
    }
}

/// <summary>A line. Its slot lies to the right of its row, under its column, or at the lower end of its diagonal.</summary>
public sealed partial class HDBingoExtraSlotData : BingoSlot
{
    [Saved] public bool isMark { get; internal set; }

    public override SimpleRewardListConfig reward => config.bingoExtraReward.GetValueOrDefault(rewardId)?.reward ?? [];

    public bool isRow => slotX == Map.width && slotY != Map.height;

    /// <summary>Also true for <see cref="isDiagonal1"/>, so ask that first.</summary>
    public bool isColumn => slotX != Map.width && slotY == Map.height;

    /// <summary>From the lower left to the upper right.</summary>
    public bool isDiagonal1 => slotX == -1 && slotY == Map.height;

    /// <summary>From the upper left to the lower right.</summary>
    public bool isDiagonal2 => slotX == Map.width && slotY == Map.height;

    private HDBingoMapConfig Map => config.bingoMap;

    public bool Covers(HDBingoCommonSlotData cell) =>
        isDiagonal1 ? cell.slotX + cell.slotY == Map.height - 1
        : isDiagonal2 ? cell.slotX == cell.slotY
        : isColumn ? cell.slotX == slotX
        : cell.slotY == slotY;
}
