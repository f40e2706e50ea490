/*
 * Connects the coin event to the event screens: a window that builds the page for a tab, an entry
 * for each item in the data root's list, and badges for the same items. Entries and badges both
 * come out empty while the data root is null.
 */
namespace Game.Events;

/// <summary>The coin event: the board, tasks that pay coins, and packs.</summary>
public sealed class CircleHDWindow(CircleHDData data, string? tab = null) : EventWindow(data, tab)
{
    protected override string? Rules => data.config.Rules;

    protected override EventPage? MakePage(string module) => module switch
    {
        HDModule.Task => TaskPage(),
        HDModule.Circle => CircleHDUI.CircleHDCircleNode.CreateInstance(),
        HDModule.Store => StorePage(data.config.packList),
        _ => null,
    };
}

public sealed class CircleHDEvents : EventFamily
{
    public override IEnumerable<EventEntry> Events(EducationData hub) =>
        hub.circleHDDataRoot?.dataList.Select(static data => new EventEntry(data, tab => new CircleHDWindow(data, tab))) ?? [];
}

/// <summary>Marks the board's tab while there are points to spend or a stage reward to claim.</summary>
public sealed class CircleHDBadges : BadgeWatcher
{
    protected override void Watch() => Group(WatchEvents).On(educationData, (it, group) => it.EventRenewed += group.Check);

    private void WatchEvents()
    {
        foreach (var data in educationData.circleHDDataRoot?.dataList ?? [])
        {
            Badge(data.redPointTaskTabKey, under: data.redPointKey);
            // Points left on a finished board raise no dot. FlipCoin takes its point after turning
            // the coin, so IsFinished is already up to date when the falling count triggers this
            // check.
            Badge(data.redPointCircleTabKey, under: data.redPointKey)
                .Dot(() => data.hdPoint != 0 && !data.IsFinished).On(data, (it, rule) => it.changeCountAction += _ => rule.Check());
            foreach (var stage in data.stageList)
            {
                Badge($"{data.redPointKey}Stage{stage.id}", under: data.redPointCircleTabKey)
                    .Dot(() => stage.IsReady).On(stage, (it, rule) =>
                    {
                        // A stage becomes ready by unlocking and stops being ready by a claim, so
                        // both events recheck the dot.
                        it.unlockAction += rule.Check;
                        it.claimAction += _ => rule.Check();
                    });
            }
        }
    }
}
