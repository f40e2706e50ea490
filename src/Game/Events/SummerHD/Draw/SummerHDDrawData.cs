/*
 * Keeps the board of sixteen boxes, deals its prizes and tracks the milestones for emptied boards.
 * Open marks a single box; once the board is empty the caller runs NextRound, which counts it,
 * unlocks its milestone and deals the next board. initialize must run first, as it creates the
 * collections that the other methods fill. Load then restores the saved state, and updateValue
 * completes it from the configuration. SummerHDStackReward carries each milestone from unclaimable
 * through claimable to claimed.
 */
namespace Game.Events;

/// <summary>The sixteen boxes of the current board, and the rewards for boards that the player has emptied.</summary>
public sealed partial class SummerHDDrawData : UnitSimpleData<SummerHDDrawConfig>, IDrawBoard
{
    public const int SlotNum = 16;

    /// <summary>
    /// Indexed by box, in step with slotRewardData; true means that the box has been opened.
    /// </summary>
    private bool[] drawn = null!;

    /// <summary>
    /// Keyed by the number of emptied boards and sorted, so Milestones lists them in ascending
    /// order.
    /// </summary>
    private SortedDictionary<int, SummerHDStackReward> stackRewards = null!;

    public List<SummerHDDrawPoolData> poolData { get; private set; } = null!;

    /// <summary>The id of the prize in each box.</summary>
    public int[] slotRewardData { get; private set; } = null!;

    [Saved] public int totalDrawRounds { get; private set; }

    [Saved] public bool skipAnimation { get; set; }

    public IReadOnlyList<bool> Drawn => drawn;

    public IReadOnlyList<IDrawMilestone> Milestones => [.. stackRewards.Values];

    /// <summary>
    /// A pool's chance is its share of the boxes: a count of 2 gives 2 / 16 = 0.125. The cast to
    /// double prevents integer division, which would give 0.
    /// </summary>
    public IReadOnlyList<DrawRate> Rates =>
    [
        .. config.poolList.Select(static pool => new DrawRate(
            pool.type switch { "A" => "大奖", "B" => "中奖", "C" => "小奖", _ => "" },
            (double)pool.count / SlotNum,
            [.. pool.poolRewards.Select(static prize => prize.reward)])),
    ];

    /// <summary>The pool of each box: a box always has a prize of the same kind.</summary>
    private IEnumerable<SummerHDDrawPoolData> PoolOfSlots =>
        poolData.SelectMany(static pool => Enumerable.Repeat(pool, pool.config.count)).Take(SlotNum);

    /// <summary>
    /// Gives an empty list if the configuration has no prize with the id in this box.
    /// </summary>
    public SimpleRewardListConfig PrizeOf(int slot) => config.rewards.GetValueOrDefault(slotRewardData[slot])?.reward ?? [];

    public void Open(int slot) => drawn[slot] = true;

    /// <summary>
    /// Does not check that the board is empty; that is up to the caller. The count goes up first,
    /// because the milestone is looked up by the new total.
    /// </summary>
    public void NextRound()
    {
        totalDrawRounds++;
        unlockStackReward(totalDrawRounds);
        refreshSlots();
    }

    public override void initialize()
    {
        base.initialize();
        (poolData, slotRewardData, drawn, stackRewards) = ([], new int[SlotNum], new bool[SlotNum], []);
    }

    public override Dictionary<string, object?> toCacheData()
    {
        // Both arrays are saved as dictionaries from box number to value, the form in which Load
        // reads them back.
        cacheData.setDict("slotRewardData", slotRewardData.Index().ToDictionary());
        cacheData.setDict("slotStatusData", drawn.Index().ToDictionary(static slot => slot.Index, static slot => slot.Item ? 1 : 0));
        cacheData.setDict("stackRewardStatusData", stackRewards.ToDictionary(static one => one.Key, static one => one.Value.state));
        return base.toCacheData();
    }

    protected override void Load(Dictionary<string, object?>? saved)
    {
        loadListUserData(saved, "poolData", poolData, config.poolList);
        var (prizes, statuses) = (saved.intDictValue("slotRewardData"), saved.intDictValue("slotStatusData"));
        // A box missing from the save gets prize 0 and counts as closed; updateValue deals it a
        // prize if the configuration has none with that id.
        for (var slot = 0; slot < SlotNum; slot++)
            (slotRewardData[slot], drawn[slot]) = (prizes.GetValueOrDefault(slot), statuses.GetValueOrDefault(slot) != 0);
        // Saved milestones must be added before updateValue adds the configured ones: AddStack
        // keeps the first entry for a number, so the saved status survives. Numbers that no longer
        // pay anything are dropped here.
        foreach (var (drawRounds, status) in saved.intDictValue("stackRewardStatusData"))
            AddStack(drawRounds, (MilestoneState)status);
    }

    protected override void updateValue()
    {
        base.updateValue();
        if (!drawn.Contains(false))
            refreshSlots(); // a save from between the last draw and the next board
        foreach (var (slot, pool) in PoolOfSlots.Index())
        {
            if (!config.rewards.ContainsKey(slotRewardData[slot]))
                slotRewardData[slot] = pool.Deal(); // a new player's, or one whose prize is gone from the configuration
        }

        // Adds configured milestones that the save did not contain, as unclaimable.
        foreach (var drawRounds in config.stacks.Keys)
            AddStack(drawRounds);
    }

    /// <summary>
    /// Deals a new prize to each box and closes it. Boxes follow the order of the pools: with
    /// counts 1, 5 and 10, box 0 belongs to the first pool, boxes 1 to 5 to the second and 6 to 15
    /// to the third. The counts must add up to 16 for the whole board to be dealt.
    /// </summary>
    private void refreshSlots()
    {
        foreach (var (slot, pool) in PoolOfSlots.Index())
            (slotRewardData[slot], drawn[slot]) = (pool.Deal(), false);
    }

    /// <summary>
    /// Unlocks the milestone for this number of boards, if there is one, and keeps the next repeat
    /// in the list. With a last milestone at 10 and a step of 2, board 10 unlocks its own reward
    /// and adds 12; board 11 does nothing; board 12 unlocks and adds 14.
    /// </summary>
    private void unlockStackReward(int drawRounds)
    {
        AddStack(drawRounds);
        stackRewards.GetValueOrDefault(drawRounds)?.unlock();
        if (config.IsRepeat(drawRounds))
            AddStack(drawRounds + SummerHDDrawConfig.UnlimitStackStep);
    }

    /// <summary>Adds the milestone for a number of boards, unless that number pays nothing or is listed already.</summary>
    private void AddStack(int drawRounds, MilestoneState status = MilestoneState.Unclaimable)
    {
        if (config.getStackConfigByStackCount(drawRounds) is { } stack)
            stackRewards.TryAdd(drawRounds, new SummerHDStackReward(drawRounds, stack.reward, status));
    }
}

/// <summary>The reward for a number of emptied boards.</summary>
public sealed class SummerHDStackReward(int drawRounds, SimpleRewardListConfig reward, MilestoneState status) : IDrawMilestone
{
    public event Action? stateChangeEvent;

    public int requireCount { get; } = drawRounds;

    public SimpleRewardListConfig reward { get; } = reward;

    public MilestoneState state { get; private set; } = status;

    public void unlock() => Move(MilestoneState.Unclaimable, MilestoneState.Claimable);

    public bool claim() => Move(MilestoneState.Claimable, MilestoneState.Claimed);

    /// <summary>
    /// Changes the state only if it is the expected one. A second claim therefore returns false and
    /// raises no event, so the caller can pay out on true alone.
    /// </summary>
    private bool Move(MilestoneState from, MilestoneState to)
    {
        if (state != from)
            return false;

        state = to;
        // Raised after the change, so listeners read the new state.
        stateChangeEvent?.Invoke();
        return true;
    }
}
