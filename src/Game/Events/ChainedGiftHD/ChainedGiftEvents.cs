namespace Game.Events;

/// <summary>Puts the event's gift chain at the end of the list of events.</summary>
public sealed class ChainedGiftEvents : EventFamily
{
    public override IEnumerable<EventEntry> Events(EducationData hub) => hub.chainedGiftHDData is { Packs.Count: > 0 } data
        ? [new EventEntry(data, static _ => new ChainedGiftHDWindow()) { StandsLast = true }]
        : [];
}
