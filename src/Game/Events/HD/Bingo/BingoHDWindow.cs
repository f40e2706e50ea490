namespace Game.Events;

/// <summary>The bingo event. Its rules name the days of the run.</summary>
public sealed class BingoHDWindow(HDData data, string? tab = null) : HDCommonWindow(data, tab)
{
    protected override string Rules => WithRun(hdData.config.Rules);
}

public sealed class BingoHDEvents : EventFamily
{
    public override IEnumerable<EventEntry> Events(EducationData hub) => hub.hdData16 is { } data
        ? [HDEvents.EntryOf(data) with { HasSideButton = true, MakeWindow = tab => new BingoHDWindow(data, tab) }]
        : [];
}
