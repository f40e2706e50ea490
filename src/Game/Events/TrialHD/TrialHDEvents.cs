namespace Game.Events;

/// <summary>Puts these events into the list. The first also has a side button.</summary>
public sealed class TrialHDEvents : EventFamily
{
    public override IEnumerable<EventEntry> Events(EducationData hub) => hub.trialHDDataRoot?.dataList.Select(static data =>
        new EventEntry(data, tab => new TrialHDWindow(data, tab)) { HasSideButton = data.id == 1 }) ?? [];
}
