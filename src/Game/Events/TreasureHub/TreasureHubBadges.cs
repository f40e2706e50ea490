/*
 * Builds a tree of badges: the hub's on top, four below it, and under the one for accumulated
 * rewards a badge for each reward. Nothing is watched while the hub has no data root, and the
 * hub's badge is locked until the hub is unlocked.
 */
namespace Game.Events;

/// <summary>Marks the treasure hub while a reward can be claimed, in one of its bonuses or for the number of purchases.</summary>
public sealed class TreasureHubBadges : BadgeWatcher
{
    protected override void Watch()
    {
        if (educationData.treasureHubDataRoot is not { } root)
            return;

        Badge(RedPointKey.TreasureHub)
            .Locked(() => !root.isUnlock)
            .On(educationData, (it, rule) => it.treasureHubUnlockEvent += rule.Check);
        foreach (var key in new[]
        {
            RedPointKey.TreasureHubAccumulatedReward, RedPointKey.LoginBonusSideBtn, RedPointKey.TrialBonus, RedPointKey.EquipmentBonus,
        })
            Badge(key, under: RedPointKey.TreasureHub);
        // Both events are needed: claiming changes a status without changing the count, and a
        // purchase can add rewards as well as make one ready.
        Group(WatchRewards)
            .On(educationData, (it, group) => it.treasureHubAccRewardStateUpdateEvent += group.Check)
            .On(root.accumulatedRewardData, (it, group) => it.accumulatedOpenCountUpdateEvent += group.Check);
    }

    private void WatchRewards()
    {
        foreach (var one in educationData.treasureHubDataRoot.accumulatedRewardData.accRewardDataGroup.Values)
        {
            Badge(RedPointKey.getTreasureHubAccRewardItemKey(one.targetAccCount), under: RedPointKey.TreasureHubAccumulatedReward)
                .Dot(() => one.status == TreasureHubAccRewardData.StatusCanClaim);
        }
    }
}
