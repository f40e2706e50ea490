/*
 * Keeps a running count of purchases and a dictionary of rewards keyed by the count that earns
 * them. The first group takes its targets from the config, and each later group continues from the
 * highest target in equal steps. A purchase or a set count first adds groups where needed, then
 * updates statuses, and only then raises the event, so listeners see finished statuses. Loading
 * replaces both the count and the dictionary, either from the config or from saved data, and needs
 * the config to be in place.
 */
using static Game.Events.TreasureHubAccRewardData;

namespace Game.Events;

/// <summary>
/// Counts the luxury tracks that the player has bought, and rewards some of the counts. The list of rewards has no end: it
/// repeats itself in equal steps, always some way ahead of the count.
/// </summary>
public sealed class TreasureHubAccumulatedRewardModuleData : UnitSimpleData<TreasureHubAccumulatedRewardConfig>
{
    public event Action? accumulatedOpenCountUpdateEvent;

    public int accumulatedOpenCount { get; private set; }

    /// <summary>The rewards by the count that earns them, in the order in which they were created.</summary>
    public Dictionary<int, TreasureHubAccRewardData> accRewardDataGroup { get; private set; } = null!;

    /// <summary>
    /// Without a positive interval and at least one reward, a new group would not raise the highest
    /// target, and the loop in setAccumulatedOpenCount would never end.
    /// </summary>
    private bool CanGrow => config is { CycleInterval: > 0, accRewardConfigList.Count: > 0 };

    public override void initialize()
    {
        base.initialize();
        (accumulatedOpenCount, accRewardDataGroup) = (0, []);
    }

    /// <returns>Whether this purchase has earned a reward.</returns>
    public bool addAccumulatedOpenCount()
    {
        accumulatedOpenCount++;
        // One check is enough for a step of one, because a new group moves the trigger up by the
        // interval times the number of rewards.
        if (accumulatedOpenCount >= getNextGroupCreateTriggerAccCount())
            createNextAccRewardDataGroup();
        var earned = updateCurrentAccRewardDataStatus();
        accumulatedOpenCountUpdateEvent?.Invoke();
        return earned;
    }

    /// <returns>Whether any reward has changed.</returns>
    public bool setAccumulatedOpenCount(int count)
    {
        accumulatedOpenCount = count;
        // A jump can pass several triggers. With targets 5, 10, 15 and an interval of 5, a count
        // of 22 passes the trigger at 10 and adds 20, 25, 30; the trigger is then 25 and the loop
        // stops. The statuses come afterwards so that the new 20 is marked as well.
        while (CanGrow && accumulatedOpenCount >= getNextGroupCreateTriggerAccCount())
            createNextAccRewardDataGroup();
        var isChanged = updateAllAccRewardDataStatuses();
        accumulatedOpenCountUpdateEvent?.Invoke();
        return isChanged;
    }

    /// <summary>Marks all rewards that are ready as claimed.</summary>
    public List<TreasureHubAccRewardData> claimAccReward()
    {
        // Only statuses change here: no reward is given and no event is raised, so both are left
        // to the caller.
        List<TreasureHubAccRewardData> ready = [.. accRewardDataGroup.Values.Where(static one => one.status == StatusCanClaim)];
        ready.ForEach(static one => one.status = StatusClaimed);
        return ready;
    }

    /// <summary>Null if the reward is no longer configured.</summary>
    public TreasureHubAccRewardConfig? getAccRewardConfig(int rewardConfigId) =>
        config.accRewardConfigList.Find(one => one.id == rewardConfigId);

    public override Dictionary<string, object?> toCacheData()
    {
        // Both keys must match those that reloadDataByData reads.
        cacheData.setInt("accumulatedOpenCount", accumulatedOpenCount);
        cacheUserDataByDict("accRewardDataGroup", accRewardDataGroup);
        return base.toCacheData();
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        accumulatedOpenCount = 0;
        accRewardDataGroup.Clear();
        createFirstAccRewardDataGroup();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        accumulatedOpenCount = parameters.intValue("accumulatedOpenCount");
        accRewardDataGroup.Clear();
        // Without a saved dictionary the group stays empty, and entries of another type are
        // skipped. Each reward is filed under its own restored target, not under the saved key.
        foreach (var saved in parameters.dictionaryValue("accRewardDataGroup")?.Values.OfType<Dictionary<string, object?>>() ?? [])
        {
            var one = new TreasureHubAccRewardData();
            one.reloadByData(saved, getAccRewardConfig(saved.intValue("rewardConfigId")));
            accRewardDataGroup[one.targetAccCount] = one;
        }
    }

    /// <summary>
    /// Gives 0 when there are no rewards, where Max alone would throw.
    /// </summary>
    private int getLastTargetAccCount() => accRewardDataGroup.Keys.DefaultIfEmpty().Max();

    /// <summary>
    /// The next group is due one interval before the last target is reached: with a last target of
    /// 15 and an interval of 5, at 10.
    /// </summary>
    private int getNextGroupCreateTriggerAccCount() => getLastTargetAccCount() - config.CycleInterval;

    private void createFirstAccRewardDataGroup()
    {
        foreach (var reward in config.accRewardConfigList)
            createAccRewardData(reward.AccCount, reward);
    }

    private void createNextAccRewardDataGroup()
    {
        var target = getLastTargetAccCount();
        // The target is raised before it is used, so the first new reward lies one interval past
        // the last: after 15, three rewards at an interval of 5 get 20, 25 and 30.
        foreach (var reward in config.accRewardConfigList)
            createAccRewardData(target += config.CycleInterval, reward);
    }

    /// <summary>
    /// Later groups reuse the config ids of the first, so only the target tells two rewards apart.
    /// A reward made for a target that exists replaces the old one.
    /// </summary>
    private void createAccRewardData(int targetAccCount, TreasureHubAccRewardConfig rewardConfig)
    {
        var one = new TreasureHubAccRewardData();
        one.reloadByConfig(targetAccCount, rewardConfig.id, rewardConfig);
        accRewardDataGroup[targetAccCount] = one;
    }

    private bool updateCurrentAccRewardDataStatus()
    {
        // Looks only for a target equal to the count, which suits a count that rises by one; a
        // jump needs updateAllAccRewardDataStatuses.
        if (!accRewardDataGroup.TryGetValue(accumulatedOpenCount, out var earned))
            return false;

        earned.status = StatusCanClaim;
        return true;
    }

    private bool updateAllAccRewardDataStatuses()
    {
        var isChanged = false;
        // Claimed rewards keep their status whatever the count, while a ready one goes back to
        // unfinished if the count is set below its target.
        foreach (var one in accRewardDataGroup.Values.Where(static one => one.status != StatusClaimed))
        {
            var status = accumulatedOpenCount >= one.targetAccCount ? StatusCanClaim : StatusUnfinished;
            isChanged |= one.status != status;
            one.status = status;
        }

        return isChanged;
    }
}
