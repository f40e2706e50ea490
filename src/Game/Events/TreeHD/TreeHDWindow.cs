/*
 * Joins the tree event to the event screens. TreeHDEvents yields an entry for each tree in the
 * data root, and that entry creates a TreeHDWindow, which builds its pages by module name.
 * TreeHDBadges works apart from the window: it reads the same trees and rechecks its dots when
 * their events fire.
 */
using HDCommonUI;
using TreeHDUI;

namespace Game.Events;

/// <summary>The tree event: tasks that pay bells, the tree that takes them, and packs.</summary>
public sealed class TreeHDWindow(TreeHDData data, string? tab = null) : EventWindow(data, tab)
{
    protected override bool HasLowHead => true;

    /// <summary>
    /// A module without a page here gives null.
    /// </summary>
    protected override EventPage? MakePage(string module) => module switch
    {
        HDModule.Task => TreeTasks(),
        HDModule.Chest => TreeHDChestNode.CreateInstance(),
        HDModule.Store => StorePage(data.config.packList),
        _ => null,
    };

    private EventTaskPage TreeTasks()
    {
        var page = TaskPage();
        page.Above.Add(EventRow.Of<TreeHDTaskHead>(TreeHDTaskHead.URL, row =>
        {
            // The order of the tests matters: finished tasks win over the last day, and the
            // countdown appears only when neither holds. Running every second keeps the countdown
            // moving and lets the text switch without an event.
            row.Scope.EverySecond(() => row.timeLabel.Text =
                data.isTaskOver ? LocalizedUtils.StringForKey("活动结束")
                : data.openData is { IsLastDay: true } ? LocalizedUtils.StringForKey("今天是最后一天")
                : LocalizedUtils.Format(
                    "任务重置时间：[color=#ffa73c]{0}[/color]", DateTimeFormatter.Default2Unit.GetFormatString(data.TimeToNextDay)));
            row.Scope.On(row.infoBtn.Clicked, () => HDBannerNode.ShowRules(data.config.Rules));
        }));
        return page;
    }
}

public sealed class TreeHDEvents : EventFamily
{
    public override IEnumerable<EventEntry> Events(EducationData hub) => hub.treeHDDataRoot?.dataList.Select(
        static data => new EventEntry(data, tab => new TreeHDWindow(data, tab)) { HasSideButton = true }) ?? [];
}

/// <summary>Marks the tree's tab while the player can pay for a prize or claim a chest.</summary>
public sealed class TreeHDBadges : BadgeWatcher
{
    /// <summary>
    /// The group is checked again when an event is renewed, since the badges are made from the
    /// trees in the list at that time.
    /// </summary>
    protected override void Watch() => Group(WatchTrees).On(educationData, (it, group) => it.EventRenewed += group.Check);

    private void WatchTrees()
    {
        foreach (var tree in educationData.treeHDDataRoot?.dataList ?? [])
        {
            Badge(tree.redPointTaskTabKey, under: tree.redPointKey);
            // The dot reads canClaimReward afresh at each check, so both a change of the count and
            // a refresh of the tree must trigger one.
            Badge(tree.redPointChestTabKey, under: tree.redPointKey).Dot(() => tree.canClaimReward).On(tree, (it, rule) =>
            {
                it.changeCountAction += _ => rule.Check();
                it.refreshAction += _ => rule.Check();
            });
            foreach (var stage in tree.stageList)
            {
                // The stage id keeps the keys of one tree apart: stage 3 ends in "Stage3". Being
                // under the chest tab's key, it is a child of that tab and not of the tree
                // directly.
                Badge($"{tree.redPointKey}Stage{stage.id}", under: tree.redPointChestTabKey)
                    .Dot(() => stage.IsReady).On(stage, (it, rule) =>
                    {
                        it.unlockAction += _ => rule.Check();
                        it.claimAction += _ => rule.Check();
                    });
            }
        }
    }
}
