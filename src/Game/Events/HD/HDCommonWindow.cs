namespace Game.Events;

/// <summary>An event.</summary>
// TODO: events
public sealed class HDCommonWindow(HDData hdData) : WindowWithoutLayout
{
    public HDData hdData { get; } = hdData;
}
