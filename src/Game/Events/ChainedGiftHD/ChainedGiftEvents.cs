namespace Game.Events;

/// <summary>Puts the row of packs into the list, behind the other open events.</summary>
public sealed class ChainedGiftEvents : EventFamily
{
    public override IEnumerable<EventEntry> Events(EducationData hub) => hub.chainedGiftHDData is { Packs.Count: > 0 } data
        ? [new EventEntry(data, static _ => new ChainedGiftHDWindow())]
        : [];
}
