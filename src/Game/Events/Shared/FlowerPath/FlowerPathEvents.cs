namespace Game.Events;

/// <summary>Puts both flower paths into the list of events and the right column.</summary>
public sealed class FlowerPathEvents : EventFamily
{
    public override IEnumerable<EventEntry> Events(EducationData hub)
    {
        if (hub.activeYlxxData is { } orchids)
            yield return new EventEntry(orchids, tab => new YLXXWindow(orchids, tab)) { HasSideButton = true };
        if (hub.activeXmwcData is { } plums)
            yield return new EventEntry(plums, tab => new XMWCWindow(plums, tab)) { HasSideButton = true };
    }
}
