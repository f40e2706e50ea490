namespace Game.Events;

/// <summary>The night market. Its one page is the board; tasks and packs have windows of their own.</summary>
public sealed class ZQHDDiceWindow(HDData hdData) : HDCommonWindow(hdData);

public sealed class ZQHDEvents : EventFamily
{
    public override IEnumerable<EventEntry> Events(EducationData hub) => hub.hdData10 is { } data
        ? [HDEvents.EntryOf(data) with { HasSideButton = true, MakeWindow = _ => new ZQHDDiceWindow(data) }]
        : [];
}
