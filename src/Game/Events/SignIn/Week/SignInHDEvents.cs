namespace Game.Events;

/// <summary>Puts the sign-in events into the list of events.</summary>
public sealed class SignInHDEvents : EventFamily
{
    public override IEnumerable<EventEntry> Events(EducationData hub) =>
        hub.signInHDDataRoot?.dataList.Select(static data => new EventEntry(data, _ => new SignInHDWindow(data))) ?? [];
}

/// <summary>Marks each day of a sign-in event that has something to claim.</summary>
public sealed class SignInHDBadges : TrackBadges
{
    protected override void Watch() => Group(WatchDays).On(educationData, (it, group) => it.EventRenewed += group.Check);

    private void WatchDays()
    {
        foreach (var data in educationData.signInHDDataRoot?.dataList ?? [])
            WatchRows(data, data.redPointKey + "Reward", under: data.redPointKey);
    }
}
