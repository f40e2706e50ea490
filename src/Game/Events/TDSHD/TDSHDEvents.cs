namespace Game.Events;

/// <summary>Puts the event with the long trial into the list of events.</summary>
public sealed class TDSHDEvents : EventFamily
{
    public override IEnumerable<EventEntry> Events(EducationData hub) =>
        hub.tdsHDDataRoot?.dataList.Select(static data => new EventEntry(data, tab => new TDSHDWindow(data, tab))) ?? [];
}
