namespace Game.Events;

/// <summary>
/// Every common event opens in the <see cref="HDCommonWindow"/>. One with a window or a side button of its own has a family of its own,
/// which may begin with <see cref="EntryOf"/>.
/// </summary>
public sealed class HDEvents : EventFamily
{
    public override bool IsFallback => true;

    public static EventEntry EntryOf(HDData data) => new(data, tab => new HDCommonWindow(data, tab))
    {
        TimeLeft = !data.hasMaxDay ? null : () => data.remainDay <= 0
            ? null
            : DateTimeFormatter.Default2Unit.GetFormatString(Math.Min(data.remainDay, data.openData?.remainTime ?? 0)),
    };

    public override IEnumerable<EventEntry> Events(EducationData hub) => hub.hdDataRoot?.dataList.Select(EntryOf) ?? [];
}
