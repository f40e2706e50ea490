namespace Game.Events;

/// <summary>Puts the clearance sale into the list of events and the right column.</summary>
public sealed class WYHDEvents : EventFamily
{
    public override IEnumerable<EventEntry> Events(EducationData hub)
    {
        if (hub.wyhdData is { } data)
            yield return new EventEntry(data, tab => new WYHDWindow(data, tab)) { HasSideButton = true };
    }
}
