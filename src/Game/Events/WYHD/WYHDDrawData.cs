namespace Game.Events;

/// <summary>
/// The handcart's shelves. What lies on a shelf is chosen in two steps: a type from the bag of its tier, which deals each of its types once
/// before it is filled again, then one of the prizes of that type.
/// </summary>
public sealed partial class WYHDDrawData : UnitSimpleData<WYHDDrawConfig>, IDrawBoard
{
    /// <summary>
    /// How many types are tried for a slot: one whose prizes have all been dealt gives way to the next in the bag.
    /// </summary>
    private const int MostTypes = 4;

    /// <summary>The published chances. A draw takes any closed slot, so they are the tiers' shares of the fifteen slots.</summary>
    private static readonly (int Level, string Title, double Chance)[] rateDict =
        [(WYHDSlotLevel.level1, "大奖", 0.067), (WYHDSlotLevel.level2, "中奖", 0.267), (WYHDSlotLevel.level3, "小奖", 0.666)];

    private Dictionary<int, WYHDSlotData> slots = null!;
    private Dictionary<int, WYHDStackData> stacks = null!;
    private Dictionary<int, WYHDRuleLevelData> ruleLevels = null!;

    /// <summary>The slots, ascending by id, as are the milestones.</summary>
    public List<WYHDSlotData> slotList { get; private set; } = [];

    public List<WYHDStackData> stackList { get; private set; } = [];

    public Dictionary<int, WYHDRewardData> rewards { get; private set; } = null!;

    public IReadOnlyList<bool> Drawn => slotList.ConvertAll(static slot => slot.status == WYHDSlotStatus.claimed);

    public int totalDrawRounds => stackList.Count == 0 ? 0 : stackList[^1].stackCount;

    public IReadOnlyList<IDrawMilestone> Milestones => stackList;

    public IReadOnlyList<DrawRate> Rates => [.. rateDict.Select(tier => new DrawRate(
        tier.Title, tier.Chance, [.. config.rewards.Values.Where(prize => prize.level == tier.Level).Select(static prize => prize.reward)]))];

    [Saved("skipAnime")] public bool skipAnimation { get; set; }

    public SimpleRewardListConfig PrizeOf(int slot) => rewards.GetValueOrDefault(slotList[slot].rewardId)?.config.reward ?? [];

    public void Open(int slot) => slotList[slot].status = WYHDSlotStatus.claimed;

    public void NextRound()
    {
        stackList.ForEach(static stack => stack.addCount());
        slotList.ForEach(refreshSlots);
    }

    /// <summary>
    /// Puts a prize on every shelf that has none: on all of them in a new run, or where the prize is no longer configured.
    /// </summary>
    /// <returns>Whether any shelf had none.</returns>
    public bool FillEmptySlots()
    {
        var empty = slotList.FindAll(slot => !rewards.ContainsKey(slot.rewardId));
        empty.ForEach(refreshSlots);
        return empty.Count > 0;
    }

    public override void initialize()
    {
        base.initialize();
        (slots, stacks, ruleLevels, rewards) = ([], [], [], []);
    }

    protected override void updateValue()
    {
        base.updateValue();
        slotList = slots.ById();
        stackList = stacks.ById();
    }

    protected override void Load(Dictionary<string, object?>? saved)
    {
        loadUserDataByDict(saved, "slot", slots, config.slots);
        loadUserDataByDict(saved, "stack", stacks, config.stacks);
        loadUserDataByDict(saved, "ruleLevel", ruleLevels, config.ruleLevels);
        loadUserDataByDict(saved, "reward", rewards, config.rewards);
    }

    private void refreshSlots(WYHDSlotData slot)
    {
        var level = slot.config.level;
        List<WYHDRewardData> candidates = [];
        for (var i = 0; i < MostTypes && candidates.Count == 0; i++)
            candidates = canClaimRewardList(level, ruleLevels[level].selectLevel());
        if (candidates.Count == 0)
            candidates = [.. rewards.Values.Where(prize => prize.config.level == level)]; // better a repeated prize than none
        var dealt = candidates.getRandomOne()!;
        dealt.addCount();
        (slot.rewardId, slot.status) = (dealt.id, WYHDSlotStatus.unClaim);
    }

    private List<WYHDRewardData> canClaimRewardList(int level, string type) =>
        [.. rewards.Values.Where(prize => prize.config.level == level && prize.config.type == type && prize.IsLeft)];
}
