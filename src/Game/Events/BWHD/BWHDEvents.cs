namespace Game.Events;

/// <summary>Puts the shared bridge into the list of events.</summary>
public sealed class BWHDEvents : EventFamily
{
    public override IEnumerable<EventEntry> Events(EducationData hub) =>
        hub.bwhdData is { } data ? [new EventEntry(data, tab => new BWHDWindow(data, tab))] : [];
}

/// <summary>Marks goods in the event's shop that the player can newly afford.</summary>
public sealed class BWHDBadges : BadgeWatcher
{
    protected override void Watch()
    {
        Badge(RedPointKey.bwhdTaskTab, under: RedPointKey.bwhd);
        Badge(RedPointKey.bwhdRewardTab, under: RedPointKey.bwhd);
        Group(WatchGoods).On(educationData, static (it, group) => it.EventRenewed += group.Check);
    }

    private void WatchGoods()
    {
        foreach (var good in educationData.bwhdData?.rewardList ?? [])
            Badge(good.redPointKey, under: RedPointKey.bwhdRewardTab).LitBy(good);
    }
}
