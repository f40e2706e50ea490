namespace Game.Events;

/// <summary>The races up the main road. They are missing from the list of events: only a side button leads to them.</summary>
public sealed class RaceHDEvents : EventFamily
{
    public override IEnumerable<EventEntry> Events(EducationData hub) => hub.raceHDDataRoot?.dataList.Select(
        static race => new EventEntry(race, _ => new RaceHDWindow(race)) { IsListed = false, HasSideButton = true }) ?? [];
}
