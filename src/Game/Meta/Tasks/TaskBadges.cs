/*
 * Declares the tree of badges for the task screens: the task button at the top, the tabs below it,
 * and the rows, chests and blessings below the tabs. Each leaf has a condition that reads the
 * current status, and the listed events make it check that condition again. A status change that
 * raises none of these events would therefore leave a badge out of date.
 */
namespace Game.Meta;

/// <summary>
/// Marks claimable tasks and chests, and blessings on offer: on their row, their tab and the task button.
/// </summary>
public sealed class TaskBadges : BadgeWatcher
{
    protected override void Watch()
    {
        Badge(RedPointKey.NoviceTaskTab, under: RedPointKey.Task);
        WatchSet(educationData.dailyTaskObj, RedPointKey.DailyTaskTab);
        WatchSet(educationData.weekTaskObj, RedPointKey.WeekTaskTab);
        foreach (var task in educationData.specTaskDataRoot.dataList)
        {
            // Blessings have no tab of their own here; their dots count towards the daily tab.
            Badge(RedPointKey.SpecTask + task.id, under: RedPointKey.DailyTaskTab)
                .Dot(() => task.status == SpecTaskStatus.Unlock)
                .On(task, (it, rule) =>
                {
                    it.unlockAction += rule.Check;
                    it.stayAction += rule.Check;
                    it.cooldownAction += rule.Check;
                });
        }
    }

    /// <summary>
    /// The category is part of the key because daily and weekly tasks may share ids. The task row
    /// binds its badge with this same key.
    /// </summary>
    public static string KeyOf(TaskData task) => task.taskCategory + RedPointKey.Task + task.id;

    public static string KeyOf(TaskStageData chest) => chest.taskCategory + RedPointKey.StageTask + chest.id;

    private void WatchSet(TaskObject set, string tabKey)
    {
        Badge(tabKey, under: RedPointKey.Task);
        foreach (var task in set.dataRoot.dataList)
        {
            Badge(KeyOf(task), under: tabKey)
                .Dot(() => task.status == TaskStatus.Complete)
                .On(task, (it, rule) =>
                {
                    // A reset must trigger a check too, since it takes a task out of Complete
                    // without a claim.
                    it.resetAction += rule.Check;
                    it.completeAction += rule.Check;
                    it.claimAction += rule.Check;
                });
        }

        foreach (var chest in set.dataRoot.basic.stageList)
        {
            Badge(KeyOf(chest), under: tabKey)
                .Dot(() => chest.status == TaskStageStatus.Unlock)
                .On(chest, (it, rule) =>
                {
                    it.resetAction += rule.Check;
                    it.completeAction += rule.Check;
                    it.claimAction += rule.Check;
                });
        }
    }
}
