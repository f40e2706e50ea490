namespace Game.Events;

/// <summary>The event of the money jar: a point shop with a page of its own.</summary>
public sealed class CXHDWindow(HDData data, string? tab = null) : HDCommonWindow(data, tab)
{
    protected override EventPage? MakePage(string module) =>
        module == HDModule.Reward ? CXHDUI.CXHDRewardNode.CreateInstance() : base.MakePage(module);
}

public sealed class CXHDEvents : EventFamily
{
    public override IEnumerable<EventEntry> Events(EducationData hub) => hub.hdData15 is { } data
        ? [HDEvents.EntryOf(data) with { HasSideButton = true, MakeWindow = tab => new CXHDWindow(data, tab) }]
        : [];
}
