namespace Game.Events;

/// <summary>Puts the events with a ranked trial into the list of events. The first one also has a side button.</summary>
public sealed class TrialHDEvents : EventFamily
{
    public override IEnumerable<EventEntry> Events(EducationData hub) => hub.trialHDDataRoot?.dataList.Select(static data =>
        new EventEntry(data, tab => new TrialHDWindow(data, tab)) { HasSideButton = data.id == 1 }) ?? [];
}
