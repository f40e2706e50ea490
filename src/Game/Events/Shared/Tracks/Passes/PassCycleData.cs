namespace Game.Events;

/// <summary>Which tracks the player has bought in the current cycle of a pass, and with which orders.</summary>
public partial class PassCycleData : UnitSimpleData<PassListConfig>
{
    /// <summary>1 June 2022 at UTC+8, from which the months are counted.</summary>
    public const int StartTime = 1654012800;

    public event Action? anyPaidEvent;

    [Saved] public int cycle { get; protected set; }

    /// <summary>The server time at which the cycle ends; 0 for a pass without a timer.</summary>
    [Saved] public int targetTime { get; protected set; }

    [Saved] public bool paid { get; private set; }

    [Saved] public bool paid2 { get; private set; }

    [Saved("io")] public int iapOrderId { get; private set; } = -1;

    [Saved("io2")] public int iapOrder2Id { get; private set; } = -1;

    public void Buy(RewardTrack track, int orderId)
    {
        if (track == RewardTrack.Paid2)
            (paid2, iapOrder2Id) = (true, orderId);
        else
            (paid, iapOrderId) = (true, orderId);
        anyPaidEvent?.Invoke();
    }

    public void reset() => (paid, paid2, iapOrderId, iapOrder2Id) = (false, false, -1, -1);

    /// <summary>The id of the table for a cycle. Cycles 0 and 1 both use the first.</summary>
    protected int TableOf(int number) => config.list.Count == 0 ? 1 : config.list[Math.Max(number - 1, 0) % config.list.Count];

    /// <summary>The table of the month in which the cycle ends; the first for a pass without a timer.</summary>
    protected int TableOfMonth()
    {
        var (end, start) = (DataTimeConvert.toLocalDateTime(targetTime), DataTimeConvert.toLocalDateTime(StartTime));
        cycle = (end.Year - start.Year) * 12 + end.Month - start.Month;
        return TableOf(cycle);
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        cycle = 1;
    }
}
