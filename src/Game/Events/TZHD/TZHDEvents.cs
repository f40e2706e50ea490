namespace Game.Events;

/// <summary>Puts the pigeon's parcels into the list of events.</summary>
public sealed class TZHDEvents : EventFamily
{
    public override IEnumerable<EventEntry> Events(EducationData hub) =>
        hub.tzhdData is { } data ? [new EventEntry(data, tab => new TZHDWindow(data, tab))] : [];
}

/// <summary>Marks the parcels that are not yet taken.</summary>
public sealed class TZHDBadges : BadgeWatcher
{
    protected override void Watch()
    {
        foreach (var reward in educationData.tzhdData?.rewardList ?? [])
        {
            Badge(reward.redPointKey, under: RedPointKey.tzhd)
                .Dot(() => !reward.isClaimed)
                .On(reward, static (it, rule) => it.claimRewardAction += rule.Check);
        }
    }
}
