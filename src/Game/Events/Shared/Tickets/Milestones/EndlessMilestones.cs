namespace Game.Events;

/// <summary>
/// An event's rewards for a total that only grows. The save holds two numbers; the list of milestones follows from them, and is
/// continued as the player comes to its end.
/// </summary>
/// <param name="totalKey">The key of <see cref="totalCount"/> in the save.</param>
/// <param name="claimedKey">The key of <see cref="claimedCount"/> in the save.</param>
/// <param name="ahead">How many milestones are shown beyond the next one.</param>
public class EndlessMilestones(string totalKey, string claimedKey, int ahead = 1) : UnitSimpleData<MilestoneTable>, IGoal
{
    private int nextRepeat;

    /// <summary>The total at which the current pass through the repeating milestones began.</summary>
    private int passStart;

    private int firstUnreached;

    /// <summary>The total has changed, or all milestones were made anew.</summary>
    public event Action? countChangeEvent;

    public event Action? claimRewardEvent;

    public int totalCount { get; private set; }

    /// <summary>The number of claimed milestones. They are claimed in order, so this is also the index of the next one.</summary>
    public int claimedCount { get; private set; }

    public List<RuntimeCompletionReward> runtimeCompletionRewards { get; } = [];

    bool IGoal.IsReady => hasClaimableReward();

    SimpleRewardListConfig IGoal.Reward =>
        [.. runtimeCompletionRewards.Where(static one => one.state == MilestoneState.Claimable).SelectMany(static one => one.reward)];

    bool IGoal.claim() => claimAllCompletionReward() != null;

    public void addCompletionCount(int count)
    {
        totalCount += count;
        Reach();
        countChangeEvent?.Invoke();
    }

    public bool hasClaimableReward() => runtimeCompletionRewards.ElementAtOrDefault(claimedCount) is { state: MilestoneState.Claimable };

    /// <returns>The rewards of all milestones that were reached, in their order; null if there are none.</returns>
    public SimpleRewardListConfig? claimAllCompletionReward()
    {
        SimpleRewardListConfig claimed = [];
        for (; hasClaimableReward(); claimedCount++)
        {
            claimed.add(runtimeCompletionRewards[claimedCount].reward);
            runtimeCompletionRewards[claimedCount].state = MilestoneState.Claimed;
        }

        if (claimed.count == 0)
            return null;

        claimRewardEvent?.Invoke();
        return claimed;
    }

    public void reset()
    {
        (totalCount, claimedCount) = (0, 0);
        updateValue();
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt(totalKey, totalCount);
        cacheData.setInt(claimedKey, claimedCount);
        return base.toCacheData();
    }

    protected override void Load(Dictionary<string, object?>? saved) =>
        (totalCount, claimedCount) = (saved.intValue(totalKey), saved.intValue(claimedKey));

    protected override void updateValue()
    {
        base.updateValue();
        runtimeCompletionRewards.Clear();
        runtimeCompletionRewards.AddRange(config.singles.Select(static item => item.makeSingleReward()));
        (nextRepeat, passStart, firstUnreached) = (0, config.singles.LastOrDefault()?.requireCount ?? 0, 0);
        Reach();
        countChangeEvent?.Invoke();
    }

    private void Reach()
    {
        while (true)
        {
            while (runtimeCompletionRewards.Count <= firstUnreached + ahead && Continue()) { }
            if (firstUnreached >= runtimeCompletionRewards.Count || totalCount < runtimeCompletionRewards[firstUnreached].requireCount)
                return;

            runtimeCompletionRewards[firstUnreached].state =
                firstUnreached < claimedCount ? MilestoneState.Claimed : MilestoneState.Claimable;
            firstUnreached++;
        }
    }

    /// <returns>False if the table has no repeating milestones that lead on.</returns>
    private bool Continue()
    {
        if (config.repeats is not [.., { requireCount: > 0 }])
            return false;

        var reward = config.repeats[nextRepeat].makeRepeatableReward(passStart);
        runtimeCompletionRewards.Add(reward);
        if (++nextRepeat == config.repeats.Count)
            (nextRepeat, passStart) = (0, reward.requireCount);
        return true;
    }
}
