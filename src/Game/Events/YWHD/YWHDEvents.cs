namespace Game.Events;

/// <summary>Puts the gems for the account's age into the list of events.</summary>
public sealed class YWHDEvents : EventFamily
{
    public override IEnumerable<EventEntry> Events(EducationData hub) =>
        hub.ywhdDataRoot?.dataList.Select(static data => new EventEntry(data, tab => new YWHDWindow(data, tab))) ?? [];
}

/// <summary>Marks the gems for the account's age until they are claimed.</summary>
public sealed class YWHDBadges : BadgeWatcher
{
    protected override void Watch()
    {
        foreach (var data in educationData.ywhdDataRoot?.dataList ?? [])
        {
            Badge(data.redPointTaskTabKey, under: data.redPointKey);
            Badge(data.CourseTabKey, under: data.redPointKey)
                .Dot(() => !data.claimCourse)
                .On(data, static (it, rule) => it.claimRewardAction += rule.Check);
        }
    }
}
