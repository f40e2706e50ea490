/*
 * Keeps the red points of the battle pass as a tree: the side button at the top, then the pass,
 * its two tabs, and under those the rows and tasks. Watch sets up the fixed upper part once, and
 * WatchSeason the part that depends on the season's data.
 */
namespace Game.Store;

/// <summary>Badges for completed tasks and available rewards of the battle pass. Once it is full, a task's points give nothing more.</summary>
public sealed class BattlePassBadges : TrackBadges
{
    protected override void Watch()
    {
        if (educationData.bpDataRoot is not { } pass)
            return;

        Badge(RedPointKey.BattlePass, under: RedPointKey.BattlePassSideBtn);
        Badge(RedPointKey.BattlePassTaskTab, under: RedPointKey.BattlePass);
        Badge(RedPointKey.BattlePassRewardTab, under: RedPointKey.BattlePass);
        // Rows and tasks belong to one season, so the group is checked again whenever startAction
        // tells of a new one.
        Group(() => WatchSeason(pass)).On(pass, (it, group) => it.startAction += group.Check);
    }

    private void WatchSeason(BPDataRoot pass)
    {
        WatchRows(pass, RedPointKey.BattlePassReward, RedPointKey.BattlePassRewardTab);
        foreach (var task in pass.currData?.taskList ?? [])
        {
            // The level-up is heard too, because reaching the last level must clear the dot of a
            // completed task whose own state hasn't changed.
            Badge(task.redPointKey, under: task.TabKey)
                .Dot(() => task.status == TaskStatus.Complete && !pass.active.isMaxLevel)
                .On(pass.active, (it, rule) => it.levelupAction += rule.Check)
                .On(task, (it, rule) =>
                {
                    it.completeAction += rule.Check;
                    it.claimAction += rule.Check;
                    it.resetAction += rule.Check;
                });
        }
    }
}
