namespace Game.Events;

/// <summary>The event with the dice.</summary>
// TODO: events
public sealed class ZQHDDiceWindow(HDData hdData) : WindowWithoutLayout
{
    public HDData hdData { get; } = hdData;
}
