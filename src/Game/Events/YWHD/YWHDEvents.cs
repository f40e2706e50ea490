namespace Game.Events;

/// <summary>Puts the money for the way into the list of events.</summary>
public sealed class YWHDEvents : EventFamily
{
    public override IEnumerable<EventEntry> Events(EducationData hub) =>
        hub.ywhdDataRoot?.dataList.Select(static data => new EventEntry(data, tab => new YWHDWindow(data, tab))) ?? [];
}

/// <summary>Marks the gems for the age of his account until he has them.</summary>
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
