namespace Game.Events;

/// <summary>Puts the event with the chests into the list of events.</summary>
public sealed class ChestHDEvents : EventFamily
{
    public override IEnumerable<EventEntry> Events(EducationData hub) =>
        hub.chestHDDataRoot?.dataList.Select(static data => new EventEntry(data, tab => new ChestHDWindow(data, tab))) ?? [];
}

/// <summary>Marks the chest's tab while the player has a point and prizes are left.</summary>
public sealed class ChestHDBadges : BadgeWatcher
{
    protected override void Watch()
    {
        foreach (var data in educationData.chestHDDataRoot?.dataList ?? [])
        {
            Badge(data.redPointTaskTabKey, under: data.redPointKey);
            Badge(data.redPointChestTabKey, under: data.redPointKey)
                .Dot(() => data.hdPoint > 0 && data.HasPrizes)
                .On(data, static (it, rule) => it.changeCountAction += _ => rule.Check())
                .On(educationData, static (it, rule) => it.EventRenewed += _ => rule.Check());
        }
    }
}
