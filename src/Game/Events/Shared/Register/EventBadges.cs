/*
 * Registers one badge per listed event under the list's button and, in a separate group tied to
 * EventRenewed, one per event task. The predicates are handed over as callbacks, and the
 * subscribed game events trigger their check, so a new condition also needs the event that reports
 * its change.
 */
namespace Game.Events;

/// <summary>Hangs the badge of every listed event under the list's button, and keeps it dark while the event cannot be reached.</summary>
public sealed class EventBadges : BadgeWatcher
{
    protected override void Watch()
    {
        var events = educationData.LiveEvents;
        foreach (var entry in events.All.Where(static entry => entry.IsListed))
        {
            var data = entry.Data;
            // HasCard is tested besides isOpen because an open event may still lack a card, when
            // its display flag or the hub's visibility rule says no.
            Badge(data.redPointKey, under: RedPointKey.HDSideBtn)
                .Locked(() => !data.isOpen || !events.HasCard(entry))
                .On(data.openData, (it, rule) => it.changeOpenAction += rule.Check)
                .On(educationData, (it, rule) =>
                {
                    it.allOpenGetSuccAction += rule.Check;
                    it.allHdSettingGetSuccAction += rule.Check;
                })
                .OnUnlock(data.unlockData);
        }

        Group(WatchTasks).On(educationData, (it, group) => it.EventRenewed += group.Check);
    }

    private void WatchTasks()
    {
        foreach (var task in educationData.LiveEvents.WithTasks.SelectMany(static data => data.Tasks))
        {
            // IsReady holds only in status Complete. A claim already leaves that status, so the
            // later step to AllClaim needs no subscription.
            Badge(task.redPointKey, under: task.TabKey).Dot(() => task.IsReady).On(task, (it, rule) =>
            {
                it.resetAction += rule.Check;
                it.completeAction += rule.Check;
                it.claimAction += rule.Check;
            });
        }
    }
}
