namespace Game.Events;

/// <summary>Puts the event's gift chain behind the other open events of the list.</summary>
public sealed class ChainedGiftEvents : EventFamily
{
    public override IEnumerable<EventEntry> Events(EducationData hub) => hub.chainedGiftHDData is { Packs.Count: > 0 } data
        ? [new EventEntry(data, static _ => new ChainedGiftHDWindow())]
        : [];
}
