namespace Game.Events;

/// <summary>
/// An event's rewards for a total that only grows. The save holds two numbers; the row follows from them, and is continued as the player
/// comes to its end.
/// </summary>
/// <param name="totalKey">Where <see cref="totalCount"/> stands in the save.</param>
/// <param name="claimedKey">The same for <see cref="claimedCount"/>.</param>
/// <param name="ahead">How many milestones are shown beyond the next one.</param>
public class EndlessMilestones(string totalKey, string claimedKey, int ahead = 1) : UnitSimpleData<MilestoneTable>
{
    private int nextRepeat;

    /// <summary>The total from which the present pass of the repeating ones counts.</summary>
    private int passStart;

    private int firstUnreached;

    /// <summary>The total has changed, or all milestones were made anew.</summary>
    public event Action? countChangeEvent;

    public event Action? claimRewardEvent;

    public int totalCount { get; private set; }

    /// <summary>They are claimed in their order, so this is also the place of the next one.</summary>
    public int claimedCount { get; private set; }

    public List<RuntimeCompletionReward> runtimeCompletionRewards { get; } = [];

    public void addCompletionCount(int count)
    {
        totalCount += count;
        Reach();
        countChangeEvent?.Invoke();
    }

    public bool hasClaimableReward() => runtimeCompletionRewards.ElementAtOrDefault(claimedCount) is { state: MilestoneState.Claimable };

    /// <returns>Everything that was reached, in its order; none if there is nothing.</returns>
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

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        (totalCount, claimedCount) = (0, 0);
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        (totalCount, claimedCount) = (parameters.intValue(totalKey), parameters.intValue(claimedKey));
    }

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

    /// <returns>False for a table without an end that leads on.</returns>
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
