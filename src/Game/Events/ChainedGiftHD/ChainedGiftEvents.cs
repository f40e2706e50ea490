namespace Game.Events;

/// <summary>The event's card ends the list.</summary>
public sealed class ChainedGiftEvents : EventFamily
{
    public override IEnumerable<EventEntry> Events(EducationData hub) => hub.chainedGiftHDData is { Packs.Count: > 0 } data
        ? [new EventEntry(data, static _ => new ChainedGiftHDWindow()) { StandsLast = true }]
        : [];
}
