namespace Game.Events;

/// <summary>
/// Lights the tab of an event's trial while a run waits for the player, and that of its shop for goods that he can newly afford.
/// </summary>
public sealed class EventTrialBadges : BadgeWatcher
{
    protected override void Watch()
    {
        foreach (var data in educationData.LiveEvents.All.Select(static entry => entry.Data).OfType<IEventTrial>())
        {
            Badge(data.redPointKey + "TrialTab", under: data.redPointKey)
                .Dot(() => data.IsRunWaiting)
                .On(data.trialDataRoot, (it, rule) => it.energyChangeEvent += rule.Check)
                .On(data, (it, rule) => it.resetAction += rule.Check);
        }

        Group(WatchGoods).On(educationData, (it, group) => it.EventRenewed += group.Check);
    }

    private void WatchGoods()
    {
        foreach (var data in educationData.trialHDDataRoot?.dataList ?? [])
        {
            Badge(data.redPointKey + "RewardTab", under: data.redPointKey);
            foreach (var good in data.Goods)
                Badge(good.redPointKey, under: data.redPointKey + "RewardTab").LitBy(good);
        }
    }
}
