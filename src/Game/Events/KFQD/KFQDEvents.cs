namespace Game.Events;

/// <summary>Puts the daily lots into the list of events.</summary>
public sealed class KFQDEvents : EventFamily
{
    public override IEnumerable<EventEntry> Events(EducationData hub) => hub.kfqdData2 is { } data
        ? [new EventEntry(data, _ => new GQHDWindow(data)) { TimeLeft = () => TimeLeft(data) }]
        : [];

    /// <summary>The days on which the player can still take part; the time until the event closes if that comes first.</summary>
    private static string? TimeLeft(KFQDData data)
    {
        if (!data.canJoin)
            return null;

        return data.CountsDays
            ? LocalizedUtils.Format("再参与{0}天", data.remainDay)
            : DateTimeFormatter.Default2Unit.GetFormatString(data.openData?.remainTime ?? 0);
    }
}

/// <summary>Marks the daily lots while a draw is left today.</summary>
public sealed class KFQDBadges : BadgeWatcher
{
    protected override void Watch()
    {
        foreach (var data in educationData.kfqdDataRoot?.dataList ?? [])
        {
            Badge(data.redPointKey, under: RedPointKey.HDSideBtn)
                .Dot(() => data is { isOpen: true, HasDraws: true })
                .On(data.openData, (it, rule) => it.changeOpenAction += rule.Check)
                .On(educationData, (it, rule) => it.EventRenewed += rule.Check)
                .On(data, (it, rule) =>
                {
                    it.addCountAction += rule.Check;
                    it.resetAction += rule.Check;
                });
        }
    }
}
