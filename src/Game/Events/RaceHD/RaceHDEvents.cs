namespace Game.Events;

/// <summary>The races up the main road. The list of events lacks them: their side button is the only way.</summary>
public sealed class RaceHDEvents : EventFamily
{
    public override IEnumerable<EventEntry> Events(EducationData hub) => hub.raceHDDataRoot?.dataList.Select(
        static race => new EventEntry(race, _ => new RaceHDWindow(race)) { IsListed = false, HasSideButton = true }) ?? [];
}
